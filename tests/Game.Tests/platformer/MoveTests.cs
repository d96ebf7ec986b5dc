/*
 * Plays short scenes with the keyboard and checks where duzu ends up and which state his
 * controller is in. A test draws a level as text, names in "can" the abilities that he has there,
 * and then alternates between keys and time: Hold without seconds keeps a key down until LetGo,
 * while Run and RunUntil let the game go on. Expected positions can be read off the drawing, with
 * columns counted from 0 at the left and rows from 0 at the bottom. Duzu is 1 wide and 2 high, so
 * beside a wall his middle is half a cell away from it. The last tests restart the level, swap the
 * figure or hit him in the middle of a movement.
 */
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests how duzu, the adventure's hero, moves.</summary>
/// <remarks>
/// In the levels, @ is duzu, H a ladder, Z and N are stairs, B is a crate, and : is the air of a cave. docs/adventure.md explains how levels
/// are written. A cell is 1 wide and high, so duzu stands at a height of 1 on the lowest row.
/// </remarks>
public sealed class MoveTests
{
    [Fact]
    public void Duzu_climbs_a_ladder_up_and_down_and_can_jump_off_it()
    {
        using var level = new StoryLevel(
            """
            ...##H###.
            .....H....
            .....H....
            .@...H....
            ##########
            """
        );
        level.Hold(Key.W);
        level.Hold(Key.D);
        // The ladder's cell begins at 5 and duzu reaches half a cell ahead of his middle, so at
        // 4.2 he doesn't touch it yet, and the up key has no effect.
        level.RunUntil(() => level.Feet.X > 4.2f);
        Assert.Equal("Moving", level.State);
        level.RunUntil(() => level.State == "ClimbingLadder");
        level.LetGo(Key.D);
        level.Run(0.1f);
        level.LetGo(Key.W);
        level.Run(0.1f);
        // The ladder is in column 5, and he has been drawn to its exact middle.
        Assert.Equal(5.5f, level.Feet.X);
        float held = level.Feet.Y;
        // Without a key he must hang still instead of sliding down.
        level.Run(0.5f);
        Assert.Equal(held, level.Feet.Y);

        level.Hold(Key.W, seconds: 1.5f);
        // The platform's blocks are in row 4, so their upper side, on which he now stands, is at
        // 5.
        Assert.Equal(("Default", 5f), (level.State, level.Feet.Y));
        level.Hold(Key.S, seconds: 1.5f);
        Assert.Equal(("Default", 1f), (level.State, level.Feet.Y));

        level.Hold(Key.W, seconds: 0.4f);
        // The direction is held before the jump so that he leaves the ladder sideways and doesn't
        // just catch it again.
        level.Hold(Key.A);
        level.Hold(Key.Space, seconds: 0.1f);
        Assert.Equal("BaseJump", level.State);
        level.Run(1);
        Assert.Equal(1f, level.Feet.Y);
        Assert.True(level.Feet.X < 4, $"he is at {level.Feet}");
    }

    /// <summary>
    /// The second drawing mirrors the first, so that both kinds of stairs are tried from their foot
    /// and from their top.
    /// </summary>
    [Theory]
    [InlineData(
        """
            ......Z####
            .....Z.....
            .@..Z......
            ###########
            """,
        Key.D,
        Key.A
    )]
    [InlineData(
        """
            ####N......
            .....N.....
            ......N..@.
            ###########
            """,
        Key.A,
        Key.D
    )]
    public void Duzu_begins_to_climb_stairs_only_while_the_up_key_is_held(string grid, Key there, Key back)
    {
        using var level = new StoryLevel(grid);
        // Without the up key he walks past the stairs on the ground, first towards them and then
        // back from behind them.
        level.Hold(there, seconds: 0.9f);
        Assert.Equal(1f, level.Feet.Y);
        level.Hold(back, seconds: 0.9f);
        Assert.Equal(1f, level.Feet.Y);

        level.Hold(Key.W);
        level.Hold(there);
        level.RunUntil(() => level.State == "StairClimbing");
        // The up key is only needed to get on. From here the direction key alone carries him to
        // the top at 4.
        level.LetGo(Key.W);
        level.RunUntil(() => level.Feet.Y == 4 && level.State == "Moving");
        level.LetGo(there);
        level.Hold(back);
        // On the way down he gets on the stairs without the up key, as no other way leads on from
        // the platform's edge.
        level.RunUntil(() => level.State == "StairClimbing");
        level.RunUntil(() => level.Feet.Y == 1 && level.State == "Moving");
    }

