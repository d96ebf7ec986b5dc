/*
 * Sets the dots of the single passes and funds, and tells checkShowAlert whether one is lit, for
 * the mark on the whole tab.
 */
namespace EmberWilds;

public partial class V_Charge_Sys_UI
{
    private bool MarkPasses()
    {
        bool isAny = false;
        foreach (var (i, dot) in PassDots.Index())
        {
            var pass = Registry.Account.timePasses[i];
            dot.Active =
                Registry.Player.curLevel >= PassOpensAt
                && (
                    (pass.CoinTrackBought == 0 && Purse.Held(Currency.Coins) >= PassPlan.All[i].CoinPrice)
                    || pass.HasClaim(Registry.PlayerDay)
                );
            isAny |= dot.Active;
        }
        return isAny;
    }

    private bool MarkFunds()
    {
        // Below the level the list is empty, so the loop puts the dots out instead of leaving old
        // ones.
        int[] lit =
            Registry.Player.curLevel >= FundsOpenAt
                ? [.. FundsNow.Lit(Registry.Account.growthFunds, Purse.Held(Currency.Coins))]
                : [];
        // Lit numbers the funds from 1: a 2 lights the dot at index 1.
        foreach (var (i, dot) in FundDots.Index())
            dot.Active = lit.Contains(i + 1);
        return lit.Length > 0;
    }

    /// <summary>
    /// The chosen types count from 1, so type 1 reads dot 0.
    /// </summary>
    private void ShowCoinDots()
    {
        passCoinDot.Active = PassDots[time_pass_type - 1].Active && PassPrice.IsAffordable;
        fundCoinDot.Active = FundDots[ji_jin_type - 1].Active && FundPrice.IsAffordable;
    }
}
