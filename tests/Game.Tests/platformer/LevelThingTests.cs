/*
 * Places one kind of thing in each small StoryLevel, such as a lift, water, a spring or a moving
 * view, and lets duzu meet it through simulated keys. Signs in the map mark cells, and a line such
 * as lift or shoal says what a numbered sign stands for and how it moves. Many tests look after
 * every Clock.StepSeconds rather than only at the end, because a slip, a leap or a lost hold may
 * last a single step. Expected heights and edges are counted from the map, so a change to its rows
 * or columns changes the numbers below it.
 */
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests the things of a level, each in a few cells. docs/adventure.md explains how levels are written.</summary>
/// <remarks>The lowest row of cells begins at height 0, so a figure that stands on it is at 1.</remarks>
public sealed class LevelThingTests
{
    /// <summary>
    /// Width of duzu's collider while he wears the swimming ring; out of the water it is 1.
    /// </summary>
    private const float RingWidth = 2.3f;

    /// <summary>
    /// One route lies flat, one is upright and one slants; they are 6, 5 and 5 cells long (4 and 3
    /// make 5), so the limit of 4.5 below suits all three.
    /// </summary>
    [Theory]
    [InlineData("6 0")]
    [InlineData("0 5")]
    [InlineData("4 3")]
    public void A_lift_takes_duzu_along_and_he_neither_slides_nor_falls(string to)
    {
        using var level = new StoryLevel(
            """
            .........
            ..@......
            ..111....
            .........
            """,
            $"<lift sign=\"1\" to=\"{to}\"/>"
        );
        var lift = level.The<MovingPlatform>();
        var begin = lift.Position;
        // His distance from the lift's middle at the start. It must stay the same within 0.02 at
        // every step, or he is sliding.
        float onLift = level.Duzu.Position.X - lift.Position.X,
            farthest = 0;
        for (int step = 0; step < 500; step++)
        {
            level.Run(Clock.StepSeconds);
            farthest = MathF.Max(farthest, (lift.Position - begin).Length());
            Assert.Equal(onLift, level.Duzu.Position.X - lift.Position.X, 0.02f);
            Assert.Equal(lift.Position.Y, level.Feet.Y, 0.02f);
            Assert.True(level.Body.IsOnSurface(), $"he lost the lift at {lift.Position}");
        }
        // Guards against an empty success: on a lift that never moved, the checks in the loop
        // would hold as well.
        Assert.True(farthest > 4.5f, $"it came {farthest} far");
    }

    [Fact]
    public void A_lift_without_a_fixed_route_turns_at_walls()
    {
        // The space between the walls runs from x 1 to 11 and the lift is two cells wide, so its
        // middle can go from 2 to 10. The limits 2.1 and 9.9 mean that it has nearly touched a
        // wall.
        using var level = new StoryLevel(
            """
            #....11....#
            #..........#
            #@.........#
            ############
            """,
            lines: "<lift sign=\"1\" speed=\"6\"/>"
        );
        var lift = level.The<MovingPlatform>();
        level.RunUntil(() => lift.Position.X > 9.9f);
        level.RunUntil(() => lift.Position.X < 2.1f);
        // Coming back to the right shows that the left wall turns it too.
        level.RunUntil(() => lift.Position.X > 9.9f);
    }

    [Fact]
    public void Duzu_can_ride_round_on_the_boards_of_a_wheel()
    {
        // The wheel's centre is at height 3.5, so with a radius of 3 a board at the top is at 6.5,
        // just below duzu.
        using var level = new StoryLevel(
            """
            .....@......
            ......
            ......
            ......
            .....1
            ......
            ......
            ......
            """,
            lines: "<wheel sign=\"1\" radius=\"3\" seconds=\"6\" angle=\"90,270\"/>"
        );
        var board = level.The<CircularMovingPlatform>();
        float height = level.Feet.Y;
        for (int step = 0; step < 300; step++)
        {
            level.Run(Clock.StepSeconds);
            Assert.Equal(board.Position.X, level.Duzu.Position.X, 0.1f);
            Assert.Equal(board.Position.Y, level.Feet.Y, 0.05f);
        }
        // After 300 steps he must be back near the height at which he began, having followed the
        // board all the way.
        Assert.Equal(height, level.Feet.Y, 0.2f);
    }

