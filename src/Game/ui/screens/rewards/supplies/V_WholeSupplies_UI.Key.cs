/*
 * Keeps the button that opens the supplies window, and its dot, up to date. Both public methods go
 * through LookAtToday, which settles past days, works out the reached goals again and lights the
 * dot while the player hasn't signed up or has a reward to claim.
 */
namespace EmberWilds;

public partial class V_WholeSupplies_UI
{
    public SceneObject btn_whole_supplies_open;
    public SceneObject btn_whole_supplies_point;

    public void checkShowBtn()
    {
        if (IsOver)
            return;
        btn_whole_supplies_open.Active = true;
        LookAtToday();
    }

    public void checkPoint(DateTime endTime)
    {
        // Stored before LookAtToday, because getCurProgress measures today's progress against this
        // field.
        this.endTime = endTime;
        LookAtToday();
        if (!whole_supplies_main.Active)
            return;
        if (IsOver)
            TellEnd();
        else
            BeginDay();
    }

    /// <summary>Works out which of today's goals are reached, and sends the rewards of a day that is over.</summary>
    private void LookAtToday()
    {
        supplieObj = Registry.Account.ZoneSupplies.SettleAndGetToday();
        calculateStatus(getCurProgress());
        MarkKey();
    }

    private void MarkKey() =>
        btn_whole_supplies_point.Active =
            !HasSignedUp || Enumerable.Range(0, SupplyDrive.Steps).Any(i => StateOf(i) == ClaimState.Ready);
}
