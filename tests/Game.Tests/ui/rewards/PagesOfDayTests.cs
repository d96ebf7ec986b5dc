/*
 * Opens a window, lets midnight pass and checks that it shows the new day without being reopened.
 * Each test prepares a state that only the old day can have, such as used tries or a lit dot, and
 * often checks it first, so that the later result must come from the change of day. PassMidnight
 * does the crossing: it moves the clock, asks for the server's time and gives the reply time to
 * reach the window. Windows are opened by talking, tapping, or walking a way found by name.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Checks that a window which is open at midnight then shows the new day.</summary>
public sealed class PagesOfDayTests
{
    /// <summary>
    /// The television pays three such piles at once, 18000 coins in all.
    /// </summary>
    private const int CoinsInPile = 6000;

    /// <summary>
    /// Thirteen hours cross midnight only if the session's clock stands at 11:00 or later. The skip
    /// alone is not enough: the game learns the new day from the server's reply, which the five
    /// seconds let in.
    /// </summary>
    private static void PassMidnight(Session session)
    {
        session.Skip(TimeSpan.FromHours(13));
        MyHttpUtil.getServerTime();
        session.Run(5);
    }

    [Fact]
    public void At_midnight_the_open_window_shows_the_special_quests_of_the_new_day()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Talk(System_Name_All.active_quest);
        session.Run(1);
        PassMidnight(session);
        Assert.Equal(
            ["active_quest_6", "active_quest_2"], // recommended on Tuesdays, and so first in the list
            Registry.RewardWindows.uiActiveQuestItemList.Take(2).Select(row => row.activeQuestObj.Record.Key)
        );
    }

    [Theory]
    [InlineData("realms.known", "今日剩余次数: 3")]
    [InlineData("archery.beginner", "今日剩余挑战次数：2")]
    [InlineData("graveyard", "今日剩余次数: 2")]
    [InlineData("abyss", "探索1至29层")]
    [InlineData("mine.normal", "探索1至29层")]
    [InlineData("forest.half", "今日剩余3次")]
    public void A_mode_offers_its_daily_tries_again(string window, string line)
    {
        var way = Ways.Find(window)!;
        // Each way brings its own setup, with an account for which that window can be reached.
        using var session = new Session(way.Setup);
        var account = Registry.Account;
        // Nothing is left today: no tries in the realms, the archery and the graveyard, no sweeps of abyss and mine, and no fights in the forest
        account.MeetingRealmTriesLeft = account.ArcheryTriesLeft = account.GraveyardTriesLeft = 0;
        account.AbyssSweepsLeft = account.MineSweepsLeft = account.ForestFightsLeft = 0;
        // The next floor is 30, so 29 are passed. The abyss below gets 29 floors as well, hence
        // the same text for both.
        account.NextMineFloor = 30;
        Registry.Player.PassAbyssFloors(moreFloors: 29);
        way.Walk(session);
        // Makes sure that the line is absent before midnight; otherwise its presence later would
        // prove nothing.
        Assert.False(IsRead());
        PassMidnight(session);
        Assert.True(IsRead());

        // Looks through the whole interface, as each mode has a window of its own. Only visible
        // labels with exactly this text count.
        bool IsRead() =>
            session
                .World.Interface.Root.AllBelow<Label>()
                .Any(label => label.Object.ActiveInHierarchy && label.Text == line);
    }

    [Theory]
    [InlineData(MilestoneKind.WorldBossRank)]
    [InlineData(MilestoneKind.RescueRank)]
    public void A_ranking_reward_that_is_claimed_after_midnight_does_not_use_up_that_of_the_new_day(
        int ranking
    )
    {
        using var session = new Session(Account.Late);
        // Both rankings get first place, so the same steps serve either case.
        Registry.Account.LastWorldBossRankingPlace = Registry.Account.LastRescueRankingPlace = 1;
        // The window opens on the old day and the claim comes on the new one. It must pay the old
        // place and leave both of the new day's flags at 0.
        Registry.Hud.OpenMilestones(ranking);
        PassMidnight(session);
        int coins = Purse.Held(ItemKey.Coins);
        session.Tap("normalRewardClaimBtn");
        Assert.Equal(
            (coins + 3 * RankMilestone.CoinsFor(rank: 1), 0, 0), // the coins come in three piles
            (
                Purse.Held(ItemKey.Coins),
                Registry.Account.WorldBossRankingRewardTaken,
                Registry.Account.RescueRankingRewardTaken
            )
        );
    }

    [Theory]
    [InlineData("game_2048", "game_2_rank_txt")]
    [InlineData("rescue.first", "ying_jiu_rank_txt")]
    [InlineData("mode_ranks.2048", "lv_txt")]
    public void A_ranking_shows_its_new_places(string window, string label)
    {
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup);
        // Keeps the opened window, so that the places are read only below it, before and after
        // midnight.
        var shown = way.Walk(session);
        string yesterday = Places();
        PassMidnight(session);
        Assert.NotEqual(yesterday, Places());

        // Joins the visible places in order, so one changed row is enough. Without any such label
        // both texts would be empty and the check would fail.
        string Places() =>
            string.Join(
                '|',
                shown
                    .AllBelow<Label>()
                    .Where(line => line.Object.Name == label && line.Object.ActiveInHierarchy)
                    .Select(line => line.Text)
            );
    }

    [Fact]
    public void The_daily_quests_begin_anew()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var quests = Registry.Player.DailyQuests;
        // Progress made on the old day must not remain in the rows after midnight.
        quests.CountDeed(DailyQuestKind.KillMonster, count: 1000);
        session.Talk(System_Name_All.quest);
        session.Run(1);
        PassMidnight(session);
        // The rows must hold the very quests of the new day, in their order.
        Assert.Equal(
            quests.progressQuestList,
            Registry.ShelterWindows.uiQuestItemList.Select(row => row.questObj)
        );
    }

    [Fact]
    public void The_directory_has_the_new_days_tasks()
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        session.Run(3);
        // Two uses complete a task, and its waiting reward lights the dot that is checked before
        // midnight.
        for (int i = 0; i < 2; i++)
            Registry.Account.FeatureTasks.CountUse(FeatureKind.Archery);
        session.Tap("btnFuncJump");
        session.Run(1);
        Assert.True(Registry.Hud.btnFuncJumpAlertPoint.Active);
        PassMidnight(session);
        Assert.False(Registry.Hud.btnFuncJumpAlertPoint.Active);
        // A row without an entry counts as having no reward, since null is not true.
        Assert.DoesNotContain(
            Registry.Hud.FeatureDirectory.uiJumpItemJsList,
            row => row.funcJumpObj?.canGetReward() == true
        );
    }

    [Fact]
    public void The_television_pays_coins_again()
    {
        using var session = new Session(Account.Camp);
        // One ticket for each of the two days.
        Ways.HoldExactly(2, ItemKey.AdvertTicket);
        session.Talk(System_Name_All.tv_ad);
        session.Run(1);
        session.Tap("tv_ad_free_btn");
        session.Run(1);
        // The sign is gone once today's coins are taken, and the same sign must return at midnight
        // while the window stays open.
        var sign = session.TalkPoint(System_Name_All.tv_ad).WorkOrCallSign!;
        Assert.False(sign.Active);
        PassMidnight(session);
        Assert.True(sign.Active);
        // Read after midnight, so the coins of the first day are not counted.
        int coins = Purse.Held(Currency.Coins);
        session.Tap("tv_ad_free_btn");
        Assert.Equal(coins + 3 * CoinsInPile, Purse.Held(Currency.Coins));
    }

    [Fact]
    public void A_ticket_opens_the_supplies_of_the_new_day()
    {
        using var session = new Session(Account.Mid);
        session.Tap("gift_ad_main_btn");
        PassMidnight(session);
        session.Tap("gift_ad_free_btn");
        // Read only after midnight and the ticket, so this is the parcel of the new day.
        var parcel = Registry.Hud.SupplyDropWindow.rewardList;
        // The number is kept before the claim, because the list may change when the reward is
        // taken.
        int before = Purse.Held(parcel[0].Key),
            count = parcel[0].count;
        session.Tap("gift_ad_get_btn");
        Assert.Equal(before + count, Purse.Held(parcel[0].Key));
    }

    [Fact]
    public void A_mail_that_came_at_night_is_in_the_open_mailbox()
    {
        using var session = new Session(Account.Mid);
        session.Talk(System_Name_All.mail);
        session.Run(1);
        // The mail goes straight into the save, so the open mailbox has no notice of it until
        // midnight refreshes the list.
        SaveUtil.saveOneMail(new MailInfoData(Util.genMailLocalKey(), "夜信", content: ""));
        PassMidnight(session);
        Assert.Contains(Registry.ShelterWindows.mailJsList, row => row.mailInfoData.title == "夜信");
    }

    [Fact]
    public void The_open_gold_board_shows_a_quest_that_the_new_day_completes()
    {
        using var session = new Session(Account.Mid);
        Registry.Hud.GrowthQuestsWindow.openGoldQuest(GoldQuestGroup.Pets);
        PassMidnight(session);
        // The rows that can be claimed must be as many as the rewards waiting in this group.
        Assert.Equal(
            Registry.Player.GrowthQuests.rewardGoldQuestList.Count(quest =>
                quest.Record.group == GoldQuestGroup.Pets
            ),
            Registry.Hud.GrowthQuestsWindow.uiGoldQuestItemList.Count(row =>
                row.goldQuestObj is { IsReached: true, RewardTaken: 0 }
            )
        );
        // A reached quest must lead the list. This also keeps the count above from matching merely
        // because nothing is reached.
        Assert.True(Registry.Hud.GrowthQuestsWindow.uiGoldQuestItemList[0].goldQuestObj.IsReached);
    }

    [Fact]
    public void The_hunt_has_its_second_days_tries()
    {
        const int firstDayOfHunt = 3;
        const string tabOfHunt = "tab_normal_list[2]"; // the open tab's own button is hidden, and isn't counted
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = firstDayOfHunt });
        session.Run(3);
        // Uses up the free entry of the first day, so the key reads as a repeated try until
        // midnight.
        Registry.Account.HuntingContest.TakeFreeEntry();
        session.Tap("V_Activity_Hunting_UI/btn_ranking_open");
        session.Tap(tabOfHunt);
        session.Run(1);
        Assert.Equal("再次挑战", Registry.HuntingContestWindow!.btn_goto_hunting_txt.Text);
        PassMidnight(session);
        // Both texts must change: the key offers a first entry again, and the tab names the second
        // day.
        Assert.Equal(
            ("进入挑战", "狩猎竞技开启中-第2日"),
            (
                Registry.HuntingContestWindow.btn_goto_hunting_txt.Text,
                Registry.HuntingContestWindow.tab_4_tip_1_txt.Text
            )
        );
    }
}
