/*
 * Writes the records on another player's card from the numbered fields of his profile. Labels are
 * reused for different players, so missing values are overwritten with a blank or a placeholder.
 * The number of fields decides whether the zone and the extra modes are shown, as a profile may
 * have fewer of them.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    [Count(6)]
    public Label[] baseCityInfoOtherLabelArr;

    /// <param name="told">The fields of "base_info" in <see cref="PublicProfile"/>, in the same order.</param>
    private void ShowOthersRecords(SavedRecord told, int rankedValue)
    {
        // A ranked value counts as a shelter level only while that ranking is shown; a number from
        // another ranking measures something else, and field 1 is used instead.
        bool isRankedByLevel =
            rankedValue != RankedRow.NoValue && Registry.Hud.ShownRanking == RankType.ShelterLevel;
        // Field 4 is itself a pair separated by a comma: "1,12" shows the name of difficulty 1,
        // followed by "-12".
        var progress = told.Group(4, separator: ',');
        WriteRecord(baseCityInfoLevelLabel, "避难所等级:", isRankedByLevel ? rankedValue : told.Amount(1));
        WriteRecord(baseCityInfoPlayerLevelLabel, "主角等级:", told.Amount(2));
        WriteRecord(baseCityInfoAchievePointLabel, "获得成就点数:", told.Amount(3));
        WriteRecord(
            baseCityInfoCurChapterLabel,
            "当前进度:",
            $"{LangUtil.getStr(RankedValue.DifficultyName(progress.Int(0)))}-{progress.Amount(1)}"
        );
        WriteRecord(baseCityInfoSciencePointLabel, "获得科技数量:", told.Amount(5));
        WriteRecord(baseCityInfoLabPointLabel, LangUtil.getStr("怪物总部层级") + ":", told.Amount(6));
        WriteRecord(baseCityInfoSurvivorCountLabel, "幸存者数量:", told.Amount(8));
        // Despite its name, this label shows abyss floors. A field of 12 shows 11, while 0 and 1
        // both show 0.
        WriteRecord(baseCityInfoLiveTimeLabel, "无尽深渊层级:", FloorsPassed(told, field: 7));
        // The zone is field 16, so at least 17 fields are needed.
        baseCityInfoZoneLabel.Text =
            told.Count >= RecordsWithZone ? ZoneNames.OnPlayerCard($"{told.Amount(16)}") : "";
        // With 3 survivors, the first three figures are visible and the rest are hidden.
        foreach (var (i, resident) in baseCityInfoResidents.Index())
            resident.Active = i < told.Amount(8);

        (string Title, int Value)[] modes =
        [
            ("弓箭挑战最高层级:", told.Amount(13)),
            ("挑战矿洞层级:", told.Amount(10)),
            ("伐木机等级:", told.Amount(14)),
            ("钻井机等级:", told.Amount(15)),
            ("无尽深渊-噩梦:", FloorsPassed(told, field: 11)),
            ("挑战矿洞-噩梦:", told.Amount(12)),
        ];
        foreach (var (label, (title, value)) in baseCityInfoOtherLabelArr.Zip(modes))
        {
            // The modes reach up to field 15, hence 16 fields. With fewer, the label's whole
            // parent is hidden, though its text is still written.
            label.Object.Parent!.Active = told.Count >= RecordsWithModes;
            label.Text = title + value;
        }
    }

    /// <summary>Returns how many floors the player has passed. The profile tells the floor that comes next.</summary>
    private static int FloorsPassed(SavedRecord told, int field) => Math.Max(told.Int(field) - 1, 0);

    private void ShowOthersRegion(string region)
    {
        const int LongestRegion = 12;
        // An empty region or one over 12 characters is replaced by "--".
        bool isTold = region.Length is > 0 and <= LongestRegion;
        baseCityInfoIpAreaLabel.Text = "IP属地: " + (isTold ? Markup.Quoted(region) : "--");
    }
}
