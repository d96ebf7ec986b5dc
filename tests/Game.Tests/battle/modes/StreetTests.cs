/*
 * Tests the limit challenge, in which the hero crosses a street under spreading gas, beats its
 * monsters, opens the box and leaves. EnterFloor brings the hero to a numbered street, and
 * RemoveAllBut shortens the fights to the number of monsters that a test needs. The tests of the
 * way arrow add obstacles to the map and check where the arrow points after a short run. Others
 * set the type of the same reward box to that of another mode and call dropNow, to see what the
 * opening does there.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public class StreetTests : ModeMap
{
    // A place of the map "proving_street"
    private static readonly Vector2 LastFight = new(15.5f, 3);

    /// <summary>
    /// The number of the street has to be in the registry before the map loads. The half second
    /// afterwards gives the status texts and the way arrow time to appear, as some tests read them
    /// right away.
    /// </summary>
    private void EnterFloor(int floor)
    {
        Registry.LimitChallengeStreet = floor;
        EnterProvingGround(MapId.FirstLimitChallenge, provingGround: "street");
        Session.Run(0.5f);
    }

    [Fact]
    public void Leaving_the_last_street_wins_the_limit_challenge()
    {
        EnterFloor(LimitChallenge.Streets);
        Assert.Equal("毒雾开始扩散", Registry.Hud.SecondStatusLine.Text);
        var box = The<M_Ji_Xian_Reward_Box>();
        Tester.PlayUntil(() => TestPlayer.Living.Any());
        // On the last street the monsters must be elites without exception; they are then removed
        // instead of fought.
        Assert.All(TestPlayer.Living, monster => Assert.True(monster.IsElite));
        RemoveAllBut(spared: 0);
        Tester.PlayUntil(() => box.isOpen);
        Tester.PlayUntil(() => Player.getCurMapId() != MapId.FirstLimitChallenge);
        Assert.True(PlayerAccount.BestLimitChallengeSeconds > 0);
        // The result is shown on the map to which the hero returns, so the test waits for his
        // arrival before it reads the banner.
        Session.RunUntil(() => Entrance.HasArrived);
        Assert.Equal(
            (true, "极限挑战成功"),
            (Registry.Hud.BannerOfResult.IsShownOrWaits, Registry.Hud.TitleOfResult.Text)
        );
        // The text must be the stored best time, written by the same function that formats it for
        // the game.
        Assert.Equal(
            ClacUtil.DurationText(PlayerAccount.BestLimitChallengeSeconds),
            Registry.Hud.WhatWasReached.Text
        );
    }

    [Fact]
    public void The_gas_hurts_each_second_but_not_in_a_pause_and_kills_a_hero_who_stays()
    {
        EnterFloor(3);
        var gas = The<JiXian_Posion_Fog>();
        Session.RunUntil(() => gas.isCheckHurt);
        // The first call opens the pause and the second, below, ends it. Five seconds in between
        // must cost no health, although the gas was already hurting the hero.
        Session.Back();
        long health = Player.Health;
        Session.Run(5);
        Assert.Equal(health, Player.Health);

        Session.Back();
        Session.Run(3);
        // Three seconds in the gas cost 4 to 6.5 percent of the maximum: with 1000 health, 40 to
        // 65 points. The cast keeps the fraction, which a division of whole numbers would drop.
        Assert.InRange((health - Player.Health) / (float)Player.maxHp, 0.04f, 0.065f);
        Session.RunUntil(() => Registry.IsPlayerDead, mostSeconds: 120);
        Session.RunUntil(() => Registry.Hud.ToastText.Text == "极限挑战止步于街区3/12");
    }

    [Fact]
    public void The_way_arrow_leads_round_a_wall()
    {
        EnterFloor(3);
        var box = The<M_Ji_Xian_Reward_Box>().Position;
        // With nothing in between, the arrow points straight at the box.
        Assert.Equal(box, Registry.WayArrowPointsAt!.Position);

        // The wall is 5 high around y = 2, so its upper end lies at 2 + 2.5 = 4.5. An arrow that
        // leads round it has to point just above that, near x = 8.
        var wall = new SceneObject(Session.World, "wall", Map) { Position = new(8, 2) };
        wall.Add(new Collider { Size = new(0.4f, 5), Layer = "wall" });
        wall.Add<PathObstacle>();
        Session.Run(0.3f);
        Assert.InRange(Registry.WayArrowPointsAt.Position.X, 7, 9);
        Assert.InRange(Registry.WayArrowPointsAt.Position.Y, 4.5f, 6);

        // The crate covers x from 6.8 to 7.8, right up to the wall. The hero is put beside it and
        // then at 7.7, on ground that the obstacle closes to the search for ways; the arrow must
        // still lead over the top of the wall.
        var crate = new SceneObject(Session.World, "crate", Map) { Position = new(7.3f, 2) };
        crate.Add(new Collider { Size = new(1, 1.5f), Layer = "zone" });
        crate.Add<PathObstacle>();
        Stand(new(6.5f, 2));
        Session.Run(0.1f);
        Stand(new(7.7f, 2));
        Session.Run(1.3f);
        Assert.InRange(Registry.WayArrowPointsAt.Position.Y, 4.5f, 6);

        // Now the box itself lies inside an obstacle and no way ends there. The arrow must stay
        // near the wall and not jump to the box beyond it.
        var shutIn = new SceneObject(Session.World, "hut", Map) { Position = box };
        shutIn.Add(new Collider { Size = new(5, 5) });
        shutIn.Add<PathObstacle>();
        Session.Run(1.3f);
        Assert.InRange(Registry.WayArrowPointsAt.Position.X, 6, 9);
    }

    [Theory]
    [InlineData(0, 6.95f)]
    [InlineData(0.4f, 8.15f)]
    public void The_way_arrow_does_not_turn_back_while_the_hero_runs_along_a_wall(
        float widthOfStack,
        float leadsOnFrom
    )
    {
        EnterFloor(3);
        // This block spans x from 7 to 11 and ends at y = 4.5, just 0.05 below the hero's feet in
        // the loop. The stack of the second case covers x from 7.6 to 8 and begins at 4.7, so it
        // leaves a narrow gap along the block.
        PutDown(new(9, 2), new(4, 5));
        if (widthOfStack > 0)
            PutDown(new(7.8f, 4.95f), new(widthOfStack, 0.5f));
        Stand(new(6.6f, 4.3f));
        Session.Run(0.3f);
        for (float x = 6.95f; x < 8.8f; x += 0.1f)
        {
            Stand(new(x, 4.55f)); // the hero stands so near the wall that the search for ways finds none from there
            Session.Run(0.04f);
            // The arrow has to point ahead of the hero from leadsOnFrom on. Without a stack that
            // is the first step; with one it is 8.15, when the hero has just passed the stack's
            // end at 8.
            Assert.True(x < leadsOnFrom || Registry.WayArrowPointsAt!.Position.X > x, $"at {x}");
        }
    }

    private void PutDown(Vector2 at, Vector2 size)
    {
        var thing = new SceneObject(Session.World, "thing", Map) { Position = at };
        thing.Add(new Collider { Size = size, Layer = "zone" });
        thing.Add<PathObstacle>();
    }

    /// <summary>
    /// Puts the hero's feet on the given spot. His position and his feet differ, so he is moved by
    /// the distance that the feet have to go: from feet at (6, 1.5) to (7, 2), he moves by (1,
    /// 0.5).
    /// </summary>
    private void Stand(Vector2 at)
    {
        var hero = Registry.Hero;
        hero.Position += at - hero.getFootPos();
    }

    [Fact]
    public void The_fallen_roof_bars_only_one_aisle_of_the_market()
    {
        const int Market = MapId.FirstLimitChallenge + 3;
        Registry.LimitChallengeStreet = 3;
        Travel(Market);
        const float westOfRoof = 33.6f;
        float[] south = [1.2f, 2, 3, 3.8f],
            north = [4.9f, 6, 7, 7.6f];
        // The first check says that exactly one aisle is free at all four heights, the second that
        // exactly one has a free height at all. Together they mean that one aisle is fully open
        // and the other fully barred, whichever it is.
        Assert.NotEqual(south.All(IsFree), north.All(IsFree));
        Assert.NotEqual(south.Any(IsFree), north.Any(IsFree));

        // Sends a ray eastwards from x = 33.6 to 35 and calls the height free if no wall is hit.
        bool IsFree(float y) =>
            !Session.World.Contacts.FirstHit(
                new(westOfRoof, y),
                Vector2.UnitX,
                length: 1.4f,
                Session.World.ContactLayers.Mask("wall"),
                out _
            );
    }

    [Fact]
    public void The_box_stays_shut_while_five_monsters_live()
    {
        EnterFloor(3);
        var box = The<M_Ji_Xian_Reward_Box>();
        Tester.WalkTo(LastFight);
        RemoveAllBut(spared: 5);
        Touch(box);
        Assert.Equal((false, "先消灭大部分敌人后可打开物资箱"), (box.isOpen, Toast));

        // The arrow leads to the box while it is shut and to the exit once it is open. Four
        // monsters left are few enough, and the hero needn't touch the box a second time.
        Assert.Same(box.Object, WayAhead.LeadsTo);
        RemoveAllBut(spared: 4);
        Session.Run(1);
        Assert.True(box.openBoxThenExit!.Active);
        Assert.Same(box.openBoxThenExit, WayAhead.LeadsTo);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_content_of_a_won_box_comes_home_if_the_player_leaves_without_opening_it(bool quits)
    {
        EnterFloor(3);
        Session.Run(2);
        Assert.Equal("", SaveUtil.LoadWonBox());
        Tester.WalkTo(LastFight);
        RemoveAllBut(spared: 0);
        Session.Run(2);
        // The third field lists the things, separated by commas: "7|3|a,b" would give a and b.
        string[] won = SaveUtil.LoadWonBox().Split('|')[2].Split(','); // kind of box | chapter | things
        // The list is made before the hero leaves. Without ToList, the amounts held would be read
        // again during the comparison, when the things have already come home and would count
        // twice.
        var due = won.Select(SavedThing.Read)
            .GroupBy(thing => thing!.Key)
            .Select(same => (same.Key, Purse.Held(same.Key) + same.Sum(thing => thing!.count)))
            .ToList();

        if (quits)
            Session.Restart();
        else
            Travel(MapId.Camp);
        Assert.Equal(due, due.Select(thing => (thing.Key, Purse.Held(thing.Key))));
        Assert.Equal("", SaveUtil.LoadWonBox());
    }

    [Fact]
    public void Each_kind_of_box_throws_something_out()
    {
        EnterFloor(3);
        var box = The<M_Ji_Xian_Reward_Box>();
        Registry.EventStageInFight = 1; // what the box of the stage challenge holds depends on this number
        const int NoKind = 10; // no box has this kind: it lies between the kinds for runs and those for quests
        for (box.type = SupplyBox.LimitChallenge; box.type <= NoKind; box.type++)
        {
            // Things from earlier rounds may still lie on the map, so a throw shows as a rise in
            // their number.
            int before = Map.AllBelow<V_Collect>().Count();
            box.reset();
            box.dropNow();
            Session.Run(2);
            // Both comparisons bind more tightly than the equality: a real kind must throw
            // something and kind 10 must not. The exit has to open in either case.
            Assert.True(box.type < NoKind == Map.AllBelow<V_Collect>().Count() > before, $"kind {box.type}");
            Assert.True(box.openBoxThenExit!.Active);
        }
    }

    [Fact]
    public void A_special_quest_brings_what_its_row_has_promised_and_something_for_the_pets()
    {
        EnterProvingGround(MapId.BreadFactory, provingGround: "street");
        var found = SupplyBox.Roll(SupplyBox.DropOf(SupplyBox.SpecialQuest)!).Things;
        const string burger = "food9";
        // Compares the things in their order, so the roll for this kind must not depend on chance.
        // The food for the pets comes last.
        Assert.Equal(
            [$"{burger} 8", $"{ItemKey.Coins} 1200", $"{ItemKey.GearAdvance} 5", $"{ItemKey.PetFood} 4"],
            found.Select(item => $"{item.Key} {item.count}")
        );

        var box = The<M_Ji_Xian_Reward_Box>();
        box.type = SupplyBox.SpecialQuest;
        box.dropNow();
        Assert.Equal(
            (true, "任务完成", "没取的蛋糕"),
            (
                Registry.Hud.ChapterWonBanner.IsShownOrWaits,
                Registry.Hud.chapterWonTitle.Text,
                Registry.Hud.chapterWonTxt.Text
            )
        );
    }

    [Theory]
    [InlineData(Difficulty.Normal, 0)]
    [InlineData(Difficulty.Hard, 1)] // a hard battle is ranked, but only once
    public void A_mech_battle_uses_up_a_try_when_its_box_is_opened(int difficulty, int ranked)
    {
        EnterFloor(3);
        var box = The<M_Ji_Xian_Reward_Box>();
        box.type = SupplyBox.MechBattle;
        (Registry.MechBattleDifficulty, Registry.MechBattleChapter) = (difficulty, 1);
        Registry.TimedRunSince = 0.5f; // 0 would mean that no run has begun
        PlayerAccount.MechBattlesLeft = 3;
        // Requests sent before the box is opened don't count, so the check works with the
        // difference.
        int reports = Asked("user.updateRank");

        box.dropNow();
        // The second opening takes another try, 3 - 2 = 1, but must not report the rank again.
        box.dropNow();

        Assert.Equal((3 - 2, ranked), (PlayerAccount.MechBattlesLeft, Asked("user.updateRank") - reports));
    }
}
