namespace Lumora;

/// <summary>
/// Puts a light stick together: a light, a stick and something to decorate it, each in twelve colours. Trying is free.
/// </summary>
public class manage_light_stick : Component
{
    const string PartMissingRow = "40";

    /// <summary>1: the current group has a light stick of the player's own making.</summary>
    public static int art_light_stick_on
    {
        get => Group.Current[GroupKeys.OwnStickOn];
        set => Group.Current[GroupKeys.OwnStickOn] = value;
    }

    /// <summary>The finished light sticks come in the first ten.</summary>
    const int Colours = 12;

    Node[] light = [],
        stick = [],
        deco = [],
        colour = [];

    readonly Part _light = new("light", GroupKeys.OwnStickLight) { Colour = 0 };
    readonly Part _stick = new("stick", GroupKeys.OwnStickHandle) { Colour = 3 };
    readonly Part _deco = new("deco", GroupKeys.OwnStickDeco) { Colour = 2 };

    /// <summary>The part that a colour goes to: the one touched last, and the light before any is.</summary>
    Part? _touched;

    Part Touched => _touched ?? _light;
    Part[] Parts => [_light, _stick, _deco];

    /// <summary>"light_4_7": the current group has the fifth light in the eighth colour.</summary>
    public static string StoredPicture(GroupKey<string> part) => StoredPictureOf(Group.Current, part);

    public static string StoredPictureOf(Group group, GroupKey<string> part) => group[part].Split('/')[0];

    Node[] ButtonsOf(Part part)
    {
        if (part == _light)
            return light;

        return part == _stick ? stick : deco;
    }

    protected override void Created()
    {
        foreach (var part in Parts)
        {
            foreach (var (shape, button) in ButtonsOf(part).Index())
                button.Tapped = () => TryShape(part, shape);
        }

        foreach (var (number, button) in colour.Index())
            button.Tapped = () => TryColour(number);
    }

    /// <summary>Begins with what the group has, or with nothing.</summary>
    public void Start()
    {
        _touched = null;
        foreach (var part in Parts)
            part.Load(shapes: ButtonsOf(part).Length);
    }

    void TryShape(Part part, int shape)
    {
        audio_controll.btn_1();
        _touched = part;
        part.Shape = shape;
        ChangeImg();
    }

    void TryColour(int number)
    {
        audio_controll.btn_1();
        Touched.Colour = number;
        ChangeImg();
    }

    internal void ChangeImg()
    {
        foreach (var part in Parts)
            ShowShapes(part);

        foreach (var (number, button) in colour.Index())
            button.On = number == Touched.Colour;

        Node.Above<LightStick_controll>()?.Show(_stick.Picture, _light.Picture, _deco.Picture, _light.Colour);
    }

    void ShowShapes(Part part)
    {
        foreach (var (shape, button) in ButtonsOf(part).Index())
        {
            button.On = shape == part.Shape;
            button.Find("picture")!.Sprite = "Light_Stick/" + part.PictureOf(shape);
        }
    }

    public void OKbtn()
    {
        if (Parts.Any(part => part.Shape == null))
        {
            audio_controll.fail();
            Toast.Show(PartMissingRow);
            return;
        }

        if (!LightStick_controll.Pay())
            return;

        art_light_stick_on = 1;
        foreach (var part in Parts)
            part.Save();

        Node.Above<LightStick_controll>()!.Finish();
    }

    /// <summary>One of the three parts, as it is being tried.</summary>
    sealed class Part(string name, GroupKey<string> key)
    {
        /// <summary>Null while none is chosen.</summary>
        public int? Shape { get; set; }

        public int Colour { get; set; }

        public string Picture => Shape is { } shape ? PictureOf(shape) : "";

        public string PictureOf(int shape) => $"{name}_{shape}_{Colour}";

        public void Save() => Group.Current[key] = Picture;

        /// <summary>Takes what the group has. What names no shape or no colour counts as nothing.</summary>
        public void Load(int shapes)
        {
            Shape = null;
            if (StoredPicture(key).Split('_') is not [_, var shapeText, var colourText])
                return;

            if (IsBelow(shapeText, shapes, out var shape) && IsBelow(colourText, Colours, out var colour))
            {
                Shape = shape;
                Colour = colour;
            }
        }

        static bool IsBelow(string text, int count, out int number) =>
            int.TryParse(text, out number) && number >= 0 && number < count;
    }
}
