/*
 * Steers the ship from a handler that the constructor hooks to the session's BeforeFrame. At each
 * decision Look rebuilds the list of dangers, Worry and Detour rate nine directions, and Hold
 * turns the cheapest into arrow keys. FlyToTheEnd runs the session until the result shows and then
 * calls Rest, which unhooks the pilot for good, so another flight needs a new pilot. PassTheRun
 * puts the way there, the flight, the way home and the checks around that; the static methods only
 * enter and leave the game.
 */
using EmberWilds.SpaceShooter;

namespace EmberWilds.Rehearsal;

/// <summary>Flies the space shooter with the arrow keys.</summary>
public sealed class SpacePilot
{
    /// <summary>
    /// Step serves twice: as seconds between the moments that Worry checks, and as the length of
    /// the trial step in Detour.
    /// </summary>
    private const float LooksAheadSeconds = 0.5f,
        Clearance = 0.6f,
        ShootsFrom = 6,
        Step = 0.1f;

    /// <summary>
    /// Both are weighed against distance: a worry of 0.01 costs as much as one unit of way, and so
    /// does leaving the pilot's area by 0.02.
    /// </summary>
    private const float SafetyFirst = 100,
        EdgeRepels = 50;

    /// <summary>In units a second.</summary>
    private const float FastestThing = 30;

    /// <summary>The pilot stays in this part of the field, since the field's edge throws the ship back.</summary>
    private static readonly Vector2 StaysFrom = new(0, -4.4f),
        StaysTo = new(15, 4.4f);

    /// <summary>Standing still comes first, so that it wins if others are no better.</summary>
    private static readonly Vector2[] Directions =
    [
        default,
        .. Enumerable
            .Range(0, 8)
            .Select(i => new Vector2(MathF.Cos(i * MathF.Tau / 8), MathF.Sin(i * MathF.Tau / 8))),
    ];

    private static readonly (Key Key, Vector2 Way)[] Keys =
    [
        (Key.Right, Vector2.UnitX),
        (Key.Left, -Vector2.UnitX),
        (Key.Up, Vector2.UnitY),
        (Key.Down, -Vector2.UnitY),
    ];

    /// <param name="Reach">Computed from the diagonal of the object's box.</param>
    private readonly record struct Danger(Vector2 At, Vector2 Velocity, float Reach);

    /// <summary>
    /// The pilot acts in this session's frames from construction until Rest.
    /// </summary>
    private readonly Session _session;
    /// <summary>
    /// Filled anew by Look at each decision and read by Worry.
    /// </summary>
    private readonly List<Danger> _dangers = [];
    /// <summary>
    /// Where each collider's centre was at the last look; the difference to the present one gives
    /// its velocity.
    /// </summary>
    private Dictionary<Collider, Vector2> _seen = [];
    /// <summary>
    /// The keys this pilot has pressed and not yet released, so that Hold sends only changes.
    /// </summary>
    private readonly HashSet<Key> _held = [];
    /// <summary>
    /// Clock times: when the next decision is due, and when the positions in _seen were taken.
    /// </summary>
    private float _decidesAt,
        _lookedAt;

    public SpacePilot(Session session)
    {
        _session = session;
        session.BeforeFrame += Fly;
    }

    /// <summary>
    /// With 16, at least 0.0625 s lie between two decisions; the keys stay as they are in between.
    /// </summary>
    public int DecisionsASecond { get; init; } = 16;

    public static SessionSetup Visitor => new() { Account = Ways.ArcadeVisitor };

    public static void TakeOff(Session session)
    {
        if (session.Player.getCurMapId() != MapId.GameRoom)
            Ways.ToGameRoom.Take(session);
        session.Talk(System_Name_All.game_airPlane);
        session.Tap("enter_btn_1");
        session.RunUntil(() => Registry.SpaceGameWindow != null);
    }

    public static void GoHome(Session session)
    {
        session.Tap("pause_go_home_btn");
        session.RunUntil(() => PlaneGameManager.Instance == null && Entrance.HasArrived);
        session.Run(seconds: 2);
    }

    public static void Visit(Session session)
    {
        Registry.Hud.goToGameMap("SpaceFighter", V_Gameing_UI_Root.SpaceShooter);
        session.RunUntil(() => Registry.SpaceGameWindow != null);
        session.Run(seconds: 2);
        session.Back();
        GoHome(session);
    }