    [Fact]
    public void A_spring_throws_duzu_eight_cells_high()
    {
        using var open = new StoryLevel(
            """
            ..@..
            .....
            ..T..
            #####
            """
        );
        const float SpringTop = 1.8f;
        // The height is measured from the top of the spring, not from the floor, so a peak between
        // 8.8 and 10.8 passes. Duzu starts at only 3 and can't reach this by his fall.
        Assert.Equal(8, PeakOf(open) - SpringTop, 1f);
    }

    /// <summary>
    /// Follows the feet for 100 steps and returns their greatest height. The throw has to reach its
    /// peak within that time to be measured.
    /// </summary>
    private static float PeakOf(StoryLevel level)
    {
        float peak = 0;
        for (int step = 0; step < 100; step++)
        {
            level.Run(Clock.StepSeconds);
            peak = MathF.Max(peak, level.Feet.Y);
        }
        return peak;
    }

    [Fact]
    public void A_board_falls_a_moment_after_duzu_steps_on_it_and_takes_him_down()
    {
        using var level = new StoryLevel(
            """
            .@..
            .==.
            ....
            ....
            ####
            """
        );
        var board = level.The<FallingPlatform>();
        level.Run(0.2f);
        // He already stands on the board here, but it must wait a moment before it falls.
        Assert.False(board.isFalling);
        level.RunUntil(() => level.Feet.Y == 1, mostSeconds: 2);
        // Duzu stops on the floor at 1, while the board falls on past that height.
        Assert.True(board.Position.Y < 1, $"the board is at {board.Position}");
    }

    [Fact]
    public void A_board_that_duzu_stood_on_does_not_fall_when_the_level_begins_again()
    {
        using var level = new StoryLevel(
            """
            ...........
            @..........
            ####==#####
            ...........
            ###########
            """,
            keepsDuzuForNextLevel: true
        );
        level.Hold(Key.D, seconds: 0.6f);
        // The board covers x 4 to 6, so this makes sure that he really stood on it before the
        // level begins again.
        Assert.InRange(level.Feet.X, 4, 6);
        level.BeginAgain();
        // Two seconds are enough for a board to drop after a step, as the test above shows, so one
        // that still remembered him would be falling by now.
        level.Run(2);
        Assert.False(level.The<FallingPlatform>().isFalling);
    }

    [Fact]
    public void Biscuit_floors_crack_and_break_under_duzu_and_grow_again()
    {
        using var level = new StoryLevel(
            """
            .@...
            .%...
            .....
            #####
            """
        );
        var biscuit = level.The<BreakingPlatform>();
        // All cracks must show while the floor still holds; the next check fails if it breaks
        // before that.
        level.RunUntil(() => biscuit.breakSprites.TrueForAll(crack => crack.Enabled), mostSeconds: 1);
        Assert.False(biscuit.hasBroken);
        level.RunUntil(() => biscuit.hasBroken, mostSeconds: 1);
        level.RunUntil(() => level.Feet.Y == 1, mostSeconds: 1);
        level.RunUntil(() => !biscuit.hasBroken, mostSeconds: 4);
        // When it has grown again it must also bear weight, so the collider is checked and not
        // just the flag.
        Assert.True(biscuit.Object.Get<Collider>().Enabled);
    }

