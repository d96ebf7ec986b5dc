/*
 * Checks what switches, buttons and spawners do in a story level: gates open and shut, abilities
 * change, texts appear and enemies come back. Each test draws its level as rows of characters, in
 * which a digit marks the cell for the line with the same sign. It then holds keys and steps the
 * game through StoryLevel, mostly with RunUntil, which fails the test after 5 seconds unless it is
 * given another limit. Objects are looked up through the managers' instances, so the level has to
 * be made first.
 */
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <remarks>A cell is 1 wide and high, and the lowest row begins at 0.</remarks>
public sealed class SwitchTests
{
    /// <summary>
    /// A gate is shut as long as its object is active. The search has to find inactive objects too,
    /// because First throws when no collider belongs to a "gate".
    /// </summary>
    private static bool IsShut(StoryLevel level) =>
        KorruSceneManager
            .Instance.InLevel<Collider>()
            .First(static box => box.Object.Name == "gate")
            .Object.Active;

    /// <param name="keys">What duzu does, all at the same time: D walks right, J jumps and H hits.</param>
    [Theory]
    [InlineData("Touch", "......\n.@..1.", "D")]
    [InlineData("StandOn", "........\n.@....1.", "D J")]
    [InlineData("StandOn", "......\n.@..1.", "D")]
    [InlineData("BounceOn", "........\n.@....1.", "D J")]
    [InlineData("Attack", "......\n.@.1..", "H")]
    [InlineData("JumpUnder", ".1....\n......\n......\n.@....", "J")]
    public void Each_switch_is_pressed_in_its_own_way(string by, string rows, string keys)
    {
        string[] lines = rows.Split('\n');
        // Puts the gate to the right of the drawn rows, away from the switch: ".@..1." becomes
        // ".@..1.......2.", with the gate in column 12.
        lines[^1] += "......2.";
        string grid = string.Join('\n', [.. lines, "##############"]);
        using var level = new StoryLevel(
            grid,
            $"""<switch sign="1" by="{by}" opens="gate"/><gate sign="2"/>""",
            can: "wrench"
        );
        Assert.True(IsShut(level));
        // The letters are not the game's own keys: J stands for Space, and H falls to the last
        // case, Key.J. The filter drops the space in "D J". Nothing is let go, so duzu goes on
        // walking and jumping until the switch gives way.
        foreach (char key in keys.Where(char.IsLetter))
            level.Hold(
                key switch
                {
                    'D' => Key.D,
                    'J' => Key.Space,
                    _ => Key.J,
                }
            );
        level.RunUntil(() => !IsShut(level));
    }

    [Fact]
    public void A_gate_stops_duzu_and_a_looping_switch_shuts_it_again()
    {
        using var level = new StoryLevel(
            """
            ......2....
            ......2....
            ..@1..2....
            ###########
            """,
            lines: """<switch sign="1" opens="gate" again="Looping"/><gate sign="2"/>"""
        );
        var button = level.The<SwitchButton>();
        level.Hold(Key.D, seconds: 1);
        Assert.Equal((false, true), (IsShut(level), button.hasActivated));
        // The gate fills column 6, from X 6 to 7, so beyond 8 he has passed through it.
        Assert.True(level.Feet.X > 8);
        level.Hold(Key.A, seconds: 0.5f);
        // The switch has to clear hasActivated before the walk back over it can count as a second
        // press.
        level.RunUntil(() => !button.hasActivated);
        level.Hold(Key.A);
        level.RunUntil(() => IsShut(level));
        level.LetGo(Key.A);
        level.Hold(Key.D, seconds: 1);
        // Back on the left side, he is stopped by the gate at X 6, which leaves his middle half a
        // cell before it.
        Assert.Equal(5.5f, level.Duzu.Position.X, 0.02f);
    }

    [Theory]
    [InlineData("gun")]
    [InlineData("wings")]
    [InlineData("wall")]
    [InlineData("weapon")]
    [InlineData("fixed")]
    [InlineData("oil")]
    public void A_button_changes_duzus_abilities_only_until_the_next_level_and_says_so(string gives)
    {
        using var level = new StoryLevel(
            """
            ........
            .@....1..........
            #################
            """,
            $"""<button sign="1" gives="{gives}"/>""",
            can: "wrench"
        );
        // Tells whether the button's change is in force, by reading the setting that belongs to
        // each value of gives. "weapon" is the reverse of the others, as it takes the melee attack
        // away, and "oil" is the last case. Duzu is looked up at each call, so the answer after
        // BeginAgain is about the duzu of that moment.
        bool Has()
        {
            var ways = level.Duzu.slots.controller!;
            var weapons = ((Booster)level.Duzu).attacks;
            return gives switch
            {
                "gun" => weapons.subweaponAttackSet!.defaultAttack!.isEnabled,
                "wings" => !level.Body.gravitySettings.usesGravity && ways.movingState!.canMoveVertically,
                "wall" => ways.Object.Get<WallClingState>().isEnabled,
                "weapon" => !weapons.meleeAttack!.isEnabled,
                "fixed" => ways.Object.Get<JumpState>().freezeHorizontalMovement,
                _ => ways.movingState!.movementProperties.acceleration < 1,
            };
        }
        Assert.False(Has());
        level.Hold(Key.D);
        level.Hold(Key.Space);
        level.RunUntil(() => level.The<AbilityButton>().hasActivated);
        level.LetGo(Key.D);
        level.LetGo(Key.Space);
        level.RunUntil(() => DialogueManager.Instance.IsDialogueActive());
        level.Run(0.1f);
        Assert.True(Has());
        // The text has to be ready to close before Space is pressed, or the press would only show
        // the rest of it.
        level.RunUntil(() => DialogueManager.Instance.textBox!.isCloseEnabled);
        level.Hold(Key.Space, seconds: 0.1f);
        float at = level.Duzu.Position.X;
        level.Hold(Key.D);
        // Moving a whole cell within a second proves that the closed text has given the controls
        // back to him.
        level.RunUntil(() => level.Duzu.Position.X > at + 1, mostSeconds: 1);
        level.LetGo(Key.D);
        Assert.True(Has());
        level.BeginAgain();
        level.Run(0.2f);
        Assert.False(Has());
    }

