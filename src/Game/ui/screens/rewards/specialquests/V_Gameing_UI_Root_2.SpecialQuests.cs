/*
 * Runs the window of the special quests. openActiveQuest works as a switch: it closes an open
 * window, and otherwise opens it and lists the quests. ListSpecialQuests drops the old rows, sorts
 * the quests for the account's current day and adds a row for each with its place. That place
 * later picks the counter of tries, so sorting and rows must stay in step.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiActiveQuestMain;
    public SceneObject uiActiveQuestGrid,
        activeQuestItemPb,
        active_quest_close_btn;
    public ScrollView activeQuestScrollView;
    public Grid activeQuestGrid;
    public Label activeQuestRefreshTip;

    public List<UI_ActiveQuestItem> uiActiveQuestItemList = [];

    public List<ActiveQuestObj> activeQuestList = [];

    private WindowDoor SpecialQuestDoor =>
        new(uiActiveQuestMain, activeQuestCloseClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_ActiveQuestItem> SpecialQuestRows =>
        field ??= new(activeQuestItemPb, activeQuestGrid, uiActiveQuestItemList);

    public void initActiveQuest() => active_quest_close_btn.OnClick(activeQuestCloseClick);

    public void openActiveQuest()
    {
        // A click that comes while the windows are still changing is dropped.
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (SpecialQuestDoor.IsOpen)
        {
            activeQuestCloseClick();
            return;
        }
        if (SpecialQuestDoor.Open())
            ListSpecialQuests();
    }

    /// <summary>
    /// A closed window needs nothing, since the next opening builds the list for the new day
    /// anyway.
    /// </summary>
    public void BeginSpecialQuestDay()
    {
        if (SpecialQuestDoor.IsOpen)
            ListSpecialQuests();
    }

    private void ListSpecialQuests()
    {
        // Adding doesn't replace old rows, so without this a new day would append its quests below
        // yesterday's.
        SpecialQuestRows.Clear();
        activeQuestRefreshTip.Text = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
        activeQuestList = InOrderOf(day: Registry.Account.curActiveQuestWeek);
        foreach (var (place, quest) in activeQuestList.Index())
            addActiveQuestPrefabToGrid(quest, place);
        SpecialQuestRows.LayOut();
    }

    public void addActiveQuestPrefabToGrid(ActiveQuestObj activeQuestObj, int place) =>
        SpecialQuestRows.Add().init(activeQuestObj, place);

    public void activeQuestCloseClick(SceneObject? btn = null)
    {
        if (SpecialQuestDoor.Close(btn))
            SpecialQuestRows.Clear();
    }

    /// <summary>
    /// Redraws the rows in place, without sorting the quests again, so it suits a change of tries
    /// but not a new day.
    /// </summary>
    public void RefreshSpecialQuests()
    {
        foreach (var row in uiActiveQuestItemList)
            row.updateInfo();
    }

    /// <param name="day">The day of the week, from 1.</param>
    private static List<ActiveQuestObj> InOrderOf(int day)
    {
        var quests = new List<ActiveQuestObj>();
        foreach (var quest in ActiveQuestObj.All())
        {
            bool isToday = quest.FirstWeekday == day || quest.SecondWeekday == day;
            // Today's quests go to the front, each before the last one, and the others to the end.
            // From A, B, C, D with B and D today comes D, B, A, C. The rows take places 0 and 1
            // for today's, so two quests have to be open on a day.
            quests.Insert(isToday ? 0 : quests.Count, quest);
        }
        return quests;
    }
}
