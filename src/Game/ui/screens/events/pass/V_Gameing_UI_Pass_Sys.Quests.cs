/*
 * Shows the quests of the season by week and marks the weeks in which a reward waits. openQuest
 * fills the week tabs, then the list of the current week, then the marks; between seasons it shows
 * the pause page instead. showCurQusetList sorts the daily quests and those of one week into three
 * shared lists, which it empties first, and draws them as one. BeginDay and buyPassNow refresh an
 * open page through RenewQuests.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    /// <summary>
    /// Weeks count from 1, which leaves 0 free to mean the week that the season is in.
    /// </summary>
    public const int CurrentWeek = 0;

    /// <summary>The number of weeks after which a text reminds the player of rewards that he hasn't taken.</summary>
    private const int WeeksBackToRemind = 3;

    public SceneObject passQuestTitlePb,
        passQuestItemPb,
        pass_quest_left_new_icon;

    public SceneObject uiQuestInUseBg;

    public SceneObject pass_quest_wait;

    /// <summary>Shown in the place of the quests between two seasons.</summary>
    public SceneObject pausePage;

    public Label OverTxt;

    public Grid uiQuestTitleGrid,
        uiQuestGrid;
    public List<UI_PassQuestTitle> uiQuestTitleJsList = [];
    public List<UI_PassQuestItem> uiQuestItemJsList = [];

    public List<PassQuestObj> canGetList = [];

    public List<PassQuestObj> doingList = [];

    public List<PassQuestObj> hasGetList = [];

    /// <summary>
    /// Made at the first use and then kept, since a field initialiser can't read the instance
    /// fields that it needs.
    /// </summary>
    private RowList<UI_PassQuestTitle> WeekTabs =>
        field ??= new(passQuestTitlePb, uiQuestTitleGrid, uiQuestTitleJsList);
    private RowList<UI_PassQuestItem> QuestRows =>
        field ??= new(passQuestItemPb, uiQuestGrid, uiQuestItemJsList);
    private static PassQuestListObj Quests => Registry.Account.SeasonQuests;

    /// <summary>Returns false when the quests were shown already.</summary>
    public bool openQuest()
    {
        if (pass_quest_main.Active)
            return false;
        pass_quest_main.Active = true;
        uiQuestInUseBg.Active = !Registry.Account.IsBetweenSeasons;
        pausePage.Active = Registry.Account.IsBetweenSeasons;
        if (Registry.Account.IsBetweenSeasons)
        {
            // With no next season known, the time is formatted from 0.
            OverTxt.Text = LangUtil.getStr(
                "下赛季开启时间:{0}",
                ClacUtil.intToTimeStr(Registry.NextSeason?.seasonST ?? 0)
            );
            return true;
        }
        // The tabs must be filled before checkPassQuestNewIconShow, which looks them up by week to
        // light their marks.
        WeekTabs.Fill(Enumerable.Range(1, Consts.WeeksInSeason), (tab, week) => tab.init(week));
        showCurQusetList(CurrentWeek);
        checkPassQuestNewIconShow();
        return true;
    }

    public void BeginDay()
    {
        // A closed window needs nothing here, because openPassMain draws the levels and marks
        // anew.
        if (!pass_main.Active)
            return;
        updatePointTxt();
        tab_3_new_icon.Active = CanTakeFirstOffer;
        uiQuestTitleJsList.ForEach(tab => tab.init(tab.weekNo));
        RenewQuests();
    }

    private void RenewQuests()
    {
        if (!pass_quest_main.Active || Registry.Account.IsBetweenSeasons)
            return;
        // The list jumps back to the current week, whichever week the player was looking at, so
        // the chosen tab has to move with it.
        showCurQusetList(CurrentWeek);
        resetTitleChoose();
        checkPassQuestNewIconShow();
    }

    public void resetTitleChoose() =>
        uiQuestTitleJsList.Find(tab => tab.weekNo == Registry.Account.SeasonWeek)?.chooseMy();

    /// <param name="weekNo">From 1, or <see cref="CurrentWeek"/>.</param>
    public void showCurQusetList(int weekNo)
    {
        int week = weekNo == CurrentWeek ? Registry.Account.SeasonWeek : weekNo;
        canGetList.Clear();
        doingList.Clear();
        hasGetList.Clear();
        // The daily quests are made here if there are none yet. They are listed with whichever
        // week is shown.
        if (Quests.dailyQuestList.Count == 0)
            Quests.genNewDailyQuest();
        Quests.dailyQuestList.ForEach(addToStateList);
        Quests.weekPassQuestDict[week].ForEach(addToStateList);
        // Rewards to take stand at the top and those already taken at the bottom.
        QuestRows.Fill([.. canGetList, .. doingList, .. hasGetList], (row, quest) => row.init(quest));
    }

    /// <summary>Sorts a quest into the list for its state.</summary>
    public void addToStateList(PassQuestObj passQuestObj)
    {
        // Plain quests in progress go to the front and elite ones to the back. Plain A, plain B,
        // elite C and plain D, added in this order, give D, B, A, C.
        if (passQuestObj.RewardTaken == 1)
            hasGetList.Add(passQuestObj);
        else if (passQuestObj.IsWaiting(Registry.Account.HasSeasonPass))
            canGetList.Add(passQuestObj);
        else if (passQuestObj.IsElite)
            doingList.Add(passQuestObj);
        else
            doingList.Insert(0, passQuestObj);
    }

    /// <summary>Marks the weeks with a reward to take.</summary>
    public void checkPassQuestNewIconShow()
    {
        // Both marks are put out first, since MarkWeek can light them but not put them out.
        pass_quest_left_new_icon.Active = false;
        tab_2_new_icon.Active = false;
        if (Registry.Account.IsBetweenSeasons)
            return;
        for (int week = 1; week <= Registry.Account.SeasonWeek; week++)
            MarkWeek(week);
        // The note about waiting gives way to the reminder of old rewards, so the two aren't shown
        // together.
        pass_quest_wait.Active = !Registry.Player.OwnsShelter && !pass_quest_left_new_icon.Active;
        if (tab_2_new_icon.Active)
            Registry.Hud.MarkPassButton();
    }

    private void MarkWeek(int week)
    {
        bool hasPass = Registry.Account.HasSeasonPass,
            isNow = week == Registry.Account.SeasonWeek,
            isWaiting =
                Quests.weekPassQuestDict[week].Exists(quest => quest.IsWaiting(hasPass))
                || isNow && Quests.dailyQuestList.Exists(quest => quest.IsWaiting(hasPass));
        // openPassMain can come here before the tabs are filled. A missing tab is passed over, and
        // the marks below are still lit.
        uiQuestTitleJsList.Find(tab => tab.weekNo == week)?.new_icon.Active = isWaiting;
        if (!isWaiting)
            return;
        tab_2_new_icon.Active = true;
        // In week 5 the limit is 5 - 3 = 2, so rewards left in weeks 1 and 2 light the reminder,
        // and those of weeks 3 to 5 don't.
        if (week <= Registry.Account.SeasonWeek - WeeksBackToRemind)
            pass_quest_left_new_icon.Active = true;
    }
}
