/*
 * Checks the windows behind the pause panel: gift codes, cloud saves, the console and the help
 * pages. Most tests take a named way, open a session with its setup and let Walk lead to the
 * window, then tap keys as a player would. Results are read through Registry, which also serves
 * after a restart. Where the timing of the server matters, its answers are lost or held back
 * before the tap that asks for them.
 */
using EmberWilds.Rehearsal;
using EmberWilds.Server;

namespace EmberWilds.Tests;

public sealed class PausePanelTests
{
    private static long Held(string key) => Registry.Player.Bag.getItemCount(key);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_gift_code_pays_once_and_a_refusal_leaves_the_panel_open(bool isAnswerLost)
    {
        var way = Ways.Find("gift_code")!;
        var settings = way.Setup.Settings with
        {
            Codes = [new GiftCode("BUS12", "bus", [new(ItemKey.Coins, 70)])],
        };
        using var session = new Session(way.Setup with { Settings = settings });
        long coins = Held(ItemKey.Coins);
        way.Walk(session);
        session.Type(Registry.Hud.uiPauseCodeInput, "BUS12");
        // A lost answer must neither pay nor close the panel. The code is not typed again, so the
        // second tap relies on the text still being in the field.
        if (isAnswerLost)
        {
            session.Server.LoseAnswers("user.useVerifyCode");
            session.Tap(Registry.Hud.uiPauseCodeOkBtn);
            session.Run(15);
            session.Server.Resume();
            Assert.Equal((coins, true), (Held(ItemKey.Coins), Registry.Hud.uiPauseCodeMain.Active));
        }
        session.Tap(Registry.Hud.uiPauseCodeOkBtn);
        session.RunUntil(() => !Registry.Hud.uiPauseCodeMain.Active);

        session.Tap(Registry.Hud.uiPauseCodeBtn);
        session.Tap(Registry.Hud.uiPauseCodeOkBtn);
        session.RunUntil(() => Registry.Hud.ErrorText.IsSwitchedOn);
        // The total is 70 more, not 140, even after the repeated attempts.
        Assert.Equal((coins + 70, true), (Held(ItemKey.Coins), Registry.Hud.uiPauseCodeMain.Active));
    }

    [Fact]
    public void A_list_of_cloud_saves_that_arrives_late_does_not_interrupt_the_player()
    {
        var way = Ways.Find("cloud_copies")!;
        using var session = new Session(way.Setup with { Account = Account.Camp });
        way.Walk(session);
        // Walk ends in the list of saves, so one step back leads to the button that asks for the
        // list again.
        session.Back();
        session.Server.HoldBack("user.getPlayerBigDataList");
        session.Tap(Registry.Hud.uiPauseSaveDownBtn);
        // Closes windows until none is left, so that the held answer arrives during play.
        while (Registry.Hud.IsAsideForWindow)
        {
            session.Back();
            session.Run(0.5f);
        }
        session.Server.Resume();
        session.Run(0.5f);
        Assert.False(Registry.Hud.uiDownloadListMain.Active);
    }

    [Fact]
    public void After_a_download_the_next_start_loads_the_downloaded_save()
    {
        var way = Ways.Find("cloud_copies")!;
        using var session = new Session(way.Setup with { Account = Account.Camp });
        way.Walk(session);
        var uploaded = (session.Player.curLevel, Held(ItemKey.Coins));
        // Makes the running game differ from the copy, or the last check would pass without any
        // download.
        TestConsole.Run($"level*3|{ItemKey.Coins}*500");

        // Buttons and saves share their index, so the index of the save made by hand picks its
        // button. Without such a save it would be -1 and the test would fail here.
        session.Tap(Registry.Hud.uiDownloadBtnArr[Registry.Hud.saveDataArr.FindIndex(CopyLabel.IsByHand)]);
        session.Tap(Registry.Hud.ConfirmKey);
        session.Tap(Registry.Hud.SecondChoiceKey);
        session.RunUntil(() => Registry.OpenConfirmation == ConfirmKind.SaveDownloaded);
        // The old game goes on running with the changed level and coins. This gives it time to
        // save, which must not replace the download.
        session.Skip(TimeSpan.FromDays(1));
        session.Run(70);
        session.Restart();
        Assert.Equal(uploaded, (session.Player.curLevel, Held(ItemKey.Coins)));
    }

