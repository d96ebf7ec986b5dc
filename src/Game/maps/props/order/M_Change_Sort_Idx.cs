/*
 * Switches objects off and on, and redistributes pictures among the layers, when a living player
 * enters; nothing here puts them back when he leaves.
 */
namespace EmberWilds;

/// <summary>Moves objects to other layers when the player walks in.</summary>
public class M_Change_Sort_Idx : PlayerZone
{
    /// <summary>
    /// Empty places are allowed in these six arrays, as Move passes over null. The two arrays below
    /// are used without that check.
    /// </summary>
    public SceneObject?[] changeToLiveUpIdxArr = [],
        changeToBuildIdxArr = [],
        changeToFrontBuildIdxArr = [],
        changeToLiveIdxArr = [],
        changeToCustomIdxArr = [],
        changeToFloorIdxArr = [];
    public SceneObject[] close_arr = [],
        open_arr = [];

    public void changeNow()
    {
        Array.ForEach(close_arr, thing => thing.Active = false);
        Array.ForEach(open_arr, thing => thing.Active = true);
        // The order decides for a picture reached through several arrays: the last move wins, so
        // the floor layer beats the others.
        Move(changeToLiveUpIdxArr, GameWorld.OverheadLayer);
        Move(changeToFrontBuildIdxArr, GameWorld.BehindFiguresLayer);
        Move(changeToBuildIdxArr, GameWorld.BuildingLayer);
        Move(changeToLiveIdxArr, GameWorld.StandingLayer);
        Move(changeToCustomIdxArr, GameWorld.AboveStandingLayer);
        Move(changeToFloorIdxArr, GameWorld.FloorLayer);
    }

    protected override void PlayerEnters()
    {
        if (!Registry.IsPlayerDead)
            changeNow();
    }

    private static void Move(SceneObject?[] things, string layer)
    {
        foreach (var picture in things.SelectMany(thing => thing?.AllBelow<Drawable>() ?? []))
            picture.Layer = layer;
    }
}
