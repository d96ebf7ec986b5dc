namespace EmberWilds;

/// <summary>Second UI root lifecycle.</summary>
public partial class V_Gameing_UI_Root_2 : Component
{
    /// <summary>Its keys in the HUD's bar.</summary>
    public SceneObject UI_ACHIEVE_BTN_J,
        ui_honor_btn;

    public void initCampAbout() => NotBuilt.Yet();

    public void openBaseCityAbout() => NotBuilt.Yet();

    protected override void Awake() => MyGameGolbal.vGameingUIRoot2 = this;

    protected override void Start()
    {
        WireMapQuest();
        WireHelp();
        WireRewardList();
        WireRating();
        WireExit();
        UI_PET_BTN.Object.Parent!.Active = MyGameGolbal.playerObj!.petListObj.petArr.Any(pet => pet != null);
    }

    protected override void Update()
    {
        TickMapQuest();
        if (!MyGameGolbal.isGameOver && MyGameGolbal.isGuide <= 0 && !MyGameGolbal.isChangeMapIng)
            checkJiXianBattleTime();
    }
}