    [Fact]
    public void Duzu_leaves_the_water_with_a_jump()
    {
        using var level = new StoryLevel(
            """
            @........
            ##~~~~~##
            ##~~~~~##
            ##~~~~~##
            #########
            """
        );
        level.Hold(Key.D, seconds: 0.6f);
        level.RunUntil(() => level.Duzu.waterProperties.isInWater);
        // Waits until he has sunk to the bottom, so that the way up is the full three cells of
        // water.
        level.RunUntil(() => level.Feet.Y < 1.1f);
        Assert.Equal(RingWidth, level.Duzu.slots.collider!.Size.X);
        // Each kick takes 0.16 seconds, 0.1 pressed and 0.06 released. The release matters, as a
        // key that stays down gives no new press. After 12 kicks he must be out, or the test fails
        // instead of looping on.
        for (int kicks = 0; level.Duzu.waterProperties.isInWater; kicks++)
        {
            Assert.True(kicks < 12, $"he is still at {level.Feet}");
            level.Hold(Key.Space, seconds: 0.1f);
            level.Run(0.06f);
        }
        Assert.Equal(
            (0, 1f),
            (level.Duzu.waterProperties.waterBodiesTouched, level.Duzu.slots.collider!.Size.X)
        );
        // The jump out of the water must carry him onto the bank, whose top is at height 4.
        level.Hold(Key.D);
        level.Hold(Key.Space);
        level.RunUntil(() => level.Body.IsOnSurface());
        Assert.Equal(4, level.Feet.Y, 0.01f);
    }

    [Fact]
    public void Duzu_stays_in_his_swimming_ring_when_he_is_hurt_under_water()
    {
        using var level = new StoryLevel(
            """
            ..........
            ##~~~~~~##
            ##~~~~~~##
            ##~~~~~~##
            ##~~~~~~##
            ##~~@~~~##
            ##########
            """
        );
        // The ring is not there from the start, so the blow has to wait for it.
        level.RunUntil(() => level.Duzu.slots.collider!.Size.X == RingWidth);
        level.Duzu.Damage(1, willCauseKnockback: false, BattleEnums.DamageType.Regular);
        for (int step = 0; step < 80; step++)
        {
            level.Run(Clock.StepSeconds);
            Assert.Equal(RingWidth, level.Duzu.slots.collider!.Size.X);
        }
        // Shows that the 80 steps covered the whole time after the blow, including the moment when
        // his protection ends.
        Assert.False(level.Duzu.invincibility.isDamagedInvincibilityActive);
    }

    [Fact]
    public void A_plank_above_water_bears_duzu_again_after_he_has_dropped_through_it()
    {
        using var level = new StoryLevel(
            """
            ....@....
            ##-----##
            ##~~~~~##
            ##~~~~~##
            #########
            """
        );
        // S has to be down before Space is pressed: together they mean dropping through the plank,
        // while Space alone would be a jump.
        level.Hold(Key.S);
        level.Hold(Key.Space, seconds: 0.1f);
        level.LetGo(Key.S);
        level.RunUntil(() => level.Duzu.waterProperties.isInWater);
        while (level.Duzu.waterProperties.isInWater)
        {
            level.Hold(Key.Space, seconds: 0.1f);
            level.Run(0.06f);
        }
        level.RunUntil(() => level.Body.IsOnSurface());
        // The plank's top is at 4. Landing there proves that it lets him up from below and is
        // solid to him again.
        Assert.Equal(4, level.Feet.Y, 0.01f);
    }

    [Fact]
    public void A_shoal_stays_together_at_the_edge_of_the_view()
    {
        // Two neighbouring signs make two fish 1 apart, both swimming 8 cells out and back. Duzu
        // stands still, so the edge of the view stays where it is; if only one fish moved there,
        // the gap would leave the range of 0.8 to 1.2.
        using var level = new StoryLevel(
            """
            .@........................................
            ####~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~
            ####~~~~~~~~~~~~~~~~~~~~~~~~~~33~~~~~~~~~~
            ##########################################
            """,
            lines: """<shoal sign="3" round="8 0, 0 0"/>"""
        );
        var fish = KorruSceneManager.Instance.InLevel<WaypointsMovement>().ToList();
        for (int second = 0; second < 5; second++)
        {
            level.Run(1);
            Assert.Equal(1, MathF.Abs(fish[1].Position.X - fish[0].Position.X), 0.2f);
        }
    }

