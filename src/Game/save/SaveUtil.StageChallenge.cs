namespace EmberWilds;

public static partial class SaveUtil
{
    private const string ChallengeKey = "activity_update_time_data";

    /// <summary>How many stages the record of a new challenge has. The last one isn't played.</summary>
    private const int StagesOfNewRecord = HolidayUpdateListObj.Stages + 1;

    private static string NewChallenge =>
        $"{Registry.StageChallengeId}_{HolidayUpdateListObj.TriesOfDay}_{Registry.StageChallengeEnd}";

    /// <summary>The challenge, the tries left today, and the end of the challenge in whole seconds.</summary>
    public static string loadActivityUpdateTimeData() => Saved(ChallengeKey, NewChallenge);

    public static void clearActivityUpdateTimeData() => Save(ChallengeKey, NewChallenge);

    /// <param name="endsToday">True when all stages are cleared, so that the challenge ends with the day.</param>
    public static void saveActivityUpdateTimeData(string triesLeft, bool endsToday = false)
    {
        var saved = new SavedRecord("challenge", loadActivityUpdateTimeData(), separator: '_');
        string end = endsToday
            ? $"{ClacUtil.timeToInt(ClacUtil.NextMidnight(Registry.LastServerTime))}"
            : saved.Text(2);
        Save(ChallengeKey, $"{saved.Text(0)}_{triesLeft}_{end}");
    }

    public static void SaveStageChallengeTries(string triesLeft, bool endsToday = false) =>
        saveActivityUpdateTimeData(triesLeft, endsToday);

    public static string loadActivityUpdateData() =>
        Saved(
            "activity_update_data",
            string.Join('|', Enumerable.Range(1, StagesOfNewRecord).Select(stage => $"{stage},0"))
        );

    public static void saveActivityUpdateData() =>
        Save(
            "activity_update_data",
            string.Join(
                '|',
                Registry.StageChallenge!.updateObjs.Select(stage =>
                    $"{stage.data_key},{stage.challengeStatus}"
                )
            )
        );

    public static void clearActivityUpdateData() => Clear("activity_update_data");
}
