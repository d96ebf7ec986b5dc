namespace EmberWilds;

// The buttons that open the groups of gold quests. Each lies in another window
public sealed partial class V_Gold_Quest_About
{
    /// <summary>
    /// The buttons that open the groups. Each lies in the window of the things that the group's quests are about.
    /// </summary>
    public SceneObject btn_skin,
        btn_pet,
        btn_npcMaker,
        btn_rock,
        btn_kit,
        btn_core,
        btn_jijia,
        btn_wing;
    public SceneObject btn_skin_new_icon,
        btn_pet_new_icon,
        btn_npcMaker_new_icon,
        btn_rock_new_icon,
        btn_kit_new_icon,
        btn_core_new_icon,
        btn_jijia_new_icon,
        btn_wing_new_icon;

    /// <summary>The red dots on the tabs, shown while a reward waits there.</summary>
    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        tab_6_new_icon;

    /// <summary>Opens the quests about the shelter's skins.</summary>
    public void btn_skin_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Skins);

    /// <summary>Opens the quests about pets.</summary>
    public void btn_pet_click(SceneObject? btn)
    {
        if (Registry.ChosenPet is { Exists: true } cell)
            cell.hideChooseBg();
        openGoldQuest(GoldQuestGroup.Pets);
    }

    /// <summary>Opens the quests about the craftsman.</summary>
    public void btn_npcMaker_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Craftsmen);

    /// <summary>Opens the quests about gems.</summary>
    public void btn_rock_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Gems);

    /// <summary>Opens the quests about kits.</summary>
    public void btn_kit_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Kits);

    /// <summary>Opens the quests about cores.</summary>
    public void btn_core_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Cores);

    /// <summary>Opens the quests about mechs.</summary>
    public void btn_jijia_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Mechs);

    /// <summary>Opens the quests about mechs' wings.</summary>
    public void btn_wing_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Wings);
}
