namespace Lumora.Career;

/// <summary>Takes the album through its sale, which goes on beside the months: release, first week, bill.</summary>
sealed class Releasing(Player player) : Habit(player)
{
    public override bool IsDue =>
        Album.State == AlbumState.Ready || Hands.Sees("album_sell_go") || Hands.Sees("sell_end");

    public override void Do()
    {
        if (Album.State == AlbumState.Ready)
            Hands.Tap("open_Producing2");
        else if (Hands.Sees("album_sell_go"))
            Hands.Tap("album_sell_go");
        else
            Diary.Prove(Deed.Album, () => Company.RoundedAlbumSales, Settle);
    }

    void Settle()
    {
        Hands.Tap("sell_end");
        CloseEverything();
    }
}
