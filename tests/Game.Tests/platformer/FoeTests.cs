/*
 * Puts enemies into small levels drawn as text and checks their moves, their attacks and the ways
 * to beat them. StoryLevel builds the level, and the tests advance it with Run and RunUntil. Where
 * duzu has to fight by jumping, Stomp calls Play again and again until the enemy loses health,
 * Play chooses the keys through Steer, and MustFlyOff then checks the death. Range measures a
 * patrol, and Shots lists the projectiles in flight. Keys stay down until they are let go, so a
 * test that holds one without a time must release it.
 */
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests the enemies of the adventure: how each one acts, and how it can be beaten.</summary>
/// <remarks>
/// duzu, the hero of the adventure, has three hearts (hp) and five peas to shoot (mp). J strikes or uses the tool in
/// duzu's hand, L shoots, Q and E change the tool. docs/adventure.md explains how levels are written. In the state
/// "wind" an enemy winds up for its attack, which takes at least 0.4 seconds.
/// </remarks>
public sealed class FoeTests
{
    /// <summary>
    /// Plays until the enemy has lost health once or is dead, so an enemy with two points needs two
    /// calls. If seen is given, it gathers the animation states that appear on the way.
    /// </summary>
    private static void Stomp(
        StoryLevel level,
        Enemy foe,
        float mostSeconds = 15,
        HashSet<string>? seen = null
    )
    {
        // Comparing with the health at the start ends the loop after one blow, however much damage
        // it does.
        int health = foe.hp!.current;
        level.RunUntil(
            () =>
            {
                seen?.Add(foe.slots.anim!.State);
                Play(level, foe);
                return foe.isDead || foe.hp.current < health;
            },
            mostSeconds
        );
        // Without this the last keys that Play chose would stay down and move duzu during the
        // checks that follow.
        Steer(level, 0);
        level.LetGo(Key.Space);
    }

    /// <summary>
    /// Chooses the keys for a single moment from the distance, the heights and the enemy's
    /// animation. It remembers nothing between calls but the keys that are down, so it has to be
    /// called over and over while the world runs.
    /// </summary>
    private static void Play(StoryLevel level, Enemy foe)
    {
        // RunUp is the distance duzu wants before he jumps, and Reach is how far above his feet an
        // enemy may be for a jump to be worthwhile.
        const float RunUp = 1.6f,
            Reach = 2.4f;
        float away = foe.Position.X - level.Duzu.Position.X,
            near = MathF.Abs(away);
        string does = foe.slots.anim!.State;
        // The height test goes with all four states, not just with "jump". The last clock stands
        // at about 2.7, so it is bad even on the ground, while a frog at rest at about 1.45 is
        // not.
        bool stands = level.Body.IsOnSurface(),
            charges = does is "charge",
            isBad = does is "alarm" or "ring" or "crouch" or "jump" && foe.Position.Y > 2;
        // Within 0.2 duzu counts as being above the enemy and doesn't steer, or he would swing
        // from side to side.
        int towards = near < 0.2f ? 0 : MathF.Sign(away);
        // The first case backs away from a bad enemy, or makes room on the ground: with an enemy 1
        // to the right, 1 is less than 1.6, so duzu goes left. Before a charging enemy he stands
        // and waits. Otherwise, above all in the air, he goes towards it.
        Steer(
            level,
            isBad || (stands && !charges && near < RunUp) ? (away > 0 ? -1 : 1)
                : stands && charges ? 0
                : towards
        );
        // Space stays down while duzu rises, because letting go would cut the jump short. A
        // charging enemy closes the gap by itself, so he may jump from anywhere under 4.4,
        // otherwise only between 1.6 and 3.
        bool rises = level.State == "BaseJump" && level.Body.properties.velocity.Y > 0,
            isTime = charges ? near < 4.4f : near is > RunUp and < 3;
        // A new jump needs a new press, so Space has to be up first. With duzu's feet at 1 he
        // jumps only at enemies lower than 3.4, and so waits until a flying one comes down.
        if (
            rises
            || (
                stands
                && !isBad
                && !level.World.Input.IsDown(Key.Space)
                && foe.Position.Y < level.Feet.Y + Reach
                && isTime
            )
        )
            level.Hold(Key.Space);
        else
            level.LetGo(Key.Space);
    }

