using Lumora.Career;

namespace Lumora.Tests;

/// <summary>The features are one game: a sensible player gets from the first tap to the ending, and on.</summary>
public class CareerTest(ITestOutputHelper output) : GameTest
{
    /// <summary>Five years, and what the second group works meanwhile.</summary>
    const int MostMonths = 64;

    [Fact]
    public void A_career_leads_from_an_empty_folder_to_a_new_contract()
    {
        var player = new Player();
        player.PlayTutorial();
        output.WriteLine(YearLine.Head);
        while (player.Diary[Deed.NewContract] == 0 && player.MonthsPlayed < MostMonths)
        {
            var year = Group.First.Year;
            player.PlayMonth();
            if (Group.First.Year > year)
                output.WriteLine($"{player.Standing}");
        }

        Assert.Equal((5, 0), (Group.First.Year, Group.First.ContractYear));
        player.PlayMonth();

        output.WriteLine($"{player.Diary}");
        Assert.DoesNotContain(Enum.GetValues<Deed>(), deed => player.Diary[deed] == 0);
        NoErrors();
    }
}
