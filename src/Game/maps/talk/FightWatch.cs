namespace EmberWilds;

/// <summary>Tells whether the player is free to listen.</summary>
public sealed class FightWatch
{
    /// <summary>An enemy who is further away arrives too late to disturb the first words.</summary>
    private const float Near = 5;

    /// <summary>How many seconds without an attack end a fight, so that people begin to speak.</summary>
    private const float BreathSeconds = 0.8f;
    private const float PatienceSeconds = 60;

    /// <summary>How many seconds after the beginning of a fight a talk can still go on.</summary>
    public const float FirstSeconds = 3;

    private readonly List<SpawnArea> _fights = [];
    private float _beganAt,
        _huntedAt = float.NegativeInfinity;

    /// <summary>Whether people who want to talk must wait for the end of a fight.</summary>
    public bool IsOn { get; private set; }
    public bool IsHunted { get; private set; }
    public bool HasJustBegun { get; private set; }

    /// <summary>The boss's hall that has shut behind the player; null until then, and again after a lost fight.</summary>
    public Map_Area_Boss_Service? Hall { get; set; }

    /// <summary>A boss can stand far away in his hall, and the fight goes on all the same.</summary>
    private bool IsBossFought => Hall is { IsFightOn: true, Lair: not null };

    public void Begin(SpawnArea fight)
    {
        if (!_fights.Contains(fight))
            _fights.Add(fight);
    }

    /// <summary>Called once a frame, with the game's clock.</summary>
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
        IsHunted = !isOver;
        bool isPressing = IsHunted && now < _beganAt + PatienceSeconds;
        HasJustBegun = isPressing && now < _beganAt + FirstSeconds;
        IsOn = isPressing || IsBossFought;
    }

    public static bool IsHunting(V_Monster enemy, float within)
    {
        if (!enemy.IsAwake || enemy.StormsShelter || Registry.Hero is not { } hero)
            return false;
        var (from, to) = (enemy.getFootPos(), hero.getFootPos());
        var paths = enemy.World.Paths;
        // A player beside a car may stand where no path leads, so the nearest place with a path counts
        return Vector2.DistanceSquared(from, to) < within * within
            && (enemy.attackType == V_Monster.Ranged || paths.Connects(from, paths.Nearest(to)));
    }
}
