namespace Lumora;

/// <summary>Puts a light stick together: a light, a stick and something to decorate it, each in twelve colours. Trying is free.</summary>
public partial class manage_light_stick : Component
{
    /// <summary>1: the group that was looked at last has a light stick of the player's own making.</summary>
    public static int art_light_stick_on;

    /// <summary>The finished light sticks come in the first ten.</summary>
    public static readonly string[] Colours =
    [
        "#FF8DBB",
        "#F4516C",
        "#FF9A4D",
        "#FFD23F",
        "#6FD07F",
        "#5FDCC0",
        "#74C4FF",
        "#5B7BF2",
        "#A67BF0",
        "#F4F2FF",
        "#F0B94A",
        "#8C7FB8",
    ];
    static readonly string[] s_kinds = ["light", "stick", "deco"];

    Node[] light = [],
        stick = [],
        deco = [],
        colour = [];

    /// <summary>What is chosen of each kind, -1 for nothing, and its colour.</summary>
    readonly int[] _part = [-1, -1, -1],
        _colour = [0, 3, 2];

    /// <summary>The kind that a colour goes to: the one touched last.</summary>
    int _kind;

    Node[][] Parts => [light, stick, deco];

    protected override void Created()
    {
        for (var k = 0; k < 3; k++)
        for (var i = 0; i < Parts[k].Length; i++)
        {
            var (kind, part) = (k, i);
            Parts[k][i].Tapped = () =>
            {
                audio_controll.btn_1();
                (_kind, _part[kind]) = (kind, part);
                ChangeImg();
            };
        }
        for (var i = 0; i < colour.Length; i++)
        {
            var c = i;
            colour[i].Tapped = () =>
            {
                audio_controll.btn_1();
                _colour[_kind] = c;
                ChangeImg();
            };
        }
    }

    /// <summary>Begins with what the group has, or with nothing.</summary>
    public void Start()
    {
        var group = IdolGroup.NowGroup_N = Store.Int("NowGroup_N");
        art_light_stick_on = Store.Int("art_light_stick_on" + group);
        _kind = 0;
        for (var k = 0; k < 3; k++)
        {
            _part[k] = -1; // "light_4_7": the fifth light in the eighth colour
            if (
                Store.Text($"art_{s_kinds[k]}/{group}").Split('/')[0].Split('_') is [_, var part, var colour]
                && int.TryParse(part, out var p)
                && int.TryParse(colour, out var c)
                && p >= 0
                && p < Parts[k].Length
                && c >= 0
                && c < Colours.Length
            )
                (_part[k], _colour[k]) = (p, c);
        }
    }

    string Part(int kind) => _part[kind] < 0 ? "" : $"{s_kinds[kind]}_{_part[kind]}_{_colour[kind]}";

    internal void ChangeImg()
    {
        for (var k = 0; k < 3; k++)
        for (var i = 0; i < Parts[k].Length; i++)
        {
            Parts[k][i].On = i == _part[k];
            Parts[k][i].Find("picture")!.Sprite = $"Light_Stick/{s_kinds[k]}_{i}_{_colour[k]}";
        }
        for (var i = 0; i < colour.Length; i++)
            colour[i].On = i == _colour[_kind];
        Node.Above<LightStick_controll>()?.Show(Part(1), Part(0), Part(2), _colour[0]);
    }

    public void OKbtn()
    {
        if (_part.Contains(-1))
        {
            audio_controll.fail();
            Toast.Show("40");
            return;
        }
        var window = Node.Above<LightStick_controll>()!;
        if (!window.Pay())
            return;
        var group = IdolGroup.NowGroup_N;
        Store.Set("art_light_stick_on" + group, art_light_stick_on = 1);
        for (var k = 0; k < 3; k++)
            Store.Set($"art_{s_kinds[k]}/{group}", Part(k));
        window.Stored();
    }
}