    /// <summary>
    /// Takes -1 for left, 1 for right and 0 for neither. The key of the other side is let go each
    /// time, so the two are never left down together.
    /// </summary>
    private static void Steer(StoryLevel level, int way)
    {
        foreach (var (key, side) in new[] { (Key.A, -1), (Key.D, 1) })
            if (way == side)
                level.Hold(key);
            else
                level.LetGo(key);
    }

    /// <summary>
    /// The enemy must already be dead when this is called. It then waits until the body has left
    /// the level, and duzu must have lived through that.
    /// </summary>
    private static void MustFlyOff(StoryLevel level, Enemy foe)
    {
        Assert.True(foe.isDead);
        level.RunUntil(() => !foe.Exists);
        Assert.True(level.Duzu.hp!.current > 0);
    }

    /// <summary>
    /// Lets the world run for some seconds and returns the outermost places where the enemy's
    /// centre was seen.
    /// </summary>
    private static (float Left, float Right, float Low, float High) Range(
        StoryLevel level,
        Enemy foe,
        float seconds
    )
    {
        var (left, right, low, high) = (foe.Position.X, foe.Position.X, foe.Position.Y, foe.Position.Y);
        // Advances by one physics step at a time, so that no turning point between two looks is
        // missed.
        for (
            float end = level.World.Clock.Now + seconds;
            level.World.Clock.Now < end;
            level.Run(Clock.StepSeconds)
        )
        {
            (left, right) = (MathF.Min(left, foe.Position.X), MathF.Max(right, foe.Position.X));
            (low, high) = (MathF.Min(low, foe.Position.Y), MathF.Max(high, foe.Position.Y));
        }
        return (left, right, low, high);
    }

    [Fact]
    public void A_crab_turns_at_walls_and_edges_but_not_on_slopes()
    {
        using var level = new StoryLevel(
            """
            .@...............#
            ###..............#
            ###...../\...c...#
            ####..############
            ####..############
            """
        );
        var crab = level.The<Enemy>();
        var (left, right, _, high) = Range(level, crab, seconds: 12);
        // A character of the drawing is one unit wide and high, counted from the lower left
        // corner. The pit ends at x = 6, so the crab has to turn about there.
        Assert.InRange(left, 5.9f, 6.8f);
        // The wall begins at x = 17, and the crab's centre stops about half a unit before it.
        Assert.InRange(right, 16.4f, 16.6f);
        // The top of the slope is one unit above the floor on which the crab walks. Only a crab
        // that has climbed it gets this high.
        Assert.InRange(high, 3.3f, 3.6f);
    }

    [Fact]
    public void A_crab_hurts_duzu_when_he_walks_into_it_and_flies_off_when_he_steps_on_it()
    {
        using var level = new StoryLevel(
            """
            .....@......c........
            #####################
            """
        );
        var crab = level.The<Enemy>();
        // Duzu stands still, so the crab itself walks into him and takes the first of his three
        // hearts.
        level.RunUntil(() => level.Duzu.hp!.current == 2);
        Assert.Equal("Knockback", level.State);
        Stomp(level, crab);
        Assert.Equal(1, crab.slots.anim!.Flash);
        MustFlyOff(level, crab);
        // Still two hearts: stepping on the crab has cost him nothing more.
        Assert.Equal(2, level.Duzu.hp!.current);
    }

    [Fact]
    public void A_hog_is_beaten_only_by_striking_it()
    {
        using var level = new StoryLevel(
            """
            .....@......u........
            #####################
            """,
            can: "wrench"
        );
        var hog = level.The<Enemy>();
        // Waits until the hog is near enough for the wrench. A strike from the starting place
        // would hit nothing.
        level.RunUntil(() => hog.Position.X - level.Duzu.Position.X < 2);
        level.Hold(Key.J, seconds: 0.1f);
        MustFlyOff(level, hog);
        Assert.Equal(3, level.Duzu.hp!.current);
    }

    [Fact]
    public void A_hog_cannot_be_stepped_on()
    {
        using var level = new StoryLevel(
            """
            .....@......u........
            #####################
            """
        );
        var hog = level.The<Enemy>();
        // The jump begins at 2.2, so that duzu comes down on the hog while it walks towards him.
        level.RunUntil(() => hog.Position.X - level.Duzu.Position.X < 2.2f);
        level.Hold(Key.Space, seconds: 0.3f);
        level.RunUntil(() => level.Duzu.hp!.current < 3);
        // Duzu has lost a heart, and the hog still has its single point of health.
        Assert.Equal((false, 1), (hog.isDead, hog.hp!.current));
    }

