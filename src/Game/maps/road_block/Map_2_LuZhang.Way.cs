namespace EmberWilds;

// The arrow for a player whom the road block stops
public partial class Map_2_LuZhang
{
    private Beat _looks = new(realSeconds: 0.5f, firstAfter: 0);

    /// <summary>
    /// The number of missing parts when the arrow was last set; <see cref="BackToBlock"/> if the player had the bomb.
    /// </summary>
    private int? _ledFor;

    private const int BackToBlock = -1;

    private void ShowWay()
    {
        List<SceneObject> places = checkHasBoomItem() ? [Block] : [.. PartsAround()];
        int state = checkHasBoomItem() ? BackToBlock : places.Count;
        if (state == _ledFor)
            return;
        _ledFor = state;
        WayAhead.LeadToNearest(places);
    }

    private IEnumerable<SceneObject> PartsAround() =>
        Block
            .Parent!.AllBelow<V_Collect>()
            .Where(thing => thing is { IsSwitchedOn: true, isPicking: false })
            .Where(thing => V_Gameing_UI_Root.IsMissingForBomb(thing.itemKey))
            .Select(thing => thing.Object);
}
