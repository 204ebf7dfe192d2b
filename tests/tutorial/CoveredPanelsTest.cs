namespace Lumora.Tests;

public class CoveredPanelsTest : GameTest
{
    [Fact]
    public void In_the_guide_no_close_button_beneath_a_dialog_looks_as_if_it_worked()
    {
        Play.Start().Enter();
        var faults = Play.Follow(
            """
            tap "Next_btn"
            type "company_name" "Luna"
            tap "name_btn"
            tap "casting_btn"
            tap "Btn_CastingHere"
            wait 9.1
            tap "Tuto_ResultCard_trainee(Clone)/ExitBtn"
            tap "manage_btn"
            tap "FirstMake_btn(Clone)"
            wait 1
            expect shown "MAKE_GROUP(Clone)"
            """
        );

        Assert.Empty(faults);
        Assert.True(Play.Object("MANAGE(Clone)/ExitBtn")!.Alpha < .5f);
    }
}