    [Fact]
    public void A_frog_presses_its_springs_and_hops_at_duzu()
    {
        using var level = new StoryLevel(
            """
            ..@.........j........
            #####################
            """
        );
        var frog = level.The<Enemy>();
        float start = frog.Position.X;
        level.RunUntil(() => frog.slots.anim!.State == "wind");
        // RunUntil returns the seconds it has waited. The frog rests at 1.4 to 1.5, so a height
        // above 1.6 means that it has left the ground, and the time is that of its warning.
        float warned = level.RunUntil(() => frog.Position.Y > 1.6f);
        Assert.InRange(warned, 0.38f, 0.6f);
        level.Run(1);
        // Duzu is on the left, so a positive difference is a hop towards him.
        Assert.InRange(start - frog.Position.X, 1.5f, 4);
        Assert.InRange(frog.Position.Y, 1.4f, 1.5f);
        Stomp(level, frog);
        MustFlyOff(level, frog);
    }

    [Fact]
    public void A_moth_weaves_to_and_fro()
    {
        using var level = new StoryLevel(
            """
            ...............m.......
            .......................
            ..@....................
            #######################
            """
        );
        var moth = level.The<Enemy>();
        var (left, right, low, high) = Range(level, moth, seconds: 10);
        Assert.InRange(right - left, 5, 7);
        Assert.InRange(high - low, 1, 3);
        // The moth is in reach only at the low points of its way, so this may take longer than
        // usual.
        Stomp(level, moth, mostSeconds: 30);
        MustFlyOff(level, moth);
    }

    [Fact]
    public void A_peg_dives_at_the_place_where_duzu_was_and_flies_home()
    {
        using var level = new StoryLevel(
            """
            ...............p.......
            .......................
            .......................
            ..@....................
            #######################
            """
        );
        var peg = level.The<Enemy>();
        var line = peg.Position;
        level.Run(2);
        // While duzu is far away the peg must not move at all, so the places are compared exactly.
        Assert.Equal(line, peg.Position);
        level.Hold(Key.D);
        level.RunUntil(() => peg.slots.anim!.State == "wind");
        level.LetGo(Key.D);
        Assert.InRange(level.RunUntil(() => peg.Position != line), 0.38f, 0.5f);
        // Duzu runs back during the dive. A peg that followed him would hit him, so the three
        // hearts checked below show that it aimed at his old place.
        level.Hold(Key.A, seconds: 0.6f);
        level.RunUntil(() => peg.Position.Y < 3);
        // The peg has to come back to within 0.3 of the place where it hung at first.
        level.RunUntil(() => (peg.Position - line).Length() < 0.3f, mostSeconds: 8);
        Assert.Equal(3, level.Duzu.hp!.current);
        Stomp(level, peg, mostSeconds: 20);
        MustFlyOff(level, peg);
    }

    [Fact]
    public void A_kettle_shoots_every_two_seconds_at_duzu_while_it_sees_him()
    {
        using var level = new StoryLevel(
            """
            ..........................#
            ..@..................k....#
            ###########################
            """
        );
        var kettle = level.The<Enemy>();
        level.Run(3);
        // From this distance the kettle doesn't see duzu, and three seconds pass without a shot.
        Assert.Empty(Shots(level));
        level.Hold(Key.D);
        level.RunUntil(() => kettle.slots.anim!.State == "wind");
        level.LetGo(Key.D);
        Assert.InRange(level.RunUntil(() => Shots(level).Any()), 0.38f, 0.46f);
        level.RunUntil(() => level.Duzu.hp!.current == 2);
        // The pea that has hit duzu must stop being a flying shot, or it could hurt him again.
        Assert.DoesNotContain(Shots(level), static shot => shot.isFiring);
        Stomp(level, kettle);
        // A kettle has two points of health, so the first step leaves one and the second beats it.
        Assert.Equal(1, kettle.hp!.current);
        Stomp(level, kettle);
        MustFlyOff(level, kettle);
    }

