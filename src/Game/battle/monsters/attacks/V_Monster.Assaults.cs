using Way = EmberWilds.AssaultWay;

namespace EmberWilds;

// How a monster attacks somebody who keeps away from it
public partial class V_Monster
{
    /// <summary>The way in which the monster makes an assault.</summary>
    public Way assault;

    private const int LastOfFirstChapters = 2;

    /// <summary>The monster's present assault; null while it makes none.</summary>
    private Assault? _assault;

    /// <summary>The collider that hurts where an assault lands or runs; null until the monster's first assault.</summary>
    private Collider? _landingBox;

    /// <summary>The way of the monster's present assault; null while it makes none.</summary>
    public Way? ComesBy => _assault?.Way;

    public bool IsOnScreen
    {
        get
        {
            var fromMiddle = Vector2.Abs(Middle.Position - World.Camera.Position);
            return fromMiddle.X < World.Camera.HalfSize.X && fromMiddle.Y < World.Camera.HalfSize.Y;
        }
    }

    /// <summary>Whether the screen shows about half of the monster or more.</summary>
    public bool IsHalfOnScreen
    {
        get
        {
            var (low, high) = Figure.Bounds;
            var quarter = (high - low) / 4;
            var nearest = Vector2.Clamp(World.Camera.Position, low + quarter, high - quarter);
            var fromMiddle = Vector2.Abs(nearest - World.Camera.Position);
            return fromMiddle.X < World.Camera.HalfSize.X && fromMiddle.Y < World.Camera.HalfSize.Y;
        }
    }

    /// <summary>Whether the monster is well inside the screen.</summary>
    public bool IsPlainlySeen
    {
        get
        {
            const float freeShare = 0.85f;
            var camera = World.Camera;
            return ((Middle.Position - camera.Position) / camera.HalfSize).Length() < freeShare;
        }
    }

    /// <summary>True while the monster is in the air or on its run, where nothing stops it.</summary>
    private bool IsOnItsWay => _assault is { HasLeft: true, Way: not Way.Throw };

    private static bool IsInTrain => Registry.Player.getCurMapId() == MapId.LastSubway;

    /// <summary>Whether the player is past the first chapters, in which marks on the ground are small.</summary>
    private static bool IsPastFirstChapters =>
        Registry.Player.getCurDifficult() > Difficulty.Normal
        || Registry.Player.getCurMapId() > LastOfFirstChapters;

    /// <summary>Whether a pound also strikes a hero who backs away only when the monster comes.</summary>
    private bool PoundsWide => Kind == Monster_All_Pb.world_boss_1;

    /// <summary>The radius of the ground that an assault strikes, in world units.</summary>
    private float RadiusOf(Assault assault) => assault.Size * UsualRadiusOf(assault.Way);

    private float UsualRadiusOf(Way way)
    {
        const float least = 0.95f,
            most = 1.15f,
            ofWidth = 0.3f,
            usualWidth = 0.5f,
            wider = 0.35f,
            ofPound = 1.85f,
            ofWidePound = 2.4f,
            ofThrow = 0.9f,
            inTrain = 0.55f;
        if (IsInTrain)
            return inTrain;
        if (way != Way.Leap)
            return way != Way.Pound ? ofThrow
                : PoundsWide ? ofWidePound
                : ofPound;
        var (low, high) = Figure.Bounds;
        return Math.Clamp(least + ofWidth * (high.X - low.X - usualWidth), least, most)
            + (IsPastFirstChapters ? wider : 0);
    }

    /// <summary>The width of the lane in which a run hurts, in world units.</summary>
    private static float RunWidthOf(Way way)
    {
        const float withWeapon = 1.8f,
            usual = 1.4f,
            least = 0.85f;
        return IsInTrain || !IsPastFirstChapters ? least
            : way == Way.Ambush ? withWeapon
            : usual;
    }

    /// <summary>Begins the monster's assault.</summary>
    private bool BeginAssault()
    {
        if (!_isItsTurn || TargetMiddle?.Parent is not { } target)
            return false;
        _isItsTurn = false;
        if (
            Registry.Hero.Running == default
            && Vector2.Distance(Position, target.Position) < KindProfile!.attack_range
        )
            return false;
        _assault = new(
            WayTo(target.Position),
            Clock.Now,
            IsWide: IsPastFirstChapters && !IsInTrain,
            LastingSpeed
        );
        EventSounds.monsterCallPlay(Kind, Object);
        if (_assault.LiesInWait)
            BeginToLurk();
        else
            GetReady(_assault);
        return true;
    }

