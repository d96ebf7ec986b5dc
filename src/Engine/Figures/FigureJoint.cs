namespace Engine;

internal readonly record struct FigureMove(Channel Channel, Curve Curve, float Shift)
{
    public float At(float percent) => Curve.At(Shift == 0 ? percent : WrapPercent(percent - Shift));

    public static float WrapPercent(float percent)
    {
        percent %= 100;
        return percent < 0 ? percent + 100 : percent;
    }
}

/// <summary>A <see cref="FigurePart"/> in one state, with its angles in radians.</summary>
internal struct FigureJoint(FigurePart part, IEnumerable<FigureTrack> tracks)
{
    public readonly int Parent = part.Parent;
    public readonly int StretchesTo = part.StretchesTo;
    public readonly Vector2 At = part.At,
        Scale = part.Scale;

    public readonly Vector2 Tip = part.Tip;
    public readonly float Turn = Radians(part.Turn);
    public readonly float TurnFactor = Radians(part.TurnFactor);
    public readonly float Length = part.Length;
    public readonly float TipLagSeconds = part.TipLagSeconds;
    public readonly bool Show = part.Show;
    public readonly FigureMove[] Moves =
    [
        .. tracks.Select(t => new FigureMove(t.Channel, t.Curve, t.LaterPercent)),
    ];

    /// <summary>For a loose part: itself and the parts on which its place depends. Empty for other parts.</summary>
    public int[] Chain = [];

    private static float Radians(float degrees) => degrees * (MathF.PI / 180);
}
