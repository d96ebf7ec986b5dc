/*
 * Turns input into flags, flags into clips, and lets the clips do the deeds. Walk, Swing, Reload
 * and Firing note what is wanted; Update starts a shot when one is allowed, and Show picks a clip
 * for the body and one for the arms. The clips call ShootNow or EnableNearAttackBox at the right
 * moment, and the methods ending in End clear the flag, without which no further shot or swing can
 * begin. Death stops Update's work until Revive.
 */
namespace EmberWilds.Showcase;

/// <summary>The hero of the showcase: walks, shoots and swings. A sample of how an actor is put together on the engine.</summary>
public sealed class ShowcaseHero : Component
{
    private const float SightUnits = 5,
        HandHeight = 0.36f,
        ReloadSeconds = 1.2f,
        StepSeconds = 0.22f;
    /// <summary>
    /// Every level costs the same; the display divides by this too.
    /// </summary>
    public const int NextLevel = 1000;

    public float speed = 4.18f;
    public int maxHealth = 3000,
        health = 2340,
        clipSize = 30,
        clip = 28,
        spareRounds = 180,
        shots,
        level = 27,
        experience = 460;

    public bool Firing { get; set; }
    public bool IsDead => health <= 0;
    public Vector2 Look => _look;
    public Vector2 Muzzle => _hands.PlaceOf("muzzle").Translation;

    private Body _rig;
    private Figure _body,
        _hands;
    /// <summary>
    /// Only the direction matters, as the length varies: it may be the stick's way or the whole
    /// distance to a target.
    /// </summary>
    private Vector2 _look = new(1, -0.4f);
    /// <summary>
    /// _shoots and _swings last until their clip ends, while _begins lasts only until the next
    /// Show, which starts the clip from its beginning.
    /// </summary>
    private bool _walks,
        _shoots,
        _swings,
        _reloads,
        _begins;
    /// <summary>
    /// Runs 1, 2, 3 and round again, and is 0 before the first swing.
    /// </summary>
    private int _swing;
    private float _nextStep;

    protected override void Awake()
    {
        _rig = Object.Get<Body>();
        Object.Add(new GroundLine());
        // Legs and arms are two figures of one kind, so that he can walk and shoot at the same
        // time with a clip for each.
        _body = Object.Add(
            new Figure
            {
                Kind = "hero",
                Shares = "body",
                Layer = "live_idx",
                Dust = "step_dust",
            }
        );
        _hands = Object.Add(
            new Figure
            {
                Kind = "hero",
                Shares = "arms A B",
                Layer = "live_idx",
                Body = _body,
            }
        );
        Object.Add(new PathAgent { Suspended = true, AvoidRadius = 0.15f }); // the crowd keeps its distance; he goes where he likes
        World.Camera.Target = Object;
        World.Camera.Smoothness = new(0.125f);
    }

    protected override void Start() => World.Camera.Position = Position;

    /// <summary>Every frame while the stick is held.</summary>
    public void Walk(Vector2 way)
    {
        // A swing holds him in place, so the stick does nothing until it ends.
        if (IsDead || _swings)
            return;
        _rig.Velocity = way * speed;
        _walks = true;
        // During a shot the look belongs to the target, so he can back away while firing at it. A
        // zero way would leave no direction to look in.
        if (!_shoots && way != default)
            _look = way;
    }

    public void Stand()
    {
        _walks = false;
        _rig.Velocity = default;
    }

    public void Swing()
    {
        // A shot in progress must end first, since both use the arms.
        if (IsDead || _swings || _shoots)
            return;
        _swings = _begins = true;
        _swing = _swing % 3 + 1;
        Stand();
        if (Nearest(SightUnits) is { } target)
            _look = target.Position - Position;
    }

    public void Reload()
    {
        // A clip of 28 out of 30 takes 2 rounds; an empty one with 5 spare takes 5. A full clip or
        // no spares gives 0, and nothing happens.
        int rounds = Math.Min(clipSize - clip, spareRounds);
        if (rounds <= 0 || _reloads)
            return;
        // Blocks a second reload and new shots, so the number of rounds worked out above still
        // fits when the delay is over.
        _reloads = true;
        World.Sounds.Play("reload", 1, Position);
        World.Delays.Plan(
            ReloadSeconds,
            () =>
            {
                _reloads = false;
                clip += rounds;
                spareRounds -= rounds;
                World.Effects.Play("reload", Muzzle);
            }
        );
    }

