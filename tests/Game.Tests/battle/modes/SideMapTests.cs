/*
 * Plays the side maps in a simulated session: the lumber camp with its mine, the broken bridge,
 * the first forest, the graveyard and the guild mine. A test usually puts registry or account
 * values in place, enters a proving ground, and then lets Tester move the hero while Session
 * advances game time. The loot tests share helpers: ThrowOut works out what the player must own in
 * the end, and FillBag followed by ComesByLetter checks that loot without room reaches the mail.
 * Components belong to the map that is loaded, so a test looks them up again after a trip or keeps
 * a reference from before it.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class SideMapTests : ModeMap
{
    // Places of the map "proving_yard"
    private static readonly Vector2 AmongPiles = new(6.5f, 2.4f),
        WayIntoMaze = new(16.5f, 8.5f);

    /// <summary>
    /// Counted from one, as in the guardian's key "lin_di_boss_3"; the array of health shares
    /// counts from zero, so day 3 is found at index 2.
    /// </summary>
    private const int ForestDay = 3;

    [Fact]
    public void Wood_and_rocks_grow_between_visits_but_not_before_the_server_has_told_the_time()
    {
        const int piles = 20,
            rocks = 5,
            woodInPile = 5;
        EnterProvingGround(MapId.LumberCamp, provingGround: "yard");
        Assert.Equal(
            (piles, rocks),
            (Shown(The<Map_Fa_Mu_Chang_Load>().wood_arr_little), Shown(The<Map_Kuang_Dong_Load>().rock_arr_10))
        );
        // The wood owned beforehand is kept, because the check below is about the gain and not
        // about what the account started with.
        long wood = Player.Bag.getItemCount(ItemKey.Wood);
        Tester.WalkTo(AmongPiles);
        Session.Run(1);
        // How many piles the hero takes on his walk isn't fixed, so the test counts those that are
        // gone. With 2 taken, the bag must have gained 5 * 2 = 10 wood, and 20 - 2 = 18 piles must
        // be left on the next visit. At least one has to be taken, or the comparison would prove
        // nothing.
        int taken = The<Map_Fa_Mu_Chang_Load>().wood_arr_little.Count(pile => !pile.Exists);
        Assert.Equal((true, wood + woodInPile * taken), (taken > 0, Player.Bag.getItemCount(ItemKey.Wood)));
        // Hardly any time passes on this round trip, so the piles that were taken must still be
        // missing.
        Travel(MapId.Shelter);
        Travel(MapId.LumberCamp);
        Assert.Equal(piles - taken, Shown(The<Map_Fa_Mu_Chang_Load>().wood_arr_little));

        string firstVisit = SaveUtil.LoadLastLumberVisit();
        Session.Skip(TimeSpan.FromHours(10));
        // Ten hours have gone by, but the game can't learn of it while this answer is held back. A
        // visit in that state must leave the stored time of the last visit as it was; otherwise
        // the growth due for those hours would be lost.
        Session.Server.HoldBack("game.getServerTime");
        Travel(MapId.LumberCamp);
        Travel(MapId.Shelter);
        Session.Server.Resume();
        Assert.Equal(firstVisit, SaveUtil.LoadLastLumberVisit());

        // Both stored visits move back a year, which is long enough for the wood and the rocks to
        // reach the full numbers checked below.
        SaveUtil.SaveLastLumberVisit(Session.Server.Now.AddYears(-1));
        SaveUtil.SaveLastMineVisit(Session.Server.Now.AddYears(-1));
        Travel(MapId.LumberCamp);
        var (camp, mine) = (The<Map_Fa_Mu_Chang_Load>(), The<Map_Kuang_Dong_Load>());
        Assert.Equal(
            (30, 25, false),
            (Shown(camp.wood_arr_little), Shown(camp.wood_arr_big), camp.wood_few.IsSwitchedOn)
        );
        Assert.All(mine.rock_box_arr, heap => Assert.Matches("^rock[123]_0_1$", heap.Item!.Key));
        // The pick box isn't there on arrival; it has to appear by itself within 40 seconds of
        // game time.
        Assert.False(camp.pickBox!.Active);
        Session.RunUntil(() => camp.pickBox.Active, mostSeconds: 40);
    }

    [Fact]
    public void The_season_decides_the_boss_and_the_difficulty_opens_the_maze()
    {
        // With turns of three, (5 - 1) % 3 = 1, which is the second boss when counted from zero.
        PlayerAccount.SurvivalSeason = 5; // three bosses take turns, and season 5 has the second one
        EnterProvingGround(MapId.BrokenBridge, provingGround: "yard");
        var (season, maze) = (The<M_Live_Map_Boss>(), The<Map_Mi_Gong_Check>());
        Assert.Equal(
            (false, true, false),
            (season.boss_obj_1.Active, season.boss_obj_2.Active, season.boss_obj_3.Active)
        );
        // Before the difficulty is raised, the way into the maze is blocked and its road is
        // hidden.
        Assert.Equal((true, false), (maze.block!.Active, maze.road!.Active));

        Player.setCurDifficult(Difficulty.Hard, isSaveNow: true);
        // The walk below really enters the maze, so its scene is replaced by a proving ground
        // beforehand. The second trip to the bridge loads that map anew under the hard difficulty.
        Session.World.Scenes.Substitute(MapScenes.Of(MapId.SecondMaze), by: "proving_ground");
        Travel(MapId.BrokenBridge);
        Assert.True(The<Map_Mi_Gong_Check>().road!.Active);
        Tester.WalkTo(WayIntoMaze);
        Assert.Equal((MapId.SecondMaze, true), (Player.getCurMapId(), Registry.IsInSecondMaze));
    }

    [Fact]
    public void The_guardian_of_the_day_comes_and_leaves_the_box()
    {
        Registry.ForestDayInFight = ForestDay;
        // The stored health is a share of the maximum, from 0 to 1. This tiny rest lets the
        // guardian fall after a short fight, and it has to be in place before the map is entered.
        PlayerAccount.ForestBossHealth[ForestDay - 1] = 0.00001f;
        EnterProvingGround(MapId.FirstForest, provingGround: "clearing");
        Session.RunUntil(() => TestPlayer.Living.Any(), mostSeconds: 1);
        Assert.Equal($"lin_di_boss_{ForestDay}", TestPlayer.Living.Single().BossKey);
        // The box is fetched while the forest is loaded, since the last check asks about it after
        // the hero has gone to another map.
        var box = The<M_Ji_Xian_Reward_Box>();
        Tester.PlayUntil(() => !TestPlayer.Living.Any());
        Session.Run(0.1f);
        Assert.Equal("蜂王楼倒下了", Registry.Hud.chapterWonTxt.Text);
        // The tester plays on until the hero has left the forest. Zero deaths then show that he
        // didn't get out by falling.
        Tester.PlayUntil(() => Player.getCurMapId() != MapId.FirstForest);
        Assert.Equal((true, 0), (box.isOpen, Tester.Deaths));
    }

    [Fact]
    public void A_guardian_does_not_repeat_a_shield_that_he_has_used_on_another_day()
    {
        Registry.ForestDayInFight = ForestDay;
        // The guardian enters with half his health, as if he had been fought before. Hits of a
        // tenth of the maximum bring him to about 0.4 and then 0.3: the first must raise no
        // shield, since those for higher marks count as used, and the second must raise the next
        // one.
        PlayerAccount.ForestBossHealth[ForestDay - 1] = 0.5f;
        EnterProvingGround(MapId.FirstForest, provingGround: "clearing");
        Session.RunUntil(() => TestPlayer.Living.Any());
        var guardian = TestPlayer.Living.Single();
        Assert.False(ShieldedAfter(share: 0.1f));
        Assert.True(ShieldedAfter(share: 0.1f));

        // Hits the guardian for a share of his maximum health, not of what he has left, and
        // reports whether a shield is up directly afterwards. Each call lowers his health further,
        // so the order of the two calls matters.
        bool ShieldedAfter(float share)
        {
            var hit = new DamageObj(HitKind.Plain, (long)(share * guardian.Stats.maxHp));
            guardian.hurtNow(attacker: guardian.Object, hit, withoutStagger: true);
            return guardian.IsShieldUp;
        }
    }

    [Fact]
    public void Loot_of_the_reward_box_comes_by_letter_when_the_bag_is_full()
    {
        Registry.ForestDayInFight = ForestDay;
        EnterProvingGround(MapId.FirstForest, provingGround: "clearing");
        FillBag();
        The<M_Ji_Xian_Reward_Box>().dropNow();
        // No game time runs between the drop and this check, so the notice has to come from
        // dropNow itself.
        Assert.Equal("你的背包已满，无法再拾取！", Registry.Hud.ErrorText.Text);
        ComesByLetter();
    }

    [Fact]
    public void Loot_of_spirits_and_elites_follows_the_hero_by_letter()
    {
        EnterProvingGround(MapId.Graveyard, provingGround: "graves");
        FillBag();
        var spirits = Map.AllBelow<Map_Ghost_One>().Where(spirit => spirit.IsSwitchedOn).ToList();
        // The spirit that carries loot goes first. Touching the other one calls an elite, and
        // while an enemy lives the spirits can't be touched.
        Touch(spirits.First(spirit => spirit.dropSerObj != null));
        Touch(spirits.First(spirit => spirit.dropSerObj == null));
        var elite = TestPlayer.Living.Single();
        // A hit of the elite's full health fells him at once. He and the first spirit are the two
        // throwers that ComesByLetter expects.
        elite.hurtNow(attacker: elite.Object, new(HitKind.Plain, elite.Stats.maxHp), withoutStagger: true);
        ComesByLetter(throwers: 2);
        Assert.Equal("背包已满，没能带走的战利品已寄到邮箱", Toast);
    }

    [Fact]
    public void Loot_of_an_open_box_comes_home_when_the_program_ends_too_early()
    {
        var due = ThrowOut();
        // The program ends 0.2 seconds after the throw, before the loot has been dealt with in the
        // usual way.
        Session.Run(0.2f);
        Session.Restart();
        // Compares the expected total of each key with what is owned now, so a lost thing and one
        // credited twice both show up.
        Assert.Equal(due, due.Select(thing => (thing.Key, Owned(thing.Key))));
        // The two notices come one after the other: first the one about the loot, then, six
        // seconds later, the one about the fight that was broken off.
        Session.Run(3);
        Assert.Equal("没来得及捡的战利品已放进背包", Toast);
        Session.Run(6);
        Assert.Equal("上次是在外面离开的，那一场已经结束", Toast);
    }

    [Fact]
    public void Loot_that_the_hero_leaves_lying_on_a_side_map_comes_home()
    {
        var due = ThrowOut();
        Session.Run(1);
        Map.AllBelow<V_Collect>().First(thing => thing.ListedIn == LootList.Owed).PickUpThis(); // the hero picks this thing up himself, so it must not come a second time
        Travel(MapId.Shelter);
        Assert.Equal(due, due.Select(thing => (thing.Key, Owned(thing.Key))));
        Session.Run(3);
        Assert.Equal("没来得及捡的战利品已放进背包", Toast);
    }

    private long Owned(string key) => Player.Bag.getItemCount(key);

    /// <summary>
    /// Throws the forest box's loot out and returns, for each key, the total that the player must
    /// own once everything has reached him. Things with the same key are added up: with 10 owned
    /// and two things of 3 and 4, the total is 17. The list is filled here, before game time runs
    /// on, so later changes in the bag don't alter what is expected.
    /// </summary>
    private List<(string Key, long Count)> ThrowOut()
    {
        Registry.ForestDayInFight = ForestDay;
        EnterProvingGround(MapId.FirstForest, provingGround: "clearing");
        var loot = SupplyBox.Roll(SupplyBox.DropOf(SupplyBox.Forest)!);
        Util.dropItem(The<M_Ji_Xian_Reward_Box>().Object, loot);
        return
        [
            .. loot
                .Things.GroupBy(thing => thing.Key)
                .Select(same => (same.Key, Owned(same.Key) + same.Sum(thing => thing.count))),
        ];
    }

    /// <summary>
    /// Puts hats straight into the bag until its cells are used up. CellsInUse is brought up to
    /// date by CountCells, which is why the loop calls it before the first comparison and again
    /// after each hat.
    /// </summary>
    private void FillBag()
    {
        var bag = Player.Bag;
        for (bag.CountCells(); bag.CellsInUse < BagRules.CellLimit; bag.CountCells())
            bag.Items.Add(new CollectObj("hat_10_1", 1));
    }

    /// <summary>
    /// Expects a bag that is already full. It adds up what lies on the map, takes the hero home,
    /// and compares that sum with the rewards in the letters, however many letters they are spread
    /// over. The throwers are counted first, so that a source that threw nothing is noticed.
    /// </summary>
    private void ComesByLetter(int throwers = 1)
    {
        Session.Run(3);
        var thrownOut = Map.AllBelow<V_Collect>().Where(thing => thing.droper != null).ToList();
        Assert.Equal(throwers, thrownOut.Select(thing => thing.droper).Distinct().Count());
        // The sum is taken before the trip, because the things belong to the map that the hero is
        // about to leave.
        long things = thrownOut.Sum(thing => thing.Item!.count);
        Travel(MapId.Shelter);
        Session.Run(3);
        var letters = SaveUtil.loadAllMail()!.Where(mail => mail.title == "战利品寄送");
        Assert.Equal(things, letters.Sum(mail => mail.rewardList.Sum(thing => thing.count)));
    }

    [Fact]
    public void A_guardian_who_falls_after_the_hero_still_leaves_his_box()
    {
        Registry.ForestDayInFight = ForestDay;
        EnterProvingGround(MapId.FirstForest, provingGround: "clearing");
        Session.RunUntil(() => TestPlayer.Living.Any());
        var guardian = TestPlayer.Living.Single();
        // The order is the point here: the hero falls first, and only then does the guardian take
        // a hit of his full health.
        Registry.Hero.playDead();
        guardian.hurtNow(
            attacker: guardian.Object,
            new(HitKind.Plain, guardian.Stats.maxHp),
            withoutStagger: true
        );
        Session.RunUntil(() => Player.getCurMapId() == MapId.LumberCamp);
        // The share is read after a restart, so it must have been saved. It has to be tiny but
        // above zero, which leaves the guardian with a rest of health for another fight.
        Session.Restart();
        Assert.InRange(PlayerAccount.ForestBossHealth[ForestDay - 1], 0.00005f, 0.001f);
    }

    [Fact]
    public void Twelve_veins_open_the_portal_and_no_ore_is_lost_on_the_way_out()
    {
        Session.Restart(away: TimeSpan.FromDays(1));
        // Ore starts at a known 100. The rank of -1 appears as 0 in the status line, and a rank
        // above zero at the end can therefore come only from the server's answer.
        var today = Registry.GuildWindows.VeinWindow.guildMineData;
        (today.mineral, today.rank) = (100, -1);
        Session.Server.HoldBack("mine.getGuildMineInfo"); // otherwise the server would add what other members dig during this time
        EnterProvingGround(MapId.GuildMine, provingGround: "veins");
        var veins = Map.AllBelow<V_Guild_Kuang>().Where(vein => vein.IsSwitchedOn).ToList();
        Assert.Equal([1, 1, 1, 1, 2, 2, 2, 2, 6, 6, 6, 6], veins.Select(vein => vein.kuang_count).Order());
        // Four veins of each size give 4 * (1 + 2 + 6) = 36 ore, so 136 in the end.
        const int all = 100 + 4 * (1 + 2 + 6);
        Assert.Equal("联盟收集总数: 100，联盟排名 0", Registry.Hud.StatusLine.Text);

        var door = The<Map_Guild_Kuang_Dong_Load>().openDoor;
        // The vein farthest from the arrow's present target is chosen, so that the arrow must
        // change its target when the hero walks there. The check allows a distance of 5, since the
        // arrow may lead to an object that holds several veins.
        var farthest = veins.MaxBy(vein =>
            Vector2.Distance(vein.Position, Registry.WayArrowPointsAt!.Position)
        )!;
        Tester.WalkTo(farthest.Position - new Vector2(0, 0.3f));
        Session.Run(0.2f);
        Assert.InRange(Vector2.Distance(WayAhead.LeadsTo!.Position, farthest.Position), 0, 5);
        foreach (var vein in veins)
        {
            // Checked before each vein is dug, so the door can't have opened before the twelfth.
            Assert.False(door.Active);
            Tester.WalkTo(vein.Position - new Vector2(0, 0.3f));
            Session.Press(Key.E, seconds: 0.1f);
            Session.RunUntil(() => !vein.IsSwitchedOn, mostSeconds: 5);
            // The arrow gets a little more than a second to choose anew. It may then lead to the
            // door or to something that still holds an undug vein, but not to an empty place.
            Session.Run(1.1f);
            var next = WayAhead.LeadsTo!;
            Assert.True(next == door || next.AllBelow<V_Guild_Kuang>().Any(other => other.IsSwitchedOn));
        }
        Assert.Same(door, WayAhead.LeadsTo);
        Assert.False(Session.IsShown("btnSearch"));
        Assert.Equal((true, $"联盟收集总数: {all}，联盟排名 0"), (door.Active, Registry.Hud.StatusLine.Text));

        // The ore must already be counted while the server's answer is still held back; the rank
        // follows when it is let through.
        Travel(MapId.Shelter);
        Assert.Equal(all, today.mineral);
        Session.Server.Resume();
        Assert.True(today.rank > 0);
    }

    [Fact]
    public void The_graveyards_door_opens_when_six_spirits_are_found()
    {
        EnterProvingGround(MapId.Graveyard, provingGround: "graves");
        var yard = The<Map_Mu_Di_Load>();
        var spirits = Map.AllBelow<Map_Ghost_One>().Where(spirit => spirit.IsSwitchedOn).ToList();
        Assert.Equal((6, "找到墓地精灵: 0/6"), (spirits.Count, Registry.Hud.StatusLine.Text));
        // A spirit without loot calls an elite when the hero walks up to it. It counts as found at
        // once, although the elite still lives.
        var cross = spirits.First(spirit => spirit.dropSerObj == null);
        Tester.WalkTo(cross.Position);
        Assert.True(TestPlayer.Living.Single().IsElite);
        Assert.Equal("找到墓地精灵: 1/6", Registry.Hud.StatusLine.Text);

        var next = spirits.First(spirit => !spirit.IsTouched);
        Touch(next);
        Assert.Equal((false, "先消灭掉敌人，再触碰精灵"), (next.IsTouched, Toast));

        // The filter is applied as the loop goes on, so a spirit touched by the tester in the
        // meantime is passed over. Enemies must be gone before each touch, or the spirit would
        // refuse it as above.
        foreach (var spirit in spirits.Where(spirit => !spirit.IsTouched))
        {
            Tester.PlayUntil(() => !TestPlayer.Living.Any());
            Assert.False(yard.door.Active);
            Touch(spirit);
        }
        Tester.PlayUntil(() => yard.isOpenDoor && !TestPlayer.Living.Any());
        Assert.Equal(yard.door, WayAhead.LeadsTo);
        Tester.PlayUntil(() => Player.getCurMapId() == MapId.Shelter);
    }
}
