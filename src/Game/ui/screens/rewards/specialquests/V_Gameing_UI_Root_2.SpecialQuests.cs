namespace EmberWilds;

// The window of the special quests, each of which is open on two days of the week
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The window with the special quests.</summary>
    public SceneObject uiActiveQuestMain;
    public SceneObject uiActiveQuestGrid,
        activeQuestItemPb,
        active_quest_close_btn;
    public ScrollView activeQuestScrollView;
    public Grid activeQuestGrid;
    public Label activeQuestRefreshTip;

    /// <summary>The rows of the special quests, with today's first.</summary>
    public List<UI_ActiveQuestItem> uiActiveQuestItemList = [];

    /// <summary>The special quests in the order of the rows, with today's first.</summary>
    public List<ActiveQuestObj> activeQuestList = [];

    private WindowDoor SpecialQuestDoor =>
        new(uiActiveQuestMain, activeQuestCloseClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private RowList<UI_ActiveQuestItem> SpecialQuestRows =>
        field ??= new(activeQuestItemPb, activeQuestGrid, uiActiveQuestItemList);

    /// <summary>Wires the button that closes the special quests.</summary>
    public void initActiveQuest() => active_quest_close_btn.OnClick(activeQuestCloseClick);

    /// <summary>Opens the special quests, or closes them when they are open.</summary>
    public void openActiveQuest()
    {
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

    /// <summary>Shows the new day if the window is open at midnight.</summary>
    public void BeginSpecialQuestDay()
    {
        if (SpecialQuestDoor.IsOpen)
            ListSpecialQuests();
    }

    private void ListSpecialQuests()
    {
        SpecialQuestRows.Clear();
        activeQuestRefreshTip.Text = LangUtil.getStr("每日{0}重置", ClacUtil.getResetTimeStr());
        activeQuestList = InOrderOf(day: Registry.Account.curActiveQuestWeek);
        foreach (var (place, quest) in activeQuestList.Index())
            addActiveQuestPrefabToGrid(quest, place);
        SpecialQuestRows.LayOut();
    }

    public void addActiveQuestPrefabToGrid(ActiveQuestObj activeQuestObj, int place) =>
        SpecialQuestRows.Add().init(activeQuestObj, place);

    /// <summary>Closes the special quests.</summary>
    public void activeQuestCloseClick(SceneObject? btn = null)
    {
        if (SpecialQuestDoor.Close(btn))
            SpecialQuestRows.Clear();
    }

    /// <summary>
    /// Shows all rows anew. This is called when the player has got one more sweep for an advert or a ticket.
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
            quests.Insert(isToday ? 0 : quests.Count, quest);
        }
        return quests;
    }
}
