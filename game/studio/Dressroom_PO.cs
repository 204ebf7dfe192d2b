using System.Numerics;

namespace Lumora;

/// <summary>A model of the photo studio, who changes one thing at a time.</summary>
public class Dressroom_PO : Component
{
    /// <summary>These special clothes do not move with the body.</summary>
    const string Floating = "Sc_co_7";

    static readonly Vector2 s_onClothes = new(0, 123.4f);

    /// <summary>What was tried on last; "" for nothing.</summary>
    public string HairID = "",
        CloID = "",
        SpHairID = "",
        SpCloID = "";

    Node Head,
        Clo,
        Leg1,
        Leg2,
        SpHair,
        SpClo;

    public void Wear(Catalogue kind, string id)
    {
        if (kind == Catalogue.Hair)
        {
            HairID = id;
            SetHairImage();
        }
        else if (kind == Catalogue.Clo)
        {
            CloID = id;
            SetCloImage();
        }
        else if (kind == Catalogue.SpHair)
        {
            SpHairID = id;
            SetSpHairImage();
        }
        else
        {
            SpCloID = id;
            SetSpCloImage();
        }
    }

    public void SetHairImage() => Wardrobe.Lay(Head, Catalogue.Hair, HairID);

    public void SetCloImage()
    {
        foreach (var layer in new[] { Clo, Leg1, Leg2 })
            Wardrobe.Lay(layer, Catalogue.Clo, CloID);
    }

    public void SetSpHairImage() => Wardrobe.Lay(SpHair, Catalogue.SpHair, SpHairID);

    public void SetSpCloImage()
    {
        Wardrobe.Lay(SpClo, Catalogue.SpClo, SpCloID);
        SpClo.MoveTo(SpCloID == Floating ? Clo.Parent! : Clo, keep: true);
        if (SpCloID != Floating)
            SpClo.At = s_onClothes;

        if (Main_controll.SpcloFrontN.Contains(SpCloID))
            SpClo.ToFront();
        else
            SpClo.ToBack();
    }
}
