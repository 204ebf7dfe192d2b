namespace Lumora;

/// <summary>All about one trainee.</summary>
public partial class Trainee_window : Component
{
    /// <summary>A trainee's abilities went to a member: the members' page has to be drawn anew.</summary>
    public static bool PlusIdolAbility;

    /// <summary>Releases the trainee, or gives its abilities to a member.</summary>
    public void Expulsion() { }
    public void PlusAbility() { }
}