    private void GetReady(Assault assault)
    {
        float heldBack = SecondsToHoldBack(assault.HitsAt - Clock.Now);
        assault.HoldBack(heldBack);
        Act(MonsterState.Attack);
        Figure.Speed = BlowAt / (assault.StrikesAt - Clock.Now);
        World.Effects.Play("leap_ready", on: Object, seconds: assault.ReadySeconds + heldBack);
    }

    private void BeginToLurk()
    {
        Act(MonsterState.Lurk);
        Warnings.Sound(Warnings.Ambush, Object);
        _skillSign = World.Effects.Play("lies_in_wait", on: Object);
    }

    private void LieInWait(Assault assault)
    {
        FaceTarget();
        assault.Wait(Clock.Now, Registry.Hero.IsStriking);
        if (assault.LiesInWait)
            return;
        _skillSign.Cancel();
        GetReady(assault);
    }

    /// <summary>Seconds from the start of the attack clip to its blow.</summary>
    private float BlowAt =>
        Figure.SecondsUntil(nameof(enableNearAttackBox))
        ?? Figure.SecondsUntil(nameof(enableShootAttack))
        ?? 0;

    /// <summary>Prepares the damage of an elite's or a boss's assault.</summary>
    private void ReadyBlowOfAssault()
    {
        const float usualShare = 0.08f;
        AttackDamage = DamageUtil.clacMonsterAtkPlayerBySkill(
            this,
            healthShare: isBigBoss() ? ShareOfPresentAttack ?? usualShare : usualShare
        );
        AttackDamage.IsAttackBegun = true;
    }

    /// <summary>Returns <see cref="assault"/>, or another way where that one isn't allowed.</summary>
    private Way WayTo(Vector2 target) =>
        assault switch
        {
            Way.Ambush when IsBossOrElite() || !IsPastFirstChapters => Way.Rush,
            Way.Throw when !MayThrowAt(target) => Way.Leap,
            _ => assault,
        };

    private void TickAssault()
    {
        if (_assault is not { } assault)
            return;
        if (!isAttacking || isDead)
        {
            FallDown();
            return;
        }
        if (assault.LiesInWait)
        {
            LieInWait(assault);
            return;
        }
        if (assault.Mark == null && Clock.Now >= assault.MarksAt)
        {
            if (!HeroCanRun)
            {
                LetHimBe();
                return;
            }
            MarkGround(assault);
        }
        if (assault.Mark is { } mark)
            WarnHero(assault, mark);
        if (Clock.Now < assault.LeavesAt)
            return;
        if (!assault.HasLeft)
            Leave(assault);
        Figure.DrawnAside = new(0, assault.HeightAt(Clock.Now));
    }

    /// <summary>Ends the assault without a blow.</summary>
    private void LetHimBe()
    {
        isAttacking = false;
        Act(MonsterState.Idle);
    }

    private void FallDown()
    {
        const float fallSpeed = 3;
        Figure.DrawnAside = new(0, Math.Max(0, Figure.DrawnAside.Y - fallSpeed * Clock.Delta));
        if (Figure.DrawnAside.Y == 0)
            _assault = null;
    }

    private void MarkGround(Assault assault)
    {
        const float beyondTarget = 1;
        FaceTarget();
        var mark = PlaceToMark(assault);
        if (assault.IsRun)
        {
            mark = Beyond(mark, beyondTarget);
            _warning = Warnings.Run(
                Object,
                mark,
                RunWidthOf(assault.Way),
                assault.MarkSeconds,
                isHeard: false
            );
            if (assault.Way == Way.Ambush)
                _skillSign = World.Effects.Play(
                    "ambush_line",
                    Position,
                    target: mark,
                    seconds: assault.MarkSeconds,
                    important: true
                );
        }
        else
            _warning = Warnings.Circle(Object, mark, RadiusOf(assault), assault.MarkSeconds, isHeard: false);
        assault.Mark = mark;
    }

