namespace Lumora;

/// <summary>For whom something is. Its text is "W", "M" or "WM", which only English reads; all see ♀ and ♂.</summary>
public static class SexSign
{
    extension(Node label)
    {
        public void WriteSex(string letters) => label.Spell(letters, Sign(letters));

        /// <summary>The same for letters in brackets behind a name.</summary>
        public void SignSex() => label.Spell(label.Text, label.Text.Replace("(W)", " ♀").Replace("(M)", " ♂"));
    }

    /// <summary>Behind the name of something. What is for everybody needs no sign.</summary>
    public static string Behind(string letters) => letters.Length == 1 ? " " + Sign(letters) : "";

    static string Sign(string letters) => letters.Replace('W', '♀').Replace('M', '♂');
}
