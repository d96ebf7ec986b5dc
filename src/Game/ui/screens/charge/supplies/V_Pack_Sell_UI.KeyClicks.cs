/*
 * Routes a tap on one of the buttons for supplies to btn_for_type_click with the kind of pack it
 * sells. PackKeys pairs the handlers with their buttons and WireKeys attaches them, so a new kind
 * needs a constant, a handler here and a row there.
 */
namespace EmberWilds;

public partial class V_Pack_Sell_UI
{
    public void btn_for_type_1_click(SceneObject? btn) => btn_for_type_click(ShelterPacks);

    public void btn_for_type_2_click(SceneObject? btn) => btn_for_type_click(SciencePacks);

    /// <summary>
    /// Opens armour packs, although PackKeys files its button under ShelterPacks; that type only
    /// decides when the button appears.
    /// </summary>
    public void btn_for_type_3_click(SceneObject? btn) => btn_for_type_click(ArmourPacks);

    public void btn_for_type_4_click(SceneObject? btn) => btn_for_type_click(SurvivorPacks);

    public void btn_for_type_5_click(SceneObject? btn) => btn_for_type_click(DrillPacks);

    public void btn_for_type_6_click(SceneObject? btn) => btn_for_type_click(KitPacks);

    public void btn_for_type_7_click(SceneObject? btn) => btn_for_type_click(MechPacks);

    public void btn_for_type_8_click(SceneObject? btn) => btn_for_type_click(ToolPacks);

    public void btn_for_type_9_click(SceneObject? btn) => btn_for_type_click(FoodPacks);

    public void btn_for_type_10_click(SceneObject? btn) => btn_for_type_click(WingPacks);

    public void btn_for_type_11_click(SceneObject? btn) => btn_for_type_click(PetBreakPacks);

    public void btn_for_type_12_click(SceneObject? btn) => btn_for_type_click(GearPacks);

    public void btn_for_type_13_click(SceneObject? btn) => btn_for_type_click(FollowerPacks);
}
