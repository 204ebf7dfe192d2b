using System.Xml.Linq;

namespace Lumora;

/// <summary>The other XML files among the resources.</summary>
public partial class xmlcont
{
    const string PartnerSheet = "Xml/Ostelcoupon";

    /// <summary>The partners' coupon codes, and its rows with one code each.</summary>
    public static XDocument? KWxmlDoc;
    public static IReadOnlyList<XElement> KWnodes => [.. KWxmlDoc?.Root!.Elements("Sheet1") ?? []];

    public static void KWLoadFile() => KWxmlDoc = Parse(Resources.Text(PartnerSheet, ".xml")!);
}
