namespace EmberWilds.SpaceShooter;

/// <summary>A jaw that snaps open and shut.</summary>
public sealed class Jaw : Component
{
    private const float SnapsASecond = 1.6f;

    /// <summary>In degrees.</summary>
    public float opens;

    protected override void Update() =>
        Object.LocalAngle = opens * (0.5f + 0.5f * MathF.Sin(Clock.Now * SnapsASecond * MathF.Tau));
}
