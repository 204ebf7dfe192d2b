namespace Lumora.Stage;

/// <summary>
/// The sign of a currency behind an amount. It is drawn as a small unit, a hair apart: "401KG" would read as a weight.
/// The text stays as it is. The kit names the signs.
/// </summary>
/// <param name="Behind">The number may end in one of these words for thousands, millions and so on.</param>
/// <param name="Scale">Its size, as a part of that of the number.</param>
/// <param name="Gap">What lies between, as a part of the size of the number.</param>
/// <param name="IsWord">It is written out in a sentence, and small only where nothing but amounts stands.</param>
sealed record AmountSign(char Sign, string Behind, float Scale, float Gap, bool IsWord)
{
    /// <summary>The one that stands at this place of a text, or null.</summary>
    public static AmountSign? At(string text, int place)
    {
        foreach (var sign in Styles.Signs)
        {
            if (sign.StandsAt(text, place))
                return sign;
        }

        return null;
    }

    bool StandsAt(string text, int place)
    {
        if (text[place] != Sign || place + 1 < text.Length && char.IsAsciiLetter(text[place + 1]))
            return false;

        if (IsWord && text.Any(IsSpeech))
            return false;

        var end = place > 0 && Behind.Contains(text[place - 1]) ? place - 1 : place;
        return end > 0 && char.IsAsciiDigit(text[end - 1]);
    }

    bool IsSpeech(char letter) => char.IsLetter(letter) && letter != Sign && !Behind.Contains(letter);
}
