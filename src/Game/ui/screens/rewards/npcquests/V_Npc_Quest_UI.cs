namespace EmberWilds;

/// <summary>The milestones of a mode, as the person hands them out who knows it best.</summary>
public sealed partial class V_Npc_Quest_UI : Component
{
    private const int NoType = -1;

    /// <summary>The window with the milestones of a mode.</summary>
    public SceneObject npc_quest_main;
    public SceneObject btn_npc_quest_close,
        npcQuestItemPb;
    public Label title_txt;
    public Grid npc_grid_quest;
    public ScrollView npc_scroll_rank;
    public List<UI_Npc_Quest> uiNpcQuestList = [];

    /// <summary>By the type of the quests; the second type has none of its own.</summary>
    [Count(GiverKind.Survival - 1)]
    public SceneObject[] giver_scene_arr;

    /// <summary>Pale drawings that take the giver's colour.</summary>
    public Image[] giver_colour_arr;

    /// <summary>Whose quests are shown: a <see cref="GiverKind"/>, or <see cref="NoType"/>.</summary>
    public int curQuestType = NoType;

    private WindowDoor QuestDoor =>
        new(
            npc_quest_main,
            Close,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );
    private RowList<UI_Npc_Quest> Rows => field ??= new(npcQuestItemPb, npc_grid_quest, uiNpcQuestList);

    /// <summary>Opens the milestones of a <see cref="GiverKind"/>.</summary>
    public void OnOpenNpcQuest(int questType)
    {
        if (!QuestDoor.Open())
            return;
        curQuestType = questType;
        updateView();
    }

    /// <summary>A milestone that opens in some days is a day nearer.</summary>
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

    /// <summary>What can be claimed stands first, what was claimed last.</summary>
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

    /// <summary>A reward of that type waits.</summary>
    public bool getRodPoint(int questType) => MilestoneGiver.HasReward(questType);

    /// <inheritdoc cref="getRodPoint"/>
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