    protected override void Update()
    {
        // Stands before the check for death so that the flash of the last blow fades too. At 6 a
        // second, a flash of 0.5 is gone in about 0.08 seconds.
        _body.Flash = _hands.Flash = Math.Max(0, _body.Flash - Clock.Delta * 6);
        if (IsDead)
            return;
        if (Firing && !_shoots && !_swings && !_reloads)
        {
            // Holding fire on an empty clip reloads, and shooting goes on by itself afterwards.
            if (clip == 0)
                Reload();
            else
                _shoots = _begins = true;
        }
        // Looks again in every frame of the shot, so he turns with a moving target; with none in
        // sight he keeps his direction.
        if (_shoots && Nearest(SightUnits) is { } target)
            _look = target.Position - Position;
        Show();
    }

    /// <summary>
    /// Puts each clip's name together from the view and the deed. Walking to the right while
    /// shooting gives the body "dir_left_move" and the arms "dir_left_attack_move_ak", both
    /// mirrored.
    /// </summary>
    private void Show()
    {
        var (view, mirrored) = Facing.Of(_look);
        _body.FlipX = _hands.FlipX = mirrored;
        string move = _walks ? "move" : "idle";
        // The legs don't start over for a shot fired while walking, or his stride would jump with
        // each round.
        Play(
            _body,
            view
                + (
                    _swings ? $"attack_idle_step{_swing}"
                    : _shoots && !_walks ? "attack_idle_ak"
                    : move
                ),
            _begins && !_walks
        );
        Play(
            _hands,
            view
                + (
                    _swings
                        ? $"attack_idle_near_step_{_swing}"
                        : (
                            _shoots
                                ? _walks
                                    ? "attack_move"
                                    : "attack_idle"
                                : move
                        ) + "_ak"
                ),
            _begins
        );
        // Cleared only now because both figures had to see it.
        _begins = false;
        if (_walks)
            _body.WalkAt(_rig.Velocity.Length());
        else
            _body.Speed = 1;
        // The arms shoot at their own pace, whatever the legs do.
        _hands.Speed = _shoots ? 1.2f : _body.Speed;
        AimGun();
        if (!_walks || Clock.Now < _nextStep)
            return;
        _nextStep = Clock.Now + StepSeconds;
        World.Sounds.Play("playerMove1", 0.5f, Position);
    }

    /// <summary>Who turns round in the middle of a shot or a swing goes on with it.</summary>
    private void Play(Figure figure, string state, bool begins) =>
        figure.Play(
            state,
            begins ? 0
                : (_shoots || _swings) && figure.State != state ? figure.Progress
                : null
        );

    /// <summary>Turns the gun from where the view holds it to the target.</summary>
    private void AimGun()
    {
        float aim = 0;
        if (_shoots && Nearest(SightUnits) is { } target)
        {
            // Aims at hand height above the target's feet, since Position alone would draw the gun
            // to the ground.
            var way = target.Position + new Vector2(0, HandHeight) - Muzzle;
            // The angles below are meant for a gun drawn pointing left, so a mirrored view has its
            // way mirrored back first.
            if (_body.FlipX)
                way.X = -way.X;
            float degrees = MathF.Atan2(way.Y, -way.X) * (180 / MathF.PI);
            // Takes off the angle that the view's drawing already has. In "dir_down_" a target
            // straight below gives 90 - 90 = 0, so no turn; in "dir_left_" one 30 degrees above
            // gives -30, which is held to -24.
            aim = Math.Clamp(-degrees - RestOf(Facing.Of(_look).View), -24, 24);
        }
        // Also called with 0 when he isn't shooting, which brings the gun back to rest.
        _hands.Turn("gun", aim);
    }

    /// <summary>Degrees that a view's gun points above the horizontal, counter-clockwise as drawn.</summary>
    private static float RestOf(string view) =>
        view switch
        {
            "dir_45_s_" => 11.5f,
            "dir_45_n_" => -33.5f,
            "dir_down_" => 90,
            "dir_up_" => -90,
            _ => 0,
        };

