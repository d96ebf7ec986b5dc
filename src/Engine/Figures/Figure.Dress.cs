namespace Engine;

public sealed partial class Figure
{
    [CopiedToClones]
    private string _shares = "";
    private bool _dressed;

    /// <summary>The pictures of each part in the present state, each with the percentage of the clip from which it is shown.</summary>
    private (float FromPercent, Picture? Picture)[]?[] _dress = [];

    private Dictionary<FigureState, (float FromPercent, Picture? Picture)[]?[]>? _ownDresses;

    /// <summary>
    /// Which parts this figure draws, and which calls it makes: those with one of these names in
    /// <see cref="FigurePart.DrawnBy"/> or <see cref="ClipEvent.CalledBy"/>. Spaces separate the names; "" = all parts
    /// and calls.
    /// </summary>
    public string PartsOf
    {
        get => _shares;
        set
        {
            _shares = value;
            Undress();
        }
    }

    private void Undress() => _dressed = false;

    private void FindPictures(FigureState state)
    {
        if (_dressed)
            return;
        _dressed = true;
        _dress = _arts == null ? World.Figures.PicturesOf(state) : Own(state, _arts);
    }

    private bool OwnsPart(FigureState state, int part) =>
        _shares.Length == 0 || Owns(state.Clip.IsDrawnByBody ? "" : state.Parts[part].DrawnBy);

    private (float, Picture?)[]?[] Own(FigureState state, string[] arts)
    {
        _ownDresses ??= [];
        if (_ownDresses.TryGetValue(state, out var worn))
            return worn;
        var dress = ((float, Picture?)[]?[])World.Figures.PicturesOf(state).Clone();
        for (int i = 0; i < arts.Length; i++)
            if (arts[i] != null)
                dress[i] = state.PicturesOfPart(i, arts[i], World.Pictures);
        return _ownDresses[state] = dress;
    }

    private bool Owns(string owner)
    {
        if (_shares.Length == 0)
            return true;
        if (owner.Length == 0)
            owner = "body";
        foreach (var share in _shares.AsSpan().Split(' '))
            if (_shares.AsSpan()[share].SequenceEqual(owner))
                return true;
        return false;
    }
}
