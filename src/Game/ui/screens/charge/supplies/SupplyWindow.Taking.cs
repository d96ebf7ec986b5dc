/*
 * Sells the pack on show and leads on to the next one. TakePack pays, runs the caller's note and
 * gives the items inside one AllOrNothing, then empties rewardList, so a repeated call returns
 * false until ShowPack loads another pack. ShowNext waits, calls show, and points out a change of
 * currency.
 */
namespace EmberWilds;

public partial class SupplyWindow
{
    private const float SecondsToSeePrice = 0.8f;

    /// <summary>
    /// Pays for the pack, notes that it was taken and hands over its contents, all in one save. False when the pack
    /// is empty, or when there is too little money.
    /// </summary>
    protected bool TakePack(
        string purpose,
        string sourceInServerLog,
        Action note,
        bool goesToFrontOfBag = false
    )
    {
        if (rewardList.Count == 0)
            return false;
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            // A free pack counts as paid without a call to Pay.
            isPaid = !IsPriced || new Price(price_show, price_type).Pay(purpose);
            if (!isPaid)
                return;
            note();
            foreach (var item in rewardList)
                Registry.Player.Bag.Gain(item, sourceInServerLog, goesToFrontOfBag: goesToFrontOfBag);
        });
        if (!isPaid)
            return false;
        buyBtn.Usable = false;
        // Has to run before rewardList is replaced, as its length bounds the loop.
        for (int i = 0; i < rewardList.Count; i++)
            getTipArr[i].Active = true;
        rewardList = [];
        return true;
    }

    protected void ShowNext(SceneObject window, float delay, Action show)
    {
        btn_close.Usable = false;
        // Kept from before the delay, because show may load a pack with another price_type.
        int paidWith = price_type;
        Timeline.Plan(
            delay,
            () =>
            {
                if (window is not { Exists: true, Active: true })
                    return;
                show();
                if (price_type != paidWith)
                    TellNewMoney();
            },
            ignoreTimeScale: true
        );
    }

    private void TellNewMoney()
    {
        Announce.Toast($"下一份要花{Purse.NameOf(price_type)}", seconds: 3);
        Cheer.Bounce(price_txt);
        // Holds the button for 0.8 seconds, so that a quick second tap doesn't spend the new
        // currency.
        buyBtn.Usable = false;
        Timeline.Plan(SecondsToSeePrice, () => buyBtn.Usable = true, ignoreTimeScale: true);
    }
}
