using System.Globalization;
using System.Text.RegularExpressions;

namespace Lumora.Stage;

/// <summary>Which faces a language looks for its letters in first.</summary>
enum FaceOrder
{
    Latin,
    Thai,
    Han,
}

/// <summary>How the letters of a language are set. A new language is one more row.</summary>
sealed partial record Writing(FaceOrder Faces)
{
    /// <summary>In the order of the text tables' columns.</summary>
    public static readonly IReadOnlyList<Writing> All =
    [
        new(FaceOrder.Latin) // Korean, whose letters the first face has too
        {
            Colon = " : ",
            TenThousands = ["만 ", "억 ", "조 ", "경 "],
            SpacesCounters = true,
            ChoosesParticles = true,
            Phrases =
            [
                ("SEASON ", "시즌 "),
                ("Look at here!", "여기 좀 봐요!"),
                ("랭크연습생", "랭크 연습생"),
                ("일 날 태어났다", "일에 태어났다"),
                ("모든 HP FULL", "모두 HP 채우기"),
                ("그런게 ", "그런 게 "),
                ("범 우주적인", "범우주적인"),
                ("동물세트", "동물 세트"),
                ("자아이템", "자 아이템"),
                ("모든 성별이 사용가능합니다.", "누구나 입을 수 있어요."),
                ("컨텐츠로 에메랄드를 획득 하실 수 있습니다.", "무대에서 에메랄드를 얻을 수 있어요."),
                (">> W 아이템은 걸그룹, M 아이템은 보이그룹을 선택 했을 때 <<", "♀는 여자, ♂는 남자 아이템이에요."),
                ("인벤토리에서 확인할 수 있습니다.", "옷장에서 볼 수 있어요."),
                ("선택한 아이템을 얻으시겠습니까?", "이 아이템으로 할까요?"),
                (
                    "아래 버튼을 누르면 스토어가 열려요. 거기서 업데이트를 누르세요.",
                    "아래 버튼을 누르면 새 버전을 받을 수 있어요. 컴퓨터에 놓고 지금처럼 실행하세요."
                ),
                ("안드로이드가 업데이트 되지 않을 시", "아직 업데이트가 안 보이나요?"),
                (
                    "구글플레이 'Lumora' 다운로드 페이지로 가서 페이지 새로고침을 해주세요. \n 혹시 새로고침이 안된다면 구글플레이스토어앱의 캐시삭제를 해주세요. \n 절대 게임을 삭제하지 마세요.",
                    "잠시 후 다시 확인해 주세요. 소속사는 자기 폴더에 안전하게 있고, 새 버전이 알아서 찾아요."
                ),
                (
                    "※마지막 5가지의 헤어,옷은 신규아이템이 아니며, 신규 남돌 코스튬과 세트아이템입니다.",
                    "※ 200포인트 아이템은 신상이 아니에요."
                ),
            ],
        },
        new(FaceOrder.Latin) // English
        {
            Phrases =
            [
                ("SEASON ", "Season "),
                ("s's ", "s' "),
                ("Look at here!", "Look over here!"),
                ("DJ ZovidA", "DJ"),
                ("No Search Results", "Invisible Online"),
                ("No trainee is free ", "No trainee can join "),
            ],
        },
        new(FaceOrder.Han) // Portuguese
        {
            Phrases =
            [
                ("SEASON ", "Temporada "),
                ("Look at here!", "Olha pra cá!"),
                ("DJ ZovidA", "DJ"),
                ("Lv.MAX", "Nv. máx."),
                ("LV.", "Nv."),
                ("Lv.", "Nv."),
                ("HP MAX", "HP máx."),
                ("Faltam 1 ", "Falta 1 "),
                ("Show na Brasil", "Show no Brasil"),
                ("na Shuttersnack", "no Shuttersnack"),
                ("na Palpancake", "no Palpancake"),
                ("na Blurtberry", "no Blurtberry"),
                ("na Vidwaffle", "no Vidwaffle"),
                ("Dança Show", "Show de Dança"),
                ("Vocal Show", "Show Vocal"),
                ("Hip-hop Show", "Show de Hip-hop"),
                ("Papo Show", "Show de Papo"),
                ("Jogos Show", "Show de Jogos"),
            ],
            Styles = ["Estilo", "Fofura", "Beleza", "Charme"],
        },
        new(FaceOrder.Han) // Japanese
        {
            LowStops = true,
            WideMarks = true,
            KeepsPhrases = true,
            Colon = "：",
            Pause = "…",
            Forms = ["萬万"],
            TenThousands = ["万", "億", "兆", "京"],
            JoinsUnits = true,
            Phrases = [("SEASON ", "シーズン"), ("Look at here!", "こっち見て！"), ("DJ ZovidA", "DJ")],
            Styles = ["クール", "キュート", "きれい", "セクシー"],
        },
        new(FaceOrder.Han) // simplified Chinese
        {
            LowStops = true,
            KeepsWords = true,
            WideMarks = true,
            Colon = "：",
            Pause = "……",
            Forms = ["萬万", "億亿"],
            TenThousands = ["万", "亿", "兆", "京"],
            JoinsUnits = true,
            Phrases = [("SEASON ", "赛季"), ("Look at here!", "看这边！"), ("DJ ZovidA", "DJ"), ("HP MAX", "体力上限")],
            Strength = "体力",
            Styles = ["酷", "可爱", "漂亮", "性感"],
        },
        new(FaceOrder.Han) // traditional Chinese
        {
            KeepsWords = true,
            WideMarks = true,
            Colon = "：",
            Pause = "……",
            TenThousands = ["萬", "億", "兆", "京"],
            JoinsUnits = true,
            Phrases = [("SEASON ", "賽季"), ("Look at here!", "看這邊！"), ("DJ ZovidA", "DJ"), ("HP MAX", "體力上限")],
            Strength = "體力",
            Styles = ["酷", "可愛", "漂亮", "性感"],
        },
        new(FaceOrder.Thai) // Thai
        {
            Phrases = [("SEASON ", "ซีซัน "), ("Look at here!", "มองทางนี้หน่อย!"), ("DJ ZovidA", "DJ"), (" ๆ", "ๆ")],
            Styles = ["เท่", "น่ารัก", "สวย", "เซ็กซี่"],
        },
        new(FaceOrder.Han) // Spanish
        {
            CountsByMillions = true,
            OpensSentences = true,
            Phrases =
            [
                ("SEASON ", "Temporada "),
                ("Look at here!", "¡Miren aquí!"),
                ("DJ ZovidA", "DJ"),
                ("Lv.MAX", "Nv. máx."),
                ("LV.", "Nv."),
                ("Lv.", "Nv."),
                ("HP MAX", "HP máx."),
                ("Faltan 1 ", "Falta 1 "),
                ("Baile Show", "Show de baile"),
                ("Canto Show", "Show de canto"),
                ("Hip-hop Show", "Show de hip-hop"),
                ("Charla Show", "Show de charla"),
                ("Juegos Show", "Show de juegos"),
            ],
            Styles = ["Estilo", "Ternura", "Belleza", "Encanto"],
        },
    ];

