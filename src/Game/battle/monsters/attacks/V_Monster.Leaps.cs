namespace EmberWilds;

// How an ordinary monster of a chapter gets at somebody who keeps away from it
public partial class V_Monster
{
    /// <summary>Null while it doesn't leap.</summary>
    private Leap? _leap;

    /// <summary>Hurts where it lands; null until it has leapt for the first time.</summary>
    private Collider? _landingBox;

    public bool IsOnScreen
    {
        get
        {
            var fromMiddle = Vector2.Abs(Middle.Position - World.Camera.Position);
            return fromMiddle.X < World.Camera.HalfSize.X && fromMiddle.Y < World.Camera.HalfSize.Y;
        }
    }

    private bool IsInAir => _leap?.Landing != null;

    private static bool IsInTrain => Registry.Player.getCurMapId() == MapId.LastSubway;

    /// <summary>The heavier it is, the more ground it strikes; in a train that would be the whole carriage.</summary>
    private float LandingRadius
    {
        get
        {
            const float least = 0.95f,
                most = 1.15f,
                ofWidth = 0.3f,
                usualWidth = 0.5f,
                inTrain = 0.55f;
            if (IsInTrain)
                return inTrain;
            var (low, high) = Figure.Bounds;
            return Math.Clamp(least + ofWidth * (high.X - low.X - usualWidth), least, most);
        }
    }

    /// <summary>False when it has had no turn, or when its target has come within reach meanwhile.</summary>
    private bool BeginLeap()
    {
        if (!_isItsTurnToLeap || TargetMiddle?.Parent is not { } target)
            return false;
        _isItsTurnToLeap = false;
        if (Vector2.Distance(Position, target.Position) < KindProfile!.attack_range)
            return false;
        _leap = Leap.Begin(Clock.Now);
        Act(MonsterState.Attack);
        Figure.Speed = SecondsUntilHit / (_leap.LandsAt - Clock.Now);
        EventSounds.monsterCallPlay(Kind, Object);
        World.Effects.Play("leap_ready", on: Object, seconds: Leap.CrouchSeconds);
        return true;
    }

    private void TickLeap()
    {
        if (_leap is not { } leap)
            return;
        if (!isAttacking || isDead)
        {
            FallOutOfLeap();
            return;
        }
        if (Clock.Now < leap.TakesOffAt)
            return;
        if (leap.Landing == null)
            TakeOff(leap);
        Figure.DrawnAside = new(0, leap.HeightAt(Clock.Now));
    }

    private void FallOutOfLeap()
    {
        const float fallSpeed = 3;
        Figure.DrawnAside = new(0, Math.Max(0, Figure.DrawnAside.Y - fallSpeed * Clock.Delta));
        if (Figure.DrawnAside.Y == 0)
            _leap = null;
    }

    /// <summary>Its body comes down a step before the mark, or it would hide whom it hits.</summary>
    private void TakeOff(Leap leap)
    {
        const float before = 0.35f;
        FaceTarget();
        var mark = MarkOf(leap);
        var goal =
            mark - Bursts.DirectionFromTo(Position, mark) * Math.Min(before, Vector2.Distance(Position, mark));
        if (!World.Paths.IsWalkable(goal))
            goal = mark;
        leap.Landing = mark;
        // In its parent's space, so that it stays on a train that moves meanwhile
        World
            .Tweens.MoveLocal(Object, Object.Parent?.ToLocal(goal) ?? goal, leap.FlightSeconds)
            .Ease(Ease.Linear);
        Warnings.Circle(World, mark, LandingRadius, leap.FlightSeconds);
    }

    private Vector2 MarkOf(Leap leap)
    {
        var target = TargetMiddle!.Parent!;
        var running = target == Registry.Hero.Object ? Registry.Hero.MovingBody.Velocity : default;
        var ground = World.Paths;
        var mark = ground.LastWalkable(target.Position, leap.Aim(Position, target.Position, running));
        return ground.BlockedLength(Position, mark) > Leap.WidestObstacle
            ? ground.LastWalkable(Position, mark) // its target has gone behind something meanwhile
            : mark;
    }

    /// <summary>Called by the blow of "attack", which comes as it lands.</summary>
    private void Land(Vector2 mark)
    {
        _landingBox ??= nearWeaponBox!.Object.Add(new Collider { Layer = nearWeaponBox.Layer });
        Warnings.Cover(_landingBox, mark, LandingRadius);
        _landingBox.Enabled = true;
        _weaponCloses = Clock.Now + BlowSeconds;
        World.Effects.Play("swing_land", mark, scale: LandingRadius);
        _leap = null;
        Figure.DrawnAside = default;
    }
}
