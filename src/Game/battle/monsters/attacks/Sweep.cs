namespace EmberWilds;

/// <summary>The fan that a boss's swing or a jet of flame covers, as a collider and as its warning on the ground.</summary>
/// <param name="Warning">The effect that shows a fan of these <paramref name="Degrees"/> at the length 1.</param>
public sealed record Sweep(float Degrees, string Warning)
{
    public static readonly Sweep Swing = new(110, "danger_swing"),
        Jet = new(30, "danger_jet");

    /// <summary>Fighters are hit in the middle of their bodies, so the collider floats above the ground that it means.</summary>
    private const float Height = 0.3f;
    private const int RimPoints = 6;

    /// <summary>Lays a collider out from the attacker's feet.</summary>
    public void Shape(Collider collider, Vector2 feet, float degrees, float reach)
    {
        var points = collider.Points.Length == RimPoints + 1 ? collider.Points : new Vector2[RimPoints + 1];
        var tip = feet + new Vector2(0, Height);
        points[0] = collider.Object.ToLocal(tip);
        for (int i = 0; i < RimPoints; i++)
        {
            float turn = degrees + Degrees * (i / (RimPoints - 1f) - 0.5f);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
            points[i + 1] = collider.Object.ToLocal(tip + new Vector2(cos, sin) * reach);
        }
        collider.Shape = ColliderShape.Polygon;
        collider.Points = points;
    }

    /// <summary>Fills until the blow lands.</summary>
    public Playing Announce(SceneObject attacker, float degrees, float reach, float seconds)
    {
        // The rest of the effect's time is the flash of the full fan
        const float fullAt = 0.92f;
        return attacker.World.Effects.Play(
            Warning,
            angle: degrees,
            scale: reach,
            on: attacker,
            seconds: seconds / fullAt,
            important: true
        );
    }
}
