namespace Engine;

/// <summary>The parts of a figure as its poses set them, and which of them lies before which.</summary>
internal static class PosedParts
{
    /// <summary>Added to the depth of a part, which is always smaller.</summary>
    private const float InFrontOfBody = 10000;

    public static FigurePart[] Of(FigureKind kind, List<FigurePose> poses)
    {
        var parts = (FigurePart[])kind.Parts.Clone();
        var active = poses.SelectMany(p => p.Names).ToHashSet();
        var changes = poses
            .SelectMany(p => p.Changes)
            .Where(c => c.OnlyBeside.Length == 0 || c.OnlyBeside.Any(active.Contains));
        foreach (var c in changes.OrderBy(c => c.OnlyBeside.Length > 0))
        {
            var p = parts[c.Part];
            parts[c.Part] = p with
            {
                Art = c.Art ?? p.Art,
                At = c.At ?? p.At,
                Scale = c.Scale ?? p.Scale,
                Turn = c.Turn ?? p.Turn,
                Z = c.Z ?? p.Z,
                TurnFactor = c.TurnFactor ?? p.TurnFactor,
                Show = c.Show ?? p.Show,
            };
        }
        return parts;
    }

    /// <summary>All parts from back to front. Seen from behind, what others than the body own comes first.</summary>
    public static (float Depth, int Part)[] Layers(FigurePart[] parts, bool isDrawnByBody, bool fromBehind) =>
        [
            .. Enumerable
                .Range(0, parts.Length)
                .Select(i =>
                    (
                        Depth: (parts[i].DrawnBy != "" && !isDrawnByBody) != fromBehind
                            ? InFrontOfBody + parts[i].Z
                            : parts[i].Z,
                        Part: i
                    )
                )
                .OrderBy(layer => layer.Depth)
                .ThenBy(layer => layer.Part),
        ];
}
