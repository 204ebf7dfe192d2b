namespace Lumora.Tests;

public class TablesTest : GameTest
{
    [Fact]
    public void Men_and_women_are_known_by_their_numbers()
    {
        string Answers(params int[] ids) =>
            string.Concat(
                ids.Select(id =>
                {
                    Main_controll.memberNumber = id;
                    Main_controll.CheckmemberGenderbyNumber();
                    return Main_controll.memberGender;
                })
            );
        Assert.Equal(
            "mffmfffmmfffmfmm",
            Answers(14, 15, 29, 44, 45, 59, 89, 99, 99, 100, 109, 109, 147, 148, 150, 152)
        ); // nobody is 152: the last answer stays
        Assert.Equal(
            (434, 426, 1211, 1215),
            (
                Main_controll.Boy_Number.Count,
                Main_controll.Girl_Number.Count,
                Main_controll.Boy_Number[^1],
                Main_controll.Girl_Number[^1]
            )
        );
        Assert.Empty(Main_controll.Boy_Number.Intersect(Main_controll.Girl_Number));
    }

    [Theory]
    [InlineData("1.2", "1.2.0", false)]
    [InlineData("1.2", "1.2.1", true)]
    [InlineData("1.10.0", "1.9.9", false)]
    [InlineData("1.2.3b", "1.2.3", false)]
    [InlineData("1.99999999999", "1.1", true)]
    [InlineData("r1.0", "0.9", true)]
    [InlineData("", "0", true)]
    public void Versions_are_compared_part_by_part(string current, string target, bool lower) =>
        Assert.Equal(lower, logo_controll.IsVersionLower(current, target));

    [Theory]
    [InlineData("KEY,VALUE\r\n\"Update_aos\" , \"1.0.1\"\r\nUPDATE_AOS,0.1", true, "창 표시")]
    [InlineData("\uFEFFupdate_aos\t1.0.0", false, "창 미표시")]
    [InlineData("UPDATE_AOS,\nUPDATE_AOS,9", false, "값이 비어있음")]
    [InlineData("UPDATE_IOS,9", false, "값을 찾지 못함")]
    [InlineData(null, false, "시트 로드 실패")]
    public void An_old_version_is_asked_to_update(string? table, bool asks, string why)
    {
        logo_controll.forceUpdateSheetURL = "https://example.org/versions";
        if (table != null)
            Device.Pages[logo_controll.forceUpdateSheetURL] = table;
        Store.Set("lang_int", "2");
        var title = Scene.Root.Add(new Node("MAIN"));
        title.Add<logo_controll>();
        Scene.Advance(.02f);
        Scene.Advance(.02f);
        Scene.Advance(.02f);
        Assert.Equal(asks, title.Find("UpdatePlz(Clone)") != null);
        Assert.Contains(why, Lines.Last(line => line.StartsWith("[ForceUpdate]")));
    }

    [Theory]
    [InlineData("... softwareVersion\"> 1.0.0 </div>                    ", false)]
    [InlineData("... softwareVersion\">1.0.1</div>                      ", true)]
    [InlineData("nothing of the kind", false)]
    public void The_page_in_the_store_names_another_version(string page, bool asks)
    {
        Store.Set("lang_int", "2");
        Addresses.Store = "https://example.org/lumora";
        Device.Pages[Addresses.Store] = page;
        var check = Scene.Root.Add(new Node("check")).Add<Checkversion>();
        Scene.Advance(.02f);
        Scene.Advance(.02f);
        Assert.Equal(
            (asks, !asks && page[0] == '.'),
            (check.Node.Find("UpdatePlz(Clone)") != null, check.isSamePlayStoreVersion)
        );
    }
}