    public static Writing Current => All[Texts.Language - 1];

    /// <summary>
    /// The round face has its stops and commas in the middle, as in Taiwan; in Japan and China they stand at the lower
    /// left.
    /// </summary>
    public bool LowStops { get; init; }

    /// <summary>Stops and commas are as wide as a letter, and no blank stands beside them.</summary>
    public bool WideMarks { get; init; }

    /// <summary>A line ends between phrases rather than anywhere.</summary>
    public bool KeepsPhrases { get; init; }

    /// <summary>A line ends between words rather than anywhere.</summary>
    public bool KeepsWords { get; init; }

    /// <summary>What is drawn for the colon between two blanks that stands behind a speaker's name.</summary>
    public string Colon { get; init; } = ": ";

    /// <summary>What is drawn for the two stops with which somebody hesitates.</summary>
    public string Pause { get; init; } = "...";

    /// <summary>Signs that texts have in their old form, each with the form that everybody writes today.</summary>
    public string[] Forms { get; init; } = [];

    /// <summary>What texts are joined with, and how that reads in this language: a name that ends in s owns without one.</summary>
    public (string Joined, string Written)[] Phrases { get; init; } = [];

    /// <summary>What the texts and the store call the four styles, in every language.</summary>
    static readonly string[] s_styles = ["Cool", "Cute", "Pretty", "Sexy"];

    /// <summary>How these are called in this language, in their order; none where they stay.</summary>
    public string[] Styles { get; init; } = [];

    /// <summary>What the texts call an idol's HP.</summary>
    public string Strength { get; init; } = "HP";

    /// <summary>A cry or a question has a mark before it, too: "¡Nova! ¿Otra vez?"</summary>
    public bool OpensSentences { get; init; }

    /// <summary>Between the units of an amount stands no blank: "11万5,000円".</summary>
    public bool JoinsUnits { get; init; }

    /// <summary>
    /// The units of sums, each ten thousand of the one before. The purse and the price tags have them, and so has every
    /// other sum: "134万5,000円", not "1,345,000円".
    /// </summary>
    public string[] TenThousands { get; init; } = [];

    /// <summary>A number and what it counts are one word, month and day are two: "707명", "9월 9일".</summary>
    public bool SpacesCounters { get; init; }

    /// <summary>
    /// "Nova(이)가" and "달빛(이)가" are "Nova가" and "달빛이": a particle goes by the sound that the name ends in.
    /// </summary>
    public bool ChoosesParticles { get; init; }