    private static PlaneGameManager? Field => PlaneGameManager.Instance;

    /// <summary>Plays a run to its end. Fails unless five bosses and one mail with the score have come, and the main game looks as before.</summary>
    public (int Score, int LivesLost) PassTheRun()
    {
        Ways.ToGameRoom.Take(_session);
        var camera = _session.World.Camera;
        // Taken before take-off, to be compared after the return.
        var before = (camera.HalfHeight, _session.World.Lights.AmbientLight, Letters.Count);
        TakeOff(_session);
        var hud = Registry.SpaceGameWindow!;
        var run = Field!.mainController;
        HashSet<SceneObject> bosses = [];
        // The set is filled all through the flight and keeps each boss once, however often it is
        // seen.
        FlyToTheEnd(watch: () => bosses.UnionWith(run.bosses));
        // Read before GoHome ends the space game. Three lives left of five mean two lost.
        var outcome = (hud.curScore, Lives - hud.curHaveLife);
        // The stage index counts from 0, so 5 means that the fifth stage is passed; the message
        // adds 1 for the reader.
        if (run.GetStageIndex() != Stages || bosses.Count != Stages)
            throw _session.Failure($"lost in stage {run.GetStageIndex() + 1} with {hud.curScore} points");
        GoHome(_session);
        // The new letter is expected at the end of the list.
        if (!Letters[^1].content.Contains($"{outcome.curScore}") || Letters.Count != before.Count + 1)
            throw _session.Failure(
                $"{Letters.Count - before.Count} letters have come for {outcome.curScore} points"
            );
        if (
            (before.HalfHeight, before.AmbientLight) != (camera.HalfHeight, _session.World.Lights.AmbientLight)
        )
            throw _session.Failure("the main game looks different after the flight");
        return outcome;
    }

    /// <summary>
    /// The watch runs before each check of the window, so it also sees the moment at which the
    /// flight ends.
    /// </summary>
    public void FlyToTheEnd(Action? watch = null)
    {
        const float MostSeconds = 1200;
        _session.RunUntil(
            () =>
            {
                watch?.Invoke();
                return Registry.SpaceGameWindow!.PauseOrResult.Active;
            },
            MostSeconds
        );
        Rest();
    }

    private const int Lives = 5,
        Stages = 5;
    /// <summary>
    /// Loaded from the save at each use, so that a count after the flight includes new mail. No
    /// mail at all gives an empty list.
    /// </summary>
    private static List<MailInfoData> Letters =>
        SaveUtil.loadAllMail()?.FindAll(mail => mail.title.Contains("飞机大战")) ?? [];

    public void Rest()
    {
        _session.BeforeFrame -= Fly;
        // No direction wants a key, so all held ones are released and none stays down for what
        // follows.
        Hold(way: default);
    }

    private void Fly()
    {
        float now = _session.World.Clock.Now;
        // During a pause, or without a field, the pilot does nothing and leaves the held keys
        // down.
        if (Field is not { isPause: false } field || now < _decidesAt)
            return;
        _decidesAt = now + 1f / DecisionsASecond;
        // Must come before the rating, since Worry reads the dangers collected here.
        Look(now);
        var ship = field.mPlayerController;
        Hold(
            Directions.MinBy(way =>
                Worry(ship.Position, way * ship.maxspeed) * SafetyFirst + Detour(ship.Position, way, field)
            )
        );
    }

    /// <summary>
    /// Notes centre, velocity and reach of each collider that hurts the ship.
    /// </summary>
    private void Look(float now)
    {
        Dictionary<Collider, Vector2> seen = [];
        _dangers.Clear();
        foreach (var (collider, low, high) in _session.World.Contacts.CollidersOn(FieldLayer.Enemies))
        {
            if (!Targets.HurtsShip(collider.Object.Name))
                continue;
            var at = (low + high) / 2;
            seen[collider] = at;
            // Something seen for the first time has no earlier position and counts as standing
            // still.
            var velocity = _seen.TryGetValue(collider, out var before)
                ? (at - before) / (now - _lookedAt)
                : default;
            // A speed of 30 or more is taken for a jump, not a flight: 2 units in 0.0625 s would
            // be 32, so the velocity becomes zero. Reach is half the diagonal divided by the root
            // of 2: a box of 1 by 1 gets 0.5, half its side.
            _dangers.Add(
                new(
                    at,
                    velocity.Length() < FastestThing ? velocity : default,
                    (high - low).Length() / 2 / MathF.Sqrt(2)
                )
            );
        }
        (_seen, _lookedAt) = (seen, now);
        SeeLanes();
        KeepOffBosses();
    }

