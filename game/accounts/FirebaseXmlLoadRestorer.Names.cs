using System.Xml.Linq;

namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public static partial class FirebaseXmlLoadRestorer
{
    /// <summary>Whether the save file's game data gives this key back as a text.</summary>
    public static bool IsGameDataStringKey(string key)
    {
        var section = new XElement("GameData");
        var values = new Dictionary<string, object>();
        SaveLists.GameData(new SaveSection(section));
        SaveLists.GameData(new SaveSection(section, values));
        return values.GetValueOrDefault(key) is string;
    }
}
