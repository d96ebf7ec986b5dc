namespace EmberWilds.SpaceShooter;

/// <summary>The boss of the third stage, a white glove.</summary>
public sealed class AttackBoss_3 : BobbingBoss
{
    public sealed class Animation
    {
        public List<string> sprites = [];

        /// <summary>How many pictures are shown in a second.</summary>
        public float speed = 1;
    }

    private enum Phase
    {
        Idle,
        Clench,
        Punch,
        Return,
        Open,
    }

    private const float LeastSpeed = 1;

    /// <summary>A speed that is added on the boss's way back, in units a second.</summary>
    private const float ReturnsFasterBy = 1;

    public int rotations = 5;

    /// <summary>How much speed the punch gains in each second, in units a second.</summary>
    public float punchingPower = 25;
    public Animation idle = new(),
        clench = new(),
        attack = new(),
        open = new();

    public float frame;
    public Sprite? spriteRenderer;

    private int _rotations;
    private Phase _state;
    private float _speed;
    private Playing _lane;

    protected override void Start()
    {
        base.Start();
        spriteRenderer ??= Object.FindBelow<Sprite>();
    }

    protected override void Update()
    {
        if (isDead)
            _lane.Cancel();
        if (!canMove || Field.isPause)
            return;
        if (_state == Phase.Idle && PlayToEnd(idle) && ++_rotations >= rotations)
        {
            (_rotations, _state) = (0, Phase.Clench);
            WarnOfPunch();
        }
        if (_state == Phase.Clench && PlayToEnd(clench))
            _state = Phase.Punch;
        if (_state == Phase.Punch)
            Punch();
        if (_state == Phase.Return)
            Return();
        if (_state == Phase.Open && PlayToEnd(open))
            _state = Phase.Idle;
        if (_state is Phase.Punch or Phase.Return)
        {
            bulletSpawner?.StopShotRoutine();
            return;
        }
        bulletSpawner?.StartShotRoutine();
        Bob();
    }

    /// <summary>Marks the lane that the fist will cross. The mark goes up and down with the boss until he punches.</summary>
    private void WarnOfPunch()
    {
        const float laneWidth = 1.9f,
            toTheLeft = 180;
        _lane = World.Effects.Play(
            "danger_lane_10",
            on: Object,
            angle: toTheLeft,
            scale: laneWidth,
            seconds: clench.sprites.Count / clench.speed,
            important: true
        );
    }

    /// <summary>Shows the next picture of an animation.</summary>
    private bool PlayToEnd(Animation animation)
    {
        int last = animation.sprites.Count - 1;
        if (spriteRenderer != null && last >= 0)
            spriteRenderer.Art = animation.sprites[Math.Clamp((int)MathF.Round(frame), 0, last)];
        frame += animation.speed * Clock.Delta;
        if (frame < last)
            return false;
        frame = 0;
        return true;
    }

    private void Punch()
    {
        if (Position.X <= Field.LeftCollider.Position.X)
        {
            _state = Phase.Return;
            return;
        }
        _speed += punchingPower * Clock.Delta;
        Object.LocalPosition -= new Vector2(_speed * Clock.Delta, 0);
        PlayToEnd(attack);
    }

    private void Return()
    {
        if (Position.X >= PostX)
        {
            (frame, _state) = (0, Phase.Open);
            return;
        }
        _speed = MathF.Max(_speed - punchingPower * Clock.Delta, LeastSpeed);
        Object.LocalPosition += new Vector2((_speed + ReturnsFasterBy) * Clock.Delta, 0);
        PlayToEnd(attack);
    }
}