    [Fact]
    public void Duzu_leaves_stairs_by_dropping_through_them()
    {
        using var level = new StoryLevel(
            """
            .....Z...
            ....Z....
            .@.Z.....
            #########
            """
        );
        level.Hold(Key.W);
        level.Hold(Key.D);
        // The stairs rise from 1 to 4, so at 2.5 he is in the middle of them and has a real drop
        // below him.
        level.RunUntil(() => level.Feet.Y > 2.5f);
        level.LetGo(Key.W);
        level.LetGo(Key.D);
        level.Run(0.1f);
        float stands = level.Feet.Y;
        level.Run(0.3f);
        Assert.Equal(("StairClimbing", stands), (level.State, level.Feet.Y));
        level.Hold(Key.S);
        // Together with the down key, the jump key makes him drop instead of jump.
        level.Hold(Key.Space, seconds: 0.1f);
        level.LetGo(Key.S);
        level.Run(0.6f);
        Assert.Equal(("Default", 1f), (level.State, level.Feet.Y));
    }

    /// <summary>
    /// At a height of 1 he is hit on the ground, and at 12 in the air, where he has no floor to
    /// jump from.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void Duzu_jumps_at_once_after_being_thrown_back_if_the_jump_key_is_held(float height)
    {
        using var level = new StoryLevel(
            """
            ...@......
            ##########
            """
        );
        // A figure's position is its middle, which is 1 above the feet of one that is 2 high.
        level.Duzu.SetPosition(new(5, height + 1));
        level.Run(0.02f);
        level.Duzu.Damage(1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        level.Run(0.2f);
        // The key goes down while he is still being thrown back and isn't pressed again, so the
        // jump has to come from a key that is already held.
        level.Hold(Key.Space);
        level.RunUntil(() => !level.Duzu.slots.controller!.isKnockbackActive);
        float below = level.Feet.Y;
        level.Run(0.2f);
        Assert.True(level.Feet.Y > below + 1, $"he is at {level.Feet}, and was at a height of {below}");
    }

    [Fact]
    public void Duzu_crawls_through_a_gap_of_one_cell_and_gets_up_behind_it()
    {
        using var level = new StoryLevel(
            """
            ....###....
            ....###....
            .@..:::....
            ###########
            """,
            can: "crouch"
        );
        level.Hold(Key.D);
        level.Run(0.6f);
        // The blocks begin at 4 and he is too tall for the gap, so he stops half a cell before
        // them.
        Assert.Equal(3.5f, level.Feet.X, 0.01f);
        level.Hold(Key.S);
        level.RunUntil(() => level.Feet.X > 5);
        level.LetGo(Key.S);
        // Above him is rock, so neither letting go of the down key nor jumping may raise him here.
        level.Hold(Key.Space, seconds: 0.1f);
        Assert.Equal("Crouching", level.State);
        level.RunUntil(() => level.State == "Moving");
        // The gap ends at 7, and his back half is clear of it at 7.5. The limit of 7.4 leaves a
        // little room for the collision check.
        Assert.True(level.Feet.X > 7.4f, $"he got up at {level.Feet}");
        // He has his full height again, and his feet are still on the ground, so he grew upwards
        // only.
        Assert.Equal((2f, 1f), (level.Duzu.slots.collider!.Size.Y, level.Feet.Y));
    }

    /// <summary>
    /// Both a low and a high frame rate are tried, since the length must not depend on how many
    /// steps a dash is cut into.
    /// </summary>
    [Theory]
    [InlineData(35)]
    [InlineData(144)]
    public void A_dash_is_five_cells_long_and_does_not_lose_height(float framesASecond)
    {
        using var level = new StoryLevel(
            """
            .@..............
            ################
            """,
            can: "dash"
        );
        float from = level.Feet.X;
        level.Hold(Key.Shift);
        // The key stays down for the whole time, and the upper limit of 5 shows that this doesn't
        // start a second dash.
        level.Run(0.5f, framesASecond);
        Assert.InRange(level.Feet.X - from, 4.6f, 5);
        level.LetGo(Key.Shift);

        level.Hold(Key.Space);
        level.Run(0.3f, framesASecond);
        level.LetGo(Key.Space);
        float height = level.Feet.Y;
        from = level.Feet.X;
        level.Hold(Key.Shift);
        level.Run(0.2f, framesASecond);
        Assert.Equal("Dashing", level.State);
        // In the air, too, he keeps his height while he dashes, apart from a quarter of a cell.
        Assert.Equal(height, level.Feet.Y, 0.25f);
        level.LetGo(Key.Shift);
        level.Run(0.2f, framesASecond);
        // The key is pressed again during the same jump. The distance is still measured from the
        // first press, so a second dash in the air would exceed 5.
        level.Hold(Key.Shift);
        level.Run(1, framesASecond);
        Assert.InRange(level.Feet.X - from, 4.6f, 5);
    }

    [Fact]
    public void Duzu_glides_more_than_three_cells_forward_for_each_cell_down()
    {
        using var level = new StoryLevel(
            """
            .@................
            ###...............
            ###...............
            ###...............
            ###...............
            ##################
            """,
            can: "glide"
        );
        level.Hold(Key.D);
        level.RunUntil(() => level.State == "Falling");
        level.Hold(Key.W);
        // This lets the glide settle, so that the change from falling to gliding isn't part of the
        // measurement.
        level.Run(0.2f);
        var from = level.Feet;
        level.Run(0.8f);
        var way = level.Feet - from;
        Assert.Equal("Glide", level.State);
        // The way down is negative, hence the minus sign: 3.6 cells forward and 1 down give 3.6 /
        // 1.
        Assert.Equal(3.6f, way.X / -way.Y, 0.1f);
        // The glide lasts only as long as the up key is held.
        level.LetGo(Key.W);
        level.Run(0.1f);
        Assert.Equal("Falling", level.State);
        level.RunUntil(() => level.Feet.Y == 1);
    }

    [Fact]
    public void After_a_pound_straight_down_duzu_needs_a_moment_to_get_up()
    {
        using var level = new StoryLevel(
            """
            .@..............
            ################
            """,
            can: "pound"
        );
        level.Hold(Key.A);
        level.LetGo(Key.A);
        level.Hold(Key.D);
        level.Run(0.4f);
        level.Hold(Key.Space, seconds: 0.3f);
        float from = level.Feet.X;
        level.Hold(Key.S, seconds: 0.1f);
        level.RunUntil(() => level.Feet.Y == 1);
        // The right key is still down, yet he lands almost where the pound began, because it leads
        // straight down.
        Assert.Equal(from, level.Feet.X, 0.6f);
        from = level.Feet.X;
        // After 0.2 seconds on the ground he is still getting up and doesn't move, although a
        // direction is held. After 0.4 seconds he walks again.
        level.Run(0.2f);
        Assert.Equal(("GroundPound", from), (level.State, level.Feet.X));
        level.Run(0.2f);
        Assert.Equal("Moving", level.State);
    }

    [Fact]
    public void A_pound_flattens_enemies_below_and_goes_on_to_the_ground()
    {
        using var level = new StoryLevel(
            """
            .@....
            ##..##
            ##..##
            ##c.##
            ######
            """,
            can: "pound"
        );
        var crab = level.The<Enemy>();
        level.Hold(Key.D);
        level.Hold(Key.Space, seconds: 0.2f);
        // The pit spans 2 to 4, so from 2.5 on his whole width fits into it, above the crab in
        // column 2.
        level.RunUntil(() => level.Feet.X > 2.7f);
        level.LetGo(Key.D);
        level.Hold(Key.S, seconds: 0.1f);
        level.RunUntil(() => crab.isDead);
        // He must still be pounding at the moment when the crab dies, which shows that it neither
        // stops him nor bounces him off.
        Assert.Equal("GroundPound", level.State);
        level.RunUntil(() => level.State == "Default");
        const int unhurt = 3;
        Assert.Equal((1f, unhurt), (level.Feet.Y, level.Duzu.hp!.current));
    }

    [Fact]
    public void Duzu_climbs_between_two_walls_by_jumping_from_one_to_the_other()
    {
        using var level = new StoryLevel(
            """
            ##...##
            ##...##
            ##...##
            ##...##
            ##...##
            ##...##
            ##...##
            ##...##
            ##...##
            ##.@.##
            #######
            """,
            can: "wall"
        );
        level.Hold(Key.D);
        level.Hold(Key.Space, seconds: 0.3f);
        level.RunUntil(() => level.State == "WallCling");
        float height = level.Feet.Y;
        // He slides slowly while he clings, about 2.5 cells a second.
        level.Run(0.2f);
        Assert.Equal(height - 0.5f, level.Feet.Y, 0.1f);
        // These are the key towards the wall that he clings to and the key away from it. They swap
        // with each jump, as the next wall is on the other side.
        var (into, away) = (Key.D, Key.A);
        for (int jump = 0; jump < 2; jump++)
        {
            // The jump comes before the change of direction, because letting go of the key towards
            // the wall ends the cling, as the end of this test shows.
            level.Hold(Key.Space);
            level.Run(0.1f);
            level.LetGo(into);
            level.Hold(away);
            (into, away) = (away, into);
            level.Run(0.16f);
            level.LetGo(Key.Space);
            level.RunUntil(() => level.State == "WallCling");
        }
        Assert.True(level.Feet.Y > height + 4, $"he got from {height} to {level.Feet}");
        level.LetGo(into);
        level.Run(0.1f);
        Assert.Equal("Falling", level.State);
    }

    [Fact]
    public void One_wall_alone_does_not_carry_duzu_up_however_often_he_jumps()
    {
        // The wall is over 30 cells high, so its top can't be what limits him.
        using var level = new StoryLevel(
            string.Concat(Enumerable.Repeat("............##\n", 30)) + "..........@.##\n##############",
            can: "wall"
        );
        level.Hold(Key.D);
        float highest = 0;
        for (int jump = 0; jump < 40; jump++)
        {
            level.Hold(Key.Space, seconds: 0.2f);
            level.Run(0.1f);
            highest = MathF.Max(highest, level.Feet.Y);
        }
        // The lower limit makes sure that he gets off the ground properly, and the upper one that
        // 40 jumps don't add up to a climb.
        Assert.InRange(highest, 6, 14);
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(0.4f, false)]
    public void Duzus_head_slides_past_a_corner_that_it_only_just_touches(float below, bool isFree)
    {
        using var level = new StoryLevel(
            """
            ......
            ####..
            ####..
            ......
            ......
            .@....
            ######
            """
        );
        // The blocks end at 4, so his left side is under them by the width given in "below", 0.2
        // or 0.4 cells.
        level.Duzu.SetPosition(new(4.5f - below, 2));
        level.Run(0.1f);
        level.Hold(Key.Space);
        float highest = 0;
        // The condition also records the highest point, and it ends the wait once he has sunk half
        // a cell below it. With a highest point of 2, that is below 1.5.
        level.RunUntil(() => (highest = MathF.Max(highest, level.Feet.Y)) > level.Feet.Y + 0.5f);
        // The blocks' underside is at 4, so if his head is stopped, his feet get no higher than 2.
        // Only when he slides past the corner do they rise above 3.
        Assert.Equal(isFree, highest > 3);
    }

    [Fact]
    public void A_jump_out_of_a_pit_leads_straight_into_a_passage_as_high_as_duzu()
    {
        using var level = new StoryLevel(
            """
            ......
            ......
            ...###
            ...###
            ......
            ......
            .@.###
            ######
            """
        );
        level.Hold(Key.D);
        level.Run(0.5f);
        level.Hold(Key.Space);
        float highest = 0;
        // The first half of the condition is true from the start, as his feet are at 1 or higher.
        // It is there to record the highest point in each step.
        level.RunUntil(() => (highest = MathF.Max(highest, level.Feet.Y)) > 0 && level.Feet.X > 4);
        // The passage reaches from 2 to 4 and fits him exactly. He must enter it on the way up,
        // close to a height of 2, instead of first jumping past it.
        Assert.InRange(highest, 2, 2.5f);
    }

    [Fact]
    public void Duzu_can_hold_on_to_an_edge_and_leave_it_with_a_jump()
    {
        using var level = new StoryLevel(
            """
            .....####
            .....####
            .....####
            .....####
            .....####
            .....####
            .@...####
            #########
            """,
            can: "ledge"
        );
        level.Hold(Key.D);
        level.Run(0.5f);
        level.Hold(Key.Space, seconds: 0.3f);
        level.Hold(Key.Space, seconds: 0.3f);
        // Hanging is a substate of clinging to a wall, so the test looks at the state object and
        // not just at its name.
        level.RunUntil(() =>
            level.Duzu.slots.controller!.currentState
                is WallClingState { substate: WallClingState.Substate.LedgeHanging }
        );
        level.Run(0.5f);
        // The wall's top is at 8 and he is 2 high, so his feet hang at 6 with his head level with
        // the edge.
        Assert.Equal((4.5f, 6f), (level.Feet.X, level.Feet.Y));
        level.Hold(Key.Space, seconds: 0.3f);
        level.RunUntil(() => level.Feet is { X: > 5, Y: 8 });
    }

    [Fact]
    public void Duzu_can_push_a_crate_over_an_edge_and_pull_it_away_from_one()
    {
        using var level = new StoryLevel(
            """
            .....@.B.....
            ##########...
            ##########...
            #############
            """,
            can: "push"
        );
        var crate = level.The<PushableBlock>();
        level.Hold(Key.D);
        level.RunUntil(() => crate.Position.X > 8.5f);
        Assert.Equal("Pushing", level.State);
        // Both are 1 wide, so their middles are 1 apart when they touch.
        Assert.Equal(crate.Position.X - 1, level.Feet.X, 0.1f);
        level.LetGo(Key.D);
        level.Run(0.1f);
        // A tap on the up key takes hold of the crate, so that walking away pulls it along. A
        // second tap lets go of it.
        level.Hold(Key.W, seconds: 0.1f);
        level.Hold(Key.A, seconds: 0.7f);
        Assert.Equal(8.5f - 2.3f, crate.Position.X, 0.4f);
        Assert.Equal(crate.Position.X - 1, level.Feet.X, 0.15f);
        level.Hold(Key.W, seconds: 0.1f);
        Assert.Equal("Default", level.State);

        level.Hold(Key.D);
        // The ledge's upper side is at 3, so below 2 the crate has certainly gone over the edge,
        // and he must then stop pushing.
        level.RunUntil(() => crate.Position.Y < 2);
        level.RunUntil(() => level.State != "Pushing");
    }

    [Fact]
    public void Holding_the_jump_key_makes_duzu_flutter_upwards_during_a_fall()
    {
        using var level = new StoryLevel(
            """
            .@.
            ###
            """,
            can: "flutter"
        );
        level.Hold(Key.Space);
        level.RunUntil(() => level.State == "FlutterJump");
        // The flutter begins during the fall, so this is about the lowest point before it lifts
        // him again.
        float lowest = level.Feet.Y;
        level.Run(0.15f);
        Assert.True(level.Feet.Y > lowest + 0.5f, $"{lowest} then {level.Feet.Y}");
        // The key is still held, but the flutter must end and let him come down.
        level.RunUntil(() => level.Feet.Y == 1);
    }

    [Fact]
    public void Duzu_has_only_the_abilities_that_the_level_names()
    {
        using var level = new StoryLevel(
            """
            .@.B........
            ############
            """
        );
        level.Hold(Key.S, seconds: 0.1f);
        level.Hold(Key.Shift, seconds: 0.1f);
        Assert.Equal(("Default", 1.5f), (level.State, level.Feet.X));
        level.Hold(Key.D, seconds: 0.5f);
        // The crate begins at 3 and stays there, so it stops him like a wall.
        Assert.Equal(2.5f, level.Feet.X, 0.01f);
        level.Hold(Key.Space, seconds: 0.2f);
        // In the air these keys would start a pound or a glide if he had those abilities.
        level.Hold(Key.S, seconds: 0.1f);
        level.Hold(Key.W, seconds: 0.1f);
        Assert.True(level.State is "BaseJump" or "Falling", level.State);
    }

    [Fact]
    public void Duzu_can_do_everything_upside_down_too()
    {
        using var level = new StoryLevel(
            """
            ###############
            #......H...:::#
            #......H...####
            #......H...####
            #......H......#
            #...###H###...#
            #.............#
            #.@...........#
            ###############
            """,
            can: "crouch pound wall"
        );
        PhysicsManager.Instance.SetGravityScale(-1);
        // His feet point up, so this upper edge of his body is what touches the surface he stands
        // on. It is a function because it must be read anew each time.
        Func<float> head = () => level.Duzu.Position.Y + 1; // duzu is upside down
        level.RunUntil(() => level.State == "Default" && head() == 8);
        level.Hold(Key.D);
        level.RunUntil(() => level.Feet.X > 7);
        level.LetGo(Key.D);
        level.Hold(Key.W, seconds: 0.4f);
        Assert.Equal("ClimbingLadder", level.State);
        Assert.True(head() < 7);
        level.Hold(Key.W, seconds: 1);
        // With gravity reversed, up the ladder means down the drawing, and he ends on the
        // underside of the blocks in row 3.
        Assert.Equal(("Default", 3f), (level.State, head()));
        level.Hold(Key.S, seconds: 1.5f);
        level.Run(0.1f);
        Assert.Equal(("Default", 8f), (level.State, head()));

        level.Hold(Key.D);
        level.Run(0.8f);
        Assert.Equal(10.5f, level.Feet.X, 0.01f);
        level.Hold(Key.S);
        level.Run(0.5f);
        Assert.Equal("Crouching", level.State);
        Assert.True(level.Feet.X > 12, $"he is at {level.Feet}");
        level.LetGo(Key.S);
        level.LetGo(Key.D);
        // He is inside the low gap, where he must stay crouched though no key is held.
        level.Run(0.2f);
        Assert.Equal("Crouching", level.State);
        level.Hold(Key.A);
        level.RunUntil(() => level.State == "Moving");
        Assert.Equal(8f, head());
        level.LetGo(Key.A);

        level.Hold(Key.D);
        level.Hold(Key.Space, seconds: 0.4f);
        level.RunUntil(() => level.State == "WallCling");
        float height = head();
        level.Run(0.1f);
        // He slides along the wall in the direction of gravity, which is upwards here.
        Assert.True(head() > height);
        level.LetGo(Key.D);
        level.RunUntil(() => level.State == "Default");
        level.Hold(Key.Space, seconds: 0.2f);
        level.Hold(Key.S, seconds: 0.1f);
        Assert.Equal("GroundPound", level.State);
        level.RunUntil(() => level.State == "Default" && head() == 8);
    }

    [Theory]
    [InlineData("crouch", Key.S)]
    [InlineData("dash", Key.Shift)]
    [InlineData("", Key.Space)]
    public void The_next_level_begins_with_duzu_on_his_feet_whatever_he_did(string can, Key key)
    {
        using var level = new StoryLevel(
            """
            ....###....
            ....###....
            .@..:::....
            ###########
            """,
            can: can,
            keepsDuzuForNextLevel: true
        );
        level.Hold(Key.D);
        level.Hold(key);
        level.Run(0.15f);
        level.LetGo(key);
        level.LetGo(Key.D);
        // The level begins again in the middle of the movement, with no time for it to end by
        // itself. The same duzu is kept, so a low collider or an old state could be carried over.
        level.BeginAgain();
        level.Run(0.02f);
        Assert.Equal((1.5f, 1f), (level.Feet.X, level.Feet.Y));
        Assert.Equal((2f, "Default"), (level.Duzu.slots.collider!.Size.Y, level.State));
    }

    [Fact]
    public void A_plank_that_duzu_falls_through_at_the_end_bears_him_in_the_next_level()
    {
        using var level = new StoryLevel(
            """
            .@....
            ------
            ......
            ......
            ######
            """,
            keepsDuzuForNextLevel: true
        );
        float plank = level.Feet.Y;
        level.Hold(Key.S);
        level.Hold(Key.Space, seconds: 0.1f);
        level.LetGo(Key.S);
        Assert.True(level.Feet.Y < plank);
        // He is just passing through the plank now, and whatever lets him through must not outlast
        // this level.
        level.BeginAgain();
        level.Run(0.5f);
        Assert.Equal(plank, level.Feet.Y);
    }

    [Fact]
    public void A_figure_that_takes_duzus_place_can_do_the_same()
    {
        using var level = new StoryLevel(
            """
            .@..1......
            ###########
            """,
            lines: "<swap sign=\"1\"/>",
            can: "crouch"
        );
        level.Hold(Key.D);
        // The figure at the sign is 1 high, so the change of height tells that the swap has
        // happened.
        level.RunUntil(() => level.Duzu.slots.collider!.Size.Y == 1);
        level.LetGo(Key.D);
        level.Run(0.3f);
        // The level doesn't grant a dash, and the new figure must not have one either.
        level.Hold(Key.Shift, seconds: 0.1f);
        Assert.Equal("Default", level.State);
        level.Hold(Key.S);
        level.Run(0.1f);
        // The figure that has taken duzu's place is 1 high, and 0.45 high while it crouches
        Assert.Equal(("Crouching", 0.45f), (level.State, level.Duzu.slots.collider!.Size.Y));
        level.LetGo(Key.S);
        level.Run(0.1f);
        // With a height of 1 its middle is half a cell above the floor at 1, so it stands up
        // without sinking in or hovering.
        Assert.Equal((1f, 1.5f), (level.Duzu.slots.collider!.Size.Y, level.Duzu.Position.Y));
    }

    [Fact]
    public void The_next_level_begins_with_duzu_whichever_figure_took_his_place()
    {
        using var level = new StoryLevel(
            """
            .@..1......
            ###########
            """,
            lines: "<swap sign=\"1\"/>",
            keepsDuzuForNextLevel: true
        );
        // The second round starts after a swap and a restart, so its first check is the one that
        // shows duzu has his own size and place again.
        for (int visit = 0; visit < 2; visit++)
        {
            Assert.Equal((new(1, 2), new(1.5f, 1)), (level.Duzu.slots.collider!.Size, level.Feet));
            level.Hold(Key.D);
            level.RunUntil(() => level.Duzu.slots.collider!.Size.Y == 1);
            level.LetGo(Key.D);
            level.BeginAgain();
            level.Run(0.02f);
        }
    }

    /// <summary>
    /// The key is what brings about the state together with the right key. For pushing, both are
    /// the same key.
    /// </summary>
    [Theory]
    [InlineData("ClimbingLadder", Key.W)]
    [InlineData("StairClimbing", Key.W)]
    [InlineData("Pushing", Key.D)]
    [InlineData("WallCling", Key.Space)]
    public void A_hit_interrupts_what_duzu_does_and_he_recovers(string state, Key key)
    {
        using var level = new StoryLevel(
            state switch
            {
                "ClimbingLadder" => """
                ....H....
                ....H....
                .@..H....
                #########
                """,
                "StairClimbing" => """
                .....Z...
                ....Z....
                .@.Z.....
                #########
                """,
                "Pushing" => """
                .@..B....
                #########
                """,
                _ => """
                ....#....
                ....#....
                ....#....
                ....#....
                .@..#....
                #########
                """,
            },
            can: "push wall"
        );
        level.Hold(Key.D);
        level.Hold(key);
        level.RunUntil(() => level.State == state);
        level.Run(0.1f);
        level.Duzu.Damage(1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
        // No time has passed since the hit, so the state must change within the call to Damage
        // itself.
        Assert.Equal("Knockback", level.State);
        level.LetGo(Key.D);
        level.LetGo(key);
        level.Run(1.5f);
        Assert.Equal(("Default", 1f), (level.State, level.Feet.Y));
        float from = level.Feet.X;
        // Standing still isn't enough: he must also obey the keys again.
        level.Hold(Key.A, seconds: 0.2f);
        Assert.True(level.Feet.X < from - 0.5f);
    }
}
