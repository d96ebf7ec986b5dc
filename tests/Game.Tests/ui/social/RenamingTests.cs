/*
 * Checks which names are accepted and what a change of name costs. PlayerName.Fault is tested
 * directly and once through the popup, while the remaining tests use Rename, which works the
 * buttons of the shelter window and so needs that window opened by Talk first. The session's
 * server decides how each save ends: refused, left without an answer, or held back until Resume.
 * Name and gold are compared together, because neither may change without the save having
 * succeeded.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class RenamingTests
{
    private const int Price = 200;

    /// <summary>
    /// Read anew at each use, so a test has to keep the earlier amount in a local before it
    /// renames.
    /// </summary>
    private static int Gold => Purse.Held(Currency.Gold);

    /// <summary>
    /// Leaves the form as the reply left it. After a refused or lost save the caller has to call
    /// closeRename before renaming again.
    /// </summary>
    private static void Rename(Session session, string name)
    {
        session.Tap("baseCityInfoRenameBtn");
        // Emptied first, so that the name under test is all the field holds.
        Registry.Hud.v_Change_Player_Name.renameInput.Value = "";
        session.Type("renameInput", name);
        session.Tap("renameOkBtn");
        session.Run(1);
    }

    /// <summary>
    /// Both ends of the Chinese limit are tried: one character fails, two and five pass, six fail.
    /// The Latin name has 17 letters, one over the limit. The word "null" is an ordinary name,
    /// unlike PlayerName.None.
    /// </summary>
    [Theory]
    [InlineData("中", "最少2个中文或4个英文字符")]
    [InlineData("中文", null)]
    [InlineData("一二三四五", null)]
    [InlineData("一二三四五六", "最长5个中文或16个英文字符")]
    [InlineData("abcdefghijklmnopq", "最长5个中文或16个英文字符")]
    [InlineData(PlayerName.None, "无效名称")]
    [InlineData("null", null)]
    public void A_name_may_be_neither_too_short_nor_too_long(string name, string? fault) =>
        Assert.Equal(fault, PlayerName.Fault(name));

    [Fact]
    public void The_button_to_rename_is_off_and_says_why_until_the_name_is_valid()
    {
        using var session = new Session(Account.Mid);
        UIManager.ShowUI(PopUp_ChangeName_UI.UIInfo());
        session.Run(1);
        var window = UIManager.CurrentOpenUIList.OfType<PopUp_ChangeName_UI>().Single();
        Assert.Equal(
            (true, true),
            (window.renameOkBtn.Get<Button>().Refuses, window.renameFault.Object.Active)
        );
        // Four Chinese characters lie within the limits of two to five.
        session.Type(window.renameInput, "灯塔看守");
        session.Run(0.5f);
        Assert.Equal(
            (false, false),
            (window.renameOkBtn.Get<Button>().Refuses, window.renameFault.Object.Active)
        );
    }

    [Fact]
    public void Only_an_accepted_name_is_paid_and_only_once()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Talk(System_Name_All.baseCiryInfo);
        session.Run(1);
        // The first change costs this account nothing, so the amount taken here still holds after
        // it and after both failures.
        int gold = Gold;
        Rename(session, "灯塔看守");
        Assert.Equal(("灯塔看守", gold), (Registry.Player.playerName, Gold));

        session.Server.Refuse("user.savePlayerData");
        Rename(session, "被拒的人");
        session.Server.Resume();
        Registry.Hud.v_Change_Player_Name.closeRename();
        session.Server.LoseAnswers("user.savePlayerData");
        Rename(session, "没有回音");
        session.Server.Resume();
        Registry.Hud.v_Change_Player_Name.closeRename();
        Assert.Equal(("灯塔看守", gold), (Registry.Player.playerName, Gold));

        session.Server.HoldBack("user.savePlayerData");
        Rename(session, "第三盏灯");
        // Clicked while the first save is still waiting. If this click paid too, the gold would
        // drop by 400 and not by 200.
        Registry.Hud.v_Change_Player_Name.renameBtnClick();
        session.Server.Resume();
        session.Run(1);
        Assert.Equal(("第三盏灯", gold - Price), (Registry.Player.playerName, Gold));
        // Shows that the name and the payment were stored and did not just live in memory.
        session.Restart();
        Assert.Equal(("第三盏灯", gold - Price), (Registry.Player.playerName, Gold));
    }

    [Fact]
    public void A_new_name_that_is_accepted_late_does_not_appear_on_another_players_card()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Talk(System_Name_All.baseCiryInfo);
        session.Run(1);
        // Held back so that the answer comes only after the neighbour's card has opened.
        session.Server.HoldBack("user.savePlayerData");
        Rename(session, "灯塔看守");
        // base_info holds: name | level of the shelter | the player's own level | points of achievements | difficulty,chapter | what he has reached elsewhere
        var other = JsonSerializer.SerializeToElement(new { userid = "7", base_info = "x|1|1|0|1,1|0|0|1|0" });
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(
            other,
            toldValue: RankedRow.NoValue,
            "邻居",
            isAboveOtherWindows: false
        );
        session.Server.Resume();
        session.Run(1);
        // Proves that the late answer was handled; without this, the check of the card would also
        // pass if nothing had arrived.
        Assert.Equal("灯塔看守", Registry.Player.playerName);
        Assert.Equal("邻居的避难所", Registry.ShelterWindows.ShelterCardName.Text);
    }
}
