/*
 * Walks through the season pass: rewards by level, the sale of passes and levels, quests, the
 * point shop, rankings and the change from one season to the next. State is set up partly by taps
 * and partly by writing to PlayerAccount, which Registry replaces or keeps as it likes, so the
 * tests read it through the property. Open handles the ticket prompt before the pass window
 * appears. Where a test skips to midnight, it then calls getServerTime and runs until the game has
 * noticed the new week or season.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class SeasonTests : EventWindowGame
{
    private const int LevelsOfPass = 16;
    private static V_Gameing_UI_Pass_Sys Window => Registry.Hud.SeasonPassWindow;
    private static SysObj PlayerAccount => Registry.Account;

    /// <summary>In a new season the game first asks the player to take its ticket.</summary>
    protected override void Open()
    {
        Game.Run(3);
        Game.Tap("passBtn");
        // Either window may come first, so the wait must accept both; waiting for pass_main alone
        // would hang on the ticket prompt.
        Game.RunUntil(() => Window.pass_main.Active || Window.pass_open_alert.Active);
        Game.Run(0.5f);
        if (Window.pass_open_alert.Active)
            Game.Tap("pass_open_get_btn");
        Game.RunUntil(() => Window.pass_main.Active);
        Game.Run(0.5f);
    }

    [Fact]
    public void A_season_level_gives_each_reward_once_and_some_only_with_a_pass()
    {
        const int freeCoins = 600,
            goldOfPass = 20,
            speedUpsWithPass = 10;
        var session = OpenOnDay(1);
        Assert.Equal(1, Held(ItemKey.SeasonTicket));
        int coins = Held(ItemKey.Coins),
            gold = Held(ItemKey.Gold);
        TapTwice("UI_PassReward[0]/free_reward");
        // Without a pass this tap must give nothing, and the next one aims at level 2, which isn't
        // reached yet. That is why only the 600 coins are added below, and gold stays the same.
        TapTwice("UI_PassReward[0]/elite_reward_1");
        session.Back();
        TapTwice("UI_PassReward[1]/free_reward");
        session.Back();
        Assert.Equal(
            (coins + freeCoins, gold, false),
            (Held(ItemKey.Coins), Held(ItemKey.Gold), Window.tab_1_new_icon.Active)
        );

        session.Tap("buy_pass_btn");
        session.Run(0.5f);
        session.Buy("buy_pass_btn_2");
        session.RunUntil(() => PlayerAccount.HasSeasonPass);
        session.Run(4);
        session.Tap("getRewardShowOkBtn");
        session.Run(0.5f);
        // This pass brings 16 levels at once, so the season level goes from 1 to 17. It also uses
        // up the ticket and adds ten speed-ups.
        Assert.Equivalent(
            new { curPassIsElite = PassKind.Advanced, curSeasonlevel = 1 + LevelsOfPass },
            PlayerAccount
        );
        Assert.Equal((0, speedUpsWithPass), (Held(ItemKey.SeasonTicket), Held(ItemKey.LargeSpeedUp)));
        session.Tap("buy_pass_close_btn");
        session.Run(0.5f);
        session.Tap("tab_2");
        session.Tap("tab_1");
        TapTwice("UI_PassReward[0]/elite_reward_1"); // the list opens at the rewards that wait to be taken
        Assert.Equal(gold + goldOfPass, Held(ItemKey.Gold));

        session.Restart(away: TimeSpan.FromDays(1));
        Open();
        Assert.Equal(
            (PassKind.Advanced, 1 + LevelsOfPass),
            (PlayerAccount.PassOwned, PlayerAccount.SeasonLevelReached)
        );
        // Called directly after the restart, when both rewards of the first level are marked as
        // taken in the save. Coins and gold must stay as they were.
        Window.uiPassRewardItemJsList[0].free_reward_click();
        Window.uiPassRewardItemJsList[0].elite_reward_1_click();
        Assert.Equal((coins + freeCoins, gold + goldOfPass), (Held(ItemKey.Coins), Held(ItemKey.Gold)));
    }

    [Fact]
    public void At_midnight_the_open_season_window_shows_the_new_quests()
    {
        var session = Begin(day: 7);
        session.Run(3);
        PlayerAccount.SeasonQuests.CountDeed(PassQuestKind.KillHuman, count: 20);
        session.Tap("passBtn");
        session.RunUntil(() => Window.pass_open_alert.Active);
        // Leaves the game while the prompt is still open. The ticket wasn't taken, so Open must
        // meet the prompt again and end with exactly one ticket.
        session.Restart();
        // A tap on the pass in the bag sets this mark
        Registry.OpensPassSale = true;
        Open();
        Assert.Equal((1, false), (Held(ItemKey.SeasonTicket), Window.buy_pass_main.Active));

        session.Tap("tab_2");
        // Skips exactly the rest of the day, from day 7 to the start of day 8, where the second
        // week begins.
        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => PlayerAccount.SeasonWeek == 2, mostSeconds: 10);
        var quests = PlayerAccount.SeasonQuests;
        // Compared as sets, so the order of the rows doesn't matter: the list holds the daily
        // quests and those of week 2.
        Assert.Equal(
            quests.dailyQuestList.Concat(quests.weekPassQuestDict[2]).ToHashSet(),
            Window.uiQuestItemJsList.Select(row => row.passQuestObj).ToHashSet()
        );
        // Deeds in a season also count if the player hasn't looked at the season yet
        Assert.Equal(20, quests.weekPassQuestDict[1][0].curProgress);
    }

    [Fact]
    public void Quests_of_a_season_that_begins_at_midnight_count_at_once()
    {
        var session = Begin(day: 37);
        session.Run(3);
        // Day 38 starts the second season. The window is never opened here, so the new quests must
        // be ready without it.
        session.Skip(session.Server.Now.Date.AddDays(1) - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => PlayerAccount.SeasonNumber == 2, mostSeconds: 10);
        PlayerAccount.SeasonQuests.CountDeed(PassQuestKind.KillHuman, count: 20);
        Assert.Equal(
            (1, 20),
            (PlayerAccount.SeasonWeek, PlayerAccount.SeasonQuests.weekPassQuestDict[1][0].curProgress)
        );
    }

    [Fact]
    public void A_season_quest_gives_experience_and_points_that_buy_an_item()
    {
        var session = OpenOnDay(1);
        var quest = PlayerAccount.SeasonQuests.weekPassQuestDict[1][0];
        // The deed takes its type, amount and details from the quest's own record, so one call
        // fulfils it.
        PlayerAccount.SeasonQuests.CountDeed(
            quest.Record.type,
            count: quest.Record.value1,
            detail: quest.Record.value2,
            thing: quest.Record.value3
        );
        session.Tap("tab_2");
        Assert.Same(Window.canGetList[0], Window.uiQuestItemJsList[0].passQuestObj);
        // Kept before the claim, because the list may change once the reward is taken.
        var first = Window.canGetList[0];
        session.Tap("UI_PassQuestItem[0]/ui_get_btn");
        // The second claim must add neither experience nor points.
        Window.uiQuestItemJsList[0].clickGetBtn();
        Assert.Equal(
            (1, first.Record.exp_count, first.Record.point_count),
            (first.RewardTaken, PlayerAccount.SeasonExperience, PlayerAccount.SeasonPoints)
        );

        session.Tap("tab_3");
        const int foodOfOffer = 20,
            price = 10;
        int food = Held(ItemKey.PetFood);
        // Two taps buy the offer once: 20 food for 10 points. After the restart its button must
        // still be unusable.
        TapTwice("UI_PointChangeItem[0]/buyBtn");
        Assert.Equal(
            (food + foodOfOffer, first.Record.point_count - price, false),
            (Held(ItemKey.PetFood), PlayerAccount.SeasonPoints, Window.tab_3_new_icon.Active)
        );
        session.Restart();
        Open();
        session.Tap("tab_3");
        Assert.False(Window.uiPointChangeItemJsList[0].buyBtn.Usable);
    }

    [Fact]
    public void Levels_that_are_bought_for_gold_cost_only_the_missing_experience()
    {
        // A level costs 100 gold when no experience is there yet. Three levels from level 10 with
        // 30 experience cost 3 x 100 - 30 = 270, which leaves 30 of the 300 gold, level 13 and no
        // experience.
        var session = OpenOnDay(1);
        (PlayerAccount.SeasonLevelReached, PlayerAccount.SeasonExperience) = (10, 30);
        Ways.HoldExactly(300, ItemKey.Gold);
        session.Tap("buy_level_btn");
        session.Run(0.5f);
        session.Tap("buy_level_add_btn");
        session.Tap("buy_level_add_btn");
        Assert.Equal("270金币", Window.buy_level_price_txt.Text);
        session.Tap("buy_level_ok_btn");
        session.Run(0.5f);
        session.Tap("twiceOkBtn");
        Assert.Equal(
            (13, 0, 30),
            (PlayerAccount.SeasonLevelReached, PlayerAccount.SeasonExperience, Held(ItemKey.Gold))
        );

        // At the last level there is nothing left to buy, so the button says so and refuses taps.
        PlayerAccount.SeasonLevel = new(SeasonLevel.Last, Exp: 0);
        session.Run(0.5f);
        Assert.Equal(
            ("已满级", true),
            (Window.buy_level_btn_txt.Text, Window.buy_level_btn.Get<Engine.Button>().Refuses)
        );
    }

    /// <summary>
    /// Season 1 ends within this test. Two days away lead into season 2, 39 days into season 3, so
    /// the second row skips a whole season and must still settle the first.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(39, 3)]
    public void Season_rewards_that_were_not_taken_come_when_a_later_season_begins(int daysAway, int season)
    {
        var session = OpenOnDay(35);
        session.Tap("tab_4");
        session.RunUntil(() => Window.uiFloorRankItemJsList.Count > 5);
        MyHttpUtil.updateMiJingBLevelForRank();
        session.Skip(PlayerAccount.curSeasonQuestEndTime - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Window.pass_main.Active);

        Open();
        // In the break between two seasons the window opens but shows that the season is over.
        Assert.True(PlayerAccount.IsBetweenSeasons && Window.over_start_tip.Active);
        session.Tap("tab_2");
        Assert.True(Window.OverTxt.Object.ActiveInHierarchy && !Window.uiQuestInUseBg.Active);
        session.Tap("buy_pass_btn");
        session.Run(0.5f);
        session.Tap("buy_pass_btn_1");
        // No order may exist, since a pass can't be bought during the break.
        Assert.False(SaveUtil.FindOrder(yuan: 30, PurchaseKind.SeasonPass, PassOffer.Ordinary) != null);

        // When the next season begins, the player gets each reward that he has reached and not taken
        session.Tap("buy_pass_close_btn");
        Ways.HoldExactly(100, ItemKey.Gold);
        // Levels can still be bought in the break: 100 gold raises level 1 to 2.
        session.Tap("buy_level_btn");
        session.Run(0.5f);
        session.Tap("buy_level_ok_btn");
        session.Run(0.5f);
        session.Tap("twiceOkBtn");
        Assert.Equal((2, 0), (PlayerAccount.SeasonLevelReached, Held(ItemKey.Gold)));
        // Set directly, as the sale is closed, and saved because the restart reads the state back.
        PlayerAccount.PassOwned = PassKind.Advanced;
        SaveUtil.saveSeasonInfo();
        // One prize of the first level counts as taken, so it must not be among those sent later.
        PlayerAccount.SeasonRewards.passRewardList[0].MarkTaken(prize: 0);
        const int foodOnRoad = 10,
            goldOnRoad = 20;
        int food = Held(ItemKey.PetFood),
            gold = Held(ItemKey.Gold);
        session.Restart(away: TimeSpan.FromDays(daysAway));
        // The second start shows that the outstanding rewards are handed out once and not at each
        // start.
        session.Restart(away: TimeSpan.FromHours(4));
        session.Run(3);
        PlayerAccount.SeasonQuests.CountDeed(PassQuestKind.KillHuman, count: 20);
        Open();
        Assert.Equal(20, PlayerAccount.SeasonQuests.weekPassQuestDict[1][0].curProgress);
        Assert.Equal((food + foodOnRoad, gold + goldOnRoad), (Held(ItemKey.PetFood), Held(ItemKey.Gold)));
        // The new season begins at level 1 and without the old pass.
        Assert.Equal(
            (season, 1, PassKind.Free),
            (PlayerAccount.SeasonNumber, PlayerAccount.SeasonLevelReached, PlayerAccount.PassOwned)
        );
        for (int look = 0; look < 2; look++)
        {
            session.Tap("tab_4");
            session.RunUntil(() => Window.uiFloorRankItemJsList.Count > 0);
            session.Tap("tab_5");
            session.RunUntil(() => Window.uiPassRankItemJsList.Count > 5);
        }
        // Exactly one ranking mail may come, despite two starts and perhaps a skipped season, and
        // it must name season 1 and not the current one.
        var mail = Assert.Single(
            SaveUtil.loadAllMail()!,
            letter => letter.rank_type == EventRankType.Headquarters
        );
        Assert.Contains("第1赛季", mail.content);
        // 5000 is FloorRanking.NotRanked, which stands for a place that can't be read
        Assert.DoesNotContain("第5000名", mail.content);
    }
}
