using System.Xml.Linq;

namespace Lumora;

/// <summary>
/// Enciphers all that is inside a document's root. The game itself only writes and reads plain files. A failure goes
/// to the caller and leaves the file as it was.
/// </summary>
public partial class xmlcont
{
    /// <summary>Kept apart from <see cref="ResourcexmlDoc"/>, which the next save takes for plain.</summary>
    public XDocument? EncipheredMasterCopy { get; private set; }

    public void EncryData_SavedXML()
    {
        var save = Parse(Files.Read(filename));
        Encipher(save.Root!);
        Write(save);
    }

    public void DencryData_SaveXml()
    {
        var save = Parse(Files.Read(filename));
        Decipher(save.Root!);
        Write(save);
    }

    /// <summary>Only in memory: nothing is written.</summary>
    public void EncryData_ResourceXML()
    {
        var copy = ReadMasterCopy() ?? throw new InvalidOperationException("There is no master copy to encipher.");
        Encipher(copy.Root!);
        EncipheredMasterCopy = copy;
    }

    static void Encipher(XElement root) => root.Value = DataEncryptDecrypt.encryData(Markup(root.Nodes()));

    static void Decipher(XElement root)
    {
        var content = DataEncryptDecrypt.Decrypt(root.Value);
        root.ReplaceNodes(Parse($"<content>{content}</content>").Root!.Nodes());
    }
}
