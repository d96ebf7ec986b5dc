namespace Engine;

/// <summary>Measures of a kind, which are known without a figure. Lengths are in drawing units from the ground point, with y downwards.</summary>
public sealed partial class FigureKind
{
    public (Vector2 From, Vector2 To) Extent { get; private set; }

    public bool HasState(string state) => State(state) != null;

    private FigureState? AtRest => State("idle") ?? (Clips is [var any, ..] ? State(any.Names[0]) : null);

    /// <summary>
    /// Returns where a joint is at the first event of a state's clip. When the kind lacks the state, this is the joint's place
    /// at rest. Null when there is no such part.
    /// </summary>
    public Vector2? PlaceOf(string part, string state)
    {
        int index = IndexOf(part);
        if (index < 0 || (State(state) ?? AtRest) is not { } shown)
            return null;
        float moment = shown.Clip.Events is [var first, ..] ? first.At : 0;
        return Placed(shown, moment).Places[index].Translation;
    }

    /// <param name="baked">Returns the size and the pivot of a picture by its name.</param>
    public void Measure(Func<string, Picture> baked)
    {
        if (AtRest is not { } rest)
            return;
        var (places, alphas) = Placed(rest, moment: 0);
        List<Vector2> rim = [];
        for (int i = 0; i < Parts.Length; i++)
        {
            if (alphas[i] > 0 && Pictures.TryGetValue(rest.Parts[i].Art, out string? picture))
                rim.AddRange(RimOf(baked(picture), places[i]));
        }
        if (rim.Count > 0)
            Extent = (rim.Aggregate(Vector2.Min), rim.Aggregate(Vector2.Max));
    }

    /// <summary>Returns points of the oval that fills a picture.</summary>
    private static IEnumerable<Vector2> RimOf(Picture picture, Matrix3x2 place)
    {
        const int Points = 16;
        var half = new Vector2(picture.Width, picture.Height) / 2;
        for (int i = 0; i < Points; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Points);
            yield return Vector2.Transform(half + half * new Vector2(cos, sin) - picture.Pivot, place);
        }
    }

    private (Matrix3x2[] Places, float[] Alphas) Placed(FigureState state, float moment)
    {
        var (places, alphas) = (new Matrix3x2[Parts.Length], new float[Parts.Length]);
        state.Place(moment, stride: 1, turns: [], shows: [], places, alphas);
        return (places, alphas);
    }
}
