namespace EmberWilds;

/// <summary>
/// Fills the short row of buttons beside the bag's button. Buttons with news come first. Then come buttons for gifts,
/// events and guides, if they have something for the player. This second kind belongs to the bar that folds out, and
/// stands in the row only while the bar is folded.
/// </summary>
public sealed class CallingKeys
{
    private const int KeysInRow = 4;

    private readonly Grid[] _bar;
    private readonly Grid _row,
        _news;
    private readonly (SceneObject Key, SceneObject? Dot, Grid Home)[] _keys;
    private readonly KeyPlaces<SceneObject> _places = new(KeysInRow);
    private readonly List<SceneObject> _calling = [];

    /// <param name="bar">The groups of the bar's buttons. Each of these buttons may move into the row.</param>
    public CallingKeys(Grid[] bar, Grid row, Grid news)
    {
        (_bar, _row, _news) = (bar, row, news);
        _keys = [.. from home in bar from key in home.Object.Children select (key, DotOf(key), home)];
        row.CellOf = news.CellOf = _places.PlaceOf;
    }

    /// <summary>
    /// Forgets the places of the buttons. Buttons keep their places only so that a second tap hits no other button.
    /// After the row was hidden, or on another map, there is no first tap that a second could follow.
    /// </summary>
    public void BeginAnew() => _places.Clear();

    /// <param name="isBarOpen">Whether the bar is folded out. While it is, all buttons are in the bar, except for those with news.</param>
    /// <param name="isSeen">Whether the row is visible, with no window over it.</param>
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

    /// <summary>
    /// Chooses the buttons for the row. Buttons that already have a place there come before buttons without a place.
    /// </summary>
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

    /// <summary>
    /// The red dot on a button, which says that there is something for the player behind the button; null for a
    /// button without a dot.
    /// </summary>
    public static SceneObject? DotOf(SceneObject key) =>
        key.AllBelow<Image>()
            .FirstOrDefault(image => image.Art.EndsWith("dot", StringComparison.Ordinal))
            ?.Object;
}
