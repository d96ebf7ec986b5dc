namespace EmberWilds;

/// <summary>While the bar is folded out, Enter opens one window after the other that has something for the player, each once.</summary>
/// <param name="places">Each holds a key and its dot.</param>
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

    /// <summary>The bar was opened by hand. Who only closed it on the way goes on; who was through begins anew.</summary>
    public void GoOnOrBeginAnew()
    {
        if (!Array.Exists(_keys, IsToVisit))
            _visited.Clear();
    }

    /// <summary>To be called while a window opens: its dot may stay, but the round goes on behind it.</summary>
    public void NoteVisit()
    {
        if (_next is { IsHeldByKey: true })
            _visited.Add(_next);
    }

    /// <summary>To be called in each frame.</summary>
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
