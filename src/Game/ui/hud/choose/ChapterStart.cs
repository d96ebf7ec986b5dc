namespace EmberWilds;

/// <summary>Puts the player into a chapter, at its start or where he had left it.</summary>
public static class ChapterStart
{
    /// <summary>The area in which a chapter begins. In chapter 1 it is the second one, since the first is the tutorial.</summary>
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
