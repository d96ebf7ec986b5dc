/*
 * Unlocks the parcel by an advert or a ticket, then hands out its items. Both ways end in Unlock,
 * which sets hasViewAD so that gift_ad_get_btn_click can grant the rewards, mark the parcel as
 * taken and hide the button.
 */
namespace EmberWilds;

public partial class V_Gift_Ad
{
    public void gift_ad_view_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (!hasViewAD)
            Util.playAdNow(AdViewOver, AdvertKind.SupplyDrop);
    }

    public void AdViewOver(bool isEarned) =>
        AdOrTicket.Reward(
            isEarned,
            () =>
            {
                Unlock();
                Announce.Toast("观看完成，请领取奖励", seconds: 3);
            },
            failure: " 广告回调异常 = "
        );

    public void gift_ad_free_btn_click(SceneObject? btn)
    {
        if (!hasViewAD && AdOrTicket.TakeTicket())
            Unlock();
    }

    public void gift_ad_get_btn_click(SceneObject? btn = null)
    {
        if (!Claim.MarkAndGrant(State, MarkTaken, rewardList, sourceInServerLog: "广告惊喜奖励"))
            return;
        updateView();
        Shelf.Mark(areTaken: true);
        ShowKey(isShown: false);
    }

    /// <summary>Saves at once, so that the ticket isn't lost by a restart.</summary>
    private void Unlock()
    {
        if (hasViewAD)
            return;
        hasViewAD = true;
        // With 0 seconds left HasOpenParcel would be false, and Update would hide the button at
        // its next tick. From 1 on, the count stands still until the items are taken.
        SecondsLeft = Math.Max(1, SecondsLeft); // the parcel's time may have run out meanwhile
        saveAbout();
        updateView();
        ShowKey(isShown: true);
    }

    private void MarkTaken()
    {
        hasGetAd = true;
        // Ends the offer as well, since Update shows the button only from 1 second up.
        SecondsLeft = 0;
        saveAbout();
    }
}
