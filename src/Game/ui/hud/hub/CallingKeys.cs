namespace EmberWilds;

/// <summary>Fills the short row of buttons beside the bag's button.</summary>
public sealed class CallingKeys
{
    private const int KeysInRow = 4;

    private readonly Grid[] _bar;
    private readonly Grid _row,
        _news;
    private readonly (SceneObject Key, SceneObject? Dot, Grid Home)[] _keys;
    private readonly KeyPlaces<SceneObject> _places = new(KeysInRow);
    private readonly List<SceneObject> _calling = [];

    /// <param name="bar">The grids whose buttons may move into the row.</param>
    public CallingKeys(Grid[] bar, Grid row, Grid news)
    {
        (_bar, _row, _news) = (bar, row, news);
        _keys = [.. from home in bar from key in home.Object.Children select (key, DotOf(key), home)];
        row.CellOf = news.CellOf = _places.PlaceOf;
    }

    /// <summary>Call this on a new map, where the buttons needn't keep their places.</summary>
    public void BeginAnew() => _places.Clear();

    /// <param name="isBarOpen">While the bar is folded out, all buttons are in it, except for those with news.</param>
    public void Arrange(bool isBarOpen, bool isSeen, float now)
    {
        _calling.Clear();
        foreach (var key in _news.Object.Children)
            if (key.Active)
                _calling.Add(key);
        int news = _calling.Count;
        Call(areInRow: true);
        Call(areInRow: false);
        _places.Seat(_calling, urgentCount: news, isSeen && !isBarOpen, now);

        int folded = 0;
        Grid? topic = null;
        foreach (var (key, _, home) in _keys)
        {
            if (topic != home)
                (topic, folded) = (home, 0);
            bool isInRow = !isBarOpen && _places.PlaceOf(key) >= 0;
            key.SetParent((isInRow ? _row : home).Object, keepWorldPlace: false);
            if (!isInRow && key.SiblingIndex != folded++)
                key.SiblingIndex = folded - 1;
        }
        _news.Reposition();
        _row.Reposition();
        foreach (var keys in _bar)
            keys.Reposition();
    }

    private void Call(bool areInRow)
    {
        foreach (var (key, dot, _) in _keys)
            if (
                _calling.Count < KeysInRow
                && key.Active
                && dot is { Active: true }
                && _places.PlaceOf(key) >= 0 == areInRow
            )
                _calling.Add(key);
    }

    /// <summary>Returns the dot of a button; null for a button without one.</summary>
    public static SceneObject? DotOf(SceneObject key) =>
        key.AllBelow<Image>()
            .FirstOrDefault(image => image.Art.EndsWith("dot", StringComparison.Ordinal))
            ?.Object;
}
