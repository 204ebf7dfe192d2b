namespace Lumora;

/// <summary>
/// The numbers of the tutorial's steps. <see cref="StepTable"/> says what each asks for; panels ask by these names
/// whether it is their turn: Tutorial_controll.Allows(GuideStep.Shop).
/// </summary>
public static class GuideStep
{
    public const int Welcome = 0;
    public const int AgencyName = 1;

    public const int Casting = 4;
    public const int InternetCasting = 5;
    public const int Search = 6;
    public const int SixTrainees = 7;

    public const int Manage = 8;
    public const int NewGroup = 9;
    public const int GroupName = 10;
    public const int Debut = 11;
    public const int FirstAccount = 14;
    public const int GroupTab = 15;
    public const int FanClub = 16;
    public const int LightStick = 17;

    public const int TraineeTab = 19;
    public const int FirstTrainee = 20;
    public const int Goodbye = 21;
    public const int SecondTrainee = 22;
    public const int Transfer = 23;
    public const int Receiver = 24;
    public const int Transferring = 25;
    public const int ThirdTrainee = 26;
    public const int SpecialIdol = 27;
    public const int CloseManage = 28;
    public const int SpecialIdolMovesIn = 29;

    public const int Shop = 30;
    public const int FreeHair = 31;
    public const int FreeClothes = 32;
    public const int ClothesDrawn = 33;
    public const int TeachersTab = 34;
    public const int Teachers = 36;
    public const int Van = 37;
    public const int FoodTab = 38;
    public const int FoodInSight = 39;
    public const int Meal = 40;
    public const int BetterDrink = 41;
    public const int BoostsTab = 43;
    public const int StudiosTab = 45;
    public const int Studios = 48;
    public const int CloseShop = 49;

    public const int NewAlbum = 50;
    public const int AlbumIdea = 51;
    public const int AlbumCoaches = 53;
    public const int AlbumWriters = 54;
    public const int Wardrobe = 56;
    public const int ProduceAlbum = 57;

    public const int Schedule = 58;
    public const int GroupJobs = 61;
    public const int SoloTab = 62;
    public const int SoloJobs = 63;
    public const int StartMonth = 64;
    public const int FirstWeek = 65;
    public const int SecondWeek = 66;
    public const int ThirdWeek = 67;
    public const int FourthWeek = 68;
    public const int MonthlyReport = 69;

    public const int Athlete = 70;
    public const int SportsDay = 71;
    public const int SportsResult = 72;

    public const int FinishedAlbum = 73;
    public const int Reviews = 75;
    public const int ReleaseAlbum = 76;
    public const int PreOrders = 77;
    public const int PreOrdersOver = 79;
    public const int AlbumSale = 80;
    public const int FoldSale = 86;

    public const int Concert = 87;
    public const int Singers = 89;
    public const int SingersChosen = 90;
    public const int TicketPrice = 92;
    public const int Venue = 93;
    public const int StartTicketSale = 94;
    public const int TicketSale = 95;
    public const int StartShow = 98;
    public const int Show = 99;
    public const int ConcertResult = 105;

    public const int Lesson = 107;
    public const int ThirstyIdol = 109;
    public const int Drink = 110;

    public const int Farewell = 111;

    /// <summary>The present that ends the tutorial.</summary>
    public const int Last = 113;
}
