using System.Numerics;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;

namespace Play;

internal abstract class Goal(string name, Vector2 cell)
{
    public string Name => $"{name} at {cell.X:0} {cell.Y:0}";
    public Vector2 Cell => cell;

    /// <summary>The distance in a straight line to a goal that moves; null for goals that stay in their cell.</summary>
    public virtual float? Away(Vector2 place) => null;

    public abstract bool IsMet(KorruActor duzu);

    protected static Vector2 CellOf(Vector2 place) => new(MathF.Floor(place.X), MathF.Floor(place.Y));
}

internal sealed class BoltGoal(ScorePowerup bolt) : Goal("the bolt", CellOf(bolt.Position))
{
    public override bool IsMet(KorruActor duzu) => !bolt.Exists || !bolt.slots.collider!.Enabled;
}

/// <summary>A flag that the run has to touch, so that another run can begin there.</summary>
internal sealed class FlagGoal(Checkpoint flag) : Goal("the flag", CellOf(flag.Position))
{
    public override bool IsMet(KorruActor duzu) => flag.hasBeenActivated;
}

/// <summary>One of the hits that a boss needs.</summary>
internal sealed class HitGoal(Enemy boss, int healthAfter) : Goal("the boss", CellOf(boss.Position))
{
    private const float Above = 2,
        Far = 8;

    public override float? Away(Vector2 place) =>
        boss.DetermineIfInvincible()
            ? Far
            : MathF.Min(Far, (place - boss.Position - new Vector2(0, Above)).Length());

    public override bool IsMet(KorruActor duzu) => !boss.Exists || boss.hp!.current <= healthAfter;
}

internal sealed class CellGoal(Vector2 cell) : Goal("the route's stop", cell)
{
    public override bool IsMet(KorruActor duzu)
    {
        var box = Box.Of(duzu.slots.collider!);
        return box.Left < Cell.X + 1 && box.Right > Cell.X && box.Bottom < Cell.Y + 1 && box.Top > Cell.Y;
    }
}

/// <summary>A switch or a button that must be pressed.</summary>
internal sealed class PressGoal(KorruActor button, Func<bool> isPressed)
    : Goal("the button", CellOf(button.Position))
{
    public override bool IsMet(KorruActor duzu) => isPressed();

    public static PressGoal? At(Vector2 cell, LevelStage stage) =>
        stage
            .AllOf<SwitchButton>()
            .Select(static button => new PressGoal(button, () => button.hasActivated))
            .Concat(
                stage
                    .AllOf<AbilityButton>()
                    .Select(static button => new PressGoal(button, () => button.hasActivated))
            )
            .FirstOrDefault(goal => goal.Cell == cell);
}

internal sealed class ExitGoal(SceneLoader exit) : Goal("the letter box", CellOf(exit.Position))
{
    public override bool IsMet(KorruActor duzu) => exit.hasTriggeredLoad;
}

/// <summary>Keystrokes for a part of the level that the search can't solve.</summary>
internal sealed class KeysGoal(IReadOnlyList<Hold> keys) : Goal("the keys by hand", cell: default)
{
    public IReadOnlyList<Hold> Keys => keys;

    public override bool IsMet(KorruActor duzu) => false;
}