    [Fact]
    public void A_spawner_sends_the_next_enemy_when_the_last_one_is_gone()
    {
        using var level = new StoryLevel(
            """
            .@...............
            ###..............
            ###......1.......
            ###..............
            #################
            """,
            lines: """<spawner sign="1" kind="crab" every="1" most="2"/>"""
        );
        Enemy[] Alive() =>
            [.. level.The<EnemySpawner>().korruPool!.activeObjects.Select(static o => o.Get<Enemy>())];
        // With the 0.1 seconds that StoryLevel runs after loading, this makes about 0.9, just
        // short of the first enemy at every="1".
        level.Run(0.8f);
        Assert.Empty(Alive());
        // Four more seconds would be enough for more than two crabs, so it is most="2" that keeps
        // the number down.
        level.Run(4);
        Assert.Equal(2, Alive().Length);
        var first = Alive()[0];
        // Begun just before the death, so that the last assertion can show that the crab's next
        // life does not inherit it.
        first.StartDamageInvincibility();
        first.KillImmediately();
        // The pool brings back the same object, so "first" is also the crab of the next life.
        level.RunUntil(() => !first.isDead);
        Assert.Equal(2, Alive().Length);
        level.Run(1);
        // The floor's upper side is at 1, and the crab's position is 0.45 above it once it has
        // fallen from the spawner's row.
        Assert.Equal(1.45f, first.Position.Y, 0.02f);
        Assert.True(first.slots.physicsObject!.IsOnSurface());
        Assert.False(first.DetermineIfInvincible());
    }

    [Fact]
    public void An_enemy_that_comes_back_flies_away_from_the_blow_each_time()
    {
        using var level = new StoryLevel(
            """
            ......1.......@.
            ................
            ################
            """,
            lines: """<spawner sign="1" kind="crab" every="1" most="1"/>"""
        );
        var crab = level.The<EnemySpawner>().korruPool!.objects[0].Get<Enemy>();
        for (int lives = 0; lives < 2; lives++)
        {
            // A crab that still waits in the pool may not count as dead either, so it must also be
            // active before it can be hit.
            level.RunUntil(() => crab is { isDead: false, Object.ActiveInHierarchy: true });
            crab.Damage(
                1,
                willCauseKnockback: false,
                BattleEnums.DamageType.Regular,
                level.Duzu.slots.collider
            );
            level.Run(0.1f);
            // Duzu is at column 14 and the spawner at 6, so away from the blow means to the left,
            // even with knockback turned off.
            Assert.True(crab.slots.physicsObject!.properties.velocity.X < 0);
        }
    }

    [Fact]
    public void A_button_is_pressed_only_once_however_long_its_text_is_read()
    {
        using var level = new StoryLevel(
            """
            ..@..
            .....
            .....
            ..1..
            #####
            """,
            lines: """<button sign="1" gives="fixed"/>"""
        );
        var talk = DialogueManager.Instance;
        level.RunUntil(() => level.The<AbilityButton>().hasActivated);
        level.Hold(Key.Space); // duzu bounces off the button as high as he can, so its text appears while he is in the air
        level.RunUntil(talk.IsDialogueActive);
        level.LetGo(Key.Space);
        level.Run(4);
        level.Hold(Key.Enter, seconds: 0.1f);
        level.RunUntil(() => !talk.IsDialogueActive());
        level.RunUntil(level.Body.IsOnSurface);
        level.Run(1);
        // He went straight up and comes down over the button again, so a second press would show
        // here as an open text or a changed isJumpFixed.
        Assert.Equal((true, false), (level.The<AbilityToggleButton>().isJumpFixed, talk.IsDialogueActive()));
    }

    [Fact]
    public void On_wings_duzu_stays_below_the_upper_edge_of_the_level()
    {
        using var level = new StoryLevel(
            """
            ..@..
            .....
            .....
            ..1..
            #####
            """,
            lines: """<button sign="1" gives="wings"/>"""
        );
        level.RunUntil(DialogueManager.Instance.IsDialogueActive);
        level.Run(1);
        level.Hold(Key.Enter, seconds: 0.1f);
        level.RunUntil(() => !DialogueManager.Instance.IsDialogueActive());
        level.Hold(Key.W, seconds: 4);
        // The grid has only 5 rows, and StoryLevel fills it up to 15 with empty ones, so the edge
        // is at 15. It is the top of duzu's collider that stops there, not his middle.
        Assert.Equal(
            StoryLevel.LeastHeight,
            EmberWilds.KorruEngine.Box.Of(level.Duzu.slots.collider!).Top,
            0.1f
        );
    }
}
