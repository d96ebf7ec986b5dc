using Way = EmberWilds.AssaultWay;

namespace EmberWilds;

/// <summary>An assault: the attack of a monster on somebody who keeps away from it.</summary>
/// <param name="TurnAt">Game time at which it was the monster's turn to attack.</param>
/// <param name="IsWide">Whether the mark on the ground is wide.</param>
/// <param name="Size">The factor for the size of the struck ground.</param>
public sealed record Assault(Way Way, float TurnAt, bool IsWide, float Size = 1)
{
    /// <summary>How far away a standing target must be for an assault, in world units.</summary>
    public const float Nearest = 1.1f,
        NearestOfRunner = 0.5f;

    /// <summary>
    /// The furthest distance to the target at which an ordinary monster begins an assault, in world units. A faster
    /// player is attacked from further away.
    /// </summary>
    public const float Furthest = 2.9f;

    /// <summary>The widest obstacle that a monster leaps over, in world units.</summary>
    public const float WidestObstacle = 0.9f;

    private const float LongestWay = 3.6f;

    /// <summary>Seconds until the monster leaves the ground, runs or throws.</summary>
    public float ReadySeconds =>
        Way switch
        {
            Way.Pound => 0.7f,
            Way.Throw => 0.45f,
            Way.Leap when !IsWide => 0.65f,
            Way.Rush when !IsWide => 1,
            _ => 0.8f,
        };

    /// <summary>How long the mark is seen before the assault hurts.</summary>
    public float MarkSeconds =>
        Way switch
        {
            Way.Pound => 1.15f,
            Way.Leap => IsWide ? 1.15f : 0.85f,
            Way.Throw => 0.85f,
            Way.Rush when !IsWide => 1,
            _ => 0.8f,
        };

    /// <summary>Seconds for which the monster is in the air or runs, or its missile flies.</summary>
    public float WaySeconds =>
        Way switch
        {
            Way.Pound => 0.5f,
            Way.Rush or Way.Ambush => 0.3f,
            Way.Throw => 0.6f,
            _ => 0.4f,
        };

    private float Height =>
        Way switch
        {
            Way.Pound => 0.8f,
            Way.Leap => 0.45f,
            _ => 0,
        };

    /// <summary>Whether the monster runs straight on, and hurts whoever is in its way.</summary>
    public bool IsRun => Way is Way.Rush or Way.Ambush;

    /// <summary>True while the monster still lies in wait.</summary>
    public bool LiesInWait { get; private set; } = Way == Way.Ambush;

    private float BeginsAt { get; set; } = TurnAt;

    public float LeavesAt => BeginsAt + ReadySeconds;

    /// <summary>Game time from which the assault hurts.</summary>
    public float HurtsAt => IsRun ? LeavesAt : LeavesAt + WaySeconds;

    /// <summary>Game time at which the assault usually hits: a run reaches its target after about half of its way.</summary>
    public float HitsAt => IsRun ? HurtsAt + WaySeconds / 2 : HurtsAt;

    public float MarksAt => HurtsAt - MarkSeconds;

    /// <summary>Game time of the blow in the monster's clip.</summary>
    public float StrikesAt => Way == Way.Throw ? LeavesAt : HurtsAt;

    /// <summary>Where the assault will hurt; null until the monster has marked the place.</summary>
    public Vector2? Mark { get; set; }

    public bool HasLeft { get; set; }

    /// <summary>Decides whether the monster still lies in wait.</summary>
    public void Wait(float now, bool preyStrikes)
    {
        const float least = 0.5f,
            most = 2;
        LiesInWait = now < TurnAt + (preyStrikes ? least : most);
        BeginsAt = now;
    }

    public void HoldBack(float seconds) => BeginsAt += seconds;

    /// <summary>Shortens a way that is longer than the monster can go.</summary>
    public static Vector2 WithinWay(Vector2 from, Vector2 to)
    {
        var way = to - from;
        float length = way.Length();
        return length > LongestWay ? from + way * (LongestWay / length) : to;
    }

    /// <summary>How high the monster is above the ground.</summary>
    public float HeightAt(float now)
    {
        float share = Math.Clamp((now - LeavesAt) / WaySeconds, 0, 1);
        return Height * 4 * share * (1 - share);
    }
}
