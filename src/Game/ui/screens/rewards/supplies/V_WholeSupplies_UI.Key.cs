namespace EmberWilds;

// The button that opens the window of the zone's supplies, with its red dot
public partial class V_WholeSupplies_UI
{
    /// <summary>The button at the top of the screen that opens the event's window.</summary>
    public SceneObject btn_whole_supplies_open;

    /// <summary>The red dot on the button.</summary>
    public SceneObject btn_whole_supplies_point;

    /// <summary>Shows the button that leads to the zone's supplies during the first eight days.</summary>
    public void checkShowBtn()
    {
        if (IsOver)
            return;
        btn_whole_supplies_open.Active = true;
        LookAtToday();
    }

    /// <summary>
    /// Takes over the time at which everybody will have signed up today, as the server has just told it. If the
    /// window is open, it is shown anew, since the next day may have begun.
    /// </summary>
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

    /// <summary>Reads today's record, and marks the button. This also sends the rewards of a day that is over.</summary>
    private void LookAtToday()
    {
        supplieObj = Registry.Account.ZoneSupplies.SettleAndGetToday();
        calculateStatus(getCurProgress());
        MarkKey();
    }

    /// <summary>Marks the button while the player can sign up or claim a reward.</summary>
    private void MarkKey() =>
        btn_whole_supplies_point.Active =
            !HasSignedUp || Enumerable.Range(0, SupplyDrive.Steps).Any(i => StateOf(i) == ClaimState.Ready);
}
