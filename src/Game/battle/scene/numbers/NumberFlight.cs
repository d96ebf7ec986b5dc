/*
 * Gives the place, scale and opacity of a floating number as functions of its age, so nothing is
 * stored between frames. OfTarget and OfFriend fill in a flight for the kind of hit, and
 * UITextDamage asks PlaceAt, ScaleAt and AlphaAt until the age reaches Seconds. Each is built from
 * phases through Part, whose clamp holds a phase at its start value before its time and at its end
 * value after it.
 */
namespace EmberWilds;

/// <summary>The path of a floating number, computed from its age.</summary>
/// <param name="Pop">The place towards which the number flies until it begins to sink.</param>
public readonly record struct NumberFlight(
    Vector2 Start,
    Vector2 Pop,
    Vector2 End,
    float StartScale,
    float PeakScale,
    float PopSeconds,
    float SinksAt,
    float ShrinkSeconds
)
{
    public const float Seconds = 0.7f;
    private const float FadesAt = 0.3f,
        SinkSeconds = 0.8f,
        EndScale = 0.6f,
        Recoil = 0.2f;
    private const float SmallPeak = 1.85f,
        UsualPeak = 2.4f,
        GreatPeak = 3.6f;
    private static readonly Vector2 Fall = new(0, -1);

    public bool IsOfGreatHit => PeakScale >= GreatPeak;

    public static NumberFlight OfTarget(int hitKind, Vector2 attacker, Vector2 body, bool isMonster)
    {
        var start = body + new Vector2(0, isMonster ? 0.5f : 0.1f);
        var toAttacker = attacker - body;
        // Normalizing a zero vector would give NaN, so an attacker on the same place causes no
        // recoil.
        var away = toAttacker.Length() > 1e-5f ? -Vector2.Normalize(toAttacker) : Vector2.Zero;
        float peak = hitKind switch
        {
            HitKind.Experience => SmallPeak,
            HitKind.Critical or HitKind.Finishing or HitKind.ByAffix => GreatPeak,
            _ => UsualPeak,
        };
        var pop = start + away * Recoil;
        return new(
            start,
            pop,
            body + Fall,
            StartScale: 2,
            peak,
            PopSeconds: 0.2f,
            SinksAt: 0.1f,
            ShrinkSeconds: 1
        );
    }

    public static NumberFlight OfFriend(int hitKind, Vector2 body)
    {
        var start = body + new Vector2(0, 0.55f);
        var pop = body + new Vector2(0, 0.65f);
        float peak = hitKind == HitKind.Critical ? GreatPeak : SmallPeak;
        return new(
            start,
            pop,
            body + Fall,
            StartScale: 1.6f,
            peak,
            PopSeconds: 0.3f,
            SinksAt: 0.2f,
            ShrinkSeconds: 0.8f
        );
    }

    /// <summary>
    /// A great hit scaled by 0.6 peaks at 2.16, below GreatPeak, and so no longer counts as great.
    /// </summary>
    public NumberFlight Scaled(float by) =>
        this with
        {
            StartScale = StartScale * by,
            PeakScale = PeakScale * by,
        };

    public Vector2 PlaceAt(float age)
    {
        // With SinksAt 0.1 and PopSeconds 0.2 the ease stops at half its time, 87.5% of the way to
        // Pop.
        var popped = Vector2.Lerp(Start, Pop, Part(Ease.OutCubic, Math.Min(age, SinksAt) / PopSeconds));
        // Sinking is cut short too: with SinksAt 0.1, age 0.7 is 0.75 of its time, about 42% of
        // the way to End.
        return Vector2.Lerp(popped, End, Part(Ease.InCubic, (age - SinksAt) / SinkSeconds));
    }

    public float ScaleAt(float age)
    {
        float grown = float.Lerp(StartScale, PeakScale, Part(Ease.OutQuad, age / SinksAt));
        return float.Lerp(grown, EndScale, Part(Ease.InQuad, (age - SinksAt) / ShrinkSeconds));
    }

    public static float AlphaAt(float age) => 1 - Part(Ease.Linear, (age - FadesAt) / (Seconds - FadesAt));

    private static float Part(Ease ease, float t) => Easing.Apply(ease, Math.Clamp(t, 0, 1));
}
