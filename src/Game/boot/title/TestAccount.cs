namespace EmberWilds;

/// <summary>Sets up a new account for testing: level 75, the shelter and nearly all chapters.</summary>
internal static class TestAccount
{
    private const int Level = 75;

    public static int OpenSystems()
    {
        Util.MarkAsHappened("is_view_baseCity");
        // 1 means that the system is open
        SaveUtil.WriteRecord(
            "is_open_sys_set",
            "baseCity,1|make,1|science,0|lab,1|motor,0|quest,0|camp,1|diary,1"
        );
        SaveUtil.WriteRecord("Base_City_Info", "1|35|1|0|0|0|0|0"); // level | survivors | level whose reward was claimed last | unused fields
        SaveUtil.WriteRecord(
            "Player_cur_exp",
            GdeRootUtil.getRootData<GDEPlayerRootData>($"level{Level - 1}")!.next_exp.ToString()
        );
        return Level;
    }

    public static void Advance(PlayerObj player)
    {
        player.Talents.FreePoints = 99;
        player.OwnsShelter = true;
        SaveUtil.savePlayerLevel();
        player.setCurMapId(MapId.Shelter);
        player.setCurAreaId(Player_in_area_id.area0, isSaveNow: false);
        player.OpenDifficulty(Difficulty.Annihilation, isEarned: false);
        player.setCurDifficult(Difficulty.Normal);
        // Changes nothing: chapters count only on the highest open difficulty, and the player is on the first
        player.OpenNextChapter(upTo: MapId.Laboratory);
        player.setCurAreaSavePointId(SavePoint.StartOfArea);
    }
}
