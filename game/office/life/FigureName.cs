namespace Lumora;

/// <summary>An idol's figure is called "Me_Idol_AI_/2/46": its place in the group, and who it is.</summary>
sealed record FigureName(int Slot, Character Who)
{
    const string Stem = "Me_Idol_AI_";

    /// <summary>Null for any other name.</summary>
    public static FigureName? Of(Node figure)
    {
        if (figure.Name.Split('/') is not [Stem, var slot, var id] || Character.Parse(id) is not { } who)
            return null;

        return new((int)Stored.Parse(slot), who);
    }

    public override string ToString() => $"{Stem}/{Slot}/{Who}";
}
