namespace EmberWilds;

/// <summary>Lets the Enter key open one window after the other while the bar with their buttons is folded out.</summary>
/// <param name="places">The objects that each hold a button and its dot.</param>
public sealed class NewsRound(IEnumerable<SceneObject> places)
{
    private readonly (Button Key, SceneObject? Dot)[] _keys =
    [
        .. from place in places
        let key = place.AllBelow<Button>().FirstOrDefault()
        where key != null
        select (key, CallingKeys.DotOf(place)),
    ];
    private readonly HashSet<Button> _visited = [];
    private Button? _next;

    public void GoOnOrBeginAnew()
    {
        if (!Array.Exists(_keys, IsToVisit))
            _visited.Clear();
    }

    /// <summary>Call this while the window opens.</summary>
    public void NoteVisit()
    {
        if (_next is { IsHeldByKey: true })
            _visited.Add(_next);
    }

    public void CallForEnter(bool isBarOpen)
    {
        var next = isBarOpen ? Array.Find(_keys, IsToVisit).Key : null;
        if (next == _next)
            return;
        _next?.CallsForEnter = false;
        _next = next;
        _next?.CallsForEnter = true;
    }

    private bool IsToVisit((Button Key, SceneObject? Dot) one) =>
        one is { Dot.ActiveInHierarchy: true, Key.IsLit: true } && !_visited.Contains(one.Key);
}
