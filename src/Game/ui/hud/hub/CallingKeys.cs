namespace EmberWilds;

/// <summary>
/// The keys of gifts, events and guides. They lie in the bar that folds out. While it is folded, the first few that have
/// something for the player now stand in the row beside the bag's key.
/// </summary>
public sealed class CallingKeys(Grid bar, Grid row)
{
    private readonly (SceneObject Key, SceneObject? Dot)[] _keys =
    [
        .. bar.Object.Children.Select(key => (key, DotOf(key))),
    ];

    /// <param name="room">So many keys have a place in the row.</param>
    public void Arrange(int room)
    {
        int called = 0,
            folded = 0;
        foreach (var (key, dot) in _keys)
        {
            bool calls = called < room && key.Active && dot is { Active: true };
            key.SetParent((calls ? row : bar).Object, keepWorldPlace: false);
            int place = calls ? called++ : folded++;
            if (key.SiblingIndex != place)
                key.SiblingIndex = place;
        }
        row.Reposition();
        bar.Reposition();
    }

    private static SceneObject? DotOf(SceneObject key) =>
        key.AllBelow<Image>().FirstOrDefault(image => image.Art.EndsWith("dot", StringComparison.Ordinal))?.Object;
}
