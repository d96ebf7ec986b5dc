/*
 * Runs the new-year event from loading to its end. The constructor decides from the clock and the
 * saved start whether the save belongs to the running event, mails the rewards of another one, and
 * then loads quests, day and gifts. Afterwards checkRefreshDay renews the gifts, counts the new
 * day and closes the event when its time is over. Most steps depend on isFire, and the quest lists
 * must be loaded before decorations are unlocked or rewards are mailed.
 */
namespace EmberWilds;

/// <summary>The new-year event: seven lists of quests, some of which unlock decorations, and new paid gifts on each of nine days.</summary>
public partial class NewYearQuestListObj
{
    private const int Lists = 7,
        MostQuests = 15;

    /// <summary>
    /// In the save, fields 0 to 6 hold the seven lists, field 7 the event's start and field 8 the
    /// day.
    /// </summary>
    private const int StartField = Lists,
        DayField = Lists + 1;

    /// <summary>The lists of quests, by their <see cref="NewYearQuestKind"/>.</summary>
    public Dictionary<int, List<NewYearQuestObj>> allNewYearQuestList = [];

    /// <summary>
    /// The event's day for which the gifts were last renewed; a difference from getCurDayForNewYear
    /// triggers the next renewal.
    /// </summary>
    public int curDay;

    /// <summary>Quests for beaten monsters unlock these decorations.</summary>
    public bool isOpenBaseCityShow,
        isRedFireWorksOpen,
        isYellowFireWorksOpen,
        isGreenFireWorksOpen,
        isPurpleFireWorksOpen,
        isBlueFireWorksOpen,
        isFlowerFireWorksOpen,
        isPetChangeOpen;

    /// <summary>
    /// True while the event runs. After construction, checkRefreshDay can only turn it off.
    /// </summary>
    public bool isFire;

    public NewYearQuestListObj()
    {
        isFire =
            Registry.LastServerTime >= Registry.NewYearEventStart
            && Registry.LastServerTime <= Registry.NewYearEventEnd;
        string start = Saved().Text(StartField);
        // The start is compared as text, so a save from an event with another start counts as an
        // old one.
        bool isOfThisEvent = isFire && start == ClacUtil.timeToStr(Registry.NewYearEventStart);
        if (start.Length > 0 && !isOfThisEvent)
        {
            // The old quests must be loaded first, since the mail is made from the lists in
            // memory. Mailing then clears the save, so the load below starts the current event
            // afresh.
            loadAllData();
            MailForgotten();
        }
        if (!isFire)
            return;
        loadAllData();
        // Quests that end while loading call Unlock through Registry.Player.NewYearEvent, which
        // may not be this list yet, so their decorations are unlocked here.
        checkSFire();
    }

    private static SavedRecord Saved() =>
        new("new-year quests", SaveUtil.loadNewYearQuestAbout(), separator: '#');

    public void loadAllData()
    {
        var saved = Saved();
        for (int list = 1; list <= Lists; list++)
            allNewYearQuestList[list] = Load(list, saved.Text(list - 1));
        // Without a saved day, the event counts as being on its first.
        curDay = saved.Amount(DayField, otherwise: 1);
        loadChargeAbout();
    }

    private static List<NewYearQuestObj> Load(int listNumber, string text)
    {
        var saved = new SavedRecord("new-year quests", text);
        // With nothing saved, quests for new days start at 1, because the first day already
        // counts; other lists start at 0.
        int fresh = text.Length == 0 && listNumber == NewYearQuestKind.NewDay ? 1 : 0;
        return
        [
            .. GdeRootUtil
                .Series<GDEQuestRootData>($"new_year_quest_{listNumber}_", MostQuests)
                .Select(
                    (row, i) =>
                    {
                        var entry = saved.Group(i, separator: '_');
                        return new NewYearQuestObj(
                            row,
                            curProgress: entry.Amount(0, fresh),
                            rewardTaken: entry.Amount(1)
                        );
                    }
                ),
        ];
    }

    /// <summary>Unlocks the decorations of quests that were reached before.</summary>
    public void checkSFire()
    {
        // The indexer throws if the list is missing, so loadAllData has to run before this.
        foreach (var quest in allNewYearQuestList[NewYearQuestKind.KillMonster].Where(q => q.IsReached))
            // the field "day" of these quests names the decoration that they unlock
            Unlock(quest.Record.day);
    }

    /// <param name="decoration">A <see cref="NewYearGift"/>.</param>
    public void Unlock(int decoration)
    {
        // Other values unlock nothing.
        switch (decoration)
        {
            case NewYearGift.ShelterFinery:
                isOpenBaseCityShow = true;
                break;
            case NewYearGift.PetLook:
                isPetChangeOpen = true;
                break;
            case NewYearGift.RedFireworks:
                isRedFireWorksOpen = true;
                break;
            case NewYearGift.YellowFireworks:
                isYellowFireWorksOpen = true;
                break;
            case NewYearGift.GreenFireworks:
                isGreenFireWorksOpen = true;
                break;
            case NewYearGift.PurpleFireworks:
                isPurpleFireWorksOpen = true;
                break;
            case NewYearGift.BlueFireworks:
                isBlueFireWorksOpen = true;
                break;
            case NewYearGift.FlowerFireworks:
                isFlowerFireWorksOpen = true;
                break;
        }
    }

    /// <summary>From 1. Days are 24 hours long, from the event's first moment on.</summary>
    public int getCurDayForNewYear() => (Registry.LastServerTime - Registry.NewYearEventStart).Days + 1;

    public void checkRefreshDay()
    {
        isFire &= Registry.LastServerTime <= Registry.NewYearEventEnd;
        // Mailing empties the lists, so later calls after the end find nothing to mail.
        if (!isFire && allNewYearQuestList.Count > 0)
            MailForgotten();
        // Has to come before CountDeed, which passes on the curDay renewed here: on day 3, quests
        // for new days get progress 3. Both calls do nothing once the event is over.
        checkRefreshChargeAbout();
        CountDeed(NewYearQuestKind.NewDay, count: curDay);
    }

    /// <summary>Mails the rewards that the player hasn't claimed.</summary>
    private void MailForgotten() =>
        SaveUtil.AllOrNothing(() =>
        {
            // The rewards are collected before the lists and the save are cleared, as nothing
            // could be found afterwards.
            ForgottenRewards.Mail(
                "任务奖励补发",
                $"{Registry.NewYearTitle ?? "春节庆典"}中还有任务奖励没有领取，现补发给你，请查收。",
                ForgottenRewards.TakeFrom(allNewYearQuestList.Values.SelectMany(quests => quests))
            );
            allNewYearQuestList.Clear();
            newYearChargeList.Clear();
            SaveUtil.clearNewYearAbout();
        });
}
