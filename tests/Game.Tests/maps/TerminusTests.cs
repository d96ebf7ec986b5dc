/*
 * Checks the shelter: its facilities, the raids on its wall, the daily gifts and the visit to
 * another player's home. The rules of RaidSchedule are tested as plain calculation from the fixed
 * time End. The raid tests wait until Raids has set itself up, then restart the session with a
 * time away that lands in the middle or near the end of a raid. Points, Raids and Hub.Here are
 * read anew at each use, because a restart or a visit replaces the scene behind them.
 */
using System.Numerics;
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Tests;

/// <summary>Tests the shelter, which lies at the terminus of a tram.</summary>
public sealed class TerminusTests
{
    /// <summary>
    /// The spot to which the visitor walks to bring on the raiders in the host's shelter.
    /// </summary>
    private static readonly Vector2 HostsTrouble = new(6.5f, 8.6f);

    private const int GoldenPig = 7;

    /// <summary>After this time, the next raid has been going on for six minutes.</summary>
    private static readonly TimeSpan ToNextRaid = TimeSpan.FromSeconds(RaidSchedule.RestSeconds + 6 * 60);

    /// <summary>
    /// A full period leads to the end of the next raid, so tests subtract the seconds that the raid
    /// should still last.
    /// </summary>
    private static readonly TimeSpan ToItsEnd = TimeSpan.FromSeconds(RaidSchedule.PeriodSeconds);
    /// <summary>
    /// An arbitrary moment: the calculations depend on the distance from it and not on the date.
    /// </summary>
    private static readonly DateTime End = new(2026, 3, 2, 20, 0, 0);
    private static Map_999_monster_wave Raids => Registry.ShelterRaid!;

    private static List<M_Can_Talk> Points =>
        [.. Registry.CurrentMap.Object.AllBelow<M_Can_Talk>().Where(point => point.IsSwitchedOn)];

    /// <summary>
    /// These points act as soon as the hero steps on them, so a test must not tap the talk key
    /// there, and a hero who is led to them has to stop short.
    /// </summary>
    private static bool OpensAtTouch(M_Can_Talk point) =>
        point.Facility is chapter_select or active_quest or deep_hole_1000 or basecity_go_to_camp;

    [Fact]
    public void The_hero_can_walk_to_every_point_of_the_shelter_and_use_it()
    {
        using var session = new Session(Account.Late);
        var walker = new TestPlayer(session);
        // Leaves out points without a box, the gate to the camp, which would take the hero away,
        // and the diaries. Sorting by x makes him cross the shelter once, and it also fixes the
        // list before the first window opens.
        foreach (
            var point in Points
                .Where(point =>
                    point
                        is {
                            box: not null,
                            Facility: not basecity_go_to_camp,
                            talkType: not m_can_talk_type.get_diary_book
                        }
                )
                .OrderBy(p => p.Position.X)
        )
        {
            walker.WalkTo(point.box!.Middle, until: () => Registry.TalkInReach == point);
            Assert.True(
                Registry.TalkInReach == point,
                $"{point.Object.Path} at {point.Position} isn't reached"
            );
            // Points of other kinds only have to be reached. The music player answers to a key of
            // its own.
            if (!OpensAtTouch(point) && point.talkType == m_can_talk_type.system_use)
                session.Tap(point.Facility == mp3_player ? Registry.Hud.MusicKey : Registry.Hud.TalkKey);
            session.Run(Session.GlanceSeconds); // some windows wait for the server
            if (point.Facility == m12_build)
                session.Tap("m12_build_close_btn");
            // One window can lie over another, so up to three are closed. The limit keeps a window
            // that won't close from hanging the test.
            for (int i = 0; i < 3 && (Registry.Hud.IsAsideForWindow || Registry.Hud.ConfirmWindow.Active); i++)
                session.Back();
        }
    }

    [Fact]
    public void A_hero_who_is_led_to_a_facility_stands_in_front_of_it_and_opens_nothing()
    {
        // The place in this array is the number of the landing, for example 2 for quest and 13 for
        // survior_quest, as in the test after this one. An entry put in the middle shifts those
        // behind it.
        System_Name_All[] byNumber =
        [
            active_quest,
            rank,
            quest,
            mail,
            science,
            npc_maker,
            stone_gacha,
            stone_level_up,
            shop,
            bodo_shop,
            change_coin,
            piggy_bag,
            baseCiryInfo,
            survior_quest,
            chapter_select,
            motor,
            pet_gacha,
            pet_level_up,
            rock_level_up,
            store_room,
            deep_hole_1000,
            map,
            sleep,
            monster_wave,
        ];
        using var session = new Session(Account.Late);
        foreach (var (number, system) in byNumber.Index())
        {
            var point = session.TalkPoint(system);
            Registry.CurrentMap.goToPoint(number);
            session.Run(0.2f);
            Assert.True(Util.DistanceToPlayer(point.Position) < 2, $"landing {number} is far from {system}");
            // Exactly one of the two must hold: either the point opens at a touch and the hero
            // stands outside it, or he stands where he can talk.
            Assert.True(
                OpensAtTouch(point) != (Registry.TalkInReach == point),
                $"at {system} the point is {Registry.TalkInReach?.Object}"
            );
        }
    }

