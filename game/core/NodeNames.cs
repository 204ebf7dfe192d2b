namespace Lumora;

/// <summary>Cards and figures carry what they stand for at the end of their names: "Idol_Member/2".</summary>
public static class NodeNames
{
    extension(Node node)
    {
        /// <summary>"2" of "Idol_Member/2".</summary>
        public string NamedPart => node.Name.Split('/')[^1];

        /// <summary>0 when the name ends in no number.</summary>
        public int NamedNumber => (int)Stored.Parse(node.NamedPart);

        /// <summary>Null when the name ends in nobody's id.</summary>
        public Character? NamedCharacter => Character.Parse(node.NamedPart);
    }
}
