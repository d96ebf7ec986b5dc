/*
 * Fades the building's outside and moves it between its normal layers and the one behind the
 * figures. PushOutsideBehind changes layer and order once the player is inside, and ShowOutside
 * restores both. Awake has to fill the pictures and their orders first.
 */
namespace EmberWilds;

public partial class GroupBuildReset
{
    private Drawable[] _outsidePictures = [];
    /// <summary>
    /// The order of each picture as Awake found it, at the same index as in _outsidePictures.
    /// </summary>
    private int[] _orders = [];
    private SortLiveUtil? _outsideSorting;

    private void ShowOutside(bool isSkinned)
    {
        if (isSkinned)
            ShowWithTents(true);
        build.Active = true;
        _outerWalls?.Active = true;
        _stripBehind?.Enabled = true;
        enterRoomClose1?.Active = true;
        _outsideSorting?.isInHideByRoomUpLevel = false;
        showAroundBuild();
        foreach (
            var (i, picture) in _outsidePictures
                .Index()
                .Where(entry => entry.Item.Layer != GameWorld.OverheadLayer)
        )
        {
            picture.Order = _orders[i]; // with another order the picture would hide a fighter who stands in front of it
            // The old layer isn't saved, so it is worked out from the object's name.
            string name = picture.Object.Name;
            picture.Layer =
                name.Contains("level_up_idx") ? GameWorld.OverheadLayer
                : name.Contains(GameWorld.BehindFiguresLayer) ? GameWorld.BehindFiguresLayer
                : GameWorld.StandingLayer;
        }
    }

    private void ShowWithTents(bool isShown)
    {
        build.Active = isShown;
        for (int i = 0; i < Tents; i++)
            build.Parent?.Child($"sleep_{i}/ob")?.Active = isShown;
    }

    private void FadeOutside(float alpha, float seconds)
    {
        foreach (var picture in _outsidePictures)
        {
            // A fade that still runs, as when the player leaves at once, would pull against the
            // new one.
            World.Tweens.Kill(picture);
            World.Tweens.Fade(picture, alpha, seconds);
        }
    }

    private void PushOutsideBehind()
    {
        if (Registry.PlayersRoom == null)
            return;
        _outsideSorting?.isInHideByRoomUpLevel = true;
        // Numbered before the filter, so picture 3 gets order -3 even if an earlier one is
        // skipped.
        foreach (
            var (i, picture) in _outsidePictures
                .Index()
                .Where(entry => entry.Item.Layer != GameWorld.BehindFiguresLayer)
        )
            (picture.Layer, picture.Order) = (GameWorld.BehindFiguresLayer, -i);
    }
}
