namespace EmberWilds;

/// <summary>
/// Tells whether the hero has an ear for others. Whoever wants to talk to him waits until no enemy is after him,
/// but not for ever: some enemies don't give up, and some waves have no end.
/// </summary>
public sealed class FightWatch
{
    /// <summary>Who is further away comes too late to disturb the first words.</summary>
    private const float Near = 5;

    /// <summary>Between the last enemy and the first word, and between two waves.</summary>
    private const float BreathSeconds = 0.8f;
    private const float PatienceSeconds = 60;

    /// <summary>So long after a fight has begun a talk that is under way may still go on.</summary>
    public const float FirstSeconds = 3;

    private readonly List<SpawnArea> _fights = [];
    private float _beganAt,
        _huntedAt = float.NegativeInfinity;

    /// <summary>The player fights: whoever wants to talk waits.</summary>
    public bool IsOn { get; private set; }

    /// <summary>So short a time that the talk under way may still go on.</summary>
    public bool HasJustBegun { get; private set; }

    /// <summary>Its next wave comes at once when this one is dead.</summary>
    public void Begin(SpawnArea fight)
    {
        if (!_fights.Contains(fight))
            _fights.Add(fight);
    }

    /// <summary>Once a frame, by the game's clock.</summary>
    public void GoOn(float now)
    {
        _fights.RemoveAll(static fight => !fight.IsBeingFought);
        bool isHunted =
            Registry.Monsters.Exists(static enemy => IsHunting(enemy, Near))
            || _fights.Exists(static fight => fight.BringsMore);
        bool isOver = now > _huntedAt + BreathSeconds;
        if (isHunted)
        {
            if (isOver)
                _beganAt = now;
            (_huntedAt, isOver) = (now, false);
        }
        IsOn = !isOver && now < _beganAt + PatienceSeconds;
        HasJustBegun = IsOn && now < _beganAt + FirstSeconds;
    }

    /// <summary>This enemy goes for the player, and is no further away than that.</summary>
    public static bool IsHunting(V_Monster enemy, float within)
    {
        if (!enemy.IsAwake || enemy.StormsShelter || Registry.Hero is not { } hero)
            return false;
        var (from, to) = (enemy.getFootPos(), hero.getFootPos());
        var paths = enemy.World.Paths;
        return Vector2.DistanceSquared(from, to) < within * within
            && (enemy.attackType == V_Monster.Ranged || paths.Connects(from, paths.Nearest(to))); // beside a car nobody else can stand
    }
}