    [Theory]
    [InlineData(quest, 2)]
    [InlineData(survior_quest, 13)]
    public void A_player_who_is_led_to_somebody_new_can_talk_to_him_at_once(
        System_Name_All system,
        int landing
    )
    {
        // The system is made unopened while the session is prepared, so its person still has the
        // first talk to give when the game begins.
        using var session = new Session(
            new SessionSetup { Account = Account.Mid, Prepare = _ => Session.MakeUnopened(system) }
        );
        Registry.CurrentMap.goToPoint(landing);
        session.Run(0.2f);
        Assert.Equal(
            (system, m_can_talk_type.story_talk),
            (Registry.TalkInReach?.Facility, Registry.TalkInReach?.talkType)
        );
    }

    /// <summary>
    /// The number shrinks with the time left: a quarter of the battle leaves 10 of 40. Shortly
    /// before the end one raider remains, but a raid of 0 stays at 0.
    /// </summary>
    [Theory]
    [InlineData(40, RaidSchedule.BattleSeconds, 40)]
    [InlineData(40, RaidSchedule.BattleSeconds / 4, 10)]
    [InlineData(40, 100, 1)]
    [InlineData(0, RaidSchedule.BattleSeconds, 0)]
    public void A_player_who_comes_late_finds_fewer_raiders(int monsters, int secondsLeft, int left) =>
        Assert.Equal(left, RaidSchedule.MonstersLeft(monsters, End.AddSeconds(-secondsLeft), End));

    /// <summary>
    /// The end of a raid counts even at the very moment it falls. At 30 hours late, the ends at 0,
    /// 8, 16 and 24 hours have passed, so 2 rewards become 6 and the next end is at 32. The limit
    /// stops additions but takes nothing away: 9 and two raids give 10, while 11 stays 11.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, 8)] // a raid ends every eight hours
    [InlineData(2, 30, 6, 32)]
    [InlineData(9, 9, 10, 16)] // no more than ten rewards wait
    [InlineData(11, 9, 11, 16)]
    public void Missed_raids_count_as_won_up_to_ten_rewards(
        int rewards,
        int hoursLate,
        int after,
        int nextEndsAfterHours
    ) =>
        Assert.Equal(
            (after, End.AddHours(nextEndsAfterHours)),
            RaidSchedule.CatchUp(rewards, End.AddHours(hoursLate), End)
        );

    [Fact]
    public void A_raid_is_fought_off_at_the_wall_and_its_reward_outlasts_a_restart()
    {
        using var session = new Session(Account.Mid);
        // The raids must have set themselves up before the restart, or there would be no schedule
        // for the time away to run through.
        session.RunUntil(() => Raids.isInitSucc);
        session.Restart(away: ToNextRaid);
        session.RunUntil(() => Raids.curMonsterCount > 0);
        // Notes where the pieces of the wall stand at rest; a piece that leaves its place shows
        // that it has been struck.
        var wall = Registry
            .CurrentMap!.Object.AllBelow<Map_999_monster_wave_block>()
            .Select(piece => (piece, piece.Position))
            .ToList();
        session.RunUntil(
            () => wall.Exists(at => at.piece.Position != at.Position),
            mostSeconds: 30,
            "a raider strikes the wall"
        );

        new TestPlayer(session).PlayUntil(() => !Raids.is_battle_ing);
        // The toast tells that the win has been booked, so the restart doesn't come before the
        // reward is there to be saved.
        session.RunUntil(() => Raids.isInitSucc && Registry.Hud.ToastText.Text.Contains("战利品"));
        session.Restart();
        Assert.Equal((1, false), (Raids.WavesNotYetLooted, Raids.is_battle_ing));
    }

    [Fact]
    public void A_raid_ends_when_its_time_is_up()
    {
        using var session = new Session(Account.Mid);
        session.RunUntil(() => Raids.isInitSucc);
        session.Restart(away: ToItsEnd - TimeSpan.FromSeconds(30));
        session.RunUntil(() => Raids.curMonsterCount > 0);
        // Moves the end into the past, so that the raid stops through time alone. It still counts
        // as one reward, and the raiders must be gone from the map.
        Raids.WaveEndsAt = Registry.ServerNow.AddSeconds(-2);
        session.Run(2);
        Assert.Equal((1, false, 0), (Raids.WavesNotYetLooted, Raids.is_battle_ing, Registry.Monsters.Count));
    }