    /// <summary>Sounds a warning if the assault will hit the hero on his present way, at most once a second.</summary>
    private void WarnHero(Assault assault, Vector2 mark)
    {
        const float secondsToGetAway = 0.7f,
            secondsApart = 1;
        var hero = Registry.Hero;
        float secondsLeft = assault.HurtsAt - Clock.Now;
        if (secondsLeft is < 0 or > secondsToGetAway || Clock.Now < hero.LastWarnedOfAssaultAt + secondsApart)
            return;
        var feet = hero.getFootPos() + hero.Running * secondsLeft;
        bool hits = assault.IsRun
            ? Warnings.IsInLane(feet, Position, mark, RunWidthOf(assault.Way))
            : Warnings.IsInCircle(feet, mark, RadiusOf(assault));
        if (!hits)
            return;
        hero.LastWarnedOfAssaultAt = Clock.Now;
        Warnings.Sound(Warnings.Leap, Object);
    }

    /// <summary>Chooses where the assault will hurt.</summary>
    private Vector2 PlaceToMark(Assault assault)
    {
        const float leadOfFirst = 0.35f;
        var target = TargetMiddle!.Parent!;
        var hero = Registry.Hero;
        var aim = target.Position;
        bool comesToMiddle = assault.Way switch
        {
            Way.Pound => !PoundsWide || hero.Running != default,
            Way.Ambush => true,
            Way.Rush => !_goesSecond && IsPastFirstChapters,
            Way.Leap => !_goesSecond,
            _ => false,
        };
        comesToMiddle &= !assault.IsRun || Vector2.Distance(Position, hero.RunsAbout) > Assault.Nearest;
        if (target == hero.Object)
            aim = comesToMiddle
                ? hero.RunsAbout
                : aim + hero.Running * assault.MarkSeconds * (_goesSecond ? 1 : leadOfFirst);
        if (assault.IsRun && Vector2.Dot(aim - Position, target.Position - Position) <= 0)
            aim = target.Position;
        var ground = World.Paths;
        var mark = ground.LastWalkable(target.Position, Assault.WithinWay(Position, aim));
        return assault.IsRun || ground.BlockedLength(Position, mark) > Assault.WidestObstacle
            ? ground.LastWalkable(Position, mark)
            : mark;
    }

    /// <summary>Starts the leap or the run of an assault.</summary>
    private void Leave(Assault assault)
    {
        const float before = 0.35f;
        assault.HasLeft = true;
        var goal = assault.Mark!.Value;
        if (assault.Way == Way.Throw)
            return;
        if (!assault.IsRun)
        {
            var stepBefore =
                goal
                - Bursts.DirectionFromTo(Position, goal) * Math.Min(before, Vector2.Distance(Position, goal));
            if (World.Paths.IsWalkable(stepBefore))
                goal = stepBefore;
        }
        // Moves in the parent's space, so that the monster stays on a train that moves meanwhile
        World
            .Tweens.MoveLocal(Object, Object.Parent?.ToLocal(goal) ?? goal, assault.WaySeconds)
            .Ease(Ease.Linear);
    }

    /// <summary>Carries out the blow of an assault: the monster lands, runs or throws.</summary>
    private void StrikeFromAfar(Assault assault, Vector2 mark)
    {
        _landingBox ??= nearWeaponBox!.Object.Add(
            new Collider { Layer = nearWeaponBox.Layer, Enabled = false }
        );
        nearWeaponBox!.Object.Get<boss_skill_one_ball>().Damage = PreparedDamage;
        switch (assault.Way)
        {
            case Way.Throw:
                Throw(mark, assault);
                _assault = null;
                break;
            case Way.Rush:
            case Way.Ambush:
                _landingBox.Radius = RunWidthOf(assault.Way) / 2 / initScale;
                _landingBox.Offset = default;
                Warnings.FitToLane(_landingBox, initScale);
                _landingBox.Enabled = true;
                _weaponCloses = Clock.Now + assault.WaySeconds;
                Registry.Hero.Threats.Watch(this, _landingBox.Object, assault.WaySeconds);
                break;
            default:
                StrikeGround(mark, assault);
                EmptyHand(false);
                _assault = null;
                Figure.DrawnAside = default;
                break;
        }
    }

    private void StrikeGround(Vector2 mark, Assault assault)
    {
        float radius = RadiusOf(assault);
        Warnings.Cover(_landingBox!, mark, radius);
        _landingBox!.Enabled = true;
        _weaponCloses = Clock.Now + BlowSeconds;
        World.Effects.Play("swing_land", mark, scale: radius);
        if (assault.Way == Way.Pound)
            Util.shakeCamera(ShakeKind.HeavyBlow, jolts: 1);
    }
}
