using System.Xml.Linq;

namespace Lumora;

/// <summary>Finds the sections of the save file. Whoever works with one selects it first.</summary>
public partial class xmlcont
{
    /// <summary>The people of the save file.</summary>
    public List<XElement> nodes = [];

    // Its things to wear.
    public List<XElement> nodes_hair = [];
    public List<XElement> nodes_clo = [];
    public List<XElement> nodes_Sphair = [];
    public List<XElement> node_Spclo = [];

    /// <summary>The section of the keys that every game has.</summary>
    public List<XElement> nodes_GD = [];

    /// <summary>The section of the lists that grow and shrink.</summary>
    public List<XElement> nodes_Change = [];

    /// <summary>The people of the master copy.</summary>
    static List<XElement> Resource_nodes => People(ResourcexmlDoc);

    /// <summary>
    /// Everybody as they were at first. The save file tells what has become of them, so it speaks only for people whom
    /// the master copy does not know.
    /// </summary>
    public static List<XElement> Newcomers(XDocument? save) =>
        [.. Resource_nodes, .. People(save).Skip(Resource_nodes.Count)];

    /// <summary>The save file, which is read again if it has been forgotten.</summary>
    XDocument Document
    {
        get
        {
            if (xmlDoc == null)
                LoadFile();

            return xmlDoc!;
        }
    }

    /// <summary>The elements of one section, in order.</summary>
    public static List<XElement> Nodes(XDocument? document, string section, string item) =>
        [.. document?.Root!.Element(section)?.Elements(item) ?? []];

    public static List<XElement> People(XDocument? document) => Nodes(document, PeopleSection, PersonItem);

    public static List<XElement> Things(XDocument? document, Catalogue kind) =>
        Nodes(document, kind.Xml.Section, kind.Xml.Item);

    public void Load_trainee_Xml() => nodes = People(Document);

    public void Load_hair_Xml() => nodes_hair = Things(Document, Catalogue.Hair);

    public void Load_clo_Xml() => nodes_clo = Things(Document, Catalogue.Clo);

    public void Load_Sphair_Xml() => nodes_Sphair = Things(Document, Catalogue.SpHair);

    public void Load_Spclo_Xml() => node_Spclo = Things(Document, Catalogue.SpClo);

    public void Load_GameData_Xml() => nodes_GD = [Child(Child(Document.Root!, GameSection), GameItem)];

    public void Load_Change_Xml() => nodes_Change = [Child(Document.Root!, ChangesSection)];

    /// <summary>A single element would keep its whole document in memory.</summary>
    void ForgetNodes()
    {
        foreach (var list in new[] { nodes, nodes_hair, nodes_clo, nodes_Sphair, node_Spclo, nodes_GD, nodes_Change })
            list.Clear();
    }
}
