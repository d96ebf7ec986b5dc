/*
 * Checks the pack for new buyers: which sword it holds at a given level, and how its three rewards
 * are spread over three days after one payment. The second test pays once, then takes a reward and
 * restarts a day later until the third is taken.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class DayPackTests
{
    /// <summary>
    /// From 10 to 20 the sword follows the player's own level. Below that it is fixed at 5 and
    /// above it at 20, so both edges are tested from either side.
    /// </summary>
    [Theory]
    [InlineData(9, "near6_5_6")]
    [InlineData(10, "near6_x_6")] // x stands for the player's own level
    [InlineData(20, "near6_x_6")]
    [InlineData(21, "near6_20_6")]
    public void The_sword_of_the_pack_suits_the_players_level(int level, string sword) =>
        Assert.Equal(sword, DayPack.SwordFor(level));

    [Fact]
    public void A_pack_that_is_paid_for_once_gives_something_on_each_of_three_days()
    {
        using var session = new Session(Account.Mid);
        session.Tap("pet_first_charge_main_btn");
        session.Run(0.5f);
        session.Buy("pet_first_charge_buy_btn");
        session.Run(2);
        Assert.Equal((1, 1), (Registry.Account.DaysWithPetPack, Registry.Account.YuanPaid));
        var pack = Registry.Hud.PackAndSaleWindows;

        for (int day = 1; day <= 3; day++)
        {
            int held = Purse.Held(ItemKey.PetTicket);
            // Tried on each of the days before anything else, and it must work on the third alone.
            pack.pet_first_charge_day_3_btn_click();
            Assert.Equal(day == 3 ? 1 : 0, Registry.Account.playerPetFirstChargeGet3);
            if (day == 2)
            {
                session.Tap("pet_first_charge_day_2_btn");
                // The repeated click must not double the 3 tickets.
                pack.pet_first_charge_day_2_btn_click();
                const int ticketsOfSecondDay = 3;
                Assert.Equal(held + ticketsOfSecondDay, Purse.Held(ItemKey.PetTicket));
            }
            if (day == 1)
                session.Tap("pet_first_charge_day_1_btn");
            session.Run(1);
            if (day < 3)
            {
                session.Restart(away: TimeSpan.FromDays(1));
                session.Run(5);
                session.Tap("pet_first_charge_main_btn");
                session.Run(0.5f);
                // Fetched again because the restart builds the windows anew.
                pack = Registry.Hud.PackAndSaleWindows;
            }
        }
        // Once the third reward is taken, the way into the pack disappears.
        Assert.False(pack.pet_first_charge_main_btn.Active);
    }
}