    [Fact]
    public void A_player_who_sees_no_raider_from_his_end_of_the_wall_is_led_to_one()
    {
        using var session = new Session(Account.Mid);
        session.RunUntil(() => Raids.isInitSucc);
        // With a minute left just one raider comes, so there is no doubt to whom the arrow should
        // lead.
        session.Restart(away: ToItsEnd - TimeSpan.FromSeconds(60));
        session.RunUntil(() => Raids.curMonsterCount == 1);
        var spot = Raids.Raiders[0].StormTarget!;
        // The hero is set at the end of the wall farthest from the raider's target, where he needs
        // to be led.
        var farEnd = Raids.atk_tar_pos_arr.MaxBy(end => (end.Position - spot.Position).Length())!;
        Registry.Hero.setPlayerPos(farEnd.Position, WhoComesAlong.All);
        session.RunUntil(() => WayAhead.LeadsTo == spot);
        Registry.Hero.setPlayerPos(spot.Position, WhoComesAlong.All);
        // Once he stands at the raider's target the arrow has to vanish.
        session.RunUntil(() => Registry.WayArrowPointsAt == null);
    }

    [Fact]
    public void A_raid_goes_on_after_the_players_death()
    {
        using var session = new Session(Account.Mid);
        session.RunUntil(() => Raids.isInitSucc);
        session.Restart(away: ToNextRaid);
        // Waits for the full number that may be on the map at once, so that the count after the
        // death has something fixed to match.
        session.RunUntil(() => Raids.curMonsterCount == Raids.maxCurMonsterCount);
        int left = Raids.MonstersLeft;
        Registry.Hero.playDead(hasGroundUnderHim: false); // otherwise the hero would be offered a revival on the spot
        session.RunUntil(() => !Registry.IsPlayerDead);
        session.Run(3);
        // The death neither counts as kills nor thins out the raid: as many are left as before,
        // and the map is full again.
        Assert.Equal((left, Raids.maxCurMonsterCount), (Raids.MonstersLeft, Registry.Monsters.Count));
    }

    /// <summary>
    /// The rows try both limits: level 20 against 19, and the late evening of 2 November against
    /// the first hour past midnight.
    /// </summary>
    [Theory]
    [InlineData(20, "2021-11-02 23:00", true)]
    [InlineData(19, "2021-11-02 23:00", false)]
    [InlineData(20, "2021-11-03 01:00", false)]
    public void At_Halloween_the_shelter_has_pumpkins_for_players_from_level_twenty_on(
        int level,
        string date,
        bool isDressed
    )
    {
        var setup = new SessionSetup
        {
            Account = Account.Mid,
            Level = level,
            Date = DateTime.Parse(date),
        };
        using var session = new Session(setup);
        Assert.Equal(isDressed, Hub.Here!.wan_sheng_jie_show!.Active);
    }

    [Fact]
    public void The_tea_gives_the_hero_a_buff_and_comes_again_after_a_while()
    {
        using var session = new Session(Account.Mid);
        var tea = Registry.CurrentMap.Object.FindBelow<Map_999_get_buff>()!;
        var walker = new TestPlayer(session);
        // Aims at the middle of the collider, which is what the hero has to touch and needn't be
        // where the object's position is.
        walker.WalkTo(tea.Object.Get<Collider>().Middle, until: () => tea.isGet);
        Assert.Contains(session.Player.Buffs.buffList, buff => buff.Key == BuffKey.FoundAttackUp);
        // The tea must still be gone after 18 seconds and back after 21, so its return is pinned
        // to the three seconds between.
        session.Run(18);
        Assert.True(tea.isGet);
        session.Run(3);
        Assert.False(tea.isGet);
    }

    [Fact]
    public void The_materials_of_the_day_lie_in_the_shelter_once_a_day()
    {
        using var session = new Session(Account.Mid);
        session.RunUntil(() => Pile().Active);
        int before = session.Player.Bag.getItemCount(ItemKey.Glue);
        new TestPlayer(session).WalkTo(Pile().FindBelow<V_Collect>()!.Position);
        Assert.True(session.Player.Bag.getItemCount(ItemKey.Glue) > before);

        session.Restart();
        // Waiting for the sign that nothing is left to take makes sure that the new scene has
        // decided before the pile is checked.
        session.RunUntil(() => Hub.Here!.dailySkinMDontPick!.Active);
        Assert.False(Pile().Active);
        // The saved day is overwritten with a text that matches no date, so the next start must
        // take the day as a new one.
        SaveUtil.saveDailySkinMAbout("no day", count: 1);
        session.Restart(away: TimeSpan.FromDays(1));
        session.RunUntil(() => Pile().Active);

        // Asks the current hub at each call, since the one from before a restart is no longer in
        // play.
        static SceneObject Pile() => Hub.Here!.dailySkinMCanPick!;
    }