    [Fact]
    public void Fish_that_rise_from_below_a_rock_do_not_splash()
    {
        // The route starts at (4.5, 2.5), goes up and down once, then 7 to the right under the
        // rock and 1 up, ending at (11.5, 3.5), which is still below the surface at 4.
        using var level = new StoryLevel(
            """
            @.............
            ##~~~~####~~~~
            ##~~3~~~~~~~~~
            ##~~~~~~~~~~~~
            ##############
            """,
            lines: """<shoal sign="3" round="0 1, 0 0, 7 0, 7 1"/>"""
        );
        var fish = level.The<WaypointsMovement>();
        level.RunUntil(() => fish.Position.X > 11 && fish.Position.Y > 3, mostSeconds: 15);
        // A splash would be an active object of a pool
        Assert.DoesNotContain(
            KorruSceneManager.Instance.InLevel<KorruPool>(),
            static pool => pool.ActiveObjects() > 0
        );
    }

    [Theory]
    [InlineData('#', 0.6f)]
    [InlineData('_', 4)] // ice
    [InlineData(')', 3.5f)] // a belt that runs to the right
    public void How_far_duzu_slides_depends_on_the_floor(char floor, float about)
    {
        using var level = new StoryLevel($".@{new string('.', 28)}\n###{new string(floor, 24)}###");
        level.Hold(Key.D, seconds: 0.8f);
        float from = level.Feet.X;
        level.Run(1);
        // The range is uneven around the given value: 0 to 2.1 for plain floor, 3.4 to 5.5 for ice
        // and 2.9 to 5 for the belt. Plain floor can therefore never pass for one of the others.
        Assert.InRange(level.Feet.X - from, about - 0.6f, about + 1.5f);
        Assert.Equal(1, level.Feet.Y);
    }

    [Fact]
    public void After_spikes_have_hurt_duzu_they_spare_him_for_a_moment()
    {
        using var level = new StoryLevel(
            """
            .@......
            ##^^^###
            ########
            """
        );
        level.Hold(Key.D, seconds: 0.5f);
        const int oneLost = 2;
        level.RunUntil(() => level.Duzu.hp!.current == oneLost);
        // He is still at the spikes during this half second, and without the pause they would take
        // a second heart.
        level.Run(0.5f);
        Assert.Equal(oneLost, level.Duzu.hp!.current);
    }

    [Fact]
    public void A_level_can_turn_gravity_round()
    {
        using var level = new StoryLevel(
            """
            ##############
            ..............
            ..............
            ..............
            ..............
            ..............
            .@..U.........
            ##############
            """
        );
        level.Hold(Key.D, seconds: 0.5f);
        // After U he falls upwards, so the ceiling has to count as a surface for his body.
        level.RunUntil(() => level.Body.IsOnSurface());
        Assert.Equal(7, level.Duzu.Position.Y + 1, 0.01f); // duzu's feet are at the ceiling
        Assert.Equal(-1, level.Duzu.Object.LocalScale.Y);
    }

    [Fact]
    public void Duzu_walks_over_the_joints_of_all_floors_without_stumbling()
    {
        // The floor mixes the kinds that the other tests use one by one. The lift has the route 0
        // 0 and stays in its place as part of the floor.
        using var level = new StoryLevel(
            """
            .@..............................#
            ###__))##==%%##%=##__##((##11####
            """,
            lines: "<lift sign=\"1\" to=\"0 0\"/>"
        );
        level.Hold(Key.D);
        // Lets him gain speed first, since the slow start would otherwise count as stumbling.
        level.Run(0.3f);
        float slowest = 9;
        // Compares his place every 0.1 seconds. Less than 0.3 cells in one such stretch, or 3
        // cells a second, means that a joint held him up.
        for (float last = level.Feet.X; last < 29; last = level.Feet.X)
        {
            level.Run(0.1f);
            slowest = MathF.Min(slowest, level.Feet.X - last);
            Assert.True(level.Feet.Y > 0.99f, $"he sank at {level.Feet}");
        }
        Assert.True(slowest > 0.3f, $"he was held up: {slowest}");
    }

