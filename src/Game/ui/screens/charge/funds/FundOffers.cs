namespace EmberWilds;

/// <summary>Which funds are on offer, and which have something to take or to buy. Where several measure the same, the next comes when one is used up.</summary>
/// <param name="isUsedUp">By fund, from 1: everything in it is claimed.</param>
public sealed class FundOffers(FundProgress progress, Func<int, bool> isUsedUp)
{
    public IEnumerable<int> Offered()
    {
        yield return OfLevels;
        if (progress.HasReached(1, 10))
        {
            if (!isUsedUp(2))
                yield return 2;
            else if (progress.HasReached(4, 7))
                yield return 4;
        }
        if (progress.DeepHole >= 8)
            yield return isUsedUp(5) ? 8
            : isUsedUp(3) ? 5
            : 3;
        if (progress.Mine >= 41)
            yield return isUsedUp(6) ? 9 : 6;
        if (progress.NightmareMine >= 11)
            yield return isUsedUp(10) ? 11 : 10;
        if (progress.NightmareHole >= 11)
            yield return isUsedUp(12) ? 13 : 12;
    }

    /// <summary>Is always on offer, and shown first.</summary>
    public int OfLevels => isUsedUp(1) ? 7 : 1;

    /// <summary>The funds that deserve a dot. One of them is enough to lead the player here; only the second fund of levels joins another.</summary>
    public IEnumerable<int> Lit(GrowthFund[] funds, int coins)
    {
        const int SecondOfLevels = 7;
        bool isAnyLit = false;
        for (int number = 1; number <= funds.Length; number++)
        {
            if (isAnyLit && number != SecondOfLevels)
                continue;
            if (!IsOpen(number) || !IsWorthALook(FundPlan.Of(number), funds[number - 1], coins))
                continue;
            isAnyLit = true;
            yield return number;
        }
    }

    private bool IsWorthALook(FundPlan plan, GrowthFund fund, int coins) =>
        (fund.CoinBought == 0 && MayBuy(plan.Number) && coins >= plan.CoinPrice) || HasClaim(plan, fund);

    private bool HasClaim(FundPlan plan, GrowthFund fund)
    {
        for (int step = 0; step < plan.Steps; step++)
        {
            if (
                plan.IsReached(step, progress)
                && (
                    (fund.CoinBought == 1 && fund.CoinClaims[step].Contains(0))
                    || (fund.GoldBought == 1 && fund.GoldClaims[step].Contains(0))
                )
            )
                return true;
        }
        return false;
    }

    private bool IsOpen(int fund) =>
        fund switch
        {
            2 => progress.HasReached(1, 11),
            3 => progress.DeepHole >= 8,
            4 => isUsedUp(2) && progress.HasReached(4, 8),
            5 => isUsedUp(3) && progress.DeepHole >= 56,
            6 => progress.Mine >= 41,
            7 => isUsedUp(1),
            8 => isUsedUp(3) && isUsedUp(5) && progress.DeepHole >= 255,
            9 => isUsedUp(6) && progress.Mine >= 250,
            10 => progress.NightmareMine >= 11,
            11 => isUsedUp(10),
            12 => progress.NightmareHole >= 11,
            13 => isUsedUp(12),
            _ => true,
        };

    /// <summary>The first step is within reach, so that the coins come back soon.</summary>
    private bool MayBuy(int fund) =>
        fund switch
        {
            1 => progress.Level >= 15,
            7 => progress.Level >= 130,
            11 => progress.NightmareMine >= 261,
            13 => progress.NightmareHole >= 261,
            _ => true,
        };
}
