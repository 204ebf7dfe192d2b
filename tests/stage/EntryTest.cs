namespace Lumora.Tests;

public class EntryTest : GameTest
{
    sealed class EntryBoard : Component
    {
        public Node name_input;
        public int Edits,
            Dones;

        void edited() => Edits++;

        void done() => Dones++;
    }

    EntryBoard Open(string more = "")
    {
        Scene.Root.Add(
            Templates.Make(
                Templates.Parse(
                    $"<panel size=\"1733 3000\" controller=\"EntryBoard\"><input name=\"name_input\" row=\"358\" changed=\"edited\" done=\"done\" {more}/></panel>",
                    "test"
                )
            )
        );
        Scene.Advance(.02f);
        return Scene.Get<EntryBoard>()!;
    }

    static void Tap(Node n) => Touch.Tap(n.Screen.X, n.Screen.Y);

    [Fact]
    public void A_dialog_takes_typing_at_once_in_place_of_what_it_suggests()
    {
        var dialog = Scene.Root.Add(Templates.Make(Templates.Parse("<dialog><input name='name'/></dialog>", "test")));
        var field = dialog.Find("name")!;
        field.Text = "Nova";
        Wait(.05);

        Entry.Type("Luna");

        Assert.Equal("Luna", field.Text);
    }

    [Fact]
    public void A_player_writes_moves_selects_and_deletes()
    {
        var b = Open();
        var n = b.name_input;
        Entry.Type("lost");
        Assert.Equal("", n.Text); // nobody has the keyboard
        Tap(n);
        Entry.Type("Nova");
        Entry.Key(EntryKey.Left);
        Entry.Key(EntryKey.Left);
        Entry.Type("ชื่");
        Assert.Equal("Noชื่va", n.Text);
        Entry.Key(EntryKey.Back);
        Assert.Equal("Nova", n.Text);
        Entry.Key(EntryKey.Delete);
        Entry.Key(EntryKey.Start);
        Entry.Key(EntryKey.Back);
        Assert.Equal("Noa", n.Text);
        Entry.Key(EntryKey.Right, select: true);
        Entry.Key(EntryKey.Copy);
        Assert.Equal("N", Device.Copied);
        Entry.Type("M");
        Assert.Equal("Moa", n.Text);
        Entry.Key(EntryKey.All);
        Entry.Key(EntryKey.Cut);
        Assert.Equal("", n.Text);
        Assert.Equal("Moa", Device.Copied);
        Entry.Type("one two three");
        Entry.Key(EntryKey.Back, word: true);
        Assert.Equal("one two ", n.Text);
        Assert.Equal(8, b.Edits);
        n.Text = "x";
        Entry.Key(EntryKey.Back);
        Assert.Equal("", n.Text); // the game shortened it under the caret
        Entry.Type("end");
        Entry.Key(EntryKey.Done);
        Assert.Equal(1, b.Dones);
        Assert.Null(Entry.Now);
    }

    [Theory]
    [InlineData("a\r\nb\tc\0d\u2028e\u202Ef\uD800", "abcdef")]
    [InlineData("<b>  & ", "<b>  & ")]
    [InlineData("1234567890123456", "123456789012")]
    [InlineData("👨‍👩‍👧‍👦 สวัสดีครับผมชื่อเล่น", " สวัสดีครับผมชื่อ")] // no font has the family
    public void What_is_typed_or_pasted_is_cleaned_and_cut_at_visible_characters(string typed, string stands)
    {
        var n = Open("limit=\"12\"").name_input;
        Tap(n);
        Entry.Type(typed);
        Assert.Equal(stands, n.Text);
    }

    [Fact]
    public void Pasted_lines_become_one()
    {
        var n = Open().name_input;
        Tap(n);
        Entry.Paste("\r\n Nova\r\n\tStar Kim \n");
        Assert.Equal("Nova Star Kim", n.Text);
    }

    [Fact]
    public void The_input_method_composes_in_place_and_a_tap_outside_keeps_it()
    {
        var n = Open("limit=\"4\"").name_input;
        Tap(n);
        Entry.Type("가나");
        Entry.Key(EntryKey.Left);
        Entry.Compose("ㅎ", 1);
        Entry.Compose("하", 1);
        Assert.Equal("가나", n.Text);
        Entry.Key(EntryKey.Back);
        Assert.Equal("가나", n.Text); // that key belongs to the input method
        Entry.Type("한");
        Assert.Equal("가한나", n.Text);
        Entry.Compose("글", 1);
        Touch.Tap(0, 1000);
        Assert.Equal("가한글나", n.Text);
        Assert.Null(Entry.Now);
        Entry.Type("글");
        Assert.Equal("가한글나", n.Text);
        Tap(n);
        n.Active = false;
        Assert.Null(Entry.Now);
    }

    [Fact]
    public void The_finger_sets_the_caret_and_selects()
    {
        var n = Open("text=\"MMMMMMMM\"").name_input;
        var x = n.Screen.X - n.Size.X / 2 + 54;
        var wide = Letters.Width("M", 60);
        Touch.Tap(x + 2.1f * wide, n.Screen.Y);
        Entry.Type("|");
        Assert.Equal("MM|MMMMMM", n.Text);
        Assert.Equal(x + Letters.Width("MM|", 60), Entry.Now!.Caret.X, 1);
        Touch.Down(1, x, n.Screen.Y);
        Touch.Move(1, x + 1.9f * wide, n.Screen.Y);
        Touch.Up(1, x + 1.9f * wide, n.Screen.Y);
        Entry.Key(EntryKey.Back);
        Assert.Equal("|MMMMMM", n.Text);
    }
}
