/*
 * Runs the event window, whose pages share one grid: the last page lists offers, the others list
 * quests. OnOpenNpcQuest sets curQuestType and calls updateView, which redraws everything for that
 * page; BeginDay redraws an open window. Closing sets curQuestType back to NoType.
 * checkShowAlertPoint reads the event's data rather than the rows, so it doesn't depend on the
 * open page.
 */
namespace EmberWilds;

/// <summary>The window of the new-year event.</summary>
public sealed partial class V_New_Year_Quest_UI : Component
{
    private const int NoType = -1,
        PetLook = 1,
        Rebates = 7,
        Offers = 8;

    /// <summary>Stands for all pages in <see cref="checkShowAlertPoint"/>.</summary>
    public const int AllPages = 999;

    /// <summary>Stands for all quests of a page, whatever they count.</summary>
    private const int AnyQuest = 0;

    private const string LookLocked = "请先完成幻化解锁任务";

    public SceneObject new_year_quest_main,
        btn_new_year_quest_close,
        npcQuestItemPb,
        npcChargeItemPb;
    public Label title_txt,
        tip_txt;
    public Puppet giver;
    public Label greeting;

    [Count(Offers)]
    public SceneObject[] goods;
    public Grid new_year_grid_quest;
    public ScrollView new_year_scroll;

    public List<UI_New_Year_Quest> uiNpcQuestJsList = [];

    /// <summary>The button that lets a pet look like another figure.</summary>
    public Button s_btn;
    public Label s_btn_txt,
        s_btn_role_txt;

    /// <summary>The number of the open page, from 1; <see cref="NoType"/> while the window is closed.</summary>
    public int curQuestType = NoType;

    /// <summary>
    /// Taken from the first row on screen whose button refuses, so it is meaningful only after
    /// ShowQuests has filled the rows; with no such row it is null.
    /// </summary>
    private string? Obstacle => uiNpcQuestJsList.Find(row => row.WhyKeyRefuses != null)?.WhyKeyRefuses;

    private static NewYearQuestListObj Event => Registry.Player.NewYearEvent;

    /// <summary>
    /// Built anew on each access, so don't keep state in it; the row lists below are made once and
    /// kept.
    /// </summary>
    private WindowDoor FeastDoor =>
        new(
            new_year_quest_main,
            Close,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );
    private RowList<UI_New_Year_Quest> QuestRows =>
        field ??= new(npcQuestItemPb, new_year_grid_quest, uiNpcQuestJsList);

    /// <param name="questType">From 1.</param>
    public void OnOpenNpcQuest(int questType)
    {
        // If the door doesn't open, the page number must stay as it was.
        if (!FeastDoor.Open())
            return;
        curQuestType = questType;
        updateView();
    }

    public void BeginDay()
    {
        // While the window is closed curQuestType is NoType, and updateView would index the page
        // arrays with -2.
        if (FeastDoor.IsOpen)
            updateView();
    }

    public void updateView()
    {
        title_txt.Text = $"【{Registry.NewYearTitle}】{Titles[curQuestType - 1]}";
        giver.Kind = Givers[curQuestType - 1];
        greeting.Text = LangUtil.getStr(Greetings[curQuestType - 1]);
        foreach (var (i, one) in goods.Index())
            one.Active = i == curQuestType - 1;
        s_btn.Object.Active = curQuestType == PetLook;
        s_btn_txt.Text = "宠物幻化";
        // Set before the rows are filled, because ShowQuests may replace it with an obstacle.
        tip_txt.Text = curQuestType == Offers ? "限时购买，零点刷新" : "";
        // Both lists put their rows into the same grid, so both are cleared; otherwise rows of the
        // page shown before would remain.
        QuestRows.Clear();
        OfferRows.Clear();
        if (curQuestType == Offers)
            ShowOffers();
        else
            ShowQuests();
        // Null means that the button works. Otherwise it names what holds up a quest on this page,
        // or failing that, the general notice that the look is locked.
        s_btn.RefusesFor(() => Event.isPetChangeOpen ? null : Obstacle ?? LookLocked, s_btn_role_txt);
    }

    public void npcQuestCloseBtnClick(SceneObject? btn = null)
    {
        // The page is forgotten only if the door really closed.
        if (FeastDoor.Close(btn))
            curQuestType = NoType;
    }

    public void Close(SceneObject? btn = null) => npcQuestCloseBtnClick(btn);

    public void s_btn_click(SceneObject? btn)
    {
        if (curQuestType != PetLook)
            return;
        // Follows the same order as the refusal set in updateView, so the toast and the button's
        // text give the same reason.
        if (Event.isPetChangeOpen)
            Registry.Hud.PetCentre.openPetChange(PetForm.Snowman);
        else
            Announce.Toast(Obstacle ?? LookLocked);
    }

    /// <summary>
    /// Whether a reward waits on this page. With <see cref="AllPages"/>: whether one waits on any page.
    /// </summary>
    public bool checkShowAlertPoint(int questType)
    {
        // Looks at the first offer only; an empty list or a first offer with no times left gives
        // false.
        bool isFreeOfferLeft = Event.newYearChargeList is [{ TimesLeft: > 0 }, ..];
        return questType switch
        {
            Offers => isFreeOfferLeft,
            AllPages => isFreeOfferLeft || Event.allNewYearQuestList.Keys.Any(HasReward),
            _ => HasReward(questType),
        };
    }

    protected override void Awake()
    {
        Registry.NewYearWindow = this;
        btn_new_year_quest_close.OnClick(Close);
        s_btn.OnClick(s_btn_click);
    }

    /// <summary>
    /// A page without a list of quests counts as having no reward.
    /// </summary>
    private static bool HasReward(int page) =>
        Event.getQuestListByType(page, AnyQuest)?.Exists(quest => quest.canGetReward()) == true;

    private void ShowQuests()
    {
        var quests = Event.getQuestListByType(curQuestType, AnyQuest) ?? [];
        // The rebate page reveals its quests in steps. Take comes before OrderBy, so the cut
        // follows the stored order, the same one that RebatesShown indexes.
        int shown = curQuestType == Rebates ? RebatesShown(quests) : quests.Count;
        var inTurn = quests.Take(shown).OrderBy(quest => quest.PlaceInList);
        // Claimed quests go last and reversed: A claimed, B open, C claimed is shown as B, C, A.
        QuestRows.Fill(DoneLast(inTurn, quest => quest.RewardTaken == 1), (row, quest) => row.init(quest));
        // The pet page leaves the tip empty, since its obstacle is shown by the pet button.
        if (curQuestType != PetLook)
            tip_txt.Text = Obstacle ?? "";
    }

    /// <summary>Moves the entries that are done to the end of the list, in reverse order.</summary>
    private static IEnumerable<T> DoneLast<T>(IEnumerable<T> all, Func<T, bool> isDone) =>
        all.Where(one => !isDone(one)).Concat(all.Where(isDone).Reverse());
}
