/*
 * Works out what each part looks like under a set of poses and at which depth it is drawn;
 * FigureState takes both steps once, when it is made.
 */
namespace Engine;

/// <summary>The parts of a figure with the changes of its poses, and the order in which they are drawn.</summary>
internal static class PosedParts
{
    /// <summary>Greater than the depth of any part.</summary>
    private const float InFrontOfBody = 10000;

    public static FigurePart[] Of(FigureKind kind, List<FigurePose> poses)
    {
        // The kind's own array must stay unchanged, since each state of the kind starts from it.
        var parts = (FigurePart[])kind.Parts.Clone();
        var active = poses.SelectMany(p => p.Names).ToHashSet();
        var changes = poses
            .SelectMany(p => p.Changes)
            .Where(c => c.OnlyBeside.Length == 0 || c.OnlyBeside.Any(active.Contains));
        // Conditional changes come last and so win over plain ones. The sort is stable, so within
        // each group the later pose wins.
        foreach (var change in changes.OrderBy(c => c.OnlyBeside.Length > 0))
            parts[change.Part] = Changed(parts[change.Part], change);
        return parts;
    }

    private static FigurePart Changed(FigurePart part, PoseChange change) =>
        part with
        {
            Art = change.Art ?? part.Art,
            At = change.At ?? part.At,
            Scale = change.Scale ?? part.Scale,
            Turn = change.Turn ?? part.Turn,
            Z = change.Z ?? part.Z,
            TurnFactor = change.TurnFactor ?? part.TurnFactor,
            Show = change.Show ?? part.Show,
        };

    /// <summary>
    /// Seen from behind, the choice flips. If the body doesn't draw it, a part with DrawnBy set and
    /// Z -2 gets 9998 beside a body part's 5 from the front, but -2 beside 10005 from behind.
    /// </summary>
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
