namespace Lumora;

/// <summary>The concert panel: first the plan, and after the ticket sale the show.</summary>
public partial class concert_controll : Component { }
