namespace EmberWilds;

/// <summary>Which funds are on offer, and which have something to take or to buy. Where several measure the same, the next comes when one is used up.</summary>
/// <param name="isUsedUp">By <see cref="FundKind"/>: everything in it is claimed.</param>
public sealed class FundOffers(FundProgress progress, Func<int, bool> isUsedUp)
{
    // The floor from which on such a fund is on offer
    private const int FloorForDeepHole = 8,
        FloorForMine = 41,
        FloorForNightmare = 11;

    public IEnumerable<int> Offered()
    {
        yield return OfLevels;
        if (progress.HasReached(difficulty: Difficulty.Normal, chapter: 10))
        {
            if (!isUsedUp(FundKind.Chapters))
                yield return FundKind.Chapters;
            else if (progress.HasReached(difficulty: Difficulty.Cruel, chapter: 7))
                yield return FundKind.LaterChapters;
        }
        if (progress.DeepHole >= FloorForDeepHole)
            yield return isUsedUp(FundKind.LaterDeepHole) ? FundKind.LastDeepHole
            : isUsedUp(FundKind.DeepHole) ? FundKind.LaterDeepHole
            : FundKind.DeepHole;
        if (progress.Mine >= FloorForMine)
            yield return isUsedUp(FundKind.Mine) ? FundKind.LaterMine : FundKind.Mine;
        if (progress.NightmareMine >= FloorForNightmare)
            yield return isUsedUp(FundKind.NightmareMine) ? FundKind.LaterNightmareMine : FundKind.NightmareMine;
        if (progress.NightmareHole >= FloorForNightmare)
            yield return isUsedUp(FundKind.NightmareDeepHole)
                ? FundKind.LaterNightmareDeepHole
                : FundKind.NightmareDeepHole;
    }

    /// <summary>Is always on offer, and shown first.</summary>
    public int OfLevels => isUsedUp(FundKind.Levels) ? FundKind.LaterLevels : FundKind.Levels;

    /// <summary>The funds that deserve a dot. One of them is enough to lead the player here; only the second fund of levels joins another.</summary>
    public IEnumerable<int> Lit(GrowthFund[] funds, int coins)
    {
        bool isAnyLit = false;
        for (int number = 1; number <= funds.Length; number++)
        {
            if (isAnyLit && number != FundKind.LaterLevels)
                continue;
            if (!IsOpen(number) || !IsWorthALook(FundPlan.Of(number), funds[number - 1], coins))
                continue;
            isAnyLit = true;
            yield return number;
        }
    }

    private bool IsWorthALook(FundPlan plan, GrowthFund fund, int coins) =>
        (fund.CoinBought == 0 && MayBuy(plan) && coins >= plan.CoinPrice) || HasClaim(plan, fund);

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
            FundKind.Chapters => progress.HasReached(difficulty: Difficulty.Normal, chapter: 11),
            FundKind.DeepHole => progress.DeepHole >= FloorForDeepHole,
            FundKind.LaterChapters => isUsedUp(FundKind.Chapters)
                && progress.HasReached(difficulty: Difficulty.Cruel, chapter: 8),
            FundKind.LaterDeepHole => isUsedUp(FundKind.DeepHole)
                && progress.DeepHole > FirstGoal(FundKind.LaterDeepHole),
            FundKind.Mine => progress.Mine >= FloorForMine,
            FundKind.LaterLevels => isUsedUp(FundKind.Levels),
            FundKind.LastDeepHole => isUsedUp(FundKind.DeepHole)
                && isUsedUp(FundKind.LaterDeepHole)
                && progress.DeepHole >= FirstGoal(FundKind.LastDeepHole),
            FundKind.LaterMine => isUsedUp(FundKind.Mine) && progress.Mine >= FirstGoal(FundKind.LaterMine),
            FundKind.NightmareMine => progress.NightmareMine >= FloorForNightmare,
            FundKind.LaterNightmareMine => isUsedUp(FundKind.NightmareMine),
            FundKind.NightmareDeepHole => progress.NightmareHole >= FloorForNightmare,
            FundKind.LaterNightmareDeepHole => isUsedUp(FundKind.NightmareDeepHole),
            _ => true,
        };

    /// <summary>The level or floor that the first step of a fund asks for.</summary>
    private static int FirstGoal(int fund) => FundPlan.Of(fund).Goals[0];

    /// <summary>The first step is within reach, so that the coins come back soon.</summary>
    private bool MayBuy(FundPlan plan) =>
        plan.Number switch
        {
            FundKind.Levels => progress.Level >= V_Charge_Sys_UI.FundLevel,
            FundKind.LaterLevels or FundKind.LaterNightmareMine or FundKind.LaterNightmareDeepHole => plan.IsReached(
                step: 0,
                progress
            ),
            _ => true,
        };
}
