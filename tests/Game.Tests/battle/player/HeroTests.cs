/*
 * Tests the hero's weapons, mech, rage, hunger and death in the yard that HeroYard sets up. A
 * typical test takes a weapon, posts a sturdy monster, holds the fire key and plays frames until
 * something shows in health, rounds, bullets or the figure's state. The fire key is a shared flag
 * and time moves only through Play or RunUntil, so tests that need a single shot have to let go of
 * the key before they play on. Some tests set a field or call a rule directly, to reach a state
 * without playing up to it.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class HeroTests : HeroYard
{
    [Theory]
    [InlineData("usp1,usp2,usp3,ak1,ak2,ak3,ak4,ak5,ak6,ak7", 2)]
    [InlineData("usp6,ak1", 0.3f)]
    [InlineData("ak3,ak7", 3.5f)]
    [InlineData("near1,near2,near3,near4,near5,near6,near7", 0.8f)]
    public void Every_weapon_hurts_on_every_side(string familyKeys, float distance)
    {
        foreach (string familyKey in familyKeys.Split(','))
            for (int degrees = 0; degrees < 360; degrees += 50)
            {
                Take(familyKey);
                var monster = Post(Facing.WayAt(degrees) * distance);
                HoldFireKey();
                bool isHurt = RunUntil(() => monster.Stats.curHp < monster.Stats.maxHp, mostSeconds: 1.9f);
                Assert.True(isHurt, $"{familyKey} at {degrees} degrees");
                HoldFireKey(isHeld: false);
                monster.RemoveFromMap();
                // The rest lets the last attack run out. Then the reload and the wait for the next
                // attack are cleared, or they would use up part of the next weapon's 1.9 s.
                Play(0.7f);
                Hero.CancelReload();
                Hero.NextAttackAt = 0;
            }
    }

    /// <summary>The camera looks ahead of the hero, so the enemy at 4.4 is well on the screen, and the one at -4.4 isn't.</summary>
    [Theory]
    [InlineData("usp1", 4.4f, true)]
    [InlineData("usp1", -4.4f, false)]
    [InlineData("ak3", 4.4f, false)] // the spray of this gun doesn't reach the enemy
    [InlineData("near1", 4.4f, false)]
    public void A_gun_aims_at_a_visible_enemy_rather_than_at_a_near_crate(
        string familyKey,
        float at,
        bool aims
    )
    {
        // The crate is much nearer than the enemy, so choosing by distance alone would pick the
        // crate in all four cases.
        var crate = World.Templates.Make("things/woodBox_a")!;
        crate.Position = new(1, 0);
        Take(familyKey);
        var monster = Post(new(at, 0));
        monster.ActsByItself = true;
        // Seen from here, the enemy at 4.4 is 2.4 from the middle of the view, and the one at -4.4
        // is 6.4 away.
        World.Camera.Position = new(2, 0);
        Assert.Same(aims ? monster.Sorting : crate.Get<SortLiveUtil>(), Hero.findNearTarget());
    }

    [Theory]
    [InlineData("usp1")]
    [InlineData("ak1")]
    public void The_barrel_points_where_the_bullet_flies(string familyKey)
    {
        for (int degrees = 0; degrees < 360; degrees += 22)
        {
            Take(familyKey);
            var monster = Post(Facing.WayAt(degrees) * 2.5f);
            HoldFireKey();
            Assert.True(RunUntil(() => Bullets().Count > 0, mostSeconds: 1));
            HoldFireKey(isHeld: false);
            // The way is read at once, because Bullets lists only active copies, and this one may
            // be back in its pool after the next 0.3 s.
            var way = Bullets()[0].Way;
            Play(0.3f);
            // The remainder brings the difference between two angles into the range from -180 to
            // 180: 359 and 1 degrees are 2 apart, not 358.
            float off = MathF.IEEERemainder(Facing.DegreesOf(Hero.BarrelWay) - Facing.DegreesOf(way), 360);
            Assert.True(Math.Abs(off) < 4, $"{off} off at {degrees} degrees");
            monster.RemoveFromMap();
            Play(0.6f);
        }
    }

    [Fact]
    public void Each_weapon_of_a_family_looks_different_in_the_heros_hand()
    {
        Take("near2");
        string? pipe = Hero.handAnim!.GivenArt("blade");
        // The same family at level 30 instead of the usual 10 has to bring another picture for the
        // same part.
        Take("near2", level: 30);
        Assert.NotEqual(pipe, Hero.handAnim.GivenArt("blade"));

        Take("usp1");
        // The distance from the hero to the muzzle stands for the length of the barrel, so the
        // shooting point has to move along with the picture.
        float reach = Vector2.Distance(Hero.Position, Hero.getShootPos());
        Take("usp1", level: 30);
        Assert.True(
            Vector2.Distance(Hero.Position, Hero.getShootPos()) > reach,
            "the long barrel ends no farther"
        );
    }

    [Theory]
    [InlineData(35)]
    [InlineData(144)]
    public void A_rifle_keeps_its_pace_while_the_fire_key_is_held_and_reloads_from_the_bag(float framesASecond)
    {
        // A frame lasts about 29 ms at 35 frames a second and 7 ms at 144. Shots counted in whole
        // frames would drift from the weapon's pace, and differently at each rate.
        FramesASecond = framesASecond;
        var rifle = Take("ak1");
        var monster = Post(new(1.2f, 0));
        HoldFireKey();
        const int shots = 20;
        // The first shot falls at the start, so the twentieth comes after 19 intervals and the
        // twenty-first after 20. Stopping at 19.5 leaves half an interval of room on either side.
        Play((shots - 0.5f) * rifle.SecondsBetweenAttacks);
        Assert.Equal(rifle.Record.danjia - shots, rifle.RoundsInClip);

        // Twenty hits may have moved the monster, so it is put back to keep the hero firing until
        // the clip is empty.
        monster.Position = new(1.2f, 0);
        Assert.True(RunUntil(() => Hero.IsReloading, mostSeconds: 10));
        HoldFireKey(isHeld: false);
        Play(rifle.SecondsToReload + 0.1f);
        Assert.Equal(rifle.Record.danjia, rifle.RoundsInClip);
        // The stack in the bag still counts the rounds in the clip: with 170 in the stack and 30
        // in the clip, 140 are spare. A reload therefore takes nothing off the stack.
        Assert.Equal(rifle.RoundsInClip + rifle.SpareRounds, rifle.AmmunitionStack!.count);
    }

    [Fact]
    public void Two_guns_for_the_same_rounds_share_them()
    {
        // The launcher is taken first and never fires. What it reports at the end has been used up
        // by the handgun alone.
        var launcher = Take("ak7");
        Take("usp3");
        Post(new(1.2f, 0));
        HoldFireKey();
        Play(3);
        int left = launcher.AmmunitionStack!.count;
        // At least three rounds have to be gone, and some must be left, or the comparison below
        // would hold for an empty stack too.
        Assert.InRange(left, 1, Rounds - 3);
        Assert.Equal(left, launcher.RoundsInClip + launcher.SpareRounds);
    }

    [Fact]
    public void A_cancelled_reload_neither_fills_its_gun_nor_ends_the_next()
    {
        var pistol = Take("usp1");
        var rifle = Take("ak1");
        pistol.RoundsInClip = rifle.RoundsInClip = 0;
        Hero.Reload();
        // The change comes 0.3 s before the rifle would be full, and the next 0.6 s go past that
        // moment. A reload that was still running would show in one of the two clips.
        Play(rifle.SecondsToReload - 0.3f);
        Controls.changeCurUseWeapon(EquipType.Handgun);
        Play(0.6f);
        // The hero is reloading again although nobody asked him to: with an empty pistol in hand,
        // the change itself leads to a new reload.
        Assert.Equal((0, 0, true), (rifle.RoundsInClip, pistol.RoundsInClip, Hero.IsReloading));
        Play(pistol.SecondsToReload);
        Assert.Equal(pistol.Record.danjia, pistol.RoundsInClip);
    }

    [Fact]
    public void A_change_of_weapon_during_a_burst_waits_for_the_end_of_the_shot()
    {
        Take("near1");
        Take("ak1");
        Post(new(1.2f, 0));
        HoldFireKey();
        Assert.True(RunUntil(() => Hero.isShooting, mostSeconds: 1));
        // The change is asked for in the middle of a shot. The slot stays the same for now, and
        // the request has to be kept until the shot is over, even though the fire key is still
        // held.
        Controls.changeCurUseWeapon(EquipType.Melee);
        Assert.Equal(EquipType.LongGun, Player.Weapons.SlotInHand);
        Play(0.5f);
        Assert.Equal(EquipType.Melee, Player.Weapons.SlotInHand);
    }

    [Fact]
    public void A_tap_just_before_a_swing_ends_brings_one_more_swing()
    {
        Take("near1");
        Post(new(0.6f, 0));
        Tap();
        Play(0.2f);
        // The first swing must still be going on, or the second tap would simply start a swing of
        // its own instead of being remembered.
        Assert.True(Hero.IsSwinging);
        Tap();
        Play(2);
        Assert.Equal(3, Hero.ComboStep);

        // The key is down and up again before a frame is played, so no frame could notice it. That
        // is why the attack is begun by a direct call.
        void Tap()
        {
            HoldFireKey();
            Hero.BeginAttack();
            HoldFireKey(isHeld: false);
        }
    }

    [Fact]
    public void The_talent_for_reloading_makes_the_hero_reload_faster()
    {
        var rifle = Take("ak1");
        rifle.RoundsInClip = 0;
        Player.Talents.addReloadSppedRate = 0.25f;
        Hero.Reload();
        // The talent divides the time: a reload of 2 s takes 1.6 s with a rate of 0.25. The extra
        // 0.05 s is less than the time saved for any reload longer than 0.25 s, so the test fails
        // without the talent.
        Play(rifle.SecondsToReload / (1 + 0.25f) + 0.05f);
        Assert.Equal(rifle.Record.danjia, rifle.RoundsInClip);
    }

    [Fact]
    public void A_muzzle_that_reaches_through_a_wall_shoots_nobody_behind_it()
    {
        Take("ak1");
        // The wall stands so close that the muzzle reaches past it, and a bullet that starts at
        // the muzzle would never meet it.
        var wall = World.Scenes.Make("wall");
        (wall.Tag, wall.Position) = ("ob_build_hurt_front", new(0.18f, 0));
        wall.Add(new Collider { Layer = "wall_hurt", Size = new(0.06f, 4) });
        var monster = Post(new(0.7f, 0));
        HoldFireKey();
        Play(1.5f);
        // A used round proves that the gun has fired; otherwise the monster would also be unhurt
        // if the hero had held his fire.
        Assert.True(InHand.RoundsInClip < InHand.Record.danjia);
        Assert.Equal(monster.Stats.maxHp, monster.Stats.curHp);
    }

    [Theory]
    [InlineData("ak1", 0, 1)]
    [InlineData("ak1", 0, -1)]
    [InlineData("ak1", 1, 0)]
    [InlineData("ak1", -1, 0)]
    [InlineData("ak2", 0, 1)]
    public void A_hero_beside_a_wall_can_shoot_along_it(string weapon, float x, float y)
    {
        Take(weapon);
        Registry.IsInLimitChallenge = weapon == "ak2";
        Vector2 along = new(x, y);
        // Swapping x and y turns the direction by a right angle, which puts one wall on each side
        // of the hero: for (0, 1) they stand at x = -0.18 and 0.18, each 0.06 wide and 6.06 long.
        // This works only along an axis; a slanting direction would need a real rotation.
        foreach (int side in (int[])[-1, 1])
        {
            var wall = World.Scenes.Make("wall");
            (wall.Tag, wall.Position) = (
                "ob_build_hurt_front",
                Hero.Middle.Position + new Vector2(y, x) * (side * 0.18f)
            );
            wall.Add(
                new Collider
                {
                    Layer = "wall_hurt",
                    Size = new(0.06f + 6 * Math.Abs(x), 0.06f + 6 * Math.Abs(y)),
                }
            );
        }
        var monster = Post(along * 2);
        HoldFireKey();
        Assert.True(RunUntil(() => monster.Stats.curHp < monster.Stats.maxHp, mostSeconds: 1));
    }

    [Theory]
    [InlineData("usp1", 0.3f, 0.1f)]
    [InlineData("usp1", 0.2f, 0.3f)]
    [InlineData("usp1", 0.4f, 0.4f)]
    [InlineData("ak1", 0.3f, 0.1f)]
    [InlineData("ak1", 0.4f, 0.4f)]
    public void A_monster_between_the_hero_and_a_car_is_shot_and_not_the_car(string weapon, float x, float y)
    {
        var car = World.Templates.Make("things/car_b")!;
        foreach (int side in (int[])[-1, 1])
        {
            car.Position = new(side * 1.1f, 0);
            Take(weapon);
            var monster = Post(new(side * x, y));
            HoldFireKey();
            var place = monster.Position;
            // The monster is put back after each frame of 0.02 s, for two seconds in all, so that
            // no hit can push it out from between the hero and the car.
            for (int i = 0; i < 100; i++)
            {
                Play(0.02f);
                monster.Position = place;
            }
            Assert.True(monster.Stats.curHp < monster.Stats.maxHp);
            HoldFireKey(isHeld: false);
            monster.RemoveFromMap();
            Play(0.7f);
        }
        Assert.True(car.Get<V_Destroy>().destroyObj.maxHp < 0, "something has hit the car"); // the car's health is -1 until the first hit
    }

    [Fact]
    public void A_revolvers_bullet_hurts_a_crate_but_its_blast_doesnt()
    {
        const long full = 1_000_000;
        var thing = World.Templates.Make("things/woodBox_a")!;
        thing.Position = new(1.1f, 0);
        Take("usp2");
        Play(0.1f);
        var crate = thing.Get<V_Destroy>().destroyObj;
        // The crate gets so much health that neither hit breaks it, and a small loss can still be
        // seen.
        crate.maxHp = crate.curHp = full;

        HoldFireKey();
        Assert.True(RunUntil(() => crate.curHp < full, mostSeconds: 1));
        // The key is let go before the blast has its time, so that no second bullet is fired and
        // any further loss would be the blast's.
        HoldFireKey(isHeld: false);
        long left = crate.curHp;
        Play(0.5f);
        Assert.Equal(left, crate.curHp);
    }

    [Fact]
    public void The_heros_legs_follow_the_stick_even_in_the_middle_of_a_shot()
    {
        Take("ak1");
        Post(new(-2, 0));
        HoldFireKey();
        Play(0.1f);
        Stick = Vector2.UnitX;
        Play(0.04f);
        // The hero aims left at the monster while he walks right, so he keeps facing left and his
        // steps are played backwards, at a negative speed.
        Assert.Equal(
            ("dir_left_move", true, false),
            (Hero.Figure.State, Hero.Figure.Speed < 0, Hero.Figure.Slides)
        );
        // An empty stick only stops Play from passing on a direction. The controls learn that the
        // stick was let go from stopByJoy.
        Stick = null;
        Controls.stopByJoy();
        Assert.Equal("dir_left_attack_idle_ak", Hero.Figure.State);
    }

    [Fact]
    public void A_hero_who_strikes_stands_still_for_a_moment_and_then_moves_on()
    {
        Take("near1");
        Post(new(-0.8f, 0));
        HoldFireKey();
        Play(0.04f);
        HoldFireKey(isHeld: false);
        Stick = Vector2.UnitX;
        // The stick is pushed 0.04 s after the strike began. At 0.14 s the hero must not have
        // moved at all, and at 0.38 s he must be well on his way.
        Play(0.1f);
        Assert.Equal(0, Hero.Position.X);
        Play(0.24f);
        Assert.InRange(Hero.Position.X, 0.5f, 0.9f);
    }

    [Fact]
    public void Frost_stops_the_hero_where_he_is()
    {
        Stick = Vector2.UnitX;
        Play(0.2f);
        Registry.IsFrozen = true;
        // The stick is still pushed to the right, so Play goes on asking for movement in each
        // frame, and the frost has to win against it.
        Hero.StandStillOrGoOn();
        var at = Hero.Position;
        Play(0.5f);
        Assert.Equal(at, Hero.Position);
    }

    [Fact]
    public void The_mech_fires_with_each_blow_and_ends_only_after_its_swing()
    {
        Take("ak1");
        Post(new(3, 0));
        Hero.EnterMech();
        HoldFireKey();
        Assert.True(RunUntil(() => Bullets().Count > 0, mostSeconds: 1));
        // One blow sends out eight bullets at once, all found in the frame in which the first
        // appears.
        Assert.Equal(8, Bullets().Count);
        // The time is set below zero and counted by hand while the swing is still running. The
        // mech may end only after that, and the hero's own figure has to be back with it.
        Hero.MechSecondsLeft = -1;
        Hero.CountMechTimeDown();
        Assert.True(Hero.IsMech);
        Play(0.4f);
        Assert.Equal((false, "Player_body_0"), (Hero.IsMech, Hero.Figure.Kind));
    }

    /// <summary>A monster can be hurt only once in a time step of 0.02 s.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void The_bullets_of_the_mech_dont_cancel_its_blows(float framesASecond)
    {
        FramesASecond = framesASecond;
        // If a bullet took the one hurt of a time step before the blow did, the blow would be
        // lost, and the count below would fall under its lower bound.
        Take("ak1");
        var monster = Post(new(0.3f, 0));
        Hero.EnterMech();
        Player.Mech.BlowDamageBonus = 1000; // with this bonus, a blow hurts more than any bullet
        HoldFireKey();
        int landed = 0;
        // Each pass plays exactly one frame, for three seconds in all. A loss above a hundred
        // times the hero's attack can only be a blow, because of the bonus.
        for (int frame = 0; frame < 3 * framesASecond; frame++)
        {
            long health = monster.Stats.curHp;
            Play(1 / framesASecond);
            if (health - monster.Stats.curHp > Player.Attack * 100)
                landed++;
        }
        const int swings = 10; // some blows miss the monster
        // Whole-number division makes the lower bound 6, so 6 to 11 blows may land.
        Assert.InRange(landed, swings * 2 / 3, swings + 1);
    }

    [Fact]
    public void In_the_limit_challenge_a_bolt_uses_no_ammunition_and_can_bounce_twice()
    {
        var bow = Take("ak2");
        foreach (float x in (float[])[-1, 1])
        {
            var wall = World.Scenes.Make("wall");
            (wall.Tag, wall.Position) = ("ob_build_hurt_front", new(x, 0));
            wall.Add(new Collider { Layer = "wall_hurt", Size = new(0.1f, 8) });
        }
        Post(new(2.5f, 0));
        Registry.IsInLimitChallenge = Player.RunBuffs.wall_flip = true;
        HoldFireKey();
        Assert.True(RunUntil(() => Bullets().Count > 0, mostSeconds: 1));
        HoldFireKey(isHeld: false);
        // The bolt is kept in a variable, because once it is switched off Bullets no longer lists
        // it. Its fields can still be read then.
        var bolt = Bullets()[0];
        Assert.True(RunUntil(() => !bolt.IsSwitchedOn, mostSeconds: 0.7f));
        // Each bounce leaves the bolt 0.51 of its force, so two bounces leave about 0.26. With the
        // monster behind the wall, the bolt ends at the walls and not in a body.
        Assert.Equal(0.51f * 0.51f, bolt.atkRate, 0.001f);
        Assert.Equal(bow.Record.danjia, bow.RoundsInClip);
    }

    [Fact]
    public void Hits_fill_the_rage_until_it_bursts_and_then_drain_it()
    {
        const int hitsForAll = 25;
        for (int i = 0; i < hitsForAll; i++)
            Hero.ChangeRageForHit(RageGain.Monster, HitKind.Plain);
        // The last of the hits that fill the rage starts the burst at once, without a frame being
        // played in between.
        Assert.Equal((true, true), (Player.IsRaging, Hero.power_boom_effect.Active));
        const float burstSeconds = 3.5f;
        Play(burstSeconds + 0.1f);
        Assert.False(Hero.power_boom_effect.Active);
        // While the hero rages, the same call takes rage away instead of adding it, and at zero
        // the raging ends.
        for (int i = 0; i < hitsForAll; i++)
            Hero.ChangeRageForHit(RageGain.Monster, HitKind.Critical);
        Assert.Equal((false, 0), (Player.IsRaging, Player.Rage));
    }

    [Fact]
    public void A_pause_costs_neither_rage_nor_time_in_the_mech()
    {
        Player.ChangeRage(100);
        Hero.EnterMech();
        float left = Hero.MechSecondsLeft;
        // Frames go on while the clock stands still, so anything counted in frames rather than in
        // game time would show up here.
        World.Clock.Scale = 0;
        Play(5);
        Assert.Equal((100, left), (Player.Rage, Hero.MechSecondsLeft));
    }

    /// <summary>
    /// In the wilds the hero loses a point of food every ten seconds, and a point of water every eight. At home he gains
    /// a fifth of his health every eight seconds.
    /// </summary>
    [Theory]
    [InlineData(MapId.ClockStreet, 2, 3, false)]
    [InlineData(MapId.LumberCamp, 0, 0, false)] // this hub isn't the hero's home, so he neither loses nor gains anything there
    [InlineData(MapId.NewYear, 0, 0, false)]
    [InlineData(MapId.Shelter, 0, 0, true)]
    public void A_hero_loses_food_and_water_in_the_wilds_and_heals_at_home(
        int map,
        int foodLost,
        int waterLost,
        bool heals
    )
    {
        // In 25 s food falls due at 10 and 20, and water at 8, 16 and 24, which makes 2 and 3
        // points. At home three healings fall due, at the same times as water.
        Player.setCurMapId(map);
        (Player.curFood, Player.curWater, Player.Health) = (50, 50, 1);
        for (int frame = 0; frame < 25 * FramesASecond; frame++)
        {
            Play(Clock.StepSeconds);
            Hero.checkFoodWater();
        }
        Assert.Equal((50 - foodLost, 50 - waterLost), (Player.curFood, Player.curWater));
        Assert.Equal(1 + (heals ? 3 * RoundUp.Share(rate: 0.2f, Player.maxHp) : 0), Player.Health);
    }

    /// <summary>
    /// From level 16 on, the hero pays for a death with stamina, or wakes up at home. In a chapter he can be revived on
    /// the spot, but only twice. Where wakesOn is null, he wakes on the map on which he died.
    /// </summary>
    [Theory]
    [InlineData(MapId.ClockStreet, 12, 0, 1, true, true, null, false)]
    [InlineData(MapId.ClockStreet, 12, 0, 2, true, false, null, false)]
    [InlineData(MapId.ClockStreet, 20, 9, 0, true, false, MapId.Shelter, false)]
    [InlineData(MapId.ClockStreet, 20, 9, 0, false, false, null, false)]
    [InlineData(MapId.ClockStreet, 20, 12, 0, true, true, null, true)]
    [InlineData(MapId.Abyss, 20, 6, 0, true, false, null, true)]
    [InlineData(MapId.FirstSpecialQuest, 12, 50, 0, true, false, MapId.Shelter, false)]
    [InlineData(MapId.Shelter, 20, 12, 0, true, false, null, false)]
    public void Where_a_dead_hero_wakes_up_depends_on_place_level_and_stamina(
        int map,
        int level,
        int stamina,
        int relives,
        bool hasHome,
        bool mayRelive,
        int? wakesOn,
        bool pays
    )
    {
        // At level 20 in a chapter, 12 stamina pay for waking on the spot, but 9 don't, and he
        // goes home. If he has no home yet, he stays on the map without paying. In the Abyss 6 are
        // enough.
        Assert.Equal(
            mayRelive,
            DeathRules.OffersRevival(map, Player_in_area_id.area0, level, stamina, relives)
        );
        Assert.Equal(new Awakening(wakesOn, pays), DeathRules.AwakeningAfter(map, level, stamina, hasHome));
    }

    [Fact]
    public void A_hero_who_dies_in_a_swing_wakes_up_with_full_health_on_an_empty_map()
    {
        Take("near1");
        var monster = Post(new(0.8f, 0));
        HoldFireKey();
        Play(0.1f);
        HoldFireKey(isHeld: false);
        // Death comes 0.1 s into the swing, so the swing never ends by itself and waking up has to
        // clear it.
        Player.Health = 0;
        Hero.playDead();
        Hero.WakeUpElsewhere();
        // Four seconds are enough for the black screen to fade; its alpha is compared with exactly
        // zero.
        Play(4);
        Assert.Equal((false, false, false), (Hero.isDead, Registry.IsPlayerDead, Hero.IsSwinging));
        Assert.Equal((Player.maxHp, 0, false), (Player.Health, Hero.blackMain.Tint.A, monster.IsSwitchedOn));
        Assert.EndsWith("idle", Hero.Figure.State);
    }
}
