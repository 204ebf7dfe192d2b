using System.Xml.Linq;

namespace Lumora;

/// <summary>The other XML files among the resources.</summary>
public partial class xmlcont
{
    const string PartnerSheet = "Xml/Ostelcoupon";
    const string SampleFile = "Character.xml";

    /// <summary>The partners' coupon codes, and its rows with one code each.</summary>
    public static XDocument? KWxmlDoc;
    public static IReadOnlyList<XElement> KWnodes => [.. KWxmlDoc?.Root!.Elements("Sheet1") ?? []];

    public static void KWLoadFile() => KWxmlDoc = Parse(Resources.Text(PartnerSheet, ".xml")!);

    /// <summary>For developers: writes the smallest sheet of characters, to begin a new one from.</summary>
    /// <param name="folder">Where it goes; among the resources, unless told otherwise.</param>
    public static void CreateXml(string? folder = null)
    {
        var character = new XElement(
            "Character",
            new XElement("num", 0),
            new XElement("num1", 0),
            new XElement("num2", 0)
        );
        var sample = new XDocument(new XDeclaration("1.0", "utf-8", "yes"), new XElement("CharacterInfo", character));
        sample.Save(Path.Combine(folder ?? Resources.Folder, SampleFile));
    }
}
