namespace Lumora;

public sealed partial record Group
{
    /// <summary>Somebody moves out of the dorm. Who shared the room gets its first bed.</summary>
    public void FreeBedOf(Character who)
    {
        foreach (var room in GroupKeys.Beds.Chunk(GroupKeys.BedsInARoom))
        {
            var first = room[0];
            var second = room[1];
            if (this[second] == who.Id)
                this[second] = GroupKeys.Nobody;

            if (this[first] == who.Id)
            {
                this[first] = this[second];
                this[second] = GroupKeys.Nobody;
            }
        }
    }
}
