/*
 * Checks that a chosen skin, a changed wing and claimed rank rewards are kept. Each test opens its
 * window by a named way, taps there, restarts the session and compares the loaded player.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class WardrobeTests
{
    [Fact]
    public void A_skin_that_is_put_on_stays_on()
    {
        var way = Ways.Find("hero_skins")!;
        // The session must begin with the setup of the way, which the walk relies on to reach the
        // window.
        using var session = new Session(way.Setup);
        way.Walk(session);
        session.Tap("UI_PlayerSkinItem[1]/useKey");
        session.Restart();
        Assert.Equal(HeroSkin.BlueFire, session.Player.ChosenSkin);
    }

    [Fact]
    public void A_new_wing_takes_over_the_accessory_of_the_old_one()
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Late,
                Prepare = player => player.Bag.addItem(new CollectObj("wing_1_2", 1)),
            }
        );
        var old = session.Player.Wings.WingArr[0]!;
        string stone = old.FirstStone!.Key;
        Ways.Find("wing_list")!.Walk(session);
        // Keeps the key and not the object, because the comparison comes after the restart.
        string chosen = Registry.ChosenWing!.Item.OwnKey;
        session.Tap("wingChooseBtn");

        session.Restart();
        var worn = session.Player.Wings.WingArr[0]!;
        Assert.Equal((chosen, stone), (worn.OwnKey, worn.FirstStone?.Key));
        // The old wing must lie in the bag exactly once and without its accessory; otherwise the
        // accessory would exist twice.
        Assert.Null(session.Player.Bag.Items.Single(item => item.OwnKey == old.OwnKey).FirstStone);
    }

    [Fact]
    public void The_reward_of_a_rank_can_be_taken_only_after_those_of_lower_ranks()
    {
        const int goldOfFirst = 20,
            goldOfSecond = 30;
        using var session = new Session(Account.Camp);
        int gold = Purse.Held(Currency.Gold);
        Ways.Find("ranks")!.Walk(session);
        // The second rank is tried first and must pay nothing. The same tap works once the first
        // has been claimed, which brings 20 + 30 = 50 gold in all.
        session.Tap("UI_PlayerStepItem[1]/claimKey");
        Assert.Equal(gold, Purse.Held(Currency.Gold));
        session.Tap("UI_PlayerStepItem[0]/claimKey");
        session.Tap("UI_PlayerStepItem[1]/claimKey");

        session.Restart();
        Assert.Equal(
            (2, gold + goldOfFirst + goldOfSecond),
            (session.Player.OwnRank.RewardsTaken, Purse.Held(Currency.Gold))
        );
    }
}
