/*
 * Checks the window of titles: how many can be worn and shown, where the list opens, and which
 * titles and texts it has. AtTitles starts a session with a chosen number of earned titles and
 * opens the window; Open is also used alone after a restart, which closes it. The tests tap rows
 * by index and compare the window with the player's TitleListObj.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class TitleWindowTests
{
    private static TitleListObj Titles => Registry.Player.Titles;

    private static List<UI_TitleItem> Rows => Registry.RewardWindows.uiTitleItemJsList;

    /// <summary>
    /// The caller owns the returned session and must dispose it. With `earned` at 0 no title is
    /// added to those the account already has.
    /// </summary>
    private static Session AtTitles(int day, int earned)
    {
        var session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Day = day,
                Prepare = player =>
                {
                    // NewlyEarned lights the alert point of a row, which the first test looks for
                    // before the titles have been seen.
                    foreach (var title in player.Titles.allTitleList.Take(earned))
                        (title.Earned, title.NewlyEarned) = (1, 1);
                    SaveUtil.saveTitleAbout();
                },
            }
        );
        Open(session);
        return session;
    }

    private static void Open(Session session)
    {
        session.Tap("UI_B");
        session.Tap("titleSysBtn");
        session.Run(1);
    }

    [Fact]
    public void Three_titles_are_worn_and_five_are_shown_to_others()
    {
        using var session = AtTitles(day: 8, earned: 6);
        Assert.All(Rows.Take(6), row => Assert.True(row.alertPoint.Active));
        long attack = Registry.Player.Attack;
        // Six titles are tried for both uses. Rows 0 to 2 fill the three places for wearing and
        // rows 0 to 4 the five for showing, so row 5 gets neither and both its buttons refuse.
        for (int i = 0; i < 6; i++)
        {
            session.ScrollTo($"UI_TitleItem[{i}]/useBtnFire");
            session.Tap($"UI_TitleItem[{i}]/useBtnFire");
            session.Tap($"UI_TitleItem[{i}]/useBtnView");
        }
        Assert.Equal((3, 5), (Titles.getCurEquipCount(), Titles.getCurViewCount()));
        Assert.True(Registry.Player.Attack > attack);
        Assert.Equal((true, true), KeysAreOff(Rows[5]));
        session.Run(1);
        session.Restart();
        Assert.Equal((3, 5), (Titles.getCurEquipCount(), Titles.getCurViewCount()));
        Assert.False(Registry.RewardWindows.titleSysBtnAlertPoint.Active);
        Open(session);
        Assert.All(Rows, row => Assert.False(row.alertPoint.Active));
        session.Tap("UI_TitleItem[0]/cancelBtnFire");
        // Two titles are still worn, yet attack is back at its first value: of the three, only the
        // title in row 0 raised it.
        Assert.Equal((2, attack), (Titles.getCurEquipCount(), Registry.Player.Attack));
        // Taking one off frees a place for wearing only; five titles are still shown, so that
        // button goes on refusing.
        Assert.Equal((false, true), KeysAreOff(Rows[5]));

        static (bool ForWearing, bool ForShowing) KeysAreOff(UI_TitleItem row) =>
            (row.useBtnFire.Get<Button>().Refuses, row.useBtnView.Get<Button>().Refuses);
    }

    [Fact]
    public void The_list_opens_at_a_title_that_the_player_has_earned()
    {
        // No ScrollTo comes before the tap on the last row, unlike in the test above, so the list
        // itself has to open there.
        using var session = AtTitles(day: 8, earned: 0);
        // This account has earned the last title of the list
        session.Tap($"UI_TitleItem[{Rows.Count - 1}]/useBtnFire");
        Assert.Equal(1, Titles.getCurEquipCount());
    }

    [Theory]
    [InlineData(7, false)]
    [InlineData(8, true)]
    public void Some_titles_appear_only_in_a_servers_second_week(int day, bool areThere)
    {
        using var session = AtTitles(day, earned: 0);
        Assert.Equal(areThere, Rows.Exists(row => row.titleObj.Record.type == TitleKind.FirstOfHalfMonth));
        // The name and the effect stand in one text, parted by a colon and a space; index 1 is the
        // effect, here attack +6%.
        Assert.Equal("攻击+6%", Markup.Plain(Rows[0].name_txt.Text).Split(": ")[1]);

        var last = Rows[^1];
        // The type is changed on a clone, so that the record the title had before stays as it was
        // for whatever else uses it.
        last.titleObj.Record = last.titleObj.Record.DeepClone();
        last.titleObj.Record.type = UI_TitleItem.WithoutProgress;
        last.updateInfo();
        Assert.EndsWith("关了。  ", last.des_txt.Text);
    }
}