    [Fact]
    public void An_enemy_on_a_ledge_above_duzus_head_hurts_him_only_when_it_comes_down()
    {
        using var level = new StoryLevel(
            """
            #..c......#
            #####.....#
            #####@....#
            ###########
            """
        );
        var crab = level.The<Enemy>();
        level.Hold(Key.A);
        // Duzu is pressed against the wall below, and at 4.55 the crab is almost over his head. In
        // the three seconds that follow it must not hurt him through the height between them.
        level.RunUntil(() => crab.Position.X > 4.55f);
        level.Run(3);
        Assert.Equal(3, level.Duzu.hp!.current);
        // The ledge ends at x = 5, so at 5.6 the crab has no ground under it and falls on duzu.
        crab.SetPosition(new(5.6f, crab.Position.Y));
        level.RunUntil(() => level.Duzu.hp.current == 2, mostSeconds: 1);
    }

    [Fact]
    public void The_gate_opens_when_the_clock_is_beaten()
    {
        using var level = new StoryLevel(
            """
            #.....................2
            #.....................2
            #.....................2
            #...........@....1....2
            #######################
            """,
            lines: """<boss sign="1" opens="gate"/><gate sign="2"/>"""
        );
        var clock = level.The<Enemy>();
        HashSet<string> seen = [];
        // Duzu runs away to the left as soon as the clock crouches, so that its first hop doesn't
        // land on him.
        level.RunUntil(() => clock.slots.anim!.State == "crouch");
        level.Hold(Key.A);
        level.RunUntil(() => clock.Position.Y > 4);
        for (int hits = 1; hits <= 6; hits++)
        {
            // Six blows take the clock from 6 to 0, one point each. The set seen is shared by all
            // the calls, so a state needs to appear only once in the whole fight.
            Stomp(level, clock, mostSeconds: 40, seen);
            Assert.Equal(6 - hits, clock.hp!.current);
        }
        // The first argument is the smaller set: these four states must have appeared, and others
        // may have too.
        Assert.Superset(new HashSet<string> { "wind", "charge", "alarm", "ring" }, seen);
        MustFlyOff(level, clock);
        // An open gate is a switched-off object that is still in the level, so it can be found by
        // name.
        var gate = KorruSceneManager
            .Instance.InLevel<Collider>()
            .First(static box => box.Object.Name == "gate");
        Assert.False(gate.Object.Active);
    }

    [Fact]
    public void A_clock_that_duzu_treads_on_while_it_hops_does_not_hurt_him()
    {
        using var level = new StoryLevel(
            """
            #.....................#
            #.....................#
            #..........@.1........#
            #######################
            """,
            lines: """<boss sign="1"/>"""
        );
        var clock = level.The<Enemy>();
        level.RunUntil(() => clock.slots.anim!.State == "crouch");
        level.RunUntil(() => clock.Position.Y > 3);
        // Duzu is set down just above the rising clock, so the meeting doesn't depend on how well
        // he jumps.
        level.Duzu.SetPosition(new(clock.Position.X, clock.Position.Y + 2.6f));
        level.RunUntil(() => clock.hp!.current == 5, mostSeconds: 0.5f);
        // He then walks off the clock. Neither the landing nor the way down may cost a heart.
        level.Hold(Key.D, seconds: 0.4f);
        level.Run(0.3f);
        Assert.Equal(3, level.Duzu.hp!.current);
    }

    /// <summary>If the clock hopped, its head would hit duzu while he jumps on the plank above.</summary>
    [Fact]
    public void The_clock_does_not_hop_at_somebody_on_a_plank_above_it()
    {
        using var level = new StoryLevel(
            """
            #.....................#
            #..........@..........#
            #........-----........#
            #.....................#
            #.....................#
            #.....................#
            #.....................#
            #............1........#
            #######################
            """,
            lines: """<boss sign="1"/>"""
        );
        var clock = level.The<Enemy>();
        HashSet<string> seen = [];
        // The condition is used to look at the clock at each check. It ends the wait when the
        // world's clock passes 15 seconds, well within the limit of 20.
        level.RunUntil(
            () =>
            {
                seen.Add(clock.slots.anim!.State);
                return level.World.Clock.Now > 15;
            },
            mostSeconds: 20
        );
        // The charge proves that the clock was awake and attacking. Without it the missing crouch
        // would prove nothing.
        Assert.Contains("charge", seen);
        Assert.DoesNotContain("crouch", seen);
    }

