/*
 * Runs the window in which the player reviews and starts the shelter's next level. It opens from
 * the card's upgrade button, and its own buttons lead to the start of the level-up or to the two
 * supply groups. WireShelterLevelUp is called once from WireShelterCard and also connects the
 * card's speed-up and advert keys, which serve a level-up that is already running.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const string SuppliesLacking = "未完成物资补给，暂时无法升级";

    public SceneObject baseCityInfoUpBtn;
    public SceneObject baseCityLevelUpMain;
    public SceneObject baseCityLevelUpCloseBtn,
        baseCityLevelUpTipFirst,
        baseCityLevelUpTipNormal;

    public Label baseCityLevelUpTimeTxt,
        baseCityLevelUpFromTxt,
        baseCityLevelUpToTxt,
        baseCityLevelUpRefusal;

    private WindowDoor ShelterLevelUpDoor =>
        new(baseCityLevelUpMain, baseCitylevelUpCloseClick, Door.ClosesOnBackKey, Sound: "ui_alert");

    /// <summary>
    /// During a level-up the window stays closed, since the card itself has the buttons that shorten the level-up.
    /// </summary>
    public void openBaseCityLevelUp(SceneObject? button = null)
    {
        // The order decides what a click does: at the top level it gives a message, with the
        // window open it closes it, and otherwise it opens the window if the card is open and
        // nothing is being built.
        if (ShelterUpgrade.IsAtTop)
            Announce.Toast("避难所已满级", seconds: 1);
        else if (ShelterLevelUpDoor.IsOpen)
            baseCitylevelUpCloseClick();
        else if (!IsShelterBeingRaised && ShelterCardDoor.IsOpen && ShelterLevelUpDoor.Open())
            updateBaseCityLevelUpView();
    }

    public void baseCitylevelUpCloseClick(SceneObject? button = null)
    {
        // The click sounds only if the door did close, so calls on a closed window stay silent.
        if (ShelterLevelUpDoor.Close(button))
            Audio_Util.Play("ui_click");
    }

    private void WireShelterLevelUp()
    {
        baseCityInfoUpBtn.OnClick(openBaseCityLevelUp);
        baseCityLevelUpCloseBtn.OnClick(baseCitylevelUpCloseClick);
        baseCityLevelUpBtn.OnClick(clickBaseCityLevelUp);
        // Supplies are checked only while the window is open; at other times the reason is null.
        baseCityLevelUpBtn.RefusesFor(
            () => ShelterLevelUpDoor.IsOpen && !ShelterUpgrade.IsSupplied ? SuppliesLacking : null,
            baseCityLevelUpRefusal
        );
        baseCityLevelUpSupplyBtn1.OnClick(baseCityLevelUpSupplyBtn1Click);
        baseCityLevelUpSupplyBtn2.OnClick(baseCityLevelUpSupplyBtn2Click);
        // Each supply button refuses once its own group is complete. A group without needs counts
        // as complete.
        baseCityLevelUpSupplyBtn1.RefusesWhile(() =>
            ShelterUpgrade.IsSuppliedBy(SupplyGroup.FoodAndAmmunition)
        );
        baseCityLevelUpSupplyBtn2.RefusesWhile(() =>
            ShelterUpgrade.IsSuppliedBy(SupplyGroup.MedicineAndMaterials)
        );
        baseCityInfoSpeedUpKey.OnClick(basecity_spped_up_btn_click);
        baseCityInfoAdBtn.OnClick(baseCityAdBtnClick);
    }
}
