/*
 * Holds the buttons and dots that lead to the gold quests, and a click handler for each group that
 * passes its number to openGoldQuest. Start connects the handlers to the buttons through Groups,
 * and those of the groups with a tab to the tabs as well, so a button and its tab do the same.
 */
namespace EmberWilds;

// The buttons in other windows that open the gold quests
public sealed partial class V_Gold_Quest_About
{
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

    /// <summary>
    /// Mechs and wings have no tab, and so no dot here.
    /// </summary>
    public SceneObject tab_1_new_icon,
        tab_2_new_icon,
        tab_3_new_icon,
        tab_4_new_icon,
        tab_5_new_icon,
        tab_6_new_icon;

    public void btn_skin_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Skins);

    public void btn_pet_click(SceneObject? btn)
    {
        // Takes the highlight off the chosen pet first, if one is chosen and still exists.
        if (Registry.ChosenPet is { Exists: true } cell)
            cell.hideChooseBg();
        openGoldQuest(GoldQuestGroup.Pets);
    }

    public void btn_npcMaker_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Craftsmen);

    public void btn_rock_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Gems);

    public void btn_kit_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Kits);

    public void btn_core_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Cores);

    public void btn_jijia_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Mechs);

    public void btn_wing_click(SceneObject? btn) => openGoldQuest(GoldQuestGroup.Wings);
}
