namespace Lumora;

/// <summary>The campus festival.</summary>
public partial class pre_university_f : Component
{
    /// <summary>1 in spring, 2 in autumn.</summary>
    public static int spring_fall;
}