    /// <summary>A billion is a million millions, and what other languages call so is a thousand millions.</summary>
    public bool CountsByMillions { get; init; }

    /// <summary>A text as it is drawn. The text itself stays.</summary>
    public string Written(string text)
    {
        foreach (var form in Forms)
            text = text.Replace(form[0], form[1]);
        foreach (var (joined, written) in Phrases)
            text = text.Replace(joined, written);
        foreach (var (style, name) in s_styles.Zip(Styles))
            text = text == style ? name : text.Replace(style.ToUpperInvariant(), name.ToUpperInvariant());
        if (text.Contains("HP"))
            text = HP().Replace(text, Strength);
        if (text.Contains(" 0"))
            text = EmptyUnits().Replace(text, "");
        if (text.Contains('B'))
            text = ThousandsOfBillions().Replace(text, InTrillions);
        if (CountsByMillions)
            text = InMillions(text);
        if (TenThousands.Length > 0)
            text = LongSum().Replace(text, sum => InTenThousands(sum.Value));
        if (JoinsUnits)
            text = FourDigits().Replace(BlanksBetweenUnits().Replace(text, ""), "$1,$2");
        if (SpacesCounters)
            text = MonthBeforeDay().Replace(BlankBeforePeople().Replace(text, ""), " ");
        if (ChoosesParticles && text.Contains(')'))
            text = OpenParticle().Replace(text, Particle);
        if (OpensSentences)
            text = Opened(text);
        if (text.Contains(".."))
            text = TwoStops().Replace(text, Pause);

        text = text.Replace("\u00A0:\u00A0", Colon.Replace(' ', '\u00A0'));
        text = SpeakersColon().Replace(text, Colon);
        return WideMarks ? WithWideMarks(text) : text;
    }

    static string WithWideMarks(string text)
    {
        text = CommasOfLists().Replace(text, "、");
        text = NarrowMarks().Replace(text, mark => mark.Value == "!" ? "！" : "？");
        text = NarrowBrackets().Replace(text, "（$1）");
        return BlanksAtWideMarks().Replace(text, "");
    }

    /// <summary>A pause in a sentence, but not one that grows while the player waits.</summary>
    [GeneratedRegex(@"(?<!\.)\.\.(?= ?\w)")]
    private static partial Regex TwoStops();

    /// <summary>The colon behind a speaker's name, not one in a list of signs.</summary>
    [GeneratedRegex("(?<!=) : ")]
    private static partial Regex SpeakersColon();

    /// <summary>
    /// The texts open their sentences themselves, but for those that the game has joined. What is no speech may be a name
    /// that somebody has chosen: its last sentence stays.
    /// </summary>
    static string Opened(string text)
    {
        var speech = SpeakersColon().Match(text);
        var start = speech.Success ? speech.Index + speech.Length : 0;
        return text[..start] + LoneOpening().Replace(UnopenedSentence().Replace(text[start..], Open), "¡¡");

        string Open(Match sentence)
        {
            var isLast = start + sentence.Index + sentence.Length == text.Length;
            return isLast && !speech.Success ? sentence.Value : TurnedOver(sentence.Groups["marks"].Value) + sentence;
        }
    }

    /// <summary>Where the game itself has made two marks of the one at the end.</summary>
    [GeneratedRegex("(?<!¡)¡(?=[^¡!¿?]*!!(?!!))")]
    private static partial Regex LoneOpening();

    static string TurnedOver(string marks) => string.Concat(marks.Reverse().Select(mark => mark == '!' ? '¡' : '¿'));

    /// <summary>From its first letter to the marks at its end. Three stops end no sentence.</summary>
    [GeneratedRegex(@"(?<=^|\n|(?:[!?]|(?<!\.)\.) )(?! )(?:[^.!?¡¿\n]|\.(?! )|(?<=\.)\.)*[\w”»)](?<marks>[!?]+)")]
    private static partial Regex UnopenedSentence();

    [GeneratedRegex("(?<=[、。，！？：…（）「」《》]) +| +(?=[、。，！？：…（）「」《》])")]
    private static partial Regex BlanksAtWideMarks();

    /// <summary>What the game itself puts behind a name that is not in Latin letters, or that somebody says.</summary>
    [GeneratedRegex(@"(?<=[\u3040-\uABFF」』）》！？][!?]*|：.*)[!?]")]
    private static partial Regex NarrowMarks();

    /// <summary>Around words that the game itself puts behind others.</summary>
    [GeneratedRegex(@"(?<=[\u3040-\uABFF]) ?\(([\u3040-\uABFF]+)\)")]
    private static partial Regex NarrowBrackets();

    /// <summary>Between names that are not in Latin letters.</summary>
    [GeneratedRegex(@"(?<=[\u3040-\uABFF]), (?=[\u3040-\uABFF])")]
    private static partial Regex CommasOfLists();