    /// <summary>
    /// Two frame rates show that the view's speed comes from time and not from the number of
    /// frames.
    /// </summary>
    [Theory]
    [InlineData(50)]
    [InlineData(144)]
    public void A_moving_view_starts_with_duzus_first_step_and_pushes_him_along(float framesASecond)
    {
        using var level = new StoryLevel(
            $".@{new string('.', 48)}\n{new string('#', 50)}",
            lines: "<scroll speed=\"5\"/>"
        );
        float begin = level.World.Camera.Position.X;
        level.Run(2, framesASecond);
        Assert.Equal(begin, level.World.Camera.Position.X);
        level.Hold(Key.D, seconds: 0.1f);
        level.Run(2, framesASecond);
        // Two seconds at speed 5 make 10 cells; the tolerance leaves room for the 0.1 seconds of
        // the key press, which add up to half a cell.
        Assert.Equal(begin + 10, level.World.Camera.Position.X, 0.7f);
        // He took only one short step, so he can be at the left edge only because the view has
        // pushed him.
        Assert.Equal(CameraHelper.Instance.leftEdgeOfCamera, level.Duzu.Position.X, 0.3f);
        level.Run(6, framesASecond);
        // The view must stop when its right edge reaches the level's end at x 50.
        Assert.Equal(50 - level.World.Camera.HalfSize.X, level.World.Camera.Position.X, 0.01f);
    }

    [Fact]
    public void In_a_moving_view_a_player_who_hurries_ahead_still_sees_what_comes()
    {
        using var level = new StoryLevel(
            $".@{new string('.', 78)}\n{new string('#', 80)}",
            lines: "<scroll speed=\"2\"/>"
        );
        level.Hold(Key.D);
        level.Run(5);
        // At speed 2 the view alone would come only 10 cells in five seconds. It has to follow the
        // faster player and keep 14 to 16 cells in sight before him.
        Assert.InRange(CameraHelper.Instance.rightEdgeOfCamera - level.Duzu.Position.X, 14, 16);
    }

    [Fact]
    public void Duzu_stays_in_view_when_he_jumps_above_the_levels_upper_edge()
    {
        string hill = string.Concat(Enumerable.Repeat("####################\n", 12));
        using var level = new StoryLevel($".@..................\n{hill}");
        var camera = level.World.Camera;
        level.Hold(Key.Space, seconds: 0.3f);
        level.Run(0.1f);
        // A second press in the air lifts him further, well above the map.
        level.Hold(Key.Space, seconds: 0.3f);
        // Feet plus 2 is the top of his head. The lower limit of 16 proves that he jumped high
        // enough, the upper one that the view's edge is still above him.
        Assert.InRange(level.Feet.Y + 2, 16, camera.Position.Y + camera.HalfHeight);
        level.Run(1.5f);
        Assert.Equal(StoryLevel.LeastHeight - camera.HalfHeight, camera.Position.Y, 0.01f);
    }