    [Fact]
    public void Friends_and_guild_members_send_only_as_many_gifts_as_a_day_allows()
    {
        using var session = new Session(Account.Mid);
        session.Run(1);
        // Without saved mail the list can be null, which counts as 0 here.
        int before = SaveUtil.loadAllMail()?.Count ?? 0;
        // Three more letters from friends are allowed, so of the five likes below two must be
        // dropped.
        SaveUtil.saveFriendMailCount(3);
        Registry.Account.BossSharesReceivedToday = 9; // for guild bosses that others have beaten, the player gets at most ten rewards a day
        const int telling = 7; // the message's id, not a count of gifts
        var news = new
        {
            time = $"{ClacUtil.timeToInt(Registry.ServerNow)}",
            mail = "2",
            gifts = telling,
            friendLike = Enumerable.Repeat(new { displayName = "阿莫" }, 5),
            boss_killed = new[] { Registry.UserId, "7", "8" }.Select(killer => new
            {
                boss_id = "5",
                kill_userid = killer,
            }),
        };
        Hub.Here!.HearNotice(JsonSerializer.SerializeToElement(news));

        var mails = SaveUtil.loadAllMail()!;
        // Three letters come from friends and one from the guild, because 9 of 10 shares were used
        // up. The friends' allowance is saved as text, hence "0".
        Assert.Equal(
            (before + 3 + 1, "0", true),
            (mails.Count, SaveUtil.LoadFriendMailCount(), Registry.HasUnreadMail)
        );
        var letter = Assert.Single(mails, mail => mail.title.Contains("分红"));
        int share = HubMails.ShareOf(bossId: "5");
        // The order of the rewards is part of the check: the coins stand between the two plain
        // shares.
        Assert.Equal(
            [share, HubMails.CoinsOfAShare * share, share],
            letter.rewardList.Select(item => item.count)
        );

        // The friends' allowance is filled up again, so that the repeated news has to be
        // recognised as such. With the allowance at 0, the count would stay the same even without
        // that.
        SaveUtil.saveFriendMailCount(3);
        Hub.Here.HearNotice(JsonSerializer.SerializeToElement(news)); // the same news come twice, since two requests were on their way
        Assert.Equal(before + 4, SaveUtil.loadAllMail()!.Count);
    }

    [Fact]
    public void A_visitor_can_open_the_hosts_golden_pig_but_not_take_his_materials()
    {
        using var session = new Session(Account.Mid);
        // The host's data is in place before the shelter is entered, because the visit is built
        // from it.
        Registry.IsVisiting = true;
        Registry.HostsSkins = new() { [SkinGroup.PiggyBank] = GoldenPig };
        // Older profiles have more text behind a "#", which the game ignores
        Registry.HostsPets = ["pet1_0_2#3", ItemKey.Biscuit];
        Registry.HostsSpecialSurvivorNames = "people_marlo";
        // Kept so that the wait below can tell the host's hub from the player's own.
        var own = Hub.Here;
        Registry.Hud.GoHome(HomeKind.Shelter, entersAnew: true);
        session.RunUntil(() =>
            !Registry.IsMapChanging && Registry.InControl != Guide.Scene && Hub.Here != own
        );
        session.Run(1);

        // The two entries in HostsPets must give just one figure, even with the text behind the
        // "#".
        Assert.Single(Hub.Here!.show_pet_arr, figure => figure != null);
        Assert.False(Hub.Here.dailySkinMCanPick!.Active);
        const int queensStory = 15;
        Assert.DoesNotContain(
            Points,
            point => point.Facility is quest or monster_wave || point.story_id == queensStory
        );
        // A visitor can't sleep here, so the talk must not ask for confirmation.
        session.Talk(System_Name_All.sleep);
        Assert.False(Registry.Hud.ConfirmWindow.Active);

        var pig = session.TalkPoint(piggy_bag);
        int coins = session.Player.Bag.CountCoins();
        session.Talk(pig);
        session.Tap(Registry.Hud.ConfirmKey);
        const int coinsOfGoldenPig = 300;
        // The disabled box keeps the pig from being opened a second time.
        Assert.Equal((coins + coinsOfGoldenPig, false), (session.Player.Bag.CountCoins(), pig.box!.Enabled));

        new TestPlayer(session).WalkTo(HostsTrouble);
        // The wait for a raider is needed for the next check, since Assert.All passes on an empty
        // list.
        session.RunUntil(() => Registry.Monsters.Count > 0);
        Assert.All(Registry.Monsters, raider => Assert.True(raider.IsElite));
    }
}
