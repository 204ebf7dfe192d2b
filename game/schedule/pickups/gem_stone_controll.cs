namespace Lumora;

/// <summary>A rare gem stone. Its gems do not wait for the end of the month.</summary>
public class gem_stone_controll : Collectable
{
    static readonly DiceRange s_gems = new(1, 10);

    protected override void Collect() => Money_controll.GiveGems(s_gems.Roll(), Node);
}
