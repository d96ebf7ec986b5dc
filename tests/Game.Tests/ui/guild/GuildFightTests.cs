/*
 * Plays the guild's bosses, chapters, buffs and ore vein against a simulated server that can
 * refuse requests, hold them back or lose its answers. Most tests start a Session with the setup
 * of a named way, walk to the window, tap, and let the game run for a moment so that the answer
 * can arrive. They then compare the purse, the guild's data and, where it matters, the server's
 * list of requests. A restart in between shows what survives a login, and Resume ends the
 * disturbance of the server.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class GuildFightTests
{
    /// <summary>
    /// Serves two checks: the ore lying on the map of the vein and the ore that a sweep adds must
    /// both be this number, so that sweeping is worth as much as the full map.
    /// </summary>
    private const int OreOfSweep = 102;
    /// <summary>
    /// Goes through the membership at each use, so it also shows the right day after a restart.
    /// </summary>
    private static GuildMineData Vein => Registry.GuildWindows.Membership.VeinDay;

    [Fact]
    public void The_list_begins_with_the_boss_that_can_be_fought_and_flees_soonest()
    {
        const int hour = 3600;
        using var game = new TestGame();
        GuildConst.Init();
        var now = new DateTime(2026, 3, 3, 12, 0, 0);
        // Measures from the game's own zero time, so that the number turns back into the same
        // moment when the game reads it.
        long seconds = (long)(now - ClacUtil.intToTime(0)).TotalSeconds;
        // Builds a boss from JSON in the form of a server's answer, so the reading is tested too.
        // Times are given in seconds relative to now; a beatenBefore of 0 means that nobody has
        // beaten it.
        GuildOperateBoss Boss(
            string name,
            int flees,
            int triesLeft,
            int beatenBefore = 0,
            string kind = "1"
        ) =>
            GuildOperateBoss.Read(
                JsonSerializer.SerializeToElement(
                    new
                    {
                        boss_id = kind,
                        cache_id = name,
                        remaining_hp = "0.5",
                        boss_hp = 2,
                        expire_time = seconds + flees,
                        find_username = "",
                        kill_username = beatenBefore > 0 ? "x" : "",
                        kill_time = beatenBefore > 0 ? seconds - beatenBefore : 0,
                        boss_times = triesLeft,
                    }
                )
            );

        // Bosses that can be fought come first, the soonest to flee in front, then the one without
        // tries, then the beaten one. Left out are the one whose time is over, the one beaten 25
        // hours ago (23 hours still counts) and the one of an unknown kind.
        var listed = GuildOperateBoss.Listed(
            [
                Boss("beaten", flees: 50, triesLeft: 0, beatenBefore: 23 * hour),
                Boss("tried", flees: 50, triesLeft: 0),
                Boss("late", flees: 300, triesLeft: 1),
                Boss("fled", flees: -1, triesLeft: 1),
                Boss("forgotten", flees: 50, triesLeft: 1, beatenBefore: 25 * hour),
                Boss("soon", flees: 100, triesLeft: 1),
                Boss("unknown", flees: 100, triesLeft: 1, kind: "99"),
            ],
            now
        );

        Assert.Equal(["soon", "late", "tried", "beaten"], listed.Select(boss => boss.IdOnServer));
        // The health is a share of the full value: 0.5 of 2 is 25.0 percent.
        Assert.Equal("25.0", listed[0].HealthPercent);
    }

    [Fact]
    public void A_lost_list_of_bosses_can_be_asked_for_again()
    {
        using var session = new Session(Account.Mid);
        // Must come before the walk, as opening the window already asks for the list.
        session.Server.LoseAnswers("guild.getGuildBossList");
        Ways.Find("guild_bosses")!.Walk(session);
        var note = Registry.GuildWindows.GuildBossWindow.operateListNote;
        Assert.Equal(
            ("服务器没有回应", 0),
            (note.words.Text, Registry.GuildWindows.GuildBossWindow.uiGuildItem.Count)
        );

        // The server has to answer again before the tap, or the second request would be lost like
        // the first. Then the note must vanish and the one boss appear.
        session.Server.Resume();
        session.Tap(note.again);
        session.Run(1);
        Assert.Equal(
            (false, 1),
            (note.Object.Active, Registry.GuildWindows.GuildBossWindow.uiGuildItem.Count)
        );
    }

    [Fact]
    public void A_sweep_looks_for_a_boss_once_a_day()
    {
        using var session = new Session(Account.Mid);
        // The guild's data arrives some time after the start, and the search needs both the guild
        // and the day's permission to look.
        session.RunUntil(() =>
            Registry.GuildWindows.Membership.selfGuild != null && Registry.CanFindGuildBoss
        );
        Registry.GuildWindows.GuildBossWindow.OpenBossList(looksForBoss: true);
        session.RunUntil(() => Registry.GuildWindows.GuildBossWindow.uiGuildItem.Count == 1);
        Assert.False(Registry.CanFindGuildBoss);
        Assert.StartsWith("探索时发现了终结者", Registry.Hud.ToastText.Text);
        // Passes a day without a restart, so the running game itself has to notice the new day. It
        // may take a little over a minute to do so.
        session.Skip(TimeSpan.FromDays(1));
        session.RunUntil(() => Registry.CanFindGuildBoss, mostSeconds: 70);
    }

    [Fact]
    public void A_swept_chapter_pays_at_once_and_rewards_are_claimed_in_their_order()
    {
        var way = Ways.Find("guild_chapters")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        var account = Registry.Account;
        int chapter = Registry.GuildWindows.Membership.chapter,
            points = GuildData.PointsToSpend(),
            coins = Purse.Held(Currency.Coins);
        Assert.True(chapter > 1);

        // Rows count from 0 and chapters from 1, hence the - 1.
        session.Tap($"UI_GuildChapterItem[{chapter - 1}]/rushBtn");
        session.Run(1);
        const int pointsOfFight = 50,
            coinsOfChapter = 2160;
        Assert.Equal(
            (DailyTries.GuildChapters - 1, points + pointsOfFight, coins + coinsOfChapter),
            (account.GuildChaptersLeft, GuildData.PointsToSpend(), Purse.Held(Currency.Coins))
        );

        session.Back();
        // From here the answer to the sweep is held back, so that it arrives only after the player
        // has closed the windows.
        session.Server.HoldBack("guild.commitGuildChapter");
        session.Tap("btn_hall_chapter");
        session.Tap($"UI_GuildChapterItem[{chapter - 1}]/rushBtn");
        // Goes back until no window is left, however many are open; the late answer must not open
        // one again.
        while (Registry.Hud.IsAsideForWindow)
            session.Back();
        session.Server.Resume();
        session.Run(1);
        Assert.False(Registry.Hud.IsAsideForWindow, "the hall has opened by itself");

        Registry.GuildWindows.Membership.chapter = 4;
        // Only the next reward in turn can be claimed, and only once
        foreach (var (claimed, next) in new[] { (2, 1), (1, 2), (1, 2), (2, 3) })
        {
            // Tries to claim out of turn, then in turn, then again. Reward 2 is refused while 1 is
            // next; 1 moves the turn to 2; 1 once more changes nothing; 2 then moves it to 3.
            Registry.ShownGuildReward = claimed;
            var reward = Milestone.Next(MilestoneKind.GuildChapter)!;
            // Marks the reward only under the conditions for a claim. Marking it regardless would
            // move the turn on and prove nothing.
            if (reward is { IsReady: true, Refusal: null })
                reward.Mark();
            Assert.Equal(next, account.NextGuildChapterReward);
        }
    }

    [Fact]
    public void A_buff_that_the_server_refuses_costs_nothing()
    {
        var way = Ways.Find("vein_buffs")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // Coins, the count of buffs and the guild points form one snapshot, because a refusal must
        // leave all three untouched.
        var before = (Purse.Held(Currency.Coins), Vein.HelpsGivenToday, GuildData.PointsToSpend());
        Registry.IsInGuildMine = true; // in the mine the player would feel the buff at once
        session.Server.Refuse("mine.commitBuff");
        session.Tap(Registry.GuildWindows.BuffWindow.buff_choose_btn_arr[0]);
        session.Run(1.5f);
        Assert.Equal(before, (Purse.Held(Currency.Coins), Vein.HelpsGivenToday, GuildData.PointsToSpend()));
        // The price is not everything: the buff must also be missing from the list of the day and
        // from the player's rates, which would show an effect that was applied but not taken back.
        Assert.Empty(Vein.HelpsAndBurdens);
        var player = session.Player;
        Assert.All(
            (float[])
                [
                    player.curGuildMine_atk_Rate,
                    player.curGuildMine_def_Rate,
                    player.curGuildMine_hp_Rate,
                    player.curGuildMine_waKuangSpeed_Rate,
                    player.curGuildMine_MoveSpeed_Rate,
                ],
            rate => Assert.Equal(0, rate)
        );
    }

    [Fact]
    public void A_donation_reaches_the_guild_when_the_server_is_there_again()
    {
        using var session = new Session(Account.Mid);
        // The request goes out but no answer comes, so the game cannot know whether the donation
        // has arrived and must remember it over the restart.
        session.Server.LoseAnswers("guild.donate");
        MyHttpUtil.guildDonate(ItemKey.MineralWater, exp: "10", contribution: "10");
        session.Run(1);
        session.Restart();
        session.Server.Resume();
        // Counted after the restart, so that only repetitions from now on matter.
        int told = session.Server.Requests.Count(asked => asked == "guild.donate");
        // The first contact with the server must send the donation again. The second contact must
        // not, as it has been answered by then; hence exactly one more request.
        MyHttpUtil.getServerTime();
        session.Run(1);
        MyHttpUtil.getServerTime();
        session.Run(1);
        Assert.Equal(told + 1, session.Server.Requests.Count(asked => asked == "guild.donate"));
    }

    [Fact]
    public void Ore_counts_exactly_once_even_if_messages_or_answers_are_lost()
    {
        using var session = new Session(Ways.Find("guild_vein")!.Setup);
        // Two different losses: a refused message has not counted on the server, while one with a
        // lost answer may have. The game must repeat both, and the server must not add the second
        // twice.
        session.Server.Refuse("mine.commitMineral");
        MyHttpUtil.commitMineral(mineral: 30);
        session.Run(1);
        session.Server.Resume();
        session.Server.LoseAnswers("mine.commitMineral");
        MyHttpUtil.commitMineral(mineral: 12);
        session.Run(1);
        session.Restart();
        session.Server.Resume();
        MyHttpUtil.getServerTime();
        session.Run(1);
        var log = session
            .AwaitReply(tell => MyHttpUtil.getGuildMineLog(tell))
            .GetProperty("logs")
            .EnumerateArray();
        // Reads the total from the server's log and not from the game: 30 + 12 = 42. Without the
        // refused ore it would be 12, and with the other counted twice 54.
        Assert.Equal("42", log.Single(line => line.Text("userid") == Registry.UserId).Text("mineral"));
    }

    [Fact]
    public void A_member_can_buy_buffs_for_his_guild_and_debuffs_for_its_rivals()
    {
        var way = Ways.Find("vein_buffs")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        var chooser = Registry.GuildWindows.BuffWindow;
        int points = GuildData.PointsToSpend();
        for (int bought = 1; bought <= 3; bought++)
        {
            // The price is read again before each purchase, as the offer can change after one.
            int price = chooser.curBuffChooseRootList[0].price,
                coins = Purse.Held(Currency.Coins);
            session.Tap(chooser.buff_choose_btn_arr[0]);
            session.Run(1.5f);
            Assert.Equal((bought, coins - price), (Vein.HelpsGivenToday, Purse.Held(Currency.Coins)));
        }
        // The fourth attempt must end with the message alone: the count stays at 3, and each of
        // the three purchases has brought 10 points.
        session.Tap(chooser.buff_choose_btn_arr[0]);
        Assert.Equal("今日增益次数已用完", Registry.Hud.ToastText.Text);
        Assert.Equal((3, 3), (Vein.HelpsGivenToday, Vein.HelpsAndBurdens.Count));
        Assert.Equal(points + 3 * 10, GuildData.PointsToSpend());
        session.Back();

        session.Tap("guild_down_buff_btn");
        session.Tap(chooser.buff_choose_btn_arr[2]);
        session.Run(1);
        // A debuff is meant for rivals, so the player's own guild must not be among the rows to
        // choose from.
        Assert.DoesNotContain(
            chooser.uiGuildSelectItem,
            row => row.data.id == Registry.GuildWindows.Membership.selfGuild!.id
        );
        session.Tap("UI_GuildSelectItem[0]/selectBtn");
        session.Run(0.5f);
        // Debuffs have a count of their own, so one can still be bought although the three buffs
        // of the day are used up.
        Assert.Equal((1, false), (Vein.BurdensGivenToday, chooser.guild_select_main.Active));
        // Three and not four: the attempt over the limit is stopped in the game and never reaches
        // the server.
        Assert.Equal(3, session.Server.Requests.Count(asked => asked == "mine.commitBuff"));
        Assert.Equal(1, session.Server.Requests.Count(asked => asked == "mine.commitDebuff"));
    }

    [Fact]
    public void No_buff_can_be_bought_on_a_day_without_a_contest()
    {
        using var session = new Session(Account.Mid);
        session.Run(1);
        int coins = Purse.Held(Currency.Coins);
        // Opens the chooser directly, so the refusal has to come from the purchase itself and not
        // from a closed way to the window.
        Registry.GuildWindows.BuffWindow.openBuffChoose(BuffType.Add);
        session.Tap(Registry.GuildWindows.BuffWindow.buff_choose_btn_arr[0]);
        Assert.Equal(("每周二、四、六开启", coins), (Registry.Hud.ToastText.Text, Purse.Held(Currency.Coins)));
    }

    [Theory]
    [InlineData("guild_vein", "guild_mineFight_challenge_btn")]
    [InlineData("guild_vein", "guild_mineFight_challenge_btn", true)]
    [InlineData("guild_boss", "btn_operate_battle_enter")]
    public void A_member_who_is_expelled_during_a_fight_comes_home_and_reads_why(
        string window,
        string enter,
        bool isOnHisWay = false
    )
    {
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // In this case the membership ends before the player enters, while the window on the
        // screen still offers the fight. Otherwise it ends after the arrival.
        if (isOnHisWay)
            SendAway();
        session.Tap(enter);
        // Waits for both: another map has been chosen and the journey to it is over.
        session.RunUntil(() => !MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived);
        if (!isOnHisWay)
            SendAway();
        Registry.Hud.ModeSecondsLeft = Math.Min(Registry.Hud.ModeSecondsLeft, 1); // the time runs out at once, before the boss can kill the hero
        session.RunUntil(
            () => MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived,
            mostSeconds: 60
        );
        // The player must be told the reason, and the game must have dropped the guild, not only
        // left the map.
        Assert.Equal(
            ("没有加入任何联盟", null),
            (Registry.Hud.ToastText.Text, Registry.GuildWindows.Membership.selfGuild)
        );

        void SendAway() => session.AwaitReply(tell => MyHttpUtil.quitGuild(tell)); // leaving the guild has the same effect as being expelled
    }

    /// <summary>
    /// The reward comes in one mail: at once, or with the next login if the server's answer was lost. The fight brings
    /// five gold, and the last blow two more.
    /// </summary>
    // The test weakens the boss only in the game, so the game always takes it for killed. On the server the boss is as strong as ever, and
    // only the player of level 120 kills it
    [Theory, InlineData(true, 5 + 2), InlineData(false, 5), InlineData(false, 5 + 2, 120)]
    public void The_reward_for_a_boss_comes_exactly_once_even_if_the_servers_answer_is_lost(
        bool isLost,
        int gold,
        int level = 35
    )
    {
        var way = Ways.Find("guild_boss")!;
        // Replaces only the level, so the rest of the setup still fits the way.
        using var session = new Session(way.Setup with { Level = level });
        way.Walk(session);
        session.Tap("btn_operate_battle_enter");
        session.RunUntil(() => !MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived);
        Registry.GuildWindows.GuildBossWindow.curShowBoss!.bossHP = 0.1f;
        // Set just before the end of the fight, so that entering is not disturbed and only the
        // report of the damage goes unanswered.
        if (isLost)
            session.Server.LoseAnswers("guild.commitGuildBossDamage");
        Registry.Hud.ModeSecondsLeft = Math.Min(Registry.Hud.ModeSecondsLeft, 1);
        session.RunUntil(
            () => MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived,
            mostSeconds: 60
        );
        session.Run(1);
        // With a lost answer there must be no letter yet; with an answer it is there before any
        // restart.
        Assert.Equal(isLost ? 0 : 1, Letters().Count());

        session.Server.Resume();
        // Two logins, because the first may bring the missing letter and the second must not bring
        // another. Each time exactly one letter with the right gold must be there.
        for (int login = 0; login < 2; login++)
        {
            session.Restart();
            session.Run(1);
            Assert.Equal((ItemKey.Gold, gold), Assert.Single(Letters()));
        }

        // Finds the letters by title and compares the first reward of each. The list of mails can
        // be null, which counts as empty.
        static IEnumerable<(string, int)> Letters() =>
            from mail in SaveUtil.loadAllMail() ?? []
            where mail.title == "联盟首领作战奖"
            select (mail.rewardList[0].Key, mail.rewardList[0].count);
    }

    [Fact]
    public void A_member_is_rewarded_for_his_ore_on_the_next_day()
    {
        var way = Ways.Find("guild_vein")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // The sweep is not offered before the player has been to the vein; after the fight the
        // same button can be tapped.
        Assert.False(session.IsShown("guild_mineFight_rush_btn"));
        session.Tap("guild_mineFight_challenge_btn");
        session.RunUntil(() => Registry.IsInGuildMine && Entrance.HasArrived);
        // The ore planned on the map must equal what a sweep pays.
        Assert.Equal(OreOfSweep, OreIn(Registry.CurrentMap.Object));
        session.Talk(System_Name_All.guild_mine_buff_sub);
        Assert.Equal(
            (true, BuffType.Sub),
            (session.IsShown("buff_choose_btn_arr"), Registry.GuildWindows.BuffWindow.buffType)
        );
        session.Back();
        // Leaves the vein before its time is up, and still the sweep must be open afterwards.
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.RunUntil(() => MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived);

        way.Walk(session);
        // Read after the visit, so that the difference below comes from the sweep alone. The visit
        // and the sweep together use up the entries of the day.
        int ore = Vein.mineral;
        session.Tap("guild_mineFight_rush_btn");
        session.Run(1);
        Assert.Equal((0, ore + OreOfSweep), (Vein.EntriesLeft, Vein.mineral));

        // The reward depends on the finished day, so the game is left for a day and then has to
        // learn from the server that there is something to claim.
        session.Restart(away: TimeSpan.FromDays(1));
        session.RunUntil(() => Registry.GuildWindows.rotGuildMine.Active);
        way.Walk(session);
        Assert.True(session.IsShown("guild_mineFight_getreward_btn"));
        session.Tap("guild_mineFight_getreward_btn");
        session.Run(0.5f);
        var reward = Milestone.Next(MilestoneKind.OreVeinRank)!;
        Assert.True(reward.IsReady);
        reward.Mark();
        // After the mark nothing may be ready, or the same place would pay twice.
        Assert.False(Milestone.Next(MilestoneKind.OreVeinRank)!.IsReady);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_unclaimed_reward_for_a_place_at_the_vein_comes_by_one_mail(bool takesIt)
    {
        var way = Ways.Find("guild_vein")!;
        using var session = new Session(way.Setup);
        // Reports ore directly, which gives the player a place at the vein without a fight.
        MyHttpUtil.commitMineral(mineral: 100);
        session.Run(1);
        session.Restart(away: TimeSpan.FromDays(1));
        session.RunUntil(() => Registry.GuildWindows.rotGuildMine.Active);
        if (takesIt)
            Milestone.Next(MilestoneKind.OreVeinRank)!.Mark();
        // The first return, a day later, is when the unclaimed reward must come by mail. The
        // second, only an hour later, must not add another. Whoever has claimed gets no mail at
        // either.
        for (int visits = 0; visits < 2; visits++)
        {
            session.Restart(away: TimeSpan.FromHours(visits == 0 ? 24 : 1));
            session.Run(3);
            Assert.Equal(
                takesIt ? 0 : 1,
                SaveUtil.loadAllMail()?.Count(mail => mail.title == "矿脉排名奖励补发") ?? 0
            );
        }
    }

    [Fact]
    public void At_midnight_the_open_vein_closes_and_the_chapters_have_new_entries()
    {
        var way = Ways.Find("guild_vein")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // The window stays open and the session is not restarted, so the texts and the button have
        // to change by themselves.
        session.Skip(TimeSpan.FromDays(1));
        // Waits for the guild's data of the new day before looking at the labels.
        session.AwaitReply(tell => MyHttpUtil.getGuildData(tell));
        session.RunUntil(() => Registry.GuildWindows.VeinWindow.countLabel.Text == "每周二、四、六开启！");
        Assert.Equal(
            (false, "今日剩余2次"),
            (
                Registry.GuildWindows.VeinWindow.guild_mineFight_challenge_btn.Usable,
                Registry.GuildWindows.ChapterWindow.countLabel.Text
            )
        );
    }

    /// <summary>The ore on a map: a piece for each enemy, and what the veins hold.</summary>
    private static int OreIn(SceneObject map) =>
        map.AllBelow<SpawnArea>()
            .Sum(fight => SpawnBatch.OfArea(fight.PlannedMonsters, fight.Object.Name, isInRoom: false).Count)
        + map.AllBelow<V_Guild_Kuang>().Where(vein => vein.IsSwitchedOn).Sum(vein => vein.kuang_count);
}