    /// <summary>Alone or beside its number, not in a name.</summary>
    [GeneratedRegex(@"^HP$|HP(?= \+[0-9])|(?<=[0-9] )HP$")]
    private static partial Regex HP();

    /// <summary>Inside an amount: "8M 0K 592G" is told as "8M 592G".</summary>
    [GeneratedRegex("(?<=[0-9][KMBTQ만억조경万萬億亿兆京]) 0[KMBTQ만억조경万萬億亿兆京](?= [0-9])")]
    private static partial Regex EmptyUnits();

    [GeneratedRegex(@"(?<![\d,.])(?<trillions>\d{1,3}([,.]\d{3})*)[,.](?<billions>\d{3})B")]
    private static partial Regex ThousandsOfBillions();

    /// <summary>"12,500B" is "12T 500B", as the purse has it, so that a price can be held against it.</summary>
    static string InTrillions(Match amount)
    {
        var billions = int.Parse(amount.Groups["billions"].Value);
        var trillions = amount.Groups["trillions"].Value + "T";
        return billions == 0 ? trillions : $"{trillions} {billions}B";
    }

    /// <summary>From ten thousand on, with the sign of the currency behind it.</summary>
    [GeneratedRegex(@"(?<![0-9,.])[0-9]{1,3}(?:,[0-9]{3})+(?=[円원G](?![A-Za-z]))")]
    private static partial Regex LongSum();

    string InTenThousands(string sum)
    {
        const int step = 10_000;
        var rest = long.Parse(sum, NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
        var words = "";
        foreach (var unit in (string[])["", .. TenThousands])
        {
            if (rest % step > 0)
                words = (rest % step).ToString("n0", CultureInfo.InvariantCulture) + unit + words;

            rest /= step;
        }

        return words.TrimEnd();
    }

    [GeneratedRegex(@"(?<end>\w)\((?<closed>이|을|은)\)(?<open>가|를|는)")]
    private static partial Regex OpenParticle();

    static string Particle(Match match)
    {
        var end = match.Groups["end"].Value;
        return end + match.Groups[EndsClosed(end[0]) ? "closed" : "open"].Value;
    }

    /// <summary>Letters and digits that are read with a consonant at their end.</summary>
    const string ClosedSigns = "013678bklmnpt";

    const char FirstSyllable = '가';
    const char LastSyllable = '힣';

    /// <summary>So many syllables begin alike; the first of them ends in its vowel.</summary>
    const int SyllableEnds = 28;

    static bool EndsClosed(char sign) =>
        sign is >= FirstSyllable and <= LastSyllable
            ? (sign - FirstSyllable) % SyllableEnds != 0
            : ClosedSigns.Contains(char.ToLowerInvariant(sign));

    [GeneratedRegex("(?<=[0-9]) (?=명)")]
    private static partial Regex BlankBeforePeople();

    [GeneratedRegex("(?<=[0-9]월)(?=[0-9]+일)")]
    private static partial Regex MonthBeforeDay();

    /// <summary>Also before what a number counts: "577人".</summary>
    [GeneratedRegex(@"(?<=[万萬億亿兆京]|[0-9](時間|小[时時]|分|分[钟鐘])) (?=[0-9])|(?<=[0-9]) (?=[\u3040-\u9FFF])")]
    private static partial Regex BlanksBetweenUnits();

    [GeneratedRegex("(?<![0-9,])([0-9])([0-9]{3})(?=[万萬億亿兆京])")]
    private static partial Regex FourDigits();

    /// <summary>"5B 300M" is "5,300M", and "12T" is "12B".</summary>
    static string InMillions(string text)
    {
        text = Billions().Replace(text, amount => Together(amount) + "M");
        text = Quadrillions().Replace(text, amount => Together(amount) + "T");
        return Trillions().Replace(text, "B");
    }

    /// <summary>With a dot or a comma between them, as the player's computer has it in all other numbers.</summary>
    static string Together(Match amount)
    {
        var separator = CultureInfo.CurrentCulture.NumberFormat.NumberGroupSeparator;
        return amount.Groups["high"] + separator + amount.Groups["low"].Value.PadLeft(3, '0');
    }

    [GeneratedRegex("(?<high>[0-9][0-9,.]*)B(?: (?<low>[0-9]{1,3})M)?(?=G|[^A-Za-z]|$)")]
    private static partial Regex Billions();

    [GeneratedRegex("(?<high>[0-9][0-9,.]*)Q(?: (?<low>[0-9]{1,3})T)?(?=G|[^A-Za-z]|$)")]
    private static partial Regex Quadrillions();

    [GeneratedRegex("(?<=[0-9])T(?=G|[^A-Za-z]|$)")]
    private static partial Regex Trillions();
}
