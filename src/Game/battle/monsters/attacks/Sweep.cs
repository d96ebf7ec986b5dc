namespace EmberWilds;

/// <summary>The fan that a boss's swing or a jet of flame covers.</summary>
/// <param name="Warning">The effect that draws the fan on the ground. At scale 1 it is one world unit long.</param>
public sealed record Sweep(float Degrees, string Warning)
{
    public static readonly Sweep Swing = new(Degrees: 110, "danger_swing");

    public static readonly Sweep Jet = new(Degrees: 30, "danger_jet");

    private const int RimPoints = 6;

    /// <summary>Gives a collider the shape of the fan.</summary>
    public void Shape(Collider collider, Vector2 feet, float facingDegrees, float reach)
    {
        const float leastDegrees = 3,
            leastLength = 0.05f,
            inAttacker = 0.05f;
        var points = collider.Points.Length == RimPoints + 1 ? collider.Points : new Vector2[RimPoints + 1];
        var ahead = SkillPlaces.Way(facingDegrees);
        float nearest = Warnings.HalfBodyAlong(ahead),
            left = Degrees / 2 - Lost(side: 1),
            right = Degrees / 2 - Lost(side: -1);
        var tip = feet + new Vector2(0, Warnings.HitHeight);
        points[0] = collider.Object.ToLocal(tip + ahead * (nearest - inAttacker));
        for (int i = 0; i < RimPoints; i++)
        {
            var way = SkillPlaces.Way(facingDegrees + float.Lerp(-right, left, i / (RimPoints - 1f)));
            float length = Math.Max(nearest + leastLength, reach - Warnings.HalfBodyAlong(way));
            points[i + 1] = collider.Object.ToLocal(tip + way * length);
        }
        collider.Shape = ColliderShape.Polygon;
        collider.Points = points;

        // By how many degrees the collider is narrower than the fan on one side, so that it misses fighters whose feet are outside
        float Lost(int side)
        {
            float edge = facingDegrees + side * Degrees / 2,
                length = reach - Warnings.HalfBodyAlong(SkillPlaces.Way(edge)),
                share = Warnings.HalfBodyAlong(SkillPlaces.Way(edge + 90)) / Math.Max(length, leastLength);
            return Math.Min(
                Degrees / 2 - leastDegrees,
                float.RadiansToDegrees(MathF.Asin(Math.Min(1, share)))
            );
        }
    }

    public Playing Announce(SceneObject attacker, float facingDegrees, float reach, float seconds)
    {
        const float fullAt = 0.92f;
        Warnings.Sound(Warnings.Swing, attacker);
        var mark = attacker.World.Effects.Play(
            Warning,
            angle: facingDegrees,
            scale: reach,
            on: attacker,
            seconds: seconds / fullAt,
            important: true
        );
        var from = attacker.Position;
        var ground = new StruckGround(from, from + SkillPlaces.Way(facingDegrees), reach, Degrees);
        return Warnings.Expected(mark, attacker, ground, seconds);
    }
}
