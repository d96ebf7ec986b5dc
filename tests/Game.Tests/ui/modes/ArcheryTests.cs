/*
 * Checks the archery mode from its window to the way home: who is let in, what a try costs, what
 * skipped floors and sweeps pay, and what is undone afterwards. Most tests call Open, which starts
 * a session, unlocks courses and walks to the window, and then tap the go or sweep key. Entering
 * takes time, so they wait for IsOnFloor before they look at the floor. Tries, the day of the gift
 * and the earned reward live in the account, and several tests restart the session to see what
 * outlasts it.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class ArcheryTests
{
    private const int Blade = EquipType.Melee,
        LongGun = EquipType.LongGun;

    /// <summary>
    /// This and the properties below look the value up at each use, so they stay right after a
    /// restart has replaced the objects of the session.
    /// </summary>
    private static SysObj PlayerAccount => Registry.Account;

    /// <summary>
    /// The map number alone isn't enough, as the entrance must also be over before a test may act
    /// on the floor.
    /// </summary>
    private static bool IsOnFloor => MapId.IsArchery(Registry.Player.getCurMapId()) && Entrance.HasArrived;

    private static string Toast => Registry.Hud.ToastText.Text;

    /// <summary>
    /// The rows fit 10 * difficulty + 10 floors, of which those beyond 50 can be skipped: course 5
    /// has 60 floors and lets the player skip 10, while course 4 has just 50 and lets him skip
    /// none.
    /// </summary>
    [Theory]
    [InlineData(1, 20, 0)]
    [InlineData(4, 50, 0)]
    [InlineData(5, 60, 10)]
    [InlineData(29, 300, 250)]
    public void Later_archery_courses_have_more_floors_and_let_the_player_skip_some(
        int difficulty,
        int floors,
        int skippable
    )
    {
        var course = new ArcheryCourse(difficulty);
        Assert.Equal((floors, skippable), (course.Floors, course.Skippable));
    }

    /// <summary>
    /// Level 20 is the last at which a player without a bow is lent one; at level 21 he is turned
    /// away.
    /// </summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(21, false)]
    public void Only_bows_are_let_in_and_a_newcomer_is_given_one(int level, bool isLetIn)
    {
        using var session = Open(new() { Account = Account.Mid, Level = level }, course: 1);
        var weapons = session.Player.UsualWeapons;
        session.Player.Bag.Gain(
            new CollectObj("ak1_10_4", 1),
            PlayerItemListObj.NotInServerLog,
            isTold: false
        );
        weapons.changeOneWeapon(session.Player.Bag.getItem("ak1_10_4")!);
        // The blade is in hand before the entrance, so finding the long gun slot in hand
        // afterwards proves that the entrance changed it.
        weapons.setCurWeapon(Blade);
        var hunter = new FollowerFightObj(FollowerFight_All_Pb.Girl_Hunter, isSecond: true); // this follower brings a bow, and keeps it
        session.Tap("speed_battle_go_btn");
        // A refused player never arrives, so the test waits only for the one who is let in. The
        // refusal is read right after the tap, and it must leave both tries unspent.
        if (isLetIn)
            session.RunUntil(() => IsOnFloor);
        Assert.Equal((isLetIn, isLetIn ? 1 : 2), (IsOnFloor, PlayerAccount.ArcheryTriesLeft));
        if (isLetIn)
            Assert.Equal(
                (LongGun, true),
                (weapons.SlotInHand, WeaponFamily.IsCrossbow(weapons.InHand!.Record.sub_type))
            );
        else
            Assert.Equal("必须佩戴弓弩类武器方可进入！", Toast);
        // Checked in both cases: the player must not end up with the very item that the follower
        // holds.
        Assert.NotSame(hunter.InHand!.Item, weapons.Slots[LongGun]!.Item);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_the_archery_a_newcomer_carries_his_own_gun_again(bool killsGame)
    {
        using var session = Open(new() { Account = Account.Mid, Level = 20 }, course: 1);
        var weapons = session.Player.UsualWeapons;
        // The key is kept as text, since a restart may bring new item objects and only the key can
        // be compared across it.
        string gun = weapons.Slots[LongGun]!.Item.Key;
        session.Tap("speed_battle_go_btn");
        session.RunUntil(() => IsOnFloor);
        // Without this check the test would also pass if the gun had never been replaced.
        Assert.NotEqual(gun, weapons.Slots[LongGun]!.Item.Key);
        if (killsGame)
            session.Restart();
        else
            Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        session.RunUntil(() => !IsOnFloor && Entrance.HasArrived);
        Assert.Equal(gun, session.Player.UsualWeapons.Slots[LongGun]!.Item.Key);
    }

    /// <summary>
    /// Each skipped floor brings one coin, and every second one a pet material: 10 floors bring 10
    /// + 5, and 20 bring 20 + 10. Play starts on the floor after them, 11 or 21. Ten skipped floors
    /// don't yet earn the reward of the day, but twenty do.
    /// </summary>
    [Theory]
    [InlineData(5, 11, 10, 5, false)]
    [InlineData(6, 21, 20, 10, true)]
    public void Skipped_floors_bring_their_loot_once(
        int course,
        int floor,
        int coins,
        int petMaterials,
        bool countsForToday
    )
    {
        using var session = Open(Ways.Find("archery")!.Setup, course);
        // Taken after the window is open and before the run starts, so that only the loot of the
        // skipped floors counts as gained.
        var owned = Ledger.Of(session.Player);
        session.Tap("speed_battle_go_btn");
        session.Tap("chooseBtn2");
        session.RunUntil(() => IsOnFloor);
        var gained = Ledger.Of(session.Player).Since(owned);
        Assert.Equal((floor, coins + petMaterials), (Registry.ArcheryFloor, (int)gained.Gained));
        Assert.Equal(
            (1, countsForToday),
            (PlayerAccount.ArcheryTriesLeft, PlayerAccount.IsArcheryRewardEarned)
        );
    }

    [Fact]
    public void A_sweep_spends_a_try_and_earns_the_gift_of_the_day()
    {
        using var session = Open(Ways.Find("archery")!.Setup, course: 3);
        long coins = Purse.Held(Currency.Coins);
        // The loop asks for three sweeps though there are only two tries. The third brings
        // nothing, so the coins grow by 2 * 1500 and the tries stop at 0.
        for (int sweep = 0; sweep < 3; sweep++)
        {
            session.Tap("speed_battle_rush_btn");
            // The reward window is closed only if it came up, since a sweep without a try may not
            // show it.
            if (session.IsShown("getRewardShowOkBtn"))
                session.Tap("getRewardShowOkBtn");
        }
        const int coinsOfSweep = 1500;
        Assert.Equal(
            (2 * coinsOfSweep, 0),
            (Purse.Held(Currency.Coins) - coins, PlayerAccount.ArcheryTriesLeft)
        );

        // The last day of the week is set by hand, so that the next day must lead back to day 1.
        PlayerAccount.ArcheryDay = ArcheryWeek.Days;
        session.Tap("speed_battle_reward_btn");
        session.Tap("ui_day_7_script/claimBtn");
        Assert.False(session.IsShown("ui_day_7_script/claimBtn"));
        Assert.False(session.IsShown("speed_battle_reward_alert_icon"));
        session.Restart(away: TimeSpan.FromDays(1));
        Assert.Equal((1, ClaimState.Unearned), (ArcheryWeek.DayInTurn, ArcheryWeek.StateOf(day: 1)));
        session.Restart(away: TimeSpan.FromDays(1));
        // The gift of day 1 still waits, since the player hasn't claimed it
        Assert.Equal(1, ArcheryWeek.DayInTurn);
    }

    [Theory]
    [InlineData(MapId.FirstArchery + 1)]
    [InlineData(MapId.FirstArchery + 4)]
    public void No_floor_is_won_before_its_enemies_have_come(int map)
    {
        using var session = new Session(Ways.Find("archery")!.Setup);
        (Registry.ArcheryCourseNumber, Registry.ArcheryFloor) = (1, 1);
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
        // The sprint has to be ready at once, because the test tries to reach the box before the
        // enemies appear.
        Registry.Hud.clearSkillCd(HeroSkill.Sprint);
        session.Press(Engine.Key.Shift);

        var box = Registry.CurrentMap.Object.AllBelow<M_Ji_Xian_Reward_Box>().Single();
        // The walk stops as soon as any enemy lives. The box must still be shut a second later, as
        // an empty floor at the start doesn't count as a cleared one.
        new TestPlayer(session).WalkTo(box.Position, until: () => TestPlayer.Living.Any());
        session.Run(1);
        Assert.False(box.isOpen);
    }

    [Theory]
    [InlineData("time is up")]
    [InlineData("left by the pause menu")]
    [InlineData("the game is killed")]
    public void After_an_archery_run_none_of_its_effects_remain(string end)
    {
        using var session = Open(Ways.Find("archery")!.Setup, course: 1);
        session.Tap("speed_battle_go_btn");
        session.RunUntil(() => IsOnFloor);
        Assert.False(
            session.IsShown("btnB") || session.IsShown("weapon_2_OBJ") || session.IsShown("UI_FOOD_btn")
        );
        // One buff is picked by hand, so that the empty list at the end proves that it was
        // removed.
        session.Player.RunBuffs.addBuff(new(session.Player.RunBuffs.genJiXianChooseBuff()[0]));

        // If the time is to run out, no branch is taken and the wait below, of up to 120 seconds,
        // lets the run end by itself.
        if (end == "the game is killed")
            session.Restart();
        else if (end == "left by the pause menu")
        {
            session.Run(3);
            session.Tap("btnPause");
            session.Tap("uiPauseGoToBaseCityBtn");
            if (session.IsShown("twiceOkBtn"))
                session.Tap("twiceOkBtn");
        }
        session.RunUntil(
            () => session.Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived,
            mostSeconds: 120
        );
        session.Run(3);

        // The same three controls were hidden during the run, and all of them must be back.
        Assert.True(
            session.IsShown("btnB") && session.IsShown("weapon_2_OBJ") && session.IsShown("UI_FOOD_btn")
        );
        Assert.Equal(
            (false, 0, 1),
            (Registry.IsInArchery, Registry.ArcheryFloor, PlayerAccount.ArcheryTriesLeft)
        );
        Assert.Empty(session.Player.RunBuffs.Picked);
    }

    /// <summary>
    /// The number of open courses is set between the start of the session, which provides the
    /// account, and the walk, which opens the window. The caller owns the session and must dispose
    /// of it.
    /// </summary>
    private static Session Open(SessionSetup setup, int course)
    {
        var session = new Session(setup);
        PlayerAccount.OpenArcheryCourses = course;
        Ways.Find("archery")!.Walk(session);
        return session;
    }
}
