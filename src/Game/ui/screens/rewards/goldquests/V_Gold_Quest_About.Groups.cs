/*
 * Ties each group to its title, button, dots, click handler and tab, so that the rest of the
 * window can loop over one table. checkShowBtn uses it for the buttons, OfferTabs for the tabs,
 * Start for the clicks and openGoldQuest for the title and the picture. It is built at the first
 * read and kept, so the scene objects must be set by then.
 */
namespace EmberWilds;

// The groups of the gold quests, with their titles, tabs and buttons
public sealed partial class V_Gold_Quest_About
{
    /// <param name="Tab">The number of the group's tab, from 1; 0 for a group without a tab.</param>
    private sealed record Group(
        int Number,
        string Title,
        SceneObject Key,
        SceneObject Dot,
        Action<SceneObject?> Click,
        int Tab = 0,
        SceneObject? TabMark = null
    );

    /// <summary>
    /// An entry's position and its Tab are two separate orders: skins stand first but have tab 2,
    /// pets second with tab 1. The position picks the picture, as openGoldQuest pairs this table
    /// with group_scene_arr, so an entry that moves or is added needs its picture at the same
    /// place.
    /// </summary>
    private Group[] Groups =>
        field ??= [
            new(
                GoldQuestGroup.Skins,
                "外观任务",
                btn_skin,
                btn_skin_new_icon,
                btn_skin_click,
                Tab: 2,
                tab_2_new_icon
            ),
            new(
                GoldQuestGroup.Pets,
                "宠物任务",
                btn_pet,
                btn_pet_new_icon,
                btn_pet_click,
                Tab: 1,
                tab_1_new_icon
            ),
            new(
                GoldQuestGroup.Craftsmen,
                "工匠任务",
                btn_npcMaker,
                btn_npcMaker_new_icon,
                btn_npcMaker_click,
                Tab: 3,
                tab_3_new_icon
            ),
            new(
                GoldQuestGroup.Gems,
                "晶石任务",
                btn_rock,
                btn_rock_new_icon,
                btn_rock_click,
                Tab: 4,
                tab_4_new_icon
            ),
            new(
                GoldQuestGroup.Kits,
                "套件任务",
                btn_kit,
                btn_kit_new_icon,
                btn_kit_click,
                Tab: 5,
                tab_5_new_icon
            ),
            new(
                GoldQuestGroup.Cores,
                "核心任务",
                btn_core,
                btn_core_new_icon,
                btn_core_click,
                Tab: 6,
                tab_6_new_icon
            ),
            new(GoldQuestGroup.Mechs, "机甲任务", btn_jijia, btn_jijia_new_icon, btn_jijia_click),
            new(GoldQuestGroup.Wings, "机甲翅膀任务", btn_wing, btn_wing_new_icon, btn_wing_click),
        ];
}
