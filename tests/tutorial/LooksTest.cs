namespace Lumora.Tests;
public class LooksTest : GameTest
{
    [Fact]
    public void Shots()
    {
        Play.Start(0).Quit(); Store.Set("Tutorial_N", 1); Store.Set("MadeFirstGroup", 2);
        var play = Play.Start().Enter().Wait(1);
        foreach (var p in Panels.All.ToArray()) p.Node.Remove();
        foreach (var (sex, ns) in new[] { ("m", new[]{1138,1140,1142,1170,1172,1174,1198,1200,1202,1105,1107,1073}), ("f", new[]{1046,1048,1050,1175,1177,1179,1203,1205,1207,1143,1145,1110}) })
        {
            var parent = Main_controll.Main_Panel.Add(new Node("x"));
            var ids = sex == "m" ? new[]{0,7,12,1,8,13,4,10,14,0,7,12} : [18,22,26,20,23,27,21,24,28,18,22,26];
            for (var i = 0; i < ns.Length; i++)
            {
                var who = new Character(ids[i]);
                foreach (var kind in new[]{Catalogue.Hair, Catalogue.Clo}) who.Worn(kind).Change(kind[ns[i]]);
                var fig = Templates.Make("Character/Idols/Me_Idol_AI"); fig.Name = $"a/{i}/{ids[i]}";
                parent.Add(fig); fig.At = new(-600 + i % 4 * 400, 900 - i / 4 * 900); fig.Scale = new(1.6f);
                Wardrobe.Dress(fig, who);
            }
            play.Wait(.1f);
            play.Shot($"/work/tmp/guide/looks-{sex}.png");
            parent.Remove();
        }
    }
}
