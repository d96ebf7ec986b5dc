/*
 * Sets up small levels in which duzu meets one crab, and tries out single actions, branches,
 * sequences and switch actions there. Three of the tests are tables whose rows pair a thing to try
 * with the result expected of it. Rows that change the level carry a factory, because the
 * component must be added to objects of the level built for that row, whereas the branches only
 * ask questions and share one level. The last test lets time pass to see when a mind moves from
 * one sequence to another.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds.Tests;

/// <summary>Tests abilities of switches and of enemies' minds (their AI routines) that the adventure's own levels don't need.</summary>
public sealed class MindTests
{
    /// <summary>
    /// Duzu is in column 2 and the crab in column 10, and the distance rows rely on these eight
    /// cells. The caller has to dispose the level.
    /// </summary>
    private static StoryLevel Meeting() =>
        new(
            """
            ..@.......c.......
            ##################
            """
        );

    /// <summary>
    /// The slot is read anew at each call, so this returns the present routine even after a switch
    /// has set another.
    /// </summary>
    private static KorruAIRoutine MindOf(Enemy crab) => crab.slots.aiRoutine!;

    /// <summary>
    /// The expected values follow from the start: the crab looks left, so a toggle turns it right
    /// and a relative speed of 5 becomes -5.
    /// </summary>
    [Fact]
    public void Each_action_of_an_enemys_mind_has_its_effect_and_ends()
    {
        (Func<KorruAIAction> Make, Func<StoryLevel, Enemy, bool> HasWorked)[] table =
        [
            (
                () => new FaceDirectionAction { toggleType = FaceDirectionAction.FacingType.Toggle },
                (_, crab) => crab.slots.controller!.direction.horizontal == Direction.Horizontal.Right
            ),
            (
                () =>
                    new ChangePhysicsAction
                    {
                        setMovementSettings = new()
                        {
                            changeSetMovement = true,
                            changeVelocityX = true,
                            velocityX = 5,
                            useRelativeX = true,
                        },
                    },
                (_, crab) => crab.slots.physicsObject!.properties.velocity.X == -5
            ),
            (
                () =>
                    new EnergyAction
                    {
                        valueType = EnergyAction.ValueType.Subtract,
                        amount = 1,
                        targetType = KorruAIAction.TargetType.Player,
                    },
                (level, _) => level.Duzu.hp!.current == 2
            ),
            (
                () => new EnergyAction { valueType = EnergyAction.ValueType.SetToZero },
                (_, crab) => crab.isDead
            ),
            (
                () => new AudioAction { musicType = AudioAction.MusicType.SetMusicVolume, volume = 0.3f },
                (_, _) => KorruSoundManager.Instance.volume == 0.3f
            ),
            (
                () =>
                    new SystemAction
                    {
                        systemType = SystemAction.SystemType.EnablePlayerControl,
                        enableType = SystemAction.EnableType.Disable,
                    },
                (level, _) => !level.Duzu.slots.input!.isEnabled
            ),
        ];
        // One row kills the crab and another takes control away from the player, so a shared level
        // would spoil the rows after them.
        foreach (var (make, hasWorked) in table)
        {
            using var level = Meeting();
            var crab = level.The<Enemy>();
            var mind = MindOf(crab);
            var action = mind.Object.Add(make());
            // The loop is limited because an endless one would start the action again, and
            // currentAction would not become null.
            var sequence = mind.Object.Add(
                new KorruAISequence
                {
                    actions =
                    [
                        mind.Object.Add(
                            new KorruAIActionConditionalSet { actions = [new() { action = action }] }
                        ),
                    ],
                    loop = KorruAISequence.Loop.Limited,
                }
            );
            // The level isn't run between this call and the checks, so the action has to work and
            // finish within it.
            sequence.Begin();
            Assert.True(hasWorked(level, crab), $"{action.GetActionType()} did nothing");
            // The row that sets the energy to zero kills the crab, and then the sequence needn't
            // have ended.
            Assert.True(crab.isDead || sequence.currentAction == null, $"{action.GetActionType()} didn't end");
        }
    }

    [Fact]
    public void Each_condition_in_an_enemys_mind_is_answered_rightly()
    {
        // Chances of 0 and 100 are used because only they give a certain answer. The last row
        // measures along Y alone, where the eight cells between the two don't count.
        using var level = Meeting();
        var mind = MindOf(level.The<Enemy>());
        // These answers are for a crab that stands on the floor, looks left, is unhurt, and is eight cells away from duzu
        (KorruAIBranch Branch, bool Holds)[] table =
        [
            (new FacingDirectionBranch { direction = Direction.Horizontal.Left }, true),
            (new FacingDirectionBranch { direction = Direction.Horizontal.Right }, false),
            (new FacingTargetBranch(), true),
            (new TargetFacingBranch(), true),
            (new HPBranch { hpPercentage = 0.5f }, false),
            (new HPBranch { hpType = HPHelpers.HPType.Amount, hpThreshold = 1 }, true),
            (new PhysicsBranch { type = CollisionSide.Floor }, true),
            (new PhysicsBranch { type = CollisionSide.EitherWall }, false),
            (new RandomBranch { chance = 0 }, false),
            (new RandomBranch { chance = 100 }, true),
            (new DistanceBranch { distance = new(3), distanceOperator = DistanceOperator.OutOf }, true),
            (new DistanceBranch { distance = new(3), useDimensions = UseDimensions.Y }, true),
        ];
        foreach (var (branch, holds) in table)
            Assert.True(
                mind.Object.Add(branch).Determine(mind) == holds,
                $"{branch.GetBranchType()} isn't {holds}"
            );
    }

    [Fact]
    public void Each_action_of_a_switch_changes_the_player_or_the_enemy_that_it_names()
    {
        (Func<WorldAction> Make, Func<StoryLevel, bool> HasWorked)[] table =
        [
            (
                () => new ToggleAbilityWorldAction { abilityType = AbilityType.Jump },
                level => !level.Duzu.slots.controller!.Object.Get<JumpState>().isEnabled
            ),
            (
                () => new ToggleAttackWorldAction { attackName = "Melee", willEnableAttack = true },
                level => level.Duzu.Object.Child("Attacks/Melee")!.Get<Attack>().isEnabled
            ),
            (
                () => new SetKorruControllerWorldAction { controllerName = "water" },
                level => level.Duzu.slots.controller!.Object.Name == "water"
            ),
            (
                () =>
                    new SetAIRoutineWorldAction
                    {
                        aiRoutineName = "mind",
                        findTargetData = new()
                        {
                            targetType = FindTargetData.TargetType.Name,
                            targetName = "crab",
                        },
                    },
                level => MindOf(level.The<Enemy>()).isEnabled
            ),
        ];
        foreach (var (make, hasWorked) in table)
        {
            using var level = Meeting();
            // The row that sets a routine by name needs a mind that is off, or the check before
            // the trigger would fail.
            MindOf(level.The<Enemy>()).Disable();
            var action = level.The<Enemy>().Object.Parent!.Add(make());
            // The effect must be absent at first, or the check after the trigger would prove
            // nothing.
            Assert.False(hasWorked(level));
            action.TriggerEffect();
            Assert.True(hasWorked(level), $"{action.GetEffectType()} did nothing");
        }
    }

    [Fact]
    public void A_sequence_can_repeat_a_fixed_number_of_times_and_an_endless_one_does_not_hang_the_game()
    {
        using var level = Meeting();
        var mind = MindOf(level.The<Enemy>());
        // The wait isn't listed in the sequence's actions. Only the object that they share ties
        // them together, so the wait is already there when the sequence is added.
        KorruAISequence Make(KorruAISequence sequence, float seconds)
        {
            var place = level.World.Scenes.Make("sequence");
            place.Add(new WaitAction { seconds = seconds });
            sequence.aiRoutine = mind;
            return place.Add(sequence);
        }
        // With a wait of 0 seconds, an endless loop that took all its turns within one frame would
        // keep the second Run below from returning.
        var last = Make(new() { loop = KorruAISequence.Loop.Forever }, seconds: 0);
        var first = Make(
            new()
            {
                loop = KorruAISequence.Loop.Limited,
                numberOfLoops = 3,
                playSequenceOnAllLoopsComplete = true,
                loopCompleteSequence = last,
            },
            seconds: 0.5f
        );
        mind.ChangeSequence(first);
        // Turns of 0.5 seconds end at 0.5, 1.0 and 1.5, so at 1.4 two are complete and the third
        // is under way.
        level.Run(1.4f);
        Assert.Equal((first, 2), (mind.aiSequence, first.currentLoop));
        // At 1.7 seconds the third turn is over as well.
        level.Run(0.3f);
        Assert.Equal((last, false), (mind.aiSequence, first.isPlaying));
    }
}
