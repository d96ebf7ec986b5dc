namespace EmberWilds;

// The window that shows what the next level still lacks, and begins the works
public partial class V_Gameing_UI_Root_3
{
    private const string SuppliesLacking = "未完成物资补给，暂时无法升级";

    /// <summary>Shows what the shelter's next level takes.</summary>
    public SceneObject baseCityInfoUpBtn;

    /// <summary>The window that shows what the shelter's next level still lacks.</summary>
    public SceneObject baseCityLevelUpMain;
    public SceneObject baseCityLevelUpCloseBtn,
        baseCityLevelUpTipFirst,
        baseCityLevelUpTipNormal;

    /// <summary>Begins the works for the shelter's next level.</summary>
    public SceneObject baseCityLevelUpBtn;
    public SceneObject baseCityLevelUpBtnGuideShine;

    /// <summary>Leads to the canteen, which takes food and ammunition.</summary>
    public SceneObject baseCityLevelUpSupplyBtn1;
    public SceneObject baseCityLevelUpSupplyBtn1GuideShine;

    /// <summary>Leads to the clinic, which takes medicine and materials.</summary>
    public SceneObject baseCityLevelUpSupplyBtn2;
    public SceneObject baseCityLevelUpSupplyBtn2GuideShine;
    public Label baseCityLevelUpTimeTxt,
        baseCityLevelUpFromTxt,
        baseCityLevelUpToTxt,
        baseCityLevelUpRefusal;

    [Count(SupplyGroup.MostNeeds)]
    public SupplyBar[] baseCityLevelUpBars1,
        baseCityLevelUpBars2;

    private readonly ServerJob _shelterStart = new();

    private WindowDoor ShelterLevelUpDoor =>
        new(baseCityLevelUpMain, baseCitylevelUpCloseClick, Door.ClosesOnBackKey, Sound: "ui_alert");

    /// <summary>A quest may lead here while the works go on: then the card has all that the player can do.</summary>
    public void openBaseCityLevelUp(SceneObject? button = null)
    {
        if (ShelterUpgrade.IsAtTop)
            Announce.Toast("避难所已满级", seconds: 1);
        else if (ShelterLevelUpDoor.IsOpen)
            baseCitylevelUpCloseClick();
        else if (!IsShelterBeingRaised && ShelterCardDoor.IsOpen && ShelterLevelUpDoor.Open())
            updateBaseCityLevelUpView();
    }

    public void baseCitylevelUpCloseClick(SceneObject? button = null)
    {
        if (ShelterLevelUpDoor.Close(button))
            Audio_Util.Play("ui_click");
    }

    /// <summary>Shows what the shelter's next level still lacks.</summary>
    public void updateBaseCityLevelUpView()
    {
        int level = Registry.Account.ShelterLevel;
        (baseCityLevelUpTipFirst.Active, baseCityLevelUpTipNormal.Active) = (level <= 1, level > 1);
        baseCityLevelUpFromTxt.Text = $"{level}";
        baseCityLevelUpToTxt.Text = $"{level + 1}";
        baseCityLevelUpTimeTxt.Text =
            $"{LangUtil.getStr("升级用时:")}   {ClacUtil.DurationText(ShelterUpgrade.Seconds)}";
        SupplyBar.Show(baseCityLevelUpBars1, SupplyGroup.FoodAndAmmunition);
        SupplyBar.Show(baseCityLevelUpBars2, SupplyGroup.MedicineAndMaterials);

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

    public void clickBaseCityLevelUp(SceneObject? button)
    {
        if (ShelterUpgrade.IsSupplied)
            _shelterStart.Start(startBaseCityLevelUp, TellShelterCantStart);
        else
            ErrorLine.Show(SuppliesLacking, seconds: 2);
    }

    /// <summary>The supplies stay where they are until the level is reached.</summary>
    public void startBaseCityLevelUp(DateTime serverTime)
    {
        ErrorLine.Clear();
        if (IsShelterBeingRaised || !ShelterUpgrade.IsSupplied)
            return;
        baseCitylevelUpCloseClick();
        IsShelterBeingRaised = true;
        SaveUtil.AllOrNothing(() =>
        {
            Wait.Of(Wait.Shelter).MoveEnd(serverTime.AddSeconds(ShelterUpgrade.Seconds));
            if (ShelterUpgrade.Gift is { } gift)
                Registry.Player.Bag.Gain(gift, PlayerItemListObj.NotInServerLog);
            Registry.Player.NewServerEvent.CountDeed(EventQuestKind.StartShelterUpgrade);
        });
        Wait.Of(Wait.Shelter).PlanNotice();
        Audio_Util.Play("ui_science_start");
        ShowShelterWorks();
        Cheer.Flash(baseCityInfoHouse);
    }

    private void WireShelterLevelUp()
    {
        baseCityInfoUpBtn.OnClick(openBaseCityLevelUp);
        baseCityLevelUpCloseBtn.OnClick(baseCitylevelUpCloseClick);
        baseCityLevelUpBtn.OnClick(clickBaseCityLevelUp);
        baseCityLevelUpBtn.RefusesFor(
            () => ShelterLevelUpDoor.IsOpen && !ShelterUpgrade.IsSupplied ? SuppliesLacking : null,
            baseCityLevelUpRefusal
        );
        baseCityLevelUpSupplyBtn1.OnClick(baseCityLevelUpSupplyBtn1Click);
        baseCityLevelUpSupplyBtn2.OnClick(baseCityLevelUpSupplyBtn2Click);
        baseCityLevelUpSupplyBtn1.RefusesWhile(() =>
            ShelterUpgrade.IsSuppliedBy(SupplyGroup.FoodAndAmmunition)
        );
        baseCityLevelUpSupplyBtn2.RefusesWhile(() =>
            ShelterUpgrade.IsSuppliedBy(SupplyGroup.MedicineAndMaterials)
        );
        baseCityInfoSpeedUpKey.OnClick(basecity_spped_up_btn_click);
        baseCityInfoAdBtn.OnClick(baseCityAdBtnClick);
    }

    private void TellShelterCantStart()
    {
        if (baseCityLevelUpMain.Active)
            ErrorLine.Show("无法升级，请确保网络通畅");
    }
}
