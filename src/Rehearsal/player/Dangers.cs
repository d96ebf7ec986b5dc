/*
 * Steers the player around warning marks, attacks and floor hazards, but only after a human delay.
 * Each call of SafestWay first has Look rebuild the list of danger tests from what is shown now;
 * RiskOf then walks a direction in short steps and counts the tests that hit. First-seen times and
 * last positions are carried from one Look to the next, so delays and speeds come out right only
 * if the calls go on regularly while the clock runs.
 */
using System.Globalization;

namespace EmberWilds.Rehearsal;

/// <summary>The dangers that an attentive player sees.</summary>
internal sealed class Dangers(Session session)
{
    private const float ReactionSeconds = 0.25f;

    /// <summary>How long it takes until the player reacts to a shot that a glint has announced.</summary>
    private const float ExpectedReactionSeconds = 0.2f;

    private const int Ways = 16;
    private const float Margin = 0.22f,
        BodyHeight = 0.28f,
        FastestShot = 25,
        FromMuzzle = 0.5f,
        ShotFollowsAfter = 0.1f;
    private const string Warning = "danger_",
        Glint = "shot_glint",
        Sight = "danger_sight";

    /// <summary>
    /// Seconds ahead, in rising order, because RiskOf walks the differences between them.
    /// </summary>
    private static readonly float[] Moments = [0.06f, 0.14f, 0.24f, 0.36f, 0.5f];

    /// <summary>
    /// Each function takes a place and a number of seconds, and returns whether the place will be dangerous by then.
    /// </summary>
    private readonly List<Func<Vector2, float, bool>> _seen = [];
    /// <summary>
    /// When each mark was first seen; a mark that vanishes and returns must be noticed anew.
    /// </summary>
    private Dictionary<Effect, float> _marks = [];
    private Dictionary<Collider, (Vector2 Middle, Vector2 Speed, float Since)> _watched = [];
    private float _watchedAt;

    private readonly List<(Vector2 Muzzle, float At)> _announced = [];

    private World World => session.World;
    private static Vector2 Feet => Registry.Hero.getFootPos();

    public bool IsCaught { get; private set; }

    /// <summary>The wanted direction if it is safe, and otherwise the safest one.</summary>
    public Vector2 SafestWay(Vector2 wanted)
    {
        Look();
        // Normalizing a zero vector would give NaN, so standing still is kept as it is.
        wanted = wanted == default ? default : Vector2.Normalize(wanted);
        IsCaught = _seen.Count > 0 && RiskOf(wanted) > 0;
        if (!IsCaught)
            return wanted;
        // Compares 16 directions, 22.5 degrees apart, and standing still. Risk is a whole number
        // and the distance term at most 0.2, so nearness to the wanted way only decides between
        // equal risks.
        return Enumerable
            .Range(0, Ways)
            .Select(i => MathF.SinCos(i * MathF.Tau / Ways))
            .Select(turn => new Vector2(turn.Cos, turn.Sin))
            .Append(default)
            .MinBy(way => RiskOf(way) + 0.1f * Vector2.Distance(way, wanted));
    }

    private float RiskOf(Vector2 way)
    {
        var at = Feet;
        float risk = 0,
            passed = 0;
        foreach (float moment in Moments)
        {
            var next = at + way * Consts.PlayerSpeed * (moment - passed);
            // The midpoint is tested too, lest a step leap over a narrow obstacle. A blocked step
            // leaves the player in place while time passes.
            if (World.Paths.IsWalkable(next) && World.Paths.IsWalkable((at + next) / 2))
                at = next;
            passed = moment;
            risk += _seen.Count(hurts => hurts(at, moment));
        }
        return risk;
    }

    private void Look()
    {
        float now = World.Clock.Now;
        _seen.Clear();
        _announced.RemoveAll(glint => now > glint.At + ShotFollowsAfter);
        // Reads the marks of the previous Look, so it must run before they are replaced. A glint
        // that has just gone is thus still announced for 0.1 seconds.
        foreach (var (mark, since) in _marks)
            if (mark.Name is Glint or Sight && now >= since + ReactionSeconds)
                _announced.Add((mark.Position, now));
        _marks = World
            .Effects.Shown.Where(mark =>
                mark.Name == Glint || mark.Name.StartsWith(Warning, StringComparison.Ordinal)
            )
            .ToDictionary(mark => mark, mark => _marks.GetValueOrDefault(mark, now));
        _seen.AddRange(
            _marks.Where(mark => now >= mark.Value + ReactionSeconds).Select(mark => PlaceOf(mark.Key))
        );
        // Both calls of Watch compare with the old dictionary while they fill the new one.
        Dictionary<Collider, (Vector2, Vector2, float)> watched = [];
        Watch("monster_attack", BodyHeight, watched);
        Watch("floor_hazard", height: 0, watched);
        (_watched, _watchedAt) = (watched, now);
    }

