namespace EmberWilds;

// The buttons of the supplies, which stand in other windows
public partial class V_Pack_Sell_UI
{
    public const int ShelterPacks = 1,
        SciencePacks = 2,
        ArmourPacks = 3,
        SurvivorPacks = 4,
        DrillPacks = 5,
        KitPacks = 6,
        MechPacks = 7,
        ToolPacks = 8,
        FoodPacks = 9,
        WingPacks = 10,
        PetBreakPacks = 11,
        GearPacks = 12,
        FollowerPacks = 13;

    /// <summary>The first number in a button's name is the kind of its packs: 1 is <see cref="ShelterPacks"/>.</summary>
    public SceneObject btn_for_type_1,
        btn_for_type_2,
        btn_for_type_3,
        btn_for_type_4,
        btn_for_type_5,
        btn_for_type_6,
        btn_for_type_7,
        btn_for_type_7_2,
        btn_for_type_8,
        btn_for_type_9,
        btn_for_type_10,
        btn_for_type_10_2,
        btn_for_type_11,
        btn_for_type_12,
        btn_for_type_13;

    /// <summary>
    /// Buttons with the same type appear together: the button for armour packs appears with that for shelter packs.
    /// </summary>
    private (int Type, SceneObject? Key, Action<SceneObject?> Click)[] PackKeys =>
        [
            (ShelterPacks, btn_for_type_1, btn_for_type_1_click),
            (SciencePacks, btn_for_type_2, btn_for_type_2_click),
            (ShelterPacks, btn_for_type_3, btn_for_type_3_click),
            (SurvivorPacks, btn_for_type_4, btn_for_type_4_click),
            (DrillPacks, btn_for_type_5, btn_for_type_5_click),
            (KitPacks, btn_for_type_6, btn_for_type_6_click),
            (MechPacks, btn_for_type_7, btn_for_type_7_click),
            (MechPacks, btn_for_type_7_2, btn_for_type_7_click),
            (ToolPacks, btn_for_type_8, btn_for_type_8_click),
            (FoodPacks, btn_for_type_9, btn_for_type_9_click),
            (WingPacks, btn_for_type_10, btn_for_type_10_click),
            (WingPacks, btn_for_type_10_2, btn_for_type_10_click),
            (PetBreakPacks, btn_for_type_11, btn_for_type_11_click),
            (GearPacks, btn_for_type_12, btn_for_type_12_click),
            (FollowerPacks, btn_for_type_13, btn_for_type_13_click),
        ];

    public void ShowKeysToIt(int pack) => checkShowBtn(pack);

    private void WireKeys()
    {
        foreach (var (_, key, click) in PackKeys)
            key?.OnClick(click);
    }
}
