using System.Xml.Linq;

namespace Lumora;

/// <summary>Puts right, at every start, what older master data gave to a store.</summary>
static class Corrections
{
    const string FirstCharactersBirthday = "8/26";

    /// <summary>The clothes whose bonus stood under the wrong concept.</summary>
    const int MisfiledClothes = 376;

    /// <summary>1 once the special clothes have their right values.</summary>
    const string SpecialClothesDone = "ErrorSpClo";

    sealed record Name(int Id, ProfileLanguage Language, string Real, string OnStage);

    sealed record Values(int Number, int Cool, int Cute, int Pretty, int Sexy);

    /// <summary>The right picture of clothes that had a wrong one.</summary>
    sealed record ClothesPicture(int Number, string Id);

    static readonly CharacterKeys s_first = new(0);

    static readonly ClothesPicture s_pictureBeforeSeeding = new(245, "fc_s_31");
    static readonly ClothesPicture[] s_pictures = [new(295, "mc_s_38"), new(310, "mc_s_39")];

    static readonly Name[] s_lovers =
    [
        new(3, ProfileLanguage.Korean, "이견우", "견우"),
        new(19, ProfileLanguage.Korean, "윤직녀", "직녀"),
        new(3, ProfileLanguage.English, "Romeo", "Romeo"),
        new(19, ProfileLanguage.English, "Juliet", "Juliet"),
    ];

    static readonly Values[] s_specialClothes =
    [
        new(17, Cool: 0, Cute: 20, Pretty: 10, Sexy: 0),
        new(18, Cool: 10, Cute: 0, Pretty: 20, Sexy: 0),
        new(19, Cool: 10, Cute: 0, Pretty: 0, Sexy: 20),
    ];

    /// <summary>A store that is older than its counters knows the people and things of that time already.</summary>
    public static void Counters()
    {
        if (Store.Int(CharacterKeys.Counter) == 0 && Store.Has(s_first.Base(Stat.Sing)))
            Store.Set(CharacterKeys.Counter, Master.FirstCast);

        foreach (var kind in Catalogue.All)
        {
            if (Store.Int(kind.Counter) == 0 && Store.Has(kind[0].BaseKey(Stat.Cool)))
                Store.Set(kind.Counter, kind.Old);
        }
    }

    /// <summary>The Thai names of the town's trainees are always taken anew.</summary>
    public static void ThaiNames(IEnumerable<XElement> people)
    {
        var name = ProfileLanguage.Thai[ProfileText.Name];
        foreach (var person in people)
        {
            var id = Master.Id(person);
            if (id is >= Master.FirstCast and <= Master.LastTownTrainee)
                Store.Set(name.Key(id), Master.Text(person, name.Element));
        }
    }

    public static void FirstBirthday()
    {
        Store.Set(s_first.BaseBirthday, FirstCharactersBirthday);
        if (Store.Text(s_first.Birthday) == "0/0")
            Store.Set(s_first.Birthday, FirstCharactersBirthday);
    }

    public static void LoversNames()
    {
        foreach (var name in s_lovers)
        {
            Store.Set(name.Language[ProfileText.Name].Key(name.Id), name.Real);
            Store.Set(name.Language[ProfileText.StageName].Key(name.Id), name.OnStage);
        }
    }

    public static void ClothesBeforeSeeding()
    {
        Catalogue.Clo[s_pictureBeforeSeeding.Number].Picture = s_pictureBeforeSeeding.Id;

        var clothes = Catalogue.Clo[MisfiledClothes];
        var bonus = clothes[Stat.Pretty];
        if (bonus < 1)
            return;

        clothes[Stat.Sexy] = bonus;
        clothes[Stat.Pretty] = 0;
        Stored.SetNumber(clothes.BaseKey(Stat.Sexy), bonus);
        Stored.SetNumber(clothes.BaseKey(Stat.Pretty), 0);
    }

    public static void ClothesPictures()
    {
        foreach (var picture in s_pictures)
            Catalogue.Clo[picture.Number].Picture = picture.Id;
    }

    /// <summary>Only once, since the player may improve them afterwards.</summary>
    public static void SpecialClothes()
    {
        if (Store.Int(SpecialClothesDone) != 0)
            return;

        foreach (var values in s_specialClothes)
        {
            var clothes = Catalogue.SpClo[values.Number];
            clothes[Stat.Cool] = values.Cool;
            clothes[Stat.Cute] = values.Cute;
            clothes[Stat.Pretty] = values.Pretty;
            clothes[Stat.Sexy] = values.Sexy;
        }

        Store.Set(SpecialClothesDone, 1);
    }
}
