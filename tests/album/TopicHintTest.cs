namespace Lumora.Tests;

/// <summary>What the list of topics tells of those that are still to be found.</summary>
public class TopicHintTest : GameTest
{
    [Fact]
    public void Every_hint_fits_on_the_screen_in_all_languages()
    {
        Play.Start(0);
        var tooLong = new List<string>();
        foreach (var language in Enumerable.Range(1, Writing.All.Count))
        {
            setting_controll.Speak($"{language}");
            foreach (var topic in Enum.GetValues<Topic>())
            {
                Toast.Say(TopicHint.Of(topic));
                Layout.Update();
                var toast = Scene.Find("TOAST(Clone)")!;
                if (toast.Family().Any(part => part.Size.X > Scene.Width || part.Overflows))
                    tooLong.Add($"{language} {TopicHint.Of(topic)}");
            }
        }

        Assert.Empty(tooLong);
        NoErrors();
    }
}
