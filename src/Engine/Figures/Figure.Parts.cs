namespace Engine;

public sealed partial class Figure
{
    [CopiedToClones]
    private string[]? _arts;

    /// <summary>The angles by which <see cref="Turn"/> has turned the parts, in radians.</summary>
    [CopiedToClones]
    private float[] _turns = [];

    /// <summary>1 = shown, -1 = hidden, 0 = as the kind has it.</summary>
    [CopiedToClones]
    private sbyte[] _shownOrHidden = [];

    /// <summary>
    /// Gives a part another drawing: one of the kind's own ("head_hat") or any other ("weapons#pistol"). "" removes the
    /// drawing, and null restores the part's own drawing.
    /// </summary>
    public void SetArt(string part, [PictureName] string? art)
    {
        if (Part(part) is not { } i || _arts?[i] == art)
            return;
        _arts ??= new string[_kind!.Parts.Length];
        _arts[i] = art!;
        _ownDresses?.Clear();
        Undress();
    }

    /// <summary>Null while the part has its own drawing.</summary>
    public string? GivenArt(string part) => Part(part) is { } i ? _arts?[i] : null;

    public string? OwnArt(string part) =>
        Part(part) is { } i && _kind!.Parts[i].Art is var art
            ? _kind.Pictures.GetValueOrDefault(art, art)
            : null;

    /// <summary>Shows or hides a part with everything that hangs on it; null restores the kind's own setting.</summary>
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

    /// <summary>Turns a part by an angle in degrees, in addition to what the clip does. The angle is counter-clockwise, before the picture is mirrored.</summary>
    public void Turn(string part, float degrees)
    {
        if (Part(part) is not { } i)
            return;
        if (_turns.Length == 0)
            _turns = new float[_kind!.Parts.Length];
        _turns[i] = degrees * (-MathF.PI / 180);
        _stale = true;
    }

    /// <summary>
    /// Returns the matrix from a part's own drawing units (y downwards) to the world. When there is no such part,
    /// returns the matrix of the ground point.
    /// </summary>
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
