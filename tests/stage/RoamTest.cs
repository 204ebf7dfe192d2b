namespace Lumora.Tests;

/// <summary>Small games with one fault each.</summary>
public class faulty_controll : Component
{
    public static string fault = "";
    int _taps;

    protected internal override void FirstFrame()
    {
        if (fault == "trap")
            Panels.Enter(Node, null);
    }

    void tap()
    {
        if (++_taps < 3)
            return;
        if (fault == "error")
            throw new InvalidOperationException("out of balloons");
        if (fault == "number")
            Node.Find("label")!.Text = (int.MaxValue + _taps).ToString();
        if (fault == "wrapped")
            Node.Find("label")!.Text = "-1,294,967,296";
        if (fault == "beyond")
            Node.Find("label")!.Text = "2,147,483,648";
        if (fault == "limit")
        {
            Node.Find("label")!.Text = "2,147,483,647";
            Store.Set("fans", "2147483647");
        }
        if (fault == "debt")
        {
            Node.Find("label")!.Text = _taps % 2 == 0 ? "-6,000,000,000G" : "-500,000,000,000円";
            Store.Set("debt", "-6000000000");
        }
        if (fault == "key")
            Store.Set("price", 0f / (_taps - _taps));
        if (fault == "slow" && _taps == 3)
        {
            var t = Roam.Worked();
            while (Roam.Worked() - t < 270) { }
        }
        if (fault == "quits")
            Stage.Device.Now.Quit();
    }
}

public class RoamTest : GameTest
{
    [
        Theory,
        InlineData("", null),
        InlineData("quits", null),
        InlineData("debt", null),
        InlineData("limit", null),
        InlineData("error", "out of balloons"),
        InlineData("number", "label says"),
        InlineData("wrapped", "label says"),
        InlineData("beyond", "label says"),
        InlineData("key", "the key price is NaNf"),
        InlineData("slow", "a frame or a tap took 2"),
        InlineData("trap", "there is no way home")
    ]
    public void A_random_player_notices_what_is_wrong(string fault, string? told)
    {
        App.Boot = () =>
        {
            faulty_controll.fault = fault;
            Scene.Root.Add(
                Templates.Make(
                    Templates.Parse(
                        """<panel controller="faulty_controll" size="1733 3750"><panel name="button" size="300 300" tap="tap"><label name="label" text="-" size="200 100"/></panel></panel>""",
                        "faulty"
                    )
                )
            );
            var title = Scene.Root.Add(new Node("MAIN") { Size = new(1733, 3750) });
            title.Tapped = title.Remove;
        };
        var said = new List<string>();
        var wrong = Roam.Run(5, 5, null, said.Add);
        Assert.Equal(told == null ? 0 : 1, Math.Min(wrong, 1));
        if (told == null)
            return;
        Assert.StartsWith("seed 5: ", said[0]);
        Assert.Contains(told, said[0]);
        Assert.Contains("last: ", said[0]);
        Assert.Contains("tap \"button\"", said[0]);
    }
}
