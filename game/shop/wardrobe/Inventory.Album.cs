namespace Lumora;

/// <summary>While an album is planned, what its makers wear is part of its four scores.</summary>
public partial class Inventory
{
    static IReadOnlyList<Character> Producers
    {
        get
        {
            var ids = Scene.Get<ProducingIdol_controll>()?.ProduceIdolNumbers ?? [];
            return [.. ids.Take(ProducingIdol_controll.NumofProduce).Select(Character.Parse).OfType<Character>()];
        }
    }

    static StyleValues AlbumTotals
    {
        get =>
            new(
                Producing_controll.COOL_Sco,
                Producing_controll.CUTE_Sco,
                Producing_controll.PRETTY_Sco,
                Producing_controll.SEXY_Sco
            );
        set
        {
            Producing_controll.COOL_Sco = int.CreateSaturating(value.Cool);
            Producing_controll.CUTE_Sco = int.CreateSaturating(value.Cute);
            Producing_controll.PRETTY_Sco = int.CreateSaturating(value.Pretty);
            Producing_controll.SEXY_Sco = int.CreateSaturating(value.Sexy);
        }
    }

    /// <summary>The planner's arrows compare with the totals of this moment.</summary>
    public static void Pro_SetPrevData()
    {
        Producing_controll.Now_cool = Producing_controll.COOL_Sco;
        Producing_controll.Now_cute = Producing_controll.CUTE_Sco;
        Producing_controll.Now_pretty = Producing_controll.PRETTY_Sco;
        Producing_controll.Now_sexy = Producing_controll.SEXY_Sco;
    }

    public static void SetProduceDataPlus() =>
        AlbumTotals = StyleValues.Of(concept => Producers.Sum(member => SafeParseStatInt(member[concept])));

    static long SafeParseStatInt(long value) => Math.Clamp(value, 0, int.MaxValue);

    void ShowNewTotals()
    {
        SetProduceDataPlus();
        Node.Above<Producing_controll>()?.abilty_sco_Controll_concept();
    }
}
