/*
 * Keeps the state that the actors of the fight share: the hero, the infected, the boss, the kills
 * and the combo. The actors reach it through Of and report shots, numbers and deaths to it. Update
 * lets the combo run out and refills the crowd, while shots and numbers are taken from lists of
 * idle objects before new ones are made.
 */
namespace EmberWilds.Showcase;

/// <summary>Runs the fight of the showcase: who lives, what flies, what is counted, and who comes next.</summary>
public sealed class ShowcaseFight : Component
{
    private const float ComboSeconds = 4,
        DigSeconds = 0.46f;

    /// <summary>Places where infected climb out of the ground.</summary>
    public Vector2[] spawns = [];
    public string[] kinds = ["normal", "worker", "peopleA"];
    public int crowd = 4;

    public ShowcaseHero Hero { get; private set; }
    public ShowcaseInfected? Boss { get; private set; }
    /// <summary>
    /// The hero walks through this list with foreach, so nothing may be added or removed in the
    /// middle of such a loop.
    /// </summary>
    public List<ShowcaseInfected> Infected { get; } = [];
    public int Kills { get; private set; }
    public int Combo { get; private set; }

    /// <summary>
    /// Remembers the last fight found. Of searches the scenes again when that one is gone or
    /// belongs to another world.
    /// </summary>
    private static ShowcaseFight? _current;
    private readonly List<ShowcaseShot> _shots = [];
    private readonly List<FloatingNumber> _numbers = [];
    private float _comboEnds,
        _nextSpawn,
        _numberSide = 1;

    /// <summary>The running fight. Actors of the same scene may wake before it, so it is found, not handed over.</summary>
    public static ShowcaseFight Of(World world) =>
        _current is { IsAlive: true } known && known.World == world
            ? known
            : _current = world
                .Scenes.Loaded.SelectMany(s => s.Roots)
                .Select(r => r.FindBelow<ShowcaseFight>())
                .First(f => f != null)!;

    protected override void Start()
    {
        Hero = World
            .Scenes.Loaded.SelectMany(s => s.Roots)
            .Select(r => r.FindBelow<ShowcaseHero>())
            .First(h => h != null)!;
        // Looked up once, so the boss must be in Infected by now to be shown on the display.
        Boss = Infected.Find(i => i.isBoss);
        Object.Add<ImpactFeel>();
    }

    protected override void Update()
    {
        if (Clock.Now > _comboEnds)
            Combo = 0;
        // Only the living count towards the crowd, so bodies that still lie about don't hold back
        // the next one.
        if (Infected.Count(i => !i.IsDead) >= crowd || Clock.Now < _nextSpawn || spawns.Length == 0)
            return;
        // The wait is longer than DigSeconds, which gives one newcomer time to climb out before
        // the next is planned.
        _nextSpawn = Clock.Now + 1.5f;
        Spawn(World.Chance.Pick(spawns), World.Chance.Pick(kinds));
    }

    private void Spawn(Vector2 at, string kind)
    {
        World.Effects.Play("spawn", at);
        World.Sounds.Play("walk_call_ren", 0.8f, at);
        World.Delays.Plan(
            DigSeconds,
            () =>
            {
                // The fight may have ended while the infected was still digging.
                if (!IsAlive)
                    return;
                var made = World.Templates.Make("showcase/infected")!;
                made.Get<ShowcaseInfected>().kind = kind;
                made.Position = at;
            }
        );
    }

    public void Shoot(Vector2 from, Vector2 way)
    {
        // An inactive shot is free to fly again; the list grows only when all of them are in the
        // air.
        var shot = _shots.Find(s => !s.Object.Active);
        if (shot == null)
            _shots.Add(shot = World.Templates.Make("showcase/shot")!.Get<ShowcaseShot>());
        shot.Fly(from, way);
    }

    public void ShowNumber(Vector2 at, string text, Colour colour, bool big = false)
    {
        var number = _numbers.Find(n => !n.Object.Active);
        if (number == null)
            _numbers.Add(number = World.Scenes.Make("number").Add<FloatingNumber>());
        // The side flips between 1 and -1, so numbers land left and right of the place in turn,
        // 0.1 to 0.25 away.
        _numberSide = -_numberSide; // the next one must not lie on the last
        number.Show(at + new Vector2(_numberSide * World.Chance.Range(0.1f, 0.25f), 0.45f), text, colour, big);
    }

    public void Killed(ShowcaseInfected infected)
    {
        Kills++;
        Combo++;
        // Each kill starts the four seconds afresh, so the combo lasts as long as the gaps between
        // kills are shorter than that.
        _comboEnds = Clock.Now + ComboSeconds;
        // Starting from 460, the sixth kill brings the hero to 1000 and so to his next level.
        if (!Hero.IsDead)
            Hero.Learn(90);
        if (World.Chance.Percent(25))
            World.Templates.Make("showcase/drop")!.Get<ShowcaseDrop>().Fall(infected.Position);
    }
}
