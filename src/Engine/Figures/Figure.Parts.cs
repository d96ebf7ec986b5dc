namespace Engine;

/// <summary>Lets the game change single parts, and tells where they are.</summary>
public sealed partial class Figure
{
    /// <summary>The drawing that <see cref="SetArt"/> has hung on each part.</summary>
    [CopiedToClones]
    private string[]? _arts;

    /// <summary>Radians by which <see cref="Turn"/> has turned each part.</summary>
    [CopiedToClones]
    private float[] _turns = [];

    /// <summary>Whether the game shows or hides each part: 1 = shown, -1 = hidden, 0 = as the kind has it.</summary>
    [CopiedToClones]
    private sbyte[] _shownOrHidden = [];

    /// <summary>Shows another drawing on a part: one of the kind's own ("head_hat") or any other ("weapons#pistol"); "" = nothing, null = its own again.</summary>
    public void SetArt(string part, [PictureName] string? art)
    {
        if (Part(part) is not { } i || _arts?[i] == art)
            return;
        _arts ??= new string[_kind!.Parts.Length];
        _arts[i] = art!;
        _ownDresses?.Clear();
        Undress();
    }

    /// <summary>What <see cref="SetArt"/> has hung on a part; null while it shows its own.</summary>
    public string? GivenArt(string part) => Part(part) is { } i ? _arts?[i] : null;

    /// <summary>The picture that the kind itself hangs on a part, by a name that any figure can show; null without such a part.</summary>
    public string? OwnArt(string part) =>
        Part(part) is { } i && _kind!.Parts[i].Art is var art
            ? _kind.Pictures.GetValueOrDefault(art, art)
            : null;

    /// <summary>Shows or hides a part with all that hangs on it; a clip that does so itself goes first. Null = as the kind has it.</summary>
    public void Show(string part, bool? show)
    {
        if (Part(part) is not { } i)
            return;
        if (_shownOrHidden.Length == 0)
            _shownOrHidden = new sbyte[_kind!.Parts.Length];
        _shownOrHidden[i] = (sbyte)(
            show == null ? 0
            : show.Value ? 1
            : -1
        );
        _stale = true;
    }

    /// <summary>Turns a part by degrees, counter-clockwise before the picture is mirrored, on top of what the state does.</summary>
    public void Turn(string part, float degrees)
    {
        if (Part(part) is not { } i)
            return;
        if (_turns.Length == 0)
            _turns = new float[_kind!.Parts.Length];
        _turns[i] = degrees * (-MathF.PI / 180);
        _stale = true;
    }

    /// <summary>Leads from a part's own drawing units (y down) to the world; its translation is the joint's place. Without such a part: the ground point.</summary>
    public Matrix3x2 PlaceOf(string part) => Part(part) is { } i ? PlaceOf(i) : ToObject * Object.ToWorld;

    private Matrix3x2 PlaceOf(int part)
    {
        Settle();
        return (_places.Length > part ? _places[part] : Matrix3x2.Identity) * ToObject * Object.ToWorld;
    }

    private int? Part(string name)
    {
        Ready();
        if (_kind == null)
            return null;
        int i = _kind.IndexOf(name);
        if (i >= 0)
            return i;
        World.Figures.Misses.Report("part of a figure", $"{_kindName}.{name}");
        return null;
    }
}
