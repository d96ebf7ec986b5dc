namespace EmberWilds;

/// <summary>The challenge of twenty stages, which are played in order, with a few tries a day.</summary>
public partial class HolidayUpdateListObj
{
    public const int Stages = 20;
    public const int TriesOfDay = 2;

    public List<HolidayUpdateObj> updateObjs = [];

    /// <summary>The number of the first stage that isn't cleared. Once all are cleared, it is one more than the number of stages, and 0 from the next login on.</summary>
    public int curChapter;

    public int curRemainTime;

    public ref int TriesLeft => ref curRemainTime;

    public HolidayUpdateListObj()
    {
        Registry.IsStageChallengeOpen = false;
        string id = Registry.StageChallengeId;
        if (id.Length == 0)
            return;
        if (Saved().Text(0) != id)
        {
            SaveUtil.clearActivityUpdateTimeData();
            SaveUtil.clearActivityUpdateData();
        }
        TriesLeft = Saved().Amount(1, TriesOfDay);
        Registry.IsStageChallengeOpen = IsTime();
        if (Registry.IsStageChallengeOpen)
            LoadStages();
    }

    private static SavedRecord Saved() =>
        new("challenge", SaveUtil.loadActivityUpdateTimeData(), separator: '_');

    /// <summary>Whether the event runs for the player.</summary>
    public static bool IsTime()
    {
        long start = Seconds(Registry.StageChallengeStart),
            end = Seconds(Registry.StageChallengeEnd);
        end = Math.Min(end, Saved().Long(2, end));
        var now = Registry.LastServerTime;
        return now >= ClacUtil.intToTime(start) && now <= ClacUtil.intToTime(end);
    }

    /// <summary>An unreadable time counts as long past.</summary>
    private static long Seconds(string serverTime) =>
        new SavedRecord("challenge of the server", serverTime).Long(0);

    private void LoadStages()
    {
        var saved = new SavedRecord("stages of the challenge", SaveUtil.loadActivityUpdateData());
        for (int stage = 1; stage <= Stages; stage++)
        {
            var row = GdeRootUtil.Needed<GDENormalRewardRootData>("Active_Chapter_" + stage);
            updateObjs.Add(
                new HolidayUpdateObj(
                    row,
                    $"{stage}",
                    challengeStatus: saved.Group(stage - 1, separator: ',').Amount(1)
                )
            );
        }
        curChapter = updateObjs.FindIndex(stage => !stage.IsCleared) + 1;
    }

    public void BeginDay() => skipDay();

    public void skipDay()
    {
        TriesLeft = TriesOfDay;
        SaveUtil.SaveStageChallengeTries($"{TriesOfDay}");
    }

    public void UpdateStatus()
    {
        curChapter = Registry.EventStageInFight;
        if (curChapter < 1 || curChapter > updateObjs.Count)
            return;
        updateObjs[curChapter - 1].challengeStatus = 1;
        curChapter++;
        if (curChapter > Stages)
            SaveUtil.SaveStageChallengeTries($"{TriesLeft}", endsToday: true);
        SaveUtil.saveActivityUpdateData();
    }

    public void ClearStage() => UpdateStatus();
}
