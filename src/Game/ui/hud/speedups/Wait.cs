/*
 * Describes one running timer that speed-up items can shorten: when it ends, which item subtype it
 * takes, how a new end is stored and which notice announces it. Of builds such a snapshot from the
 * game's state; Shorten checks an item against it, moves the end through MoveEnd, spends the items
 * and plans the notice again. The record itself isn't changed by this, so build a new Wait to see
 * the new end.
 */
namespace EmberWilds;

/// <param name="NoticeId">A new notice replaces the last one with the same id.</param>
public sealed record Wait(DateTime End, int ItemSubType, Action<DateTime> MoveEnd, string Notice, int NoticeId)
{
    public const int Research = 1,
        Shelter = 2,
        Dispatch = 3,
        Drill = 4,
        LumberMachine = 5;

    public const int ResearchItems = 4,
        BuildingItems = 5;

    /// <summary>The seconds at the end of the wait that can be skipped without an item.</summary>
    public int FreeSeconds { get; init; }

    /// <summary>The <see cref="EventQuestKind"/>s that count speed-ups of this wait.</summary>
    public int[] EventQuests { get; init; } = [];

    public double SecondsLeft => (End - Registry.ServerNow).TotalSeconds;

    /// <summary>
    /// A kind that isn't named here gives the research wait. Dispatch needs a mission row with its
    /// mission set; where that may be missing, call Find, which returns null instead.
    /// </summary>
    public static Wait Of(int kind) =>
        kind switch
        {
            Shelter => new(
                Registry.ShelterWindows.curBaseCityLevelUpOverTime,
                BuildingItems,
                MoveShelter,
                "避难所升级已完成！",
                NoticeId: 4
            )
            {
                FreeSeconds = 480,
                EventQuests = [EventQuestKind.SpeedUpShelter],
            },
            Dispatch => Of(Registry.MissionRowToSpeedUp!.surviorQuestObj!),
            Drill => Of(Registry.ShelterWindows.Drill),
            LumberMachine => Of(Registry.ShelterWindows.LumberMachine),
            _ => new(
                Registry.ShelterWindows.ResearchEnd,
                ResearchItems,
                MoveResearch,
                "科技研发已完成！",
                NoticeId: 5
            )
            {
                FreeSeconds = 180,
                EventQuests = [EventQuestKind.SpeedUpResearch],
            },
        };

    /// <summary>Null when the mission that the wait belongs to is gone.</summary>
    public static Wait? Find(int kind) =>
        kind == Dispatch && Registry.MissionRowToSpeedUp?.surviorQuestObj == null ? null : Of(kind);

    /// <summary>
    /// The limit itself counts as free: a shelter wait with exactly 480 seconds left needs no
    /// items, one with 481 does. With FreeSeconds at 0, items help until the end.
    /// </summary>
    public bool NeedsItems => SecondsLeft > FreeSeconds;

    /// <summary>Says that no items are needed any more; null while they help.</summary>
    public string? Refusal =>
        NeedsItems ? null
        : FreeSeconds > 0 ? "已无需使用，可进行免费加速"
        : "已无需使用";

    public string? RefusalInList => !NeedsItems && FreeSeconds > 0 ? "关上这里，就能免费加速" : Refusal;

    public string AdvertOffer(int hours, int triesLeft) =>
        triesLeft < 1 ? LangUtil.getStr("今天用完了")
        : SecondsLeft <= hours * 3600 ? LangUtil.getStr("立即完成")
        : LangUtil.getStr("加速{0}小时", $"{hours}");

    public void ShowAdvertOffer(SceneObject key, Label words, int hours, int triesLeft)
    {
        key.Get<Button>().Refuses = triesLeft < 1;
        words.Text = AdvertOffer(hours, triesLeft);
    }

    /// <summary>
    /// Divides whole seconds and drops the rest, so that no item is partly wasted: 1000 / 300 gives
    /// 3, or 2 if the player owns just 2. An expired wait gives 0. Math.Max prevents a division by
    /// zero for an item that saves no time.
    /// </summary>
    public int MostWithoutWaste(CollectObj item) =>
        Math.Clamp((int)SecondsLeft / Math.Max(1, (int)item.Record.value2), 0, item.count);

    public void Shorten(CollectObj item, int count)
    {
        if (item.Record.subType != ItemSubType || count < 1 || count > item.count)
            return;
        if (Refusal is { } reason)
        {
            Announce.Toast(reason, seconds: 1);
            return;
        }
        // The new end and the spent items belong together: one without the other would give time
        // for free or take items for nothing.
        SaveUtil.AllOrNothing(() =>
        {
            Shorten(Math.Round(item.Record.value2 * (double)count));
            Registry.Player.SpendFrom(item, count);
        });
        foreach (int quest in EventQuests)
            Registry.Player.ThemeDays.CountDeed(quest);
        Announce.Toast("加速成功", seconds: 1);
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.UseSpeedUp);
    }

    public void Shorten(double seconds)
    {
        var end = End.AddSeconds(-seconds);
        // MoveEnd updates the owner of the timer, while this record keeps its old End; the copy is
        // needed so that the notice is planned for the new one.
        MoveEnd(end);
        (this with { End = end }).PlanNotice();
    }

    /// <summary>Plans a notice for the end of the wait.</summary>
    public void PlanNotice() =>
        Util.localPush(LangUtil.getStr(Notice), (int)Math.Round(SecondsLeft), NoticeId);

    private static Wait Of(TimedMachine machine) =>
        new(machine.End, ResearchItems, machine.MoveEnd, machine.Words.Notice, machine.Words.NoticeId);

    public static Wait Of(SurviorQuestObj mission)
    {
        return new(mission.EndsAt, BuildingItems, Move, "幸存者任务已完成！", NoticeId: 2);

        // Captures the mission, so the new end lands in the object that the wait was built from
        // before the missions are saved.
        void Move(DateTime end)
        {
            mission.EndsAt = end;
            SaveUtil.SaveMissions();
        }
    }

    private static void MoveShelter(DateTime end) =>
        SaveUtil.saveBaseCityLevelUpEndTime(Registry.ShelterWindows.curBaseCityLevelUpOverTime = end);

    private static void MoveResearch(DateTime end) =>
        SaveUtil.saveWorkScienceTime(Registry.ShelterWindows.ResearchEnd = end);
}
