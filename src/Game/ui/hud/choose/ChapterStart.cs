namespace EmberWilds;

/// <summary>Puts the player into a chapter, at its start or where he has left it.</summary>
public static class ChapterStart
{
    /// <summary>The first area of chapter 1 is the tutorial's.</summary>
    public static Player_in_area_id FirstArea(int chapter) =>
        chapter == 1 ? Player_in_area_id.area1 : Player_in_area_id.area0;

    public static void Enter(int chapter, Player_in_area_id area, int savePoint = 0)
    {
        var player = Registry.playerObj!;
        player.setCurMapId(chapter);
        player.setCurAreaId(area, isSaveNow: false);
        player.setCurAreaSavePointId(savePoint);
        Registry.isChangeMapIng = true;
        Registry.playerViewJs!.loadNewMapReset();
        Registry.vGameingMainService!.loadMainMap(chapter);
    }
}
