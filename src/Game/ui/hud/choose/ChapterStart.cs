/*
 * Puts the player at a chapter, area and save point and loads that map; Enter stores the position
 * and raises IsMapChanging before it resets the hero and starts the loading.
 */
namespace EmberWilds;

public static class ChapterStart
{
    /// <summary>Returns the area in which a chapter begins.</summary>
    public static Player_in_area_id FirstArea(int chapter) =>
        chapter == MapId.FirstChapter ? Player_in_area_id.area1 : Player_in_area_id.area0;

    public static void Enter(int chapter, Player_in_area_id area, int savePoint = SavePoint.StartOfArea)
    {
        var player = Registry.Player;
        player.setCurMapId(chapter);
        player.setCurAreaId(area, isSaveNow: false);
        player.setCurAreaSavePointId(savePoint);
        Registry.IsMapChanging = true;
        Registry.Hero.ResetForNextMap();
        Registry.MainScene!.loadMainMap(chapter);
    }
}
