/*
 * Plays whole sessions against a server whose answers are held back or lost, and checks what the
 * windows do then. HoldBack and LoseAnswers stay in force until Resume, so a test first disturbs
 * the server, then asks, lets time run and only then resumes. The windows are reached through the
 * static Registry, which has to be read after a Session has been made.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Tests windows that wait for an answer of the server.</summary>
public sealed class LateAnswerTests
{
    private const int NextMap = MapId.BrokenBridge,
        DayWithTheme = 8;

    /// <summary>
    /// A row holds the request to hold back, the day on which the session begins and the call that
    /// opens the window. The calls are lambdas, so Registry is not read before the test has its
    /// session.
    /// </summary>
    public static TheoryData<string, int, Action> Windows =>
        new()
        {
            { "user.getNews", 1, () => Registry.ShelterWindows.openMailReady() },
            { "user.getEvent", 1, () => Registry.Hud.passBtnClick() },
            { "game.getServerTime", 1, () => Registry.RewardWindows.openSurviorQuest() },
            { "game.getServerTime", 2, () => Registry.Hud.NewServerWindow.readyOpenDay7() },
            { "game.getServerTime", DayWithTheme, () => Registry.Hud.ThemeDaysWindow.readyOpenTwoDay() },
            { "game.getServerTime", 3, () => Registry.Hud.IdleAndPowerWindows.OpenIdleReward() },
        };

    /// <summary>
    /// An Action cannot be serialized, so the rows are not listed one by one when tests are
    /// discovered.
    /// </summary>
    [Theory, MemberData(nameof(Windows), DisableDiscoveryEnumeration = true)]
    public void A_late_answer_opens_nothing_on_the_next_map(string request, int day, Action open)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = day });
        open();
        session.Run(1);
        // Shows that the call does open a window when the answer is prompt. Without this, the last
        // check would also pass for a call that opens nothing.
        Assert.True(Registry.Hud.IsAsideForWindow);
        // More than one window may be open, so it goes back until none is left.
        while (Registry.Hud.IsAsideForWindow)
        {
            session.Back();
            session.Run(1);
        }

        session.Server.HoldBack(request);
        open();
        Registry.Hud.goToMap(NextMap, Player_in_area_id.area0);
        session.RunUntil(
            () => session.Player.getCurMapId() == NextMap && Entrance.HasArrived,
            mostSeconds: 60
        );
        session.Server.Resume();
        session.Run(1);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    [Fact]
    public void A_player_who_gets_no_answer_hears_so_at_once_and_waits_no_longer()
    {
        using var session = new Session(new SessionSetup { Account = Account.Late, Day = DayWithTheme });
        var hud = Registry.Hud;
        Action[] questions =
        [
            hud.BodoShopWindow.readyOpenBodoShop,
            () => hud.passBtnClick(),
            () => hud.uiPauseSaveUpBtnClick(),
            () => hud.uiPauseSaveDownBtnClick(),
            () => hud.WeekCardWindow.openWeekBonusMain(V_Week_Bonus_UI.LimitChallengeWeek),
            hud.ThemeDaysWindow.readyOpenTwoDay,
        ];
        foreach (var ask in questions)
        {
            // Removes the message of the previous question, so the text found below must come from
            // this one.
            ErrorLine.Clear();
            session.Server.LoseAnswers();
            ask();
            session.Run(0.2f);
            session.Server.Resume();
            Assert.False(hud.Spinner.Active);
            Assert.Contains("失败", hud.ErrorText.Text);
        }
    }

    [Fact]
    public void A_hub_whose_news_got_lost_asks_the_server_again()
    {
        using var session = new Session(Account.Mid);
        session.Server.LoseAnswers("user.getNotice");
        Registry.Hud.goToMap(MapId.Camp, Player_in_area_id.area0);
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Camp && Entrance.HasArrived);
        session.Run(1);
        session.Server.Resume();
        // The test makes no further request after Resume, so the shop can only become ready if the
        // game itself asks again.
        session.RunUntil(() => Hub.Here!.map_998_trip_shop!.isInitSucc, mostSeconds: 15);
    }
}
