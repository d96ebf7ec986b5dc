namespace EmberWilds;

// The key that opens the window, and its dot
public partial class V_WholeSupplies_UI
{
    /// <summary>The key at the top of a hub.</summary>
    public SceneObject btn_whole_supplies_open;

    /// <summary>Its dot.</summary>
    public SceneObject btn_whole_supplies_point;

    /// <summary>Shows the key to the zone's supplies for the eight days.</summary>
    public void checkShowBtn()
    {
        if (IsOver)
            return;
        btn_whole_supplies_open.Active = true;
        LookAtToday();
    }

    /// <summary>The hub has heard when today's count of sign-ups will be full. The next day may have begun under the open window.</summary>
    public void checkPoint(DateTime endTime)
    {
        this.endTime = endTime;
        LookAtToday();
        if (!whole_supplies_main.Active)
            return;
        if (IsOver)
            TellEnd();
        else
            BeginDay();
    }

    /// <summary>This also settles a day that is over.</summary>
    private void LookAtToday()
    {
        supplieObj = Registry.Account.ZoneSupplies.SettleAndGetToday();
        calculateStatus(getCurProgress());
        MarkKey();
    }

    /// <summary>Puts the red dot on the key while he can sign up, or claim something.</summary>
    private void MarkKey() =>
        btn_whole_supplies_point.Active =
            !HasSignedUp || Enumerable.Range(0, SupplyDrive.Steps).Any(i => StateOf(i) == ClaimState.Ready);
}
