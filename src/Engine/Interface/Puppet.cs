/*
 * Draws an animated figure by asking, in each Draw, which state is playing, placing its parts for
 * the current moment and fitting the result into the widget. A null _state means that Playing has
 * to begin the rest state; the setters of Kind and RestState use this to restart the figure. Act
 * puts another state in its place, and Playing returns to rest after one round of it.
 */
namespace Engine;

/// <summary>A figure in a window. It stands on the widget's lower edge, and moves in real time.</summary>
/// <remarks>In a window, the figure's clips call no methods.</remarks>
public sealed class Puppet : Widget
{
    [FigureName]
    public string Kind
    {
        get => _kindName;
        set
        {
            // The hung art goes too, because its part index counts only for the old kind. Set Kind
            // before calling HangArt.
            if (_kindName != value)
                (_kindName, _state, _hung, _dress) = (value, null, null, null);
        }
    }

    public string RestState
    {
        get => _rest;
        set => (_rest, _state) = (value, null);
    }

    /// <summary>Largest zoom of a small figure.</summary>
    public float MostZoom { get; set; } = 2.4f;

    [CopiedToClones]
    private string _kindName = "",
        _rest = "idle";

    private FigureState? _state;
    /// <summary>
    /// Both buffers grow together and are reused, so they can be longer than the state's list of
    /// parts.
    /// </summary>
    private Matrix3x2[] _places = [];
    private float[] _alphas = [];
    private float _began;
    private bool _isActing;

    private (int Part, string Art)? _hung;
    private (float, Picture?)[]?[]? _dress;
    private FigureState? _dressedFor;

    /// <summary>
    /// Only one art hangs at a time. An unknown kind or part leaves the former one in place.
    /// </summary>
    public void HangArt(string part, [PictureName] string art)
    {
        if (World.Figures.Find(_kindName) is { } kind && kind.IndexOf(part) is >= 0 and var index)
            (_hung, _dress) = ((index, art), null);
    }

    /// <summary>Plays the state once, if the figure has such a state.</summary>
    public void Act(string state)
    {
        if (Playing()?.Kind.State(state) is { } act)
            Begin(act, isAct: true);
    }

    private FigureState? Playing()
    {
        // A rest state loops on; an act ends when its first round is full.
        if (_state != null && !(_isActing && Rounds >= 1))
            return _state;
        if (_kindName.Length > 0 && World.Figures.Find(_kindName) is { } kind)
            Begin(kind.State(_rest) ?? kind.State(kind.Clips[0].Names[0]), isAct: false);
        return _state;
    }

    internal override string ShownPicture => _kindName;

    /// <summary>
    /// Needs a state. Three seconds into a clip of two seconds gives 1.5, which Draw turns into the
    /// moment 0.5.
    /// </summary>
    private float Rounds => (Clock.RealNow - _began) / _state!.Clip.Seconds;

    private void Begin(FigureState? state, bool isAct)
    {
        (_state, _isActing, _began) = (state, isAct, Clock.RealNow);
        if (state != null && _places.Length < state.Parts.Length)
            (_places, _alphas) = (new Matrix3x2[state.Parts.Length], new float[state.Parts.Length]);
    }

    protected internal override void Draw(Canvas canvas)
    {
        if (Playing() is not { } state)
            return;
        float moment = Rounds % 1;
        state.Place(moment, stride: 1, turns: [], shows: [], _places, _alphas);
        var dress = DressOf(state);
        var place = Fit(state.Kind);
        foreach (var (_, part) in state.Layers)
        {
            Picture? picture = null;
            // The last entry that has begun wins, so entries must be in ascending order: with
            // entries at 0 and 50, the moment 0.6 shows the second.
            foreach (var (percent, shown) in dress[part] ?? [])
                if (percent <= moment * 100)
                    picture = shown;
            if (picture != null && _alphas[part] > 0)
                canvas.PictureAt(picture, _places[part] * place, Tint.Fade(_alphas[part]));
        }
    }

    private (float, Picture?)[]?[] DressOf(FigureState state)
    {
        if (_hung is not var (part, art))
            return World.Figures.PicturesOf(state);
        // Copies the outer array before replacing one part, so the array from World.Figures stays
        // as it was.
        if (_dress == null || _dressedFor != state)
        {
            (_dress, _dressedFor) = ([.. World.Figures.PicturesOf(state)], state);
            _dress[part] = state.PicturesOfPart(part, art, World.Pictures);
        }
        return _dress;
    }

    private Matrix3x2 Fit(FigureKind kind)
    {
        var (from, to) = kind.Extent;
        // Drawings have y downwards with the feet at 0, so -from.Y is the height above the feet.
        // The lower limit of 1 prevents a division by zero.
        var room = Size / Vector2.Max(Vector2.One, new(to.X - from.X, -from.Y));
        float scale = Math.Min(MostZoom / Canvas.DrawingUnitsPerUnit, Math.Min(room.X, room.Y));
        var feet = new Vector2(Area.Middle.X - (from.X + to.X) / 2 * scale, Area.Low.Y);
        // The negative y turns the drawing upright. Scaling comes first, so that it doesn't change
        // the position of the feet.
        return Matrix3x2.CreateScale(scale, -scale) * Matrix3x2.CreateTranslation(feet);
    }
}