    private void Watch(string layer, float height, Dictionary<Collider, (Vector2, Vector2, float)> watched)
    {
        float now = World.Clock.Now;
        foreach (var (collider, low, high) in World.Contacts.CollidersOn(layer))
        {
            // The box is shifted and widened so that the player's feet can be tested as a point.
            // With a height of 0.28, the body counts from 0.14 to 0.42 above the feet, plus the
            // margin.
            Vector2 middle = (low + high) / 2 - new Vector2(0, height),
                half = (high - low) / 2 + new Vector2(Margin, Margin + height / 2),
                speed = default;
            float since = now;
            if (_watched.TryGetValue(collider, out var before))
            {
                since = before.Since;
                // Without this, a second look at the same clock time would divide by zero.
                if (now > _watchedAt)
                    speed = (middle - before.Middle) / (now - _watchedAt);
            }
            if (speed.Length() > FastestShot)
                (speed, since) = (default, now); // the same shot object was reused for a new shot
            // A newly seen shot near an announced muzzle is dated back by 0.05 seconds, so it
            // counts after 0.2 seconds instead of 0.25.
            if (since == now && IsAnnounced(middle + new Vector2(0, height)))
                since -= ReactionSeconds - ExpectedReactionSeconds;
            // Stored even while still unnoticed, or its reaction time would never run out.
            watched[collider] = (middle, speed, since);
            if (now < since + ReactionSeconds)
                continue;
            _seen.Add(
                (at, seconds) =>
                    Vector2.Abs(at - middle - speed * seconds) is var off && off.X < half.X && off.Y < half.Y
            );
        }
    }

    private bool IsAnnounced(Vector2 shot) =>
        _announced.Exists(glint => Vector2.Distance(glint.Muzzle, shot) < FromMuzzle);

    private static Func<Vector2, float, bool> LineOfFire(Vector2 muzzle)
    {
        const float halfWidth = 0.3f;
        var (feet, way) = (Feet, Vector2.Normalize(Feet - muzzle));
        // The cross product with a unit vector is the distance from the line through muzzle and
        // feet, which has no end in either direction.
        return (at, _) => Math.Abs((at.X - feet.X) * way.Y - (at.Y - feet.Y) * way.X) < halfWidth;
    }

    private static Func<Vector2, float, bool> PlaceOf(Effect mark)
    {
        const string Lane = "danger_lane_";
        const float Flatness = 0.6f,
            BlastRadius = 0.4f;
        if (mark.Name is Glint or Sight)
            return LineOfFire(mark.Position);
        var (origin, size) = (mark.Position, mark.Size);
        var back = Matrix3x2.CreateRotation(-float.DegreesToRadians(mark.Object.Angle));
        Vector2 Local(Vector2 at) => Vector2.Transform(at - origin, back);

        if (mark.Name.StartsWith(Lane, StringComparison.Ordinal))
        {
            // "danger_lane_2_5" is 2.5 times as long as the mark's size, which is also the lane's
            // width.
            float length =
                size * float.Parse(mark.Name[Lane.Length..].Replace('_', '.'), CultureInfo.InvariantCulture);
            return (at, _) =>
                Local(at) is var p
                && p.X > -Margin
                && p.X < length + Margin
                && Math.Abs(p.Y) < size / 2 + Margin;
        }
        if (Array.Find([Sweep.Swing, Sweep.Jet], sweep => sweep.Warning == mark.Name) is { } fan)
        {
            // Here the margin is an angle in radians, about 12.6 degrees on each side.
            float halfAngle = float.DegreesToRadians(fan.Degrees / 2) + Margin;
            return (at, _) =>
                Local(at) is var p
                && p.Length() < size + Margin
                && Math.Abs(MathF.Atan2(p.Y, p.X)) < halfAngle;
        }
        // An ellipse, flattened to 0.6 of its width before the margin is added: a "danger_round"
        // of size 1 reaches 1.22 sideways and 0.82 up and down.
        var radii =
            new Vector2(1, Flatness) * (mark.Name == "danger_round" ? size : BlastRadius)
            + new Vector2(Margin);
        return (at, _) => ((at - origin) / radii).Length() < 1;
    }
}
