namespace EmberWilds;

// Whoever is held up here follows the arrow: to the nearest part that he lacks, and with the charge back to the block
public partial class Map_2_LuZhang
{
    /// <summary>How often the arrow is set anew.</summary>
    private Beat _looks = new(realSeconds: 0.5f, firstAfter: 0);

    /// <summary>How much lay there for him when the arrow was last set; he may have died since.</summary>
    private int? _ledFor;

    /// <summary>In place of that number: he has the charge.</summary>
    private const int BackToBlock = -1;

    /// <summary>Leads him to the nearest part that he lacks, or back to the block.</summary>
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
