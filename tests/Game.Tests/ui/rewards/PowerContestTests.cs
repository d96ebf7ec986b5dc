/*
 * Drives the power ranking contest at two levels. PowerContestTests plays whole sessions by taps,
 * and checks the player's gold, quests and mails in the static Registry and SaveUtil;
 * PowerSeasonTests calls PowerSeason and PowerQuestBoard directly. In the sessions a Restart
 * between action and assertion shows that a result was saved, and its `away` argument moves the
 * calendar on. The properties read the current game state at each call, so a value to compare with
 * must be put into a local before the action that changes it.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class PowerContestTests
{
    /// <summary>The button of the fourth tab. The first tab is open, so its button is hidden and not counted.</summary>
    private const string TabOfQuests = "uiRankTab_Arr[2]";

    private const int DayOfContest = 3;
    private static V_GUA_JI_UI Window => Registry.Hud.IdleAndPowerWindows;

    private static int Gold => Registry.Player.Bag.getItemCount(ItemKey.Gold);

    [Fact]
    public void The_free_gold_can_be_taken_once_a_day()
    {
        const int free = 5;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = DayOfContest });
        int before = Gold;
        session.Tap("btnPowerRank");
        session.Tap(TabOfQuests);
        session.Run(1);
        Assert.True(Window.tab_4_alert_point.Active);
        session.Tap("freeBtn");
        session.Run(1);
        Assert.Equal((before + free, false), (Gold, Window.tab_4_alert_point.Active));
        session.Restart();
        // The gifts for the own zone and for all zones have a flag each, so taking the one must
        // leave the other at 0.
        Assert.Equal(
            (before + free, 1, 0),
            (Gold, Registry.Account.OwnZonePowerGiftTaken, Registry.Account.AllZonesPowerGiftTaken)
        );
        session.Restart(away: TimeSpan.FromDays(1));
        Assert.Equal(0, Registry.Account.OwnZonePowerGiftTaken);
    }

    [Fact]
    public void The_gold_for_a_reached_place_in_the_ranking_can_be_claimed_once()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = DayOfContest });
        MyHttpUtil.updatePowerRank();
        session.Run(2);
        session.Tap("btnPowerRank");
        session.Tap(TabOfQuests);
        session.Run(2);
        int place = Window.myZoneRankNo;
        var quest = Registry.Account.OwnZonePowerQuests.First(PowerQuestBoard.IsWaiting);
        // A goal is the worst place that still earns the reward: place 40 meets a goal of 100,
        // since 100 >= 40. Place 0 would pass that comparison too, hence the first half.
        Assert.True(place > 0 && quest.Goal >= place);
        int before = Gold;
        // The index is counted in the whole quest list, not among the waiting quests, so the rows
        // on screen must keep the order of OwnZonePowerQuests.
        string row = $"UI_PowerQuestItem[{Registry.Account.OwnZonePowerQuests.IndexOf(quest)}]/claimBtn";
        session.ScrollTo(row);
        session.Tap(row);
        session.Run(1);
        Assert.Equal((before + quest.reward_count, 1), (Gold, quest.RewardTaken));
        session.Restart();
        Assert.Equal(
            (before + quest.reward_count, 1),
            (Gold, Registry.Account.OwnZonePowerQuests.Count(q => q.RewardTaken == 1))
        );
    }

    /// <summary>The player gets the mail when he first looks at the ranking of a later season.</summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(12, 3)]
    public void The_reward_of_a_finished_season_comes_by_one_mail(int daysAway, int season)
    {
        // Day 10 closes season 1. One day away leads to day 11 in season 2; twelve days lead to
        // day 22 in season 3, with season 2 passed unseen.
        const int lastDayOfSeason = 10;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = lastDayOfSeason });
        MyHttpUtil.updatePowerRank();
        session.Run(2);
        session.Restart(away: TimeSpan.FromDays(daysAway));
        // The restart alone settles nothing. The season moves on only when the ranking is opened
        // below.
        Assert.Equal(1, Registry.Account.LatestPowerSeason);
        // The second look would bring a second mail if the season were settled again, and
        // Assert.Single would then fail.
        for (int i = 0; i < 2; i++)
        {
            session.Tap("btnPowerRank");
            session.Run(2);
            session.Tap("powerRankCloseBtn");
        }
        Assert.Equal(
            (season, $"战力竞技:第{season}季"),
            (Registry.Account.LatestPowerSeason, Window.tab_1_title_txt.Text)
        );
        var letter = Assert.Single(SaveUtil.loadAllMail()!, mail => mail.rank_type == EventRankType.Power);
        Assert.Equal(1, letter.RankingPeriod);
        // 第5000名 means place 5000, the wording for a player without a place. Here the ranking was
        // fetched in season 1, so the mail must not fall back on it.
        Assert.DoesNotContain("第5000名", letter.content);
    }

    [Fact]
    public void A_player_who_comes_late_gets_the_rewards_of_ended_contests_but_no_congratulations()
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.First,
                Settings = new() { FirstDay = 40 },
            }
        );
        session.Player.OpenShelter();
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.RunUntil(() => MapScenes.IsOn(MapId.Shelter) && Entrance.HasArrived);
        session.Tap("btnBarOpen");
        session.Tap("btnPowerRank");
        session.Run(2);
        var letters = SaveUtil.loadAllMail()!;
        Assert.Equal(3, letters.Count(mail => mail.title == "活动奖励补发")); // one mail for each of the first two weeks of a new server, and one for a season of the power contest
        Assert.DoesNotContain(letters, mail => mail.content.Contains("恭喜"));
    }
}

public sealed class PowerSeasonTests : AccountGame
{
    /// <summary>
    /// With no mails to load the result may be null; the empty list lets the tests count from 0.
    /// </summary>
    private static List<MailInfoData> Letters => SaveUtil.loadAllMail() ?? [];

    /// <summary>
    /// Tables 3 to 7 repeat from season 8 on: season 12 is four steps after season 8 and gets 3 + 4
    /// = 7, and season 13 starts at 3 again.
    /// </summary>
    [Theory]
    // Seven seasons have a table of their own. After them the last five tables take turns
    [InlineData(1, 1)]
    [InlineData(7, 7)]
    [InlineData(8, 3)]
    [InlineData(12, 7)]
    [InlineData(13, 3)]
    public void After_the_seventh_season_the_last_reward_tables_take_turns(int season, int table) =>
        Assert.Equal(table, PowerSeason.getPowerRankRewardId(season));

    [Theory]
    [InlineData("""{"lastMyRankNo": "0"}""", 1)]
    [InlineData("""{"lastMyRankNo": "False"}""", 1)]
    [InlineData("{}", 0)] // this reply has no places, so no mail comes
    public void A_player_without_a_place_gets_the_reward_of_the_last_place(string reply, int letters)
    {
        Registry.ServerDay = 11;
        int before = Letters.Count;
        // Settling succeeds once for a season, even when the reply brings no mail. The second call
        // returns false because LatestPowerSeason is already 2, which keeps a reward from being
        // paid twice.
        Assert.True(PowerSeason.Settle(season: 2, JsonDocument.Parse(reply).RootElement));
        Assert.False(PowerSeason.Settle(season: 2, JsonDocument.Parse(reply).RootElement));
        var mails = Letters;
        Assert.Equal((before + letters, 2), (mails.Count, Account.LatestPowerSeason));
        Assert.Equal(letters, mails.Count(mail => mail.content.Contains("第5000名")));
    }

    /// <summary>
    /// Place 4999 is the last one here that still earns gold; 5000 and the missing place 0 are both
    /// worth nothing.
    /// </summary>
    [Theory]
    [InlineData(20, 3400)]
    [InlineData(4999, 10)]
    [InlineData(5000, 0)]
    [InlineData(0, 0)]
    public void The_estimate_adds_up_all_rewards_for_a_place(int place, int gold) =>
        Assert.Equal(gold, PowerQuestBoard.OfOwnZone.Estimate(place));
}
