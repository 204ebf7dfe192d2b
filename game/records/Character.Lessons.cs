namespace Lumora;

/// <summary>A mark that an ability can pass, by the tens of thousands with which its keys name it.</summary>
public enum AbilityMark
{
    TenThousand = 1,
    Million = 100,
}

public sealed partial record Character
{
    /// <summary>True the first time that it is asked for a room and a mark, and never again.</summary>
    public bool CheckMarkOnce(Studio studio, AbilityMark mark)
    {
        var key = $"{studio.Name.ToLowerInvariant()}{(int)mark}man_{Id}";
        var isFirst = Store.Int(key) == 0;
        Store.Set(key, 1);
        return isFirst;
    }
}
