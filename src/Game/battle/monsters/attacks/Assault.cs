using Way = EmberWilds.AssaultWay;

namespace EmberWilds;

/// <summary>A monster's way to somebody who keeps away from it: it gets ready, marks the ground, and comes.</summary>
/// <param name="TurnAt">Game time at which it had its turn.</param>
/// <param name="IsWide">Its mark is too wide to get off it as fast as off those of the first hours.</param>
public sealed record Assault(Way Way, float TurnAt, bool IsWide)
{
    /// <summary>It begins only when its target is at least so far away. Who runs past it is out of a blow's reach before that lands.</summary>
    public const float Nearest = 1.1f,
        NearestOfRunner = 0.5f;

    /// <summary>It begins only when its target is no further away.</summary>
    public const float Furthest = 2.9f;

    /// <summary>It leaps over a car, but not over a house.</summary>
    public const float WidestObstacle = 0.9f;

    private const float LongestWay = 3.6f;

    /// <summary>Until it leaves the ground, runs or throws.</summary>
    public float ReadySeconds =>
        Way switch
        {
            Way.Pound => 0.7f,
            Way.Throw => 0.45f,
            Way.Leap when !IsWide => 0.65f,
            Way.Rush when !IsWide => 1,
            _ => 0.8f,
        };

    /// <summary>How long its mark is seen before it hurts. Who sees it has time to end a swing, and to run out.</summary>
    public float MarkSeconds =>
        Way switch
        {
            Way.Pound => 1.15f,
            Way.Leap => IsWide ? 1.15f : 0.85f,
            Way.Throw => 0.85f,
            Way.Rush when !IsWide => 1,
            _ => 0.8f,
        };

    /// <summary>In the air, or on its run.</summary>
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

    /// <summary>It runs straight on, and hurts whoever is in its way.</summary>
    public bool IsRun => Way is Way.Rush or Way.Ambush;

    /// <summary>It gets ready only when this is over.</summary>
    public bool LiesInWait { get; private set; } = Way == Way.Ambush;

    private float BeginsAt { get; set; } = TurnAt;

    public float LeavesAt => BeginsAt + ReadySeconds;

    /// <summary>What runs down a lane hurts from its first step, everything else where it comes down.</summary>
    public float HurtsAt => IsRun ? LeavesAt : LeavesAt + WaySeconds;

    public float MarksAt => HurtsAt - MarkSeconds;

    /// <summary>The moment of the blow in its clip: a throw leaves the hand then.</summary>
    public float StrikesAt => Way == Way.Throw ? LeavesAt : HurtsAt;

    /// <summary>Where it will hurt; null until it has marked the place.</summary>
    public Vector2? Mark { get; set; }

    public bool HasLeft { get; set; }

    /// <summary>It lets its prey strike first, but not wait for ever; and it is seen before it stirs.</summary>
    public void Wait(float now, bool preyStrikes)
    {
        const float least = 0.5f,
            most = 2;
        LiesInWait = now < TurnAt + (preyStrikes ? least : most);
        BeginsAt = now;
    }

    /// <summary>No longer than it can go.</summary>
    public static Vector2 WithinWay(Vector2 from, Vector2 to)
    {
        var way = to - from;
        float length = way.Length();
        return length > LongestWay ? from + way * (LongestWay / length) : to;
    }

    /// <summary>Above the ground.</summary>
    public float HeightAt(float now)
    {
        float share = Math.Clamp((now - LeavesAt) / WaySeconds, 0, 1);
        return Height * 4 * share * (1 - share); // highest half way
    }
}
