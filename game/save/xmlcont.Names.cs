using System.Xml.Linq;

namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class xmlcont
{
    public static int NumOfSpHair => MainPlayerprefs.NumOfAllSpHair;
    public static int NumOfSpClo => MainPlayerprefs.NumOfAllSpClo;

    /// <summary>Saves and shows it in the open box of the backup. See Saved for the result.</summary>
    public void SaveFile() => SaveFileInternal(useSaveUi: true);

    /// <summary>Saves silently.</summary>
    public bool SaveFileForFirebase() => SaveFileInternal(useSaveUi: false);

    const string SampleFile = "Character.xml";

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

    public static int NumOfHair => MainPlayerprefs.NumOfAllHair;
    public static int NumOfClo => MainPlayerprefs.NumOfAllClo;
}
