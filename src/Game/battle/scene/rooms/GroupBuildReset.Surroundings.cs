/*
 * Draws the neighbouring buildings behind the figures while the player is inside, and puts them
 * back from the saved layers and orders when he leaves.
 */
namespace EmberWilds;

public partial class GroupBuildReset
{
    /// <summary>The buildings that are drawn further back while the player is inside.</summary>
    public SceneObject[] aroundBuildArr = [];

    private readonly List<(SortLiveUtil Building, string Layer, int Order)> _pushedBehind = [];

    public void hideAroundBuild()
    {
        foreach (var building in aroundBuildArr.Select(o => o.Find<SortLiveUtil>()))
        {
            if (building?.Picture is not { } picture)
                continue;
            // Saved before the change; the count then gives the orders -1, -2 and so on.
            _pushedBehind.Add((building, picture.Layer, picture.Order));
            building.isInAroundHide = true;
            (picture.Layer, picture.Order) = (GameWorld.BehindFiguresLayer, -_pushedBehind.Count);
        }
    }

    public void showAroundBuild()
    {
        foreach (var (building, layer, order) in _pushedBehind)
        {
            (building.Picture!.Layer, building.Picture.Order) = (layer, order);
            building.isInAroundHide = false;
        }
        // Once emptied, a further call, as from reset, changes nothing.
        _pushedBehind.Clear();
    }
}
