namespace Engine;

/// <summary>The values of a part that a clip can change.</summary>
public enum Channel : byte
{
    Turn,
    X,
    Y,

    /// <summary>Along <see cref="FigureKind.StepDirection"/>.</summary>
    Step,
    Scale,
    ScaleX,
    ScaleY,
    Fade,
    Show,
}

/// <summary>One joint of a figure at rest, with the picture that hangs on it. Lengths are in drawing units with y downwards, and angles in degrees, clockwise.</summary>
public sealed record FigurePart(string Name)
{
    /// <summary>The index of the part that carries this one; -1 for the ground point.</summary>
    public int Parent { get; init; } = -1;

    /// <summary>The index of the part towards which this one turns and stretches; -1 for none.</summary>
    public int StretchesTo { get; init; } = -1;

    /// <summary>The name of the figure that draws the part, when several figures share one body; "" = the body.</summary>
    public string DrawnBy { get; init; } = "";

    public string Art { get; init; } = "";

    /// <summary>Seen from the part that carries this one.</summary>
    public Vector2 At { get; init; }
    public Vector2 Scale { get; init; } = Vector2.One;

    /// <summary>The far end of the part, seen from its joint. When the part is loose, this end lags behind.</summary>
    public Vector2 Tip { get; init; } = Vector2.UnitY;

    public float Turn { get; init; }

    /// <summary>Parts with a higher Z are drawn further in front.</summary>
    public float Z { get; init; }

    public bool Show { get; init; } = true;

    public float TurnFactor { get; init; } = 1;

    /// <summary>Length of the unstretched picture, for a part that reaches for another one.</summary>
    public float Length { get; init; } = 30;

    public float TipLagSeconds { get; init; }
}

/// <summary>
/// The movement of one value of one part in a clip. <paramref name="LaterPercent"/> delays it, in percent of the clip.
/// </summary>
public readonly record struct FigureTrack(int Part, Channel Channel, Curve Curve, float LaterPercent);

/// <summary>
/// The pictures that a part shows one after the other; "+_hurt" stands for the part's own picture with that ending.
/// </summary>
public readonly record struct ArtTrack(int Part, (float FromPercent, string Art)[] Steps);

/// <summary>The call of a public method at one moment of a clip (0 to 1).</summary>
/// <param name="CalledBy">The name of the figure that makes the call, when several figures share one body; "" for the body.</param>
public readonly record struct ClipEvent(float At, string Call, int Number, string CalledBy);

/// <summary>A movement.</summary>
public sealed record FigureClip(
    string[] Names,
    float Seconds,
    bool Loops,
    bool IsDrawnByBody,
    FigureTrack[] Tracks,
    ArtTrack[] Arts,
    ClipEvent[] Events
);

/// <summary>
/// The changes that a pose makes to a part. If <paramref name="OnlyBeside"/> names other poses, the changes apply only
/// together with one of them.
/// </summary>
public sealed record PoseChange(
    int Part,
    string[] OnlyBeside,
    string? Art,
    Vector2? At,
    Vector2? Scale,
    float? Turn,
    float? Z,
    float? TurnFactor,
    bool? Show
);

/// <summary>A pose, such as a direction or a weapon in the hand. It applies to states whose names begin with its word ("dir_left_") or end with it ("_ak").</summary>
public sealed record FigurePose(string[] Names, Vector2? StepDirection, PoseChange[] Changes);

/// <summary>One kind of figure, with its parts, clips and poses as the content build has made them.</summary>
public sealed partial class FigureKind
{
    public required string Name { get; init; }
    public string Title { get; init; } = "";
    public float Scale { get; init; } = 1;

    /// <summary>Width of the shadow in drawing units, before <see cref="Scale"/>; 0 = none.</summary>
    public float ShadowWidth { get; init; }

    public float DistanceFactor { get; init; } = 1;

    /// <summary>The speed at which the figure's feet don't slide in the clip "move", in drawing units a second; 0 = the figure has no feet.</summary>
    public float FeetSpeed { get; init; }

    public Vector2 StepDirection { get; init; } = -Vector2.UnitX;
    public required FigurePart[] Parts { get; init; }
    public required FigureClip[] Clips { get; init; }
    public FigurePose[] Poses { get; init; } = [];

    /// <summary>The names of the pictures for all drawings that the kind can show, in its own colours.</summary>
    public Dictionary<string, string> Pictures { get; init; } = [];

    /// <param name="own">The part's own drawing, to which an <paramref name="art"/> such as "+_hurt" adds its ending.</param>
    internal string? PictureNamed(string art, string own)
    {
        if (art.StartsWith('+'))
            art = Pictures.ContainsKey(own + art[1..]) ? own + art[1..] : own;
        return art.Length == 0 ? null : Pictures.GetValueOrDefault(art, art);
    }

    public int IndexOf(string part)
    {
        for (int i = 0; i < Parts.Length; i++)
            if (Parts[i].Name == part)
                return i;
        return -1;
    }

    private readonly Dictionary<string, FigureState?> _states = [];

    internal FigureState? State(string name)
    {
        if (!_states.TryGetValue(name, out var state))
            _states[name] = state = Find(name);
        return state;
    }

    /// <summary>
    /// Finds a state by a name that consists of a view, a clip and endings, such as "dir_left_move_ak".
    /// </summary>
    private FigureState? Find(string state)
    {
        if (FindWithEndings(state, []) is { } plain)
            return plain;
        foreach (var (view, pose) in Words())
            if (
                view[^1] == '_'
                && state.StartsWith(view, StringComparison.Ordinal)
                && FindWithEndings(state[view.Length..], [pose]) is { } found
            )
                return found;
        return null;
    }

    private FigureState? FindWithEndings(string rest, List<FigurePose> poses)
    {
        var todo = new Queue<(string Name, List<FigurePose> Poses)>([(rest, poses)]);
        while (todo.TryDequeue(out var next))
        {
            if (Clip(next.Name) is { } clip)
                return new(this, clip, next.Poses);
            foreach (var (ending, pose) in Words())
                if (ending[0] == '_' && next.Name.EndsWith(ending, StringComparison.Ordinal))
                    todo.Enqueue((next.Name[..^ending.Length], [.. next.Poses, pose]));
        }
        return null;
    }

    private FigureClip? Clip(string name) => Clips.FirstOrDefault(c => c.Names.Contains(name));

    /// <summary>The longest names come first, so that "_gun_default" is found before "_default".</summary>
    private IEnumerable<(string Word, FigurePose Pose)> Words() =>
        Poses.SelectMany(p => p.Names.Select(n => (n, p))).OrderByDescending(w => w.n.Length);
}
