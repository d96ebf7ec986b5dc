namespace EmberWilds;

/// <summary>The window with the milestones of a mode.</summary>
public sealed partial class V_Npc_Quest_UI : Component
{
    private const int NoType = -1;

    public SceneObject npc_quest_main;
    public SceneObject btn_npc_quest_close,
        npcQuestItemPb;
    public Label title_txt;
    public Grid npc_grid_quest;
    public ScrollView npc_scroll_rank;
    public List<UI_Npc_Quest> uiNpcQuestList = [];

    /// <summary>A picture for each <see cref="GiverKind"/>. The two kinds of the adventure share the first one.</summary>
    [Count(GiverKind.Survival - 1)]
    public SceneObject[] giver_scene_arr;

    public Image[] giver_colour_arr;

    /// <summary>A <see cref="GiverKind"/>, or <see cref="NoType"/>.</summary>
    public int curQuestType = NoType;

    private WindowDoor QuestDoor =>
        new(
            npc_quest_main,
            Close,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );
    private RowList<UI_Npc_Quest> Rows => field ??= new(npcQuestItemPb, npc_grid_quest, uiNpcQuestList);

    public void OnOpenNpcQuest(int questType)
    {
        if (!QuestDoor.Open())
            return;
        curQuestType = questType;
        updateView();
    }

    /// <summary>Shows the new day if the window is open at midnight, since a milestone may say in how many days it opens.</summary>
    public void BeginDay()
    {
        if (QuestDoor.IsOpen)
            updateView();
    }

    public void updateView()
    {
        ShowGiver();
        ShowGuest();
        Rows.Fill(getNpcQuest().Index(), (row, quest) => row.init(quest.Index, quest.Item));
    }

    /// <summary>
    /// Returns the milestones as they are listed: first those that can be claimed, then those ahead, and last those
    /// that were claimed.
    /// </summary>
    public List<NpcQuestObj> getNpcQuest() =>
        [
            .. MilestoneGiver
                .Quests(curQuestType)
                .OrderBy(quest =>
                    quest.RewardTaken == 1 ? 2
                    : quest.IsReached ? 0
                    : 1
                ),
        ];

    public bool getRodPoint(int questType) => MilestoneGiver.HasReward(questType);

    public bool HasReward(int questType) => getRodPoint(questType);

    public void npcQuestCloseBtnClick(SceneObject? btn = null)
    {
        if (QuestDoor.Close(btn))
            curQuestType = NoType;
    }

    public void Close(SceneObject? btn = null) => npcQuestCloseBtnClick(btn);

    protected override void Awake()
    {
        Registry.MilestonesWindow = this;
        btn_npc_quest_close.OnClick(Close);
        s_btn.OnClick(s_btn_click);
    }

    private void ShowGiver()
    {
        if (MilestoneGiver.Of(curQuestType) is not { } giver)
            return;
        title_txt.Text = giver.Title;
        foreach (var drawing in giver_colour_arr)
            drawing.Tint = giver.Colour;
        int shown = Math.Max(0, curQuestType - GiverKind.AdventureStars);
        foreach (var (i, scene) in giver_scene_arr.Index())
            scene.Active = i == shown;
    }
}