    [Fact]
    public void A_download_that_is_called_off_leaves_the_game_paused()
    {
        var way = Ways.Find("cloud_copies")!;
        using var session = new Session(way.Setup with { Account = Account.Camp });
        way.Walk(session);
        session.Tap(Registry.Hud.uiDownloadBtnArr[0]);
        session.Tap(Registry.Hud.ConfirmKey);
        // The first choice calls the download off, while the second one carries it out. A clock
        // scale of 0 means that the game still stands.
        session.Tap(Registry.Hud.FirstChoiceKey);
        Assert.Equal(
            (false, 0f, false),
            (Registry.Hud.ChoiceWindow.Active, session.World.Clock.Scale, Registry.Hud.FireKey.Active)
        );
    }

    [Fact]
    public void The_console_runs_valid_commands_and_skips_the_others()
    {
        var way = Ways.Find("console")!;
        using var session = new Session(way.Setup with { Account = Account.Mid });
        way.Walk(session);
        const int rescuesAfterReset = 33;
        long before = Held(ItemKey.SmallResearchSpeedUp);
        // A valid part has an item and a number, or a command and a number.
        session.Type(
            Registry.Hud.uiPauseTestInput,
            $"{ItemKey.SmallResearchSpeedUp}*50|{ItemKey.SmallResearchSpeedUp}|{ItemKey.SmallResearchSpeedUp}*1*1|{ItemKey.SmallResearchSpeedUp}*-20|live_key*x|clear_cd*1"
        );
        session.Tap(Registry.Hud.uiPauseTestOkBtn);
        session.Restart();
        // Only the parts with 50 and -20 change the count, so 10 would become 40. Accepting the
        // part with two numbers, or the one with none, could shift that sum. The restart shows
        // that the result was saved.
        Assert.Equal(
            (before + 50 - 20, rescuesAfterReset),
            (Held(ItemKey.SmallResearchSpeedUp), Registry.Account.RescueTriesLeft)
        );
    }

    [Fact]
    public void Every_help_page_is_filled_in()
    {
        using var session = new Session(Account.Camp);
        // Topics are consecutive numbers, so one added outside these two ends is not checked.
        for (int topic = HelpTopic.ShelterRaid; topic <= HelpTopic.Holiday; topic++)
        {
            Registry.RewardWindows.ShowHelp(topic);
            Assert.StartsWith("1、", Registry.RewardWindows.helpRules[0].Text);
            // A brace left in the text would be a placeholder that got no value.
            Assert.DoesNotContain("{", HelpTexts.Of(topic));
            session.Run(2 * Session.GlanceSeconds);
            Assert.Empty(Inspection.Of(session, Registry.RewardWindows.uiNormalHelpBg));
        }
        Assert.Contains("[护食][DA56FF]主角攻击+5%[-]", HelpTexts.Of(HelpTopic.PetMerge));
        // An unknown topic gives an empty text instead of an exception.
        Assert.Equal("", HelpTexts.Of(int.MaxValue));
    }

    /// <summary>
    /// Numbered rules and the line ending in a colon stand alone, while the other lines are paired
    /// into two columns. The empty line makes no row, and 第3名 stays without a partner because a
    /// rule follows.
    /// </summary>
    [Fact]
    public void In_the_help_each_rule_has_a_line_of_its_own() =>
        Assert.Equal(
            [
                new("1、规则"),
                new("一览:"),
                new(Rule: null, "第1名", "第2名"),
                new(Rule: null, "第3名"),
                new("2、规则"),
            ],
            HelpSheet.Lines(["1、规则", "一览:", "第1名", "第2名", "", "第3名", "2、规则"])
        );
}
