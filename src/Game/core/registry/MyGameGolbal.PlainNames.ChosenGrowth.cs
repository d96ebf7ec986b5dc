namespace EmberWilds;

// Plain names for what is chosen to be raised or made
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="last_click_bodyTool_item_js"/>
    public static ref UI_BodyToolItem? ChosenBodyTool => ref last_click_bodyTool_item_js;

    /// <inheritdoc cref="last_click_pet_item_js"/>
    public static ref UI_PetItem? ChosenPet => ref last_click_pet_item_js;

    /// <summary>The marked row in the list from which the pet centre takes a pet.</summary>
    public static ref UI_PetItem2? ChosenPetOfPicker => ref last_click_pet_item_2_js;

    /// <inheritdoc cref="last_click_core_item_js"/>
    public static ref UI_CoreItem? ChosenCore => ref last_click_core_item_js;

    /// <inheritdoc cref="last_click_kit_item_js"/>
    public static ref UI_KitItem? ChosenKit => ref last_click_kit_item_js;

    /// <inheritdoc cref="last_click_stone_item_js"/>
    public static ref UI_StoneItem? ChosenStone => ref last_click_stone_item_js;

    /// <inheritdoc cref="last_click_rock_item_js"/>
    public static ref UI_RockItem? ChosenGem => ref last_click_rock_item_js;

    /// <inheritdoc cref="last_click_talent_item_js"/>
    public static ref UI_TalentItem? ChosenTalent => ref last_click_talent_item_js;

    /// <inheritdoc cref="last_click_follower_talent_item_js"/>
    public static ref UI_FollowerTalentItem? ChosenFollowerTalent => ref last_click_follower_talent_item_js;

    /// <inheritdoc cref="last_click_wing_item_js"/>
    public static ref UI_WingItem? ChosenWing => ref last_click_wing_item_js;

    /// <inheritdoc cref="last_click_ji_jia_enhance_item_js"/>
    public static ref UI_Ji_Jia_Enhance_Item? ChosenMechMaterial => ref last_click_ji_jia_enhance_item_js;

    /// <inheritdoc cref="last_click_jijia_maker_item_js"/>
    public static ref UI_JiJiaMakeItem? ChosenMechRecipe => ref last_click_jijia_maker_item_js;

    /// <inheritdoc cref="last_click_wing_maker_item_js"/>
    public static ref UI_WingMakeItem? ChosenWingRecipe => ref last_click_wing_maker_item_js;
}