    [Fact]
    public void The_clock_gives_duzu_a_moment_to_stand_up_after_it_has_hurt_him()
    {
        using var level = new StoryLevel(
            """
            #.....................#
            #.....................#
            #...@........1........#
            #######################
            """,
            lines: """<boss sign="1"/>"""
        );
        var clock = level.The<Enemy>();
        // Goes through the blows that leave two hearts and then one. A third would kill duzu.
        for (int health = 2; health > 0; health--)
        {
            level.RunUntil(() => level.Duzu.hp!.current == health, mostSeconds: 20);
            level.Run(0.1f);
            Assert.Equal("idle", clock.slots.anim!.State);
            // With the 0.1 seconds before it, the clock rests for about 0.9 to 1.1 seconds in all.
            Assert.InRange(level.RunUntil(() => clock.slots.anim.State != "idle"), 0.8f, 1);
        }
    }

    [Fact]
    public void A_clock_that_has_hurt_duzu_in_its_hop_comes_down_without_following_him()
    {
        using var level = new StoryLevel(
            """
            #.....................#
            #.....................#
            #...@.......1.........#
            #######################
            """,
            lines: """<boss sign="1"/>"""
        );
        var clock = level.The<Enemy>();
        level.RunUntil(() => clock.Position.Y > 4, mostSeconds: 30);
        // The test hurts duzu itself, while the clock is high in its hop, so the moment doesn't
        // depend on a real hit.
        level.Duzu.Damage(1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        float begin = clock.Position.X;
        level.Run(0.6f);
        // The last argument is a tolerance: the clock may drift by half a unit. Duzu stands far to
        // the left, so following him would take it further.
        Assert.Equal(begin, clock.Position.X, 0.5f);
    }

    [Fact]
    public void The_health_of_bosses_is_shown_from_the_moment_they_are_seen()
    {
        using var level = new StoryLevel(
            """
            #..@.............................1....1......#
            ##############################################
            """,
            lines: """<boss sign="1"/>""",
            keepsDuzuForNextLevel: true
        );
        var bar = KorruEngine.UIManager.Instance.bossBar!;
        Assert.False(bar.Object.Active);
        level.Hold(Key.D);
        // The sign 1 stands twice in the drawing, so there are two clocks with six points each,
        // and the bar must show them together as 12.
        level.RunUntil(() => bar is { Object.Active: true, maxValue: 2 * 6 });
        level.LetGo(Key.D);
        var clocks = KorruSceneManager.Instance.InLevel<Enemy>().ToList();
        clocks[0].KillImmediately();
        level.RunUntil(() => !clocks[0].Exists);
        // One clock is gone, so the value falls to 6, but the full length stays at 12. Otherwise
        // the bar would look full again.
        Assert.Equal((6, 2 * 6), (bar.currentValue, bar.maxValue));
        // The new attempt starts far from the clocks, so the bar must be hidden until they are
        // seen again.
        level.BeginAgain();
        level.Run(0.5f);
        Assert.False(bar.Object.Active);
    }

    [Fact]
    public void A_switch_stops_the_clocks_ringing()
    {
        using var level = new StoryLevel(
            """
            #.....................#
            #.....................#
            #..@..1...............#
            #######################
            """,
            lines: """<obj name="boss" like="duzu/clock" at="15 2.2"/><switch sign="1" hushes="boss"/>"""
        );
        var clock = level.The<Enemy>();
        level.RunUntil(() => clock.slots.anim!.State is "wind" or "crouch");
        // The blow makes the clock ring, and while it rings it can't be hurt. The wait below is
        // for that state.
        clock.Damage(1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        level.RunUntil(() => clock.invincibility.isAlwaysInvincible);
        // A short walk takes duzu onto the switch, three units to his right.
        level.Hold(Key.D, seconds: 0.4f);
        level.RunUntil(() => clock.slots.anim!.State == "dizzy", mostSeconds: 0.5f);
        Assert.False(clock.invincibility.isAlwaysInvincible);
        // The dizziness must pass, so that the fight goes on.
        level.RunUntil(() => clock.slots.anim!.State == "charge", mostSeconds: 10);
    }

    [Fact]
    public void A_clock_that_a_switch_has_stopped_wakes_after_three_blows()
    {
        using var level = new StoryLevel(
            """
            #.....................#
            #..@.1................#
            #######################
            """,
            lines: """<obj name="boss" like="duzu/clock" at="15 2.2"/><switch sign="1" hushes="boss"/>"""
        );
        var clock = level.The<Enemy>();
        level.Hold(Key.D, seconds: 0.4f);
        List<string> seen = [];
        // The state is read before each blow, so the list shows three times that the clock was
        // still dizzy. Only the reading after the third blow may be "idle".
        for (int blow = 1; blow <= 3; blow++)
        {
            level.Run(0.2f);
            seen.Add(clock.slots.anim!.State);
            clock.Damage(1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        }
        level.Run(0.2f);
        Assert.Equal(["dizzy", "dizzy", "dizzy", "idle"], [.. seen, clock.slots.anim!.State]);
    }

    [Fact]
    public void The_last_clock_sleeps_until_duzu_comes_near()
    {
        using var level = new StoryLevel(
            """
            #..............................#
            #..............................#
            #..............................#
            #..............................#
            #..............................#
            #.@.................1..........#
            ################################
            """,
            lines: """<boss sign="1" kind="last_clock"/>"""
        );
        var clock = level.The<Enemy>();
        level.Run(3);
        float bed = clock.Position.X;
        Assert.Equal("sleep", clock.slots.anim!.State);
        level.Hold(Key.D);
        level.RunUntil(() => clock.slots.anim.State == "ring");
        level.LetGo(Key.D);
        // Duzu stops as soon as the clock rings, so the gap between them is the distance at which
        // it wakes.
        Assert.InRange(bed - level.Duzu.Position.X, 8, 9);
        level.RunUntil(() => clock.slots.anim.State is "crouch" or "wind");

        // Three points are half of its health, and it must then throw its wheels.
        clock.Damage(3, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        // The waits from here on are long, and duzu does nothing to defend himself, so he is made
        // proof against harm.
        level.Duzu.invincibility.isAlwaysInvincible = true;
        level.RunUntil(() => Shots(level).Count() == 2, mostSeconds: 20);
        Assert.InRange(clock.Position.Y, 2.6f, 2.8f);
        float[] ways =
        [
            .. Shots(level).Select(static wheel => wheel.slots.physicsObject!.properties.velocity.X),
        ];
        // One wheel rolls to each side at the same speed. Sorting makes the order in which they
        // were thrown unimportant.
        Assert.Equal([-7, 7], ways.Order());
        level.RunUntil(() => !Shots(level).Any(), mostSeconds: 6);

        level.RunUntil(() => clock.Position.Y > 3.5f, mostSeconds: 20);
        clock.Damage(1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        HashSet<string> looks = [];
        // Looks at each physics step for as long as the clock can't be hurt. The blow has to make
        // it so at once, or the loop would end before its first look and "ring" would be missing.
        for (; clock.invincibility.isAlwaysInvincible; level.Run(Clock.StepSeconds))
            looks.Add(clock.slots.anim.State);
        Assert.Contains("ring", looks);
        Assert.DoesNotContain("idle", looks); // while the clock can't be hurt, it must never look idle, not even while it throws its wheels
    }

    [Fact]
    public void Each_blow_moves_the_hands_of_the_tower_clock()
    {
        using var level = new StoryLevel(
            """
            #..............................#
            #.@.......1.........2..........#
            ################################
            """,
            lines: """<boss sign="1"/><boss sign="2" kind="last_clock"/><obj name="dial" like="duzu/tower_clock" at="15 6"/>"""
        );
        var clocks = KorruSceneManager.Instance.InLevel<Enemy>().ToArray();
        var dial = level.The<TowerClock>();
        // With no damage done the share is 0, and the hour hand at -150 degrees points to five, at
        // 30 degrees an hour.
        Assert.Equal((0, -150), (dial.ShareOfHour, dial.hourHand!.LocalAngle));
        clocks[1].Damage(3, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        level.Run(2);
        // Two clocks have 12 points together, and 3 of them are gone: a quarter of the hour, which
        // turns the minute hand by 90 degrees.
        Assert.Equal((0.25f, -90), (dial.ShareOfHour, dial.minuteHand!.LocalAngle));
        foreach (var clock in clocks)
            clock.KillImmediately();
        level.Run(5);
        Assert.DoesNotContain(clocks, static clock => clock.Exists);
        // With both clocks beaten the hour is full. The hour hand has gone on by 30 degrees, from
        // five to six.
        Assert.Equal((1, -180), (dial.ShareOfHour, dial.hourHand.LocalAngle));
    }

    [Fact]
    public void The_gun_fires_a_pea_at_once_and_a_big_one_after_charging()
    {
        using var level = new StoryLevel(
            """
            ..@............k..k..#
            ######################
            """,
            can: "gun"
        );
        var kettles = KorruSceneManager.Instance.InLevel<Enemy>().ToArray();
        level.Hold(Key.L);
        // The first pea leaves while L is still down and takes one of the first kettle's two
        // points. The second kettle, behind it, is still unhurt.
        level.RunUntil(() => kettles[0].hp!.current == 1);
        Assert.Equal(2, kettles[1].hp!.current);
        // L has been down since the first pea, and this half second completes the charge. Letting
        // go sends the big pea, which must beat both kettles, the second with two points left.
        level.Run(0.5f);
        level.LetGo(Key.L);
        level.RunUntil(() => kettles.All(static kettle => kettle.isDead));
        // Five shots are as many as duzu can carry, so they use up whatever is left. The count
        // must stop at 0.
        for (int shots = 0; shots < 5; shots++)
        {
            level.Hold(Key.L, seconds: 0.1f);
            level.Run(0.2f);
        }
        Assert.Equal(0, level.Duzu.mp!.current);
        // Gives the last peas time to vanish, so that any shot found below could only be a new
        // one.
        level.Run(2);
        level.Hold(Key.L, seconds: 0.1f);
        Assert.Empty(Shots(level));
    }

    /// <summary>
    /// Lists only the shots that are switched on, since spent ones can remain below "Projectiles".
    /// That object may be missing, and then the list is empty instead of null.
    /// </summary>
    private static IEnumerable<Projectile> Shots(StoryLevel level) =>
        level.World.Scenes.Find("Projectiles")?.AllBelow<Projectile>().Where(static shot => shot.IsSwitchedOn)
        ?? [];

    [Fact]
    public void A_fish_swims_its_round()
    {
        using var level = new StoryLevel(
            """
            .@......................
            ###.....................
            ###.....................
            ###.....f...............
            ########################
            """
        );
        var fish = level.The<Enemy>();
        var (left, right, low, high) = Range(level, fish, seconds: 6);
        // The width and the height of the round are checked separately, so a fish that only swims
        // to and fro would fail.
        Assert.InRange(right - left, 1.8f, 2.5f);
        Assert.InRange(high - low, 0.3f, 0.6f);
        Stomp(level, fish);
        MustFlyOff(level, fish);
    }

    [Fact]
    public void A_sock_comes_only_while_duzu_looks_away()
    {
        using var level = new StoryLevel(
            """
            ..@.........s........
            #####################
            """
        );
        var sock = level.The<Enemy>();
        float start = sock.Position.X;
        level.Run(2);
        // Duzu begins with his face to the sock, so it must not move at all.
        Assert.Equal(start, sock.Position.X);
        // A short press is enough to turn him round, and he stays near his place.
        level.Hold(Key.A, seconds: 0.1f);
        level.Run(1);
        Assert.InRange(start - sock.Position.X, 3, 4);
        level.Hold(Key.D, seconds: 0.1f);
        start = sock.Position.X;
        level.Run(1);
        // The sock may still slide up to 0.2 after he turns back to it. The start was read anew,
        // so its earlier way doesn't count.
        Assert.InRange(start - sock.Position.X, 0, 0.2f);
        Stomp(level, sock);
        MustFlyOff(level, sock);
    }

    [Fact]
    public void The_frozen_clock_can_be_hurt_only_after_a_wall_has_broken_its_ice()
    {
        using var level = new StoryLevel(
            """
            @...............
            ##.............#
            ##.............#
            ##.............#
            ##.............#
            ##.............#
            ##.............#
            ##........1....#
            ##.............#
            ################
            """,
            lines: """<boss sign="1" kind="frozen_clock"/>""",
            can: "pound"
        );
        var clock = level.The<Enemy>();
        // The ice must swallow this blow, so the health stays at 6.
        clock.Damage(1, willCauseKnockback: false, BattleEnums.DamageType.Regular);
        Assert.Equal(6, clock.hp!.current);
        // Nobody touches the clock here: it has to break its ice on a wall by itself before duzu
        // comes down.
        level.RunUntil(() => !clock.DetermineIfInvincible());
        level.Hold(Key.D);
        // The ledge ends at x = 2, so past 2.7 duzu is clear of it and can stamp from a great
        // height.
        level.RunUntil(() => level.Feet.X > 2.7f);
        level.LetGo(Key.D);
        level.Hold(Key.S, seconds: 0.1f);
        level.RunUntil(() => clock.hp!.current == 4); // a stamp does two points of damage
        // The stamp throws duzu up again, and the clock can't be hurt for a while, so one fall
        // counts as one blow.
        Assert.Equal(("Bouncing", true), (level.State, clock.DetermineIfInvincible()));
        level.Run(1);
        // A second later neither has been hurt again, though duzu has come down near the clock.
        Assert.Equal((4, 3), (clock.hp!.current, level.Duzu.hp!.current));
    }

    [Fact]
    public void A_combo_does_not_go_on_in_the_next_level()
    {
        using var level = new StoryLevel(
            """
            .@....
            ######
            """,
            can: "wrench",
            keepsDuzuForNextLevel: true
        );
        // The second round must end like the first. If the combo went on, another strike than the
        // second would be ready.
        for (int strikes = 0; strikes < 2; strikes++)
        {
            level.Hold(Key.J, seconds: 0.1f);
            level.Run(0.4f);
            var ready = level.Duzu.Object.AllBelow<Attack>().Where(IsReady);
            Assert.Equal(["Melee_2"], ready.Select(static attack => attack.Object.Name));
            level.BeginAgain();
            level.Run(0.2f);
        }

        // An attack counts as ready if it belongs to a combo and is switched on. After one strike
        // that must be the second strike alone.
        static bool IsReady(Attack attack) => attack is { comboChain: not null, isEnabled: true };
    }

    [Fact]
    public void One_key_uses_whatever_tool_duzu_holds()
    {
        using var level = new StoryLevel(
            """
            @....y....
            ##########
            """,
            can: "tools"
        );
        // Uses the tool in duzu's hand once, waits until that is over, and returns the peas that
        // are left. The count shows which sort of tool it was.
        int PeasAfterUse()
        {
            level.Hold(Key.J, seconds: 0.1f);
            level.Run(0.6f);
            return level.Duzu.mp!.current;
        }
        Assert.Equal(5, PeasAfterUse()); // duzu begins with the wrench in his hand, which uses no pea
        // From here the peas go 5, 4, 4, 3: one Q leads to a tool that costs a pea, the next Q to
        // one that costs none, and E back to the former.
        level.Hold(Key.Q, seconds: 0.1f);
        Assert.Equal(4, PeasAfterUse());
        level.Hold(Key.Q, seconds: 0.1f);
        Assert.Equal(4, PeasAfterUse());
        level.Hold(Key.E, seconds: 0.1f);
        Assert.Equal(3, PeasAfterUse());
        // Duzu walks over the y. The tool then in his hand costs no pea, so 3 remain, and one Q
        // later a use costs one again.
        level.Hold(Key.D, seconds: 1);
        level.Run(1.5f);
        Assert.Equal(3, PeasAfterUse());
        level.Hold(Key.Q, seconds: 0.1f);
        Assert.Equal(2, PeasAfterUse());
    }

    /// <summary>
    /// After the kind come the sounds of its attack, in the order in which they must be heard. A
    /// kind without any is tested only for the sound of its death.
    /// </summary>
    [Theory]
    [InlineData("crab")]
    [InlineData("hog")]
    [InlineData("moth")]
    [InlineData("fish")]
    [InlineData("sock", "duzu_sock_creep")]
    [InlineData("frog", "duzu_frog_wind", "duzu_frog_hop")]
    [InlineData("peg", "duzu_peg_wind", "duzu_peg_dive")]
    [InlineData("kettle", "duzu_kettle_wind", "duzu_kettle_spit")]
    [InlineData("clock", "duzu_clock_wind", "duzu_clock_charge")]
    public void Each_kind_of_enemy_has_its_own_sounds_for_its_attack_and_its_death(
        string kind,
        params string[] sounds
    )
    {
        using var level = new StoryLevel(
            """
            .@............
            ##............
            ##............
            ##............
            ##............
            ##############
            """,
            $"""<obj name="foe" like="duzu/{kind}" at="8 2.5"/>"""
        );
        // A sock creeps only while duzu looks away, so he has to turn round before its sound can
        // come.
        if (kind == "sock")
            level.Hold(Key.A, seconds: 0.1f);
        foreach (string sound in sounds)
            level.RunUntil(() => level.World.Sounds.IsPlaying(sound));
        // Killed directly, so the sound of its death doesn't depend on a fight. Its name is built
        // from the kind, as "duzu_crab_end" for the crab.
        level.The<Enemy>().KillImmediately();
        level.RunUntil(() => level.World.Sounds.IsPlaying($"duzu_{kind}_end"));
    }
}
