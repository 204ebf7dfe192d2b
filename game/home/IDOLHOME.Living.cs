using System.Numerics;

namespace Lumora;

/// <summary>The living room: one cooks, others eat the dish, and up to three watch TV.</summary>
public partial class IDOLHOME
{
    const int Dishes = 18;

    /// <summary>A dish is full, half eaten, and nearly gone.</summary>
    const int Bites = 3;
    const int Programmes = 3;

    sealed record DishPlace(int FromSet, Vector2 At);

    /// <param name="FirstPicture">Its three programmes follow each other from this number on.</param>
    sealed record Screen(int FromSet, int FirstPicture, Vector2 At, float Scale = 1)
    {
        /// <summary>Where the glass of the TV is in the picture of the furniture.</summary>
        public Vector2 Glass { get; init; } = At;
    }

    static readonly DishPlace[] s_dishPlaces =
    [
        new(FromSet: 0, new(476, -58)),
        new(FromSet: 1, new(436, -70)),
        new(FromSet: 2, new(423, -82)),
        new(FromSet: 8, new(423, -93)),
        new(FromSet: 10, new(388, -93)),
        new(FromSet: 17, new(393, -82)),
    ];

    static readonly Screen[] s_screens =
    [
        new(FromSet: 0, FirstPicture: 0, new(88, 176)),
        new(FromSet: 1, FirstPicture: 3, new(76, 212), Scale: .9f),
        new(FromSet: 2, FirstPicture: 3, new(76, 212)),
        new(FromSet: 3, FirstPicture: 3, new(87, 212)),
        new(FromSet: 4, FirstPicture: 6, new(82, 235)),
        new(FromSet: 20, FirstPicture: 9, new(82, 194)),
        new(FromSet: 21, FirstPicture: 12, new(82, 212)),
        new(FromSet: 22, FirstPicture: 6, new(82, 235)),
        new(FromSet: 23, FirstPicture: 15, new(129.4f, 64.8f)) { Glass = new(82, 235) },
    ];

    /// <summary>The first picture of each dish.</summary>
    public readonly int[] FoodRandomN = [.. Enumerable.Range(0, Dishes).Select(dish => 1 + dish * Bites)];

    /// <summary>Which dish stands on the table.</summary>
    public int randomFoodN_i;

    /// <summary>The seat that the last watcher drew.</summary>
    public int ran;

    Node Table_Food_Img,
        Tv_Img,
        tv_fit;
    int _programme;

    // ---------------------------------------------------------------- cooking and eating

    public void btn_Kitchen() => Use(Fixture.Kitchen);

    public void btn_Table() => Real_btn_Table();

    public void Real_btn_Table()
    {
        if (Use(Fixture.Table))
            FoodImgAnim_0();
    }

    public void SetFoodImg()
    {
        Table_Food_Img.Active = true;
        PlaceDish();
        randomFoodN_i = Dice.Int(0, Dishes);
        ShowDish(bite: 0);
    }

    void PlaceDish() =>
        Table_Food_Img.At = s_dishPlaces.Last(place => place.FromSet <= Math.Max(0, Furnishing.Kitchen.Number)).At;

    void ShowDish(int bite) => Table_Food_Img.Sprite = $"Food_{FoodRandomN[randomFoodN_i] + bite}";

    public void FoodImgAnim_0() => Eat(bite: 0, then: FoodImgAnim_1);

    public void FoodImgAnim_1() => Eat(bite: 1, then: FoodImgAnim_2);

    public void FoodImgAnim_2() => Eat(bite: 2, then: FoodImg_Setfalse);

    public void FoodImg_Setfalse()
    {
        Table_Food_Img.Active = false;
        ShowButtons();
    }

    void Eat(int bite, Action then)
    {
        ShowDish(bite);
        After(ActTime / Bites, then);
    }

    // ---------------------------------------------------------------- the TV

    public void btn_Tv()
    {
        if (UserOf(Fixture.Tv) is not { } figure)
            return;

        if (!Tv_Img.Active)
        {
            TV_imageSetting();
            Tv_Img.Active = true;
        }

        var taken = _usage[Fixture.Tv].Busy;
        do ran = Dice.Int(0, taken.Length);
        while (taken[ran]);

        Begin(new(Fixture.Tv, ran, figure));
    }

    /// <summary>Another programme; it neither switches the TV on nor off.</summary>
    public void TV_imageSetting()
    {
        _programme = Dice.Int(0, Programmes);
        ShowProgramme();
    }

    void ShowProgramme()
    {
        var screen = ScreenOf(Furnishing.TvCorner.Number);
        Tv_Img.Sprite = $"Home/furniture/tv_{screen.FirstPicture + _programme}";
        Tv_Img.NativeSize();
        Tv_Img.Scale = new(screen.Scale);
        Tv_Img.At = screen.At;

        // At the top level the programme is that of the next set; it is stretched over the TV that stands there.
        var seen = ScreenOf(Furnishing.TvCorner.Seen);
        var glass = Pictures.Extent($"Home/furniture/tv_{seen.FirstPicture}");
        tv_fit.Scale = glass / Tv_Img.Size;
        tv_fit.At = seen.Glass - screen.At * tv_fit.Scale;
    }

    static Screen ScreenOf(int set) => s_screens.Last(screen => screen.FromSet <= Math.Max(0, set));
}
