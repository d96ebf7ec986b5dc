/*
 * Watches for the due time of the next goods and restocks when the server agrees that it has come.
 * checkShopRefreshTime asks once the countdown has run out; a reply that is too early moves the
 * due time later instead. isReadyShopRefreshNeting is set in AskShopTime and reset by each of the
 * callbacks, so that no check asks again meanwhile.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>When the shop gets its next goods, by the server's clock.</summary>
    public DateTime nextShopRefreshTime;

    /// <summary>True while the server is being asked for the time.</summary>
    public bool isReadyShopRefreshNeting;

    private Countdown ShopCountdown => field ??= new(shopRefreshTimeTxt, "{0} 后刷新", over: "00:00:00");

    public void checkShopRefreshTime()
    {
        if (!ShopDoor.IsOpen || Registry.IsVisiting)
            return;
        if (!ShopCountdown.Show(nextShopRefreshTime) && !isReadyShopRefreshNeting)
            AskShopTime(shopRefreshReadySucc);
    }

    public void shopRefreshFirstSucc(GetTimeResultData reply)
    {
        isReadyShopRefreshNeting = false;
        ErrorLine.Clear();
        refreshShopNow(reply.Time, isFirstEver: true);
    }

    public void shopRefreshReadySucc(GetTimeResultData reply)
    {
        isReadyShopRefreshNeting = false;
        if (reply.Time >= nextShopRefreshTime)
        {
            ErrorLine.Clear();
            refreshShopNow(reply.Time, isFirstEver: false);
            return;
        }
        if (ShopDoor.IsOpen)
            ErrorLine.ClockIsWrong();
        nextShopRefreshTime += ServerJob.Postponement;
    }

    public void shopRefreshReadyError(GetResultError error)
    {
        // Reset on failure too, or no later check could ask again.
        isReadyShopRefreshNeting = false;
        if (ShopDoor.IsOpen)
            ErrorLine.NoConnection();
    }

    private void AskShopTime(Action<GetTimeResultData> answered)
    {
        // Set before the request, because the callbacks reset it.
        isReadyShopRefreshNeting = true;
        MyHttpUtil.getServerTime(answered, shopRefreshReadyError);
    }
}