    [Fact]
    public void Duzus_ring_pushes_him_off_a_wall_little_by_little()
    {
        using var level = new StoryLevel(
            """
            #@.......
            #........
            #~~~~~~~#
            #~~~~~~~#
            #########
            """
        );
        // In the water the ring needs its middle at 1 + 1.15 = 2.15, but he starts at 1.5 by the
        // wall. The 0.65 between must be spread over several steps of less than 0.1 each.
        float last = level.Duzu.Position.X;
        // Pressing towards the wall keeps him against it, so that he ends exactly where the ring
        // touches.
        level.Hold(Key.A);
        for (int step = 0; step < 60; step++)
        {
            level.Run(Clock.StepSeconds);
            Assert.True(
                level.Duzu.Position.X - last < 0.1f,
                $"he leapt from {last} to {level.Duzu.Position.X}"
            );
            last = level.Duzu.Position.X;
        }
        Assert.Equal(1 + RingWidth / 2, last, 0.05f);
    }

    [Fact]
    public void Duzu_jumps_on_a_rising_lift_and_always_lands_on_it()
    {
        using var level = new StoryLevel(
            """
            ..@....
            ..11...
            .......
            """,
            lines: "<lift sign=\"1\" to=\"0 9\" speed=\"5\"/>"
        );
        var lift = level.The<MovingPlatform>();
        // Eight jumps in a row meet the lift at different points of its route, on which 9 cells at
        // speed 5 take 1.8 seconds.
        for (int jump = 0; jump < 8; jump++)
        {
            level.Hold(Key.Space, seconds: 0.1f);
            level.RunUntil(() => level.Body.IsOnSurface(), mostSeconds: 2);
            // The lift's Position.Y is the height of its top, where his feet belong.
            Assert.Equal(lift.Position.Y, level.Feet.Y, 0.11f);
            level.Run(0.1f);
        }
    }

    [Fact]
    public void A_lid_bears_duzu_when_he_jumps_on_it_and_breaks_when_he_pounds_it()
    {
        using var level = new StoryLevel(
            """
            ...@...
            ##111##
            #.....#
            #.....#
            #.....#
            #######
            """,
            lines: """<lid sign="1"/>""",
            can: "pound"
        );
        // An ordinary jump comes first: a second later he must be back on the lid's top at 5.
        level.Hold(Key.Space, seconds: 0.1f);
        level.Run(1);
        Assert.Equal(5, level.Feet.Y, 0.01f);
        level.Hold(Key.Space, seconds: 0.2f);
        // S is pressed while he is in the air, which makes it a pound; only then may he fall
        // through to the floor at 1.
        level.Hold(Key.S, seconds: 0.1f);
        level.RunUntil(() => level.Feet.Y < 1.1f);
    }

    [Fact]
    public void A_stack_of_crates_can_be_pushed_as_a_whole()
    {
        using var level = new StoryLevel(
            """
            ......11.....
            .....@11.....
            #############
            """,
            lines: """<stack sign="1"/>""",
            can: "push"
        );
        // The four cells make one block, two wide and two high, with its middle at (7, 2).
        var stack = level.The<PushableBlock>();
        level.Hold(Key.D);
        level.RunUntil(() => stack.Position.X > 9);
        Assert.Equal(2, stack.Position.Y, 0.01f);
        // Half the stack is 1 wide and half of duzu 0.5, so he stays 1.5 behind its middle while
        // he pushes.
        Assert.Equal(stack.Position.X - 1.5f, level.Feet.X, 0.1f);
    }

    [Fact]
    public void A_view_that_moves_by_itself_waits_while_the_player_reads()
    {
        using var level = new StoryLevel(
            $".@1{new string('.', 47)}\n{new string('#', 50)}",
            lines: "<scroll speed=\"5\"/><talk sign=\"1\" text=\"adventure_35\"/>"
        );
        // This short step sets the view in motion and brings him to the sign that W then reads.
        level.Hold(Key.D, seconds: 0.1f);
        level.Hold(Key.W, seconds: 0.1f);
        float begin = level.World.Camera.Position.X;
        level.Run(3);
        // In three seconds the view would come 15 cells at speed 5, so 0.3 allows no more than a
        // brief running out.
        Assert.Equal(begin, level.World.Camera.Position.X, 0.3f);
    }
}