    /// <summary>
    /// Compares squared distances to spare the roots, and lowers the limit with each closer one.
    /// The dead don't count, and null means that nobody living is within reach.
    /// </summary>
    private ShowcaseInfected? Nearest(float within)
    {
        ShowcaseInfected? best = null;
        float least = within * within;
        foreach (var infected in ShowcaseFight.Of(World).Infected)
        {
            float d = Vector2.DistanceSquared(infected.Position, Position);
            if (!infected.IsDead && d < least)
                (least, best) = (d, infected);
        }
        return best;
    }

    // ---- called by the clips

    public void ShootNow()
    {
        clip--;
        shots++;
        var muzzle = Muzzle;
        var aim = Nearest(SightUnits) is { } target ? target.Position + new Vector2(0, HandHeight) - muzzle : _look;
        // The muzzle is ahead of his feet, so an infected that stands very close can lie behind
        // it. The shot then goes where he looks instead of backwards.
        if (Vector2.Dot(aim, _look) <= 0)
            aim = _look;
        float angle = MathF.Atan2(aim.Y, aim.X) * (180 / MathF.PI);
        World.Effects.Play("muzzle_rifle", muzzle, angle, important: true);
        World.Effects.Play("shell", Position, angle);
        ShowcaseFight.Of(World).Shoot(muzzle, Vector2.Normalize(aim));
        World.Sounds.Play("ak47_shoot", 1, Position);
    }

    /// <summary>
    /// Once the flag is clear, Update begins the next shot if fire is still held.
    /// </summary>
    public void ShootIdleEnd() => _shoots = false;

    public void ShootMoveEnd() => _shoots = false;

    /// <summary>
    /// Called by the clip with its own step when the blow lands, not when the button is pressed.
    /// </summary>
    public void EnableNearAttackBox(int step)
    {
        World.Sounds.Play("near_1", 1, Position);
        foreach (var infected in ShowcaseFight.Of(World).Infected)
        {
            var way = infected.Position - Position;
            // Reaches 1.1 units and about 78 degrees to either side of his look. The third step
            // deals 620 as a critical hit, the others 280.
            if (way.Length() < 1.1f && Vector2.Dot(Vector2.Normalize(way), Vector2.Normalize(_look)) > 0.2f)
                infected.Hurt(step == 3 ? 620 : 280, way, critical: step == 3);
        }
    }

    public void NearAttackEnd() => _swings = false;

    public void Hurt(int damage)
    {
        // Keeps blows on a dead hero from planning a second revival.
        if (IsDead)
            return;
        health = Math.Max(0, health - damage);
        World.Effects.Play("player_hurt", Position + new Vector2(0, HandHeight));
        World.Sounds.Play("player_hurt", 1, Position);
        _body.Flash = 0.5f;
        ShowcaseFight
            .Of(World)
            .ShowNumber(Position + new Vector2(0, HandHeight), damage.ToString(), Colour.Parse("FF6A62"));
        if (!IsDead)
            return;
        // From here Update leaves the figures alone, so "dead" isn't replaced by an idle clip.
        // What is switched off here must be put back in Revive.
        Stand();
        _hands.Enabled = false;
        _body.Shares = "";
        _body.Play("dead");
        World.Sounds.Play("player_dead");
        World.Delays.Plan(3, Revive);
    }

    private void Revive()
    {
        if (!IsAlive)
            return;
        health = maxHealth;
        _body.Shares = "body";
        _hands.Enabled = true;
        // Death may cut a shot or swing short before its clip reports the end; a flag left set
        // would block him for good.
        _shoots = _swings = false;
        World.Effects.Play("revive", Position);
    }

    /// <summary>What the infected knew is his now.</summary>
    public void Learn(int amount)
    {
        // What goes beyond the level is kept: 990 and 90 make 1080, which leaves 80. One call
        // raises him by one level at most.
        experience += amount;
        if (experience < NextLevel)
            return;
        experience -= NextLevel;
        level++;
        health = maxHealth;
        World.Effects.Play("level_up", on: Object);
        World.Sounds.Play("level_up");
        ShowcaseFight
            .Of(World)
            .ShowNumber(Position + new Vector2(0, HandHeight), $"Lv.{level}", Colour.Parse("FFC23C"), big: true);
    }

    public void Heal(int amount)
    {
        // Never goes above the maximum: 2990 and 58 end at 3000.
        health = Math.Min(maxHealth, health + amount);
        World.Effects.Play("heal", on: Object);
        ShowcaseFight.Of(World).ShowNumber(Position + new Vector2(0, HandHeight), $"+{amount}", Colour.Parse("8DF06A"));
    }
}