    /// <summary>A marked lane is dangerous along its whole length.</summary>
    private void SeeLanes()
    {
        const float Apart = 0.5f;
        foreach (var lane in _session.World.Effects.Shown)
        {
            if (!lane.Name.StartsWith("danger_lane", StringComparison.Ordinal))
                continue;
            // Sets a danger every half unit from the left edge to the lane's position: x = 2 gives
            // points at 0, 0.5, 1 and 1.5.
            for (float x = 0; x < lane.Position.X; x += Apart)
                _dangers.Add(new(lane.Position with { X = x }, Velocity: default, lane.Size / 2));
        }
    }

    /// <summary>A pilot flies into no boss, even while it can't hurt him: its next shots come from there.</summary>
    private void KeepOffBosses()
    {
        foreach (var boss in Field!.mainController.bosses)
            if (boss.Exists && boss.Find<Armour>() is { Box: var (low, high) })
                _dangers.Add(new((low + high) / 2, Velocity: default, (high - low).Length() / 2));
    }

    /// <summary>
    /// Checks five moments from 0.1 to 0.5 s ahead, moving ship and dangers in straight lines. Gaps
    /// of 0.6 or more cost nothing, and near moments weigh more: a gap of 0.1 costs 0.5 * 1.1 =
    /// 0.55 after 0.1 s, but 0.5 * 0.7 = 0.35 after 0.5 s.
    /// </summary>
    private float Worry(Vector2 ship, Vector2 velocity)
    {
        float worst = 0;
        for (float t = Step; t <= LooksAheadSeconds; t += Step)
        {
            var at = ship + velocity * t;
            foreach (var danger in _dangers)
            {
                float gap = Vector2.Distance(at, danger.At + danger.Velocity * t) - danger.Reach;
                worst = Math.Max(worst, (Clearance - gap) * (1.2f - t));
            }
        }
        return worst;
    }

    /// <summary>The distance from the goal after a step. Leaving the pilot's part of the field counts like a long detour.</summary>
    private float Detour(Vector2 ship, Vector2 way, PlaneGameManager field)
    {
        var at = ship + way * Step;
        var inside = Vector2.Clamp(at, StaysFrom, StaysTo);
        // A step from x = 15 to 15.1 adds 50 * 0.1 = 5, far more than the 0.1 it can gain.
        return Vector2.Distance(at, Goal(ship, field)) + EdgeRepels * Vector2.Distance(at, inside);
    }

    /// <summary>
    /// Pickups come before enemies. Otherwise the goal lies 6 units left of the nearest enemy, kept
    /// within the field: an enemy at (5, 1) gives (-1, 1), which becomes (0.5, 1). With nothing
    /// about, the ship waits at (2, 0).
    /// </summary>
    private static Vector2 Goal(Vector2 ship, PlaneGameManager field)
    {
        var things = field.FoesAndPickups.Children;
        if (Nearest(ship, things.Where(thing => thing.Name.StartsWith("OneBuff"))) is { } parcel)
            return parcel;
        var enemies = field
            .mainController.enemys.Concat(field.mainController.bosses)
            .Where(enemy => enemy.Exists);
        return Nearest(ship, enemies) is { } enemy
            ? Vector2.Clamp(enemy - new Vector2(ShootsFrom, 0), new(0.5f, -4), new(12, 4))
            : new(2, 0);
    }

    /// <summary>
    /// Null if there are no things, which lets Goal go on to its next choice.
    /// </summary>
    private static Vector2? Nearest(Vector2 ship, IEnumerable<SceneObject> things) =>
        things.MinBy(thing => Vector2.DistanceSquared(thing.Position, ship))?.Position;

    private void Hold(Vector2 way)
    {
        foreach (var (key, side) in Keys)
        {
            // A diagonal has 0.71 on two sides and so holds two keys; a straight way holds one.
            bool isWanted = Vector2.Dot(way, side) > 0.3f;
            if (isWanted && _held.Add(key))
                _session.World.Input.Press(key);
            else if (!isWanted && _held.Remove(key))
                _session.World.Input.Release(key);
        }
    }
}
