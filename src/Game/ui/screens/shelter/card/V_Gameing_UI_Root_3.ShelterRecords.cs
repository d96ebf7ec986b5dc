/*
 * Writes the player's and the shelter's records on his own card. openMyBaseCityInfo calls
 * ShowShelterRecords after the card has opened, and the values are read once for that opening.
 * Most lines go through WriteRecord, which gives caption and value a common look.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Label baseCityInfoNameLabel,
        baseCityInfoIpAreaLabel,
        baseCityInfoZoneLabel,
        baseCityInfoLevelLabel,
        baseCityInfoPlayerLevelLabel,
        baseCityInfoAchievePointLabel,
        baseCityInfoCurChapterLabel,
        baseCityInfoSciencePointLabel,
        baseCityInfoSurvivorCountLabel;

    /// <summary>
    /// Returns a reference to the field itself, so assigning to it replaces the label.
    /// </summary>
    public ref Label ShelterCardName => ref baseCityInfoNameLabel;

    /// <summary>The label with the number of floors of the headquarters that were passed.</summary>
    public Label baseCityInfoLabPointLabel;

    /// <summary>The label with the number of floors of the abyss that were passed.</summary>
    public Label baseCityInfoLiveTimeLabel;

    private void ShowShelterRecords()
    {
        var (player, account) = (Registry.Player, Registry.Account);
        var progress = ChapterProgress.Of(player);
        // Without a usable name, 我 takes its place in the title.
        ShelterCardName.Text = LangUtil.getStr(
            "{0}的避难所",
            ShownName.Of(player.playerName, otherwise: "我")
        );
        baseCityInfoIpAreaLabel.Text = "IP属地: " + Registry.PlaceByAddress;
        baseCityInfoZoneLabel.Text = ZoneNames.OnPlayerCard(Registry.ZoneId);
        WriteRecord(baseCityInfoLevelLabel, "避难所等级:", account.ShelterLevel);
        WriteRecord(baseCityInfoPlayerLevelLabel, "主角等级:", player.curLevel);
        // Points are reckoned, not stored: the number of achievements times the points that each
        // level is worth.
        WriteRecord(
            baseCityInfoAchievePointLabel,
            "获得成就点数:",
            Registry.TotalAchievements * AchieveListObj.PointsOfLevel
        );
        // Reads as the name of the highest open difficulty, a dash and the next chapter's number.
        WriteRecord(
            baseCityInfoCurChapterLabel,
            "当前进度:",
            $"{ChapterLooks.DifficultyName(progress.HighestOpenDifficulty)}-{progress.Next}"
        );
        WriteRecord(baseCityInfoSciencePointLabel, "获得科技数量:", player.Research.CountLevelsReached());
        // This caption is translated before its colon is added, so WriteRecord passes an already
        // translated text to getStr.
        WriteRecord(
            baseCityInfoLabPointLabel,
            LangUtil.getStr("怪物总部层级") + ":",
            account.HeadquartersFloorsPassed
        );
        // Shows residents against room, such as 12/20. The shelter's record must be loaded, since
        // a null one would throw here.
        WriteRecord(
            baseCityInfoSurvivorCountLabel,
            "幸存者数量:",
            $"{account.Survivors}/{account.ShelterRecord!.survivor_count}"
        );
        WriteRecord(baseCityInfoLiveTimeLabel, "无尽深渊层级:", player.AbyssFloorsPassed);
    }

    /// <summary>
    /// Takes any object, so numbers and ready texts share one format. The bracketed codes are label
    /// markup: the first colours the value, the last ends the colour.
    /// </summary>
    private static void WriteRecord(Label label, string caption, object value) =>
        label.Text = $"{LangUtil.getStr(caption)} [FFD25C]{value}[-]";
}
