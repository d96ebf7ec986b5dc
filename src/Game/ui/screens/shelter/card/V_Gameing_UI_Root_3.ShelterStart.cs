/*
 * Starts the shelter's level-up at the server's time. A click checks the supplies and hands the
 * start to _shelterStart, whose answer runs startBaseCityLevelUp or, on failure, a message.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject baseCityLevelUpBtn;
    public SceneObject baseCityLevelUpBtnGuideShine;

    private readonly ServerJob _shelterStart = new();

    public void clickBaseCityLevelUp(SceneObject? button)
    {
        if (ShelterUpgrade.IsSupplied)
            _shelterStart.Start(startBaseCityLevelUp, TellShelterCantStart);
        else
            ErrorLine.Show(SuppliesLacking, seconds: 2);
    }

    /// <summary>Begins the shelter's level-up.</summary>
    public void startBaseCityLevelUp(DateTime serverTime)
    {
        ErrorLine.Clear();
        // Checked again, because things may have changed between the click and the answer.
        if (IsShelterBeingRaised || !ShelterUpgrade.IsSupplied)
            return;
        baseCitylevelUpCloseClick();
        IsShelterBeingRaised = true;
        SaveUtil.AllOrNothing(() =>
        {
            // With 3600 full seconds and a saved share of 0.25, Seconds is 2700, so the end lies
            // 45 minutes after serverTime.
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

    private void TellShelterCantStart()
    {
        // The player may have closed the window while waiting, and then no message is shown.
        if (baseCityLevelUpMain.Active)
            ErrorLine.Show("无法升级，请确保网络通畅");
    }
}
