/*
 * Shows the quests of one group at a time. The buttons, the tabs and a new day with the window
 * open all go through openGoldQuest, which renews the quest list, sets the dots, title and tabs,
 * opens the door and fills the rows. updateListView only redraws the rows that are there. Closing
 * clears them and sets the buttons and dots again.
 */
namespace EmberWilds;

/// <summary>The window of the gold quests.</summary>
public sealed partial class V_Gold_Quest_About : Component
{
    public SceneObject uiGoldQuestMain,
        btn_close,
        btn_help,
        goldQuestItemPb;
    public Label title_txt;
    public ScrollView goldQuestScrollView;
    public SceneObject uiGoldQuestGrid;
    public Grid goldQuestGrid;
    public List<UI_GoldQuestItem> uiGoldQuestItemList = [];

    private WindowDoor BoardDoor =>
        new(uiGoldQuestMain, gold_quest_btn_close_click, Door.OpensOverAnother, Sound: "ui_open_achieve");
    private RowList<UI_GoldQuestItem> Rows =>
        field ??= new(goldQuestItemPb, goldQuestGrid, uiGoldQuestItemList);

    /// <summary>
    /// The group opened last, which BeginDay opens again.
    /// </summary>
    private int _group;

    /// <summary>Shows the new day, since a quest may count days.</summary>
    public void BeginDay()
    {
        if (BoardDoor.IsOpen)
            openGoldQuest(_group);
        else
            foreach (var guest in Groups.Where(group => group.Key.Active))
                MarkRewards(guest.Number);
    }

    public void openGoldQuest(int group)
    {
        _group = group;
        Registry.Hud.closeItemInfo();
        ItemSlot.ClosePreview();
        // Must come before the buttons, tabs and rows are set, since they read these lists.
        Registry.Player.GrowthQuests.updateShowQuestList();
        ShowKeysToIt();
        // First throws for a number that isn't in Groups, whereas checkShowNewIcon ignores it.
        var shown = Groups.First(other => other.Number == group);
        // Has to follow ShowKeysToIt, which would light the dot again. The dot on the tab stays.
        shown.Dot.Active = false;
        title_txt.Text = shown.Title;
        tab_grid.Active = shown.Tab > 0;
        checkTabShow(tab: shown.Tab - 1);
        OfferTabs();
        foreach (var (scene, other) in group_scene_arr.Zip(Groups))
            scene.Active = other.Number == group;
        BoardDoor.Open();
        // Waiting rewards come first, then quests under way, then finished ones.
        Rows.Fill(
            Registry
                .Player.GrowthQuests.rewardGoldQuestList.Concat(Registry.Player.GrowthQuests.proGoldQuestList)
                .Concat(Registry.Player.GrowthQuests.overGoldQuestList)
                .Where(quest => quest.Record.group == group),
            (row, quest) => row.init(quest)
        );
    }

    public void gold_quest_btn_close_click(SceneObject? btn)
    {
        if (!BoardDoor.Close(btn))
            return;
        Rows.Clear();
        Registry.RewardWindows.ShowPetCardAgain();
        // Lights the dot that opening put out, if a reward still waits.
        ShowKeysToIt();
    }

    public void btn_help_click(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.GoldQuests);

    /// <summary>Shows the quests anew after a purchase, since a quest may ask for one.</summary>
    public void updateListView()
    {
        if (BoardDoor.IsOpen)
            uiGoldQuestItemList.ForEach(row => row.updateInfo());
    }

    protected override void Start()
    {
        btn_close.OnClick(gold_quest_btn_close_click);
        btn_help.OnClick(btn_help_click);
        foreach (var group in Groups)
            group.Key.OnClick(group.Click);
        // These follow the tab numbers, with pets first, and not the order of Groups.
        Tabs.Bind(
            btn_pet_click,
            btn_skin_click,
            btn_npcMaker_click,
            btn_rock_click,
            btn_kit_click,
            btn_core_click
        );
        ShowKeysToIt();
    }
}
