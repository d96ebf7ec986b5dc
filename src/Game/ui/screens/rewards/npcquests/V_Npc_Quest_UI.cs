namespace EmberWilds;

/// <summary>The milestones of a mode, as the person hands them out who knows it best.</summary>
public sealed class V_Npc_Quest_UI : Component
{
    private const int NoType = -1;

    /// <summary>Stars of the adventure that duzu asks for before a pet can look like Tavro, the guest.</summary>
    private const int StarsOfGuest = 7;

    /// <summary>Floors of the archery challenge before a pet can look like Daskir, the other guest.</summary>
    private const int FloorsOfGuest = 30;

    /// <summary>The window with the milestones of a mode.</summary>
    public SceneObject npc_quest_main;
    public SceneObject btn_npc_quest_close,
        npcQuestItemPb;
    public Label title_txt;
    public Grid npc_grid_quest;
    public ScrollView npc_scroll_rank;
    public List<UI_Npc_Quest> uiNpcQuestList = [];

    /// <summary>Leads to another look for a pet, while the guests are here.</summary>
    public Button s_btn;
    public Label s_btn_txt,
        s_btn_role_txt;
    public SceneObject guest_of_adventure,
        guest_of_archery;

    /// <summary>By the type of the quests; the second type has none of its own.</summary>
    [Count(GiverKind.Survival - 1)]
    public SceneObject[] giver_scene_arr;

    /// <summary>Pale drawings that take the giver's colour.</summary>
    public Image[] giver_colour_arr;

    /// <summary>Whose quests are shown: a <see cref="GiverKind"/>, or <see cref="NoType"/>.</summary>
    public int curQuestType = NoType;

    private static int Stars => Registry.Account.AdventureGame.getStarByType(GameAdventureObj.SimpleStars);
    private static int Floors => Registry.Account.BestArcheryFloor;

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

    public void updateView()
    {
        ShowGiver();
        ShowGuest();
        Rows.Fill(getNpcQuest().Index(), (row, quest) => row.init(quest.Index, quest.Item));
    }

    /// <summary>What can be claimed stands first, and what was claimed last.</summary>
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

    public void s_btn_click(SceneObject? btn)
    {
        var pets = Registry.Hud.PetCentre;
        if (curQuestType == GiverKind.Archery && Floors < FloorsOfGuest)
            Announce.Toast($"弓箭挑战达到30层解锁，当前最高{Floors}层");
        else if (curQuestType == GiverKind.Archery)
            pets.openPetChange(PetForm.Daskir);
        else if (curQuestType == GiverKind.Adventure && Stars < StarsOfGuest)
            Announce.Toast($"duzu达到7星解锁，当前{Stars}星");
        else if (curQuestType == GiverKind.Adventure)
            pets.openPetChange(PetForm.Tavro);
    }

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

    private void ShowGuest()
    {
        bool isOfAdventure = curQuestType == GiverKind.Adventure,
            isOfArchery = curQuestType == GiverKind.Archery,
            isHere = GuestSeason.IsOn && (isOfAdventure || isOfArchery);
        s_btn.Object.Active = isHere;
        s_btn_txt.Text = "限时宠物幻化";
        guest_of_adventure.Active = isOfAdventure;
        guest_of_archery.Active = isOfArchery;
        s_btn_role_txt.Text =
            !isHere ? ""
            : isOfAdventure && Stars < StarsOfGuest ? "duzu达到7星解锁"
            : isOfArchery && Floors < FloorsOfGuest ? "弓箭挑战达到30层解锁"
            : "";
        s_btn.Refuses = s_btn_role_txt.Object.Active = s_btn_role_txt.Text != "";
        if (isOfAdventure && GuestSeason.HasBegun)
            // A title that he keeps when the guests have left
            title_txt.Text = "duzu-任务";
        else if (isOfArchery && isHere)
            title_txt.Text = "弓箭挑战-任务";
    }
}
