/*
 * Fills the level-up window with levels, duration and supply bars, and leads from it to the
 * canteen and the clinic. The view is a snapshot: openBaseCityLevelUp draws it after the door
 * opens, and it must be drawn again to show later deliveries.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>Leads to the canteen, which takes food and ammunition.</summary>
    public SceneObject baseCityLevelUpSupplyBtn1;
    public SceneObject baseCityLevelUpSupplyBtn1GuideShine;

    /// <summary>Leads to the clinic, which takes medicine and materials.</summary>
    public SceneObject baseCityLevelUpSupplyBtn2;
    public SceneObject baseCityLevelUpSupplyBtn2GuideShine;

    [Count(SupplyGroup.MostNeeds)]
    public SupplyBar[] baseCityLevelUpBars1,
        baseCityLevelUpBars2;

    public void updateBaseCityLevelUpView()
    {
        int level = Registry.Account.ShelterLevel;
        (baseCityLevelUpTipFirst.Active, baseCityLevelUpTipNormal.Active) = (level <= 1, level > 1);
        baseCityLevelUpFromTxt.Text = $"{level}";
        baseCityLevelUpToTxt.Text = $"{level + 1}";
        // Seconds already has the player's time cut and the skin's share taken off, so this is the
        // time the level-up will really be given.
        baseCityLevelUpTimeTxt.Text =
            $"{LangUtil.getStr("升级用时:")}   {ClacUtil.DurationText(ShelterUpgrade.Seconds)}";
        SupplyBar.Show(baseCityLevelUpBars1, SupplyGroup.FoodAndAmmunition);
        SupplyBar.Show(baseCityLevelUpBars2, SupplyGroup.MedicineAndMaterials);

        // During the guided levels, up to 2, the shine points to the next step. It lies on each
        // supply button whose group is incomplete, and moves to the start button once every need
        // is met, so the start button never shines together with a supply button.
        bool isGuided = ShelterUpgrade.IsGuided;
        baseCityLevelUpBtnGuideShine.Active = isGuided && ShelterUpgrade.IsSupplied;
        baseCityLevelUpSupplyBtn1GuideShine.Active =
            isGuided && !ShelterUpgrade.IsSuppliedBy(SupplyGroup.FoodAndAmmunition);
        baseCityLevelUpSupplyBtn2GuideShine.Active =
            isGuided && !ShelterUpgrade.IsSuppliedBy(SupplyGroup.MedicineAndMaterials);
    }

    public void baseCityLevelUpSupplyBtn1Click(SceneObject? button) =>
        openSupply(SupplyGroup.FoodAndAmmunition, isOverWindow: true);

    public void baseCityLevelUpSupplyBtn2Click(SceneObject? button) =>
        openSupply(SupplyGroup.MedicineAndMaterials, isOverWindow: true);
}
