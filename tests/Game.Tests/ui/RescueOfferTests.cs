/*
 * Buys the first rescue offer until the thanks points no longer suffice, and checks that the last
 * tap changes nothing.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class RescueOfferTests
{
    [Fact]
    public void A_player_can_buy_until_his_thanks_points_run_out()
    {
        const int Price = 170;
        const string Kit = "kit1_0_4";
        using var session = new Session(new SessionSetup { Account = Account.Mid });
        var bag = Registry.Player.Bag;
        Ways.HoldExactly(400, ItemKey.ThanksPoints);
        int points = bag.getItemCount(ItemKey.ThanksPoints),
            kits = bag.getItemsByOneKey(Kit).Count;
        session.World.Interface.Open("rescue_offers");
        session.Run(0.5f);
        // Taps once more than the points allow: 400 / 170 gives 2 purchases, so the third tap
        // meets the remaining 60 points and must not buy.
        for (int tap = 0; tap <= points / Price; tap++)
            session.Tap("UI_YingJiuShopItem[0]/buyBtn");
        Assert.Equal(
            (points % Price, kits + points / Price),
            (bag.getItemCount(ItemKey.ThanksPoints), bag.getItemsByOneKey(Kit).Count)
        );
    }
}
