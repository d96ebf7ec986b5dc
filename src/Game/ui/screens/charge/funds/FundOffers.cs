/*
 * Decides which growth funds are listed and which of them get a dot. Offered picks at most one
 * fund from each line, moving on to a later fund once the earlier one is used up. Lit goes through
 * the funds by number and asks two questions: MayHaveDot, whether the player has come far enough,
 * and IsWorthALook, whether there is a claim or a purchase that makes sense now. The class keeps
 * no results, so each call reflects the progress and the claims at that moment.
 */
namespace EmberWilds;

/// <summary>Tells which growth funds are on offer, and which have something to take or to buy.</summary>
/// <param name="isUsedUp">Whether everything in a fund is claimed, by <see cref="FundKind"/>.</param>
public sealed class FundOffers(FundProgress progress, Func<int, bool> isUsedUp)
{
    private const int FloorForAbyss = 8,
        FloorForMine = 41,
        FloorForNightmare = 11;

    /// <summary>
    /// Yields one to six numbers: a level fund in any case, and at most one each for chapters,
    /// abyss, mine, nightmare mine and nightmare abyss.
    /// </summary>
    public IEnumerable<int> Offered()
    {
        yield return LevelFund;
        if (progress.HasReached(difficulty: Difficulty.Normal, chapter: 10))
        {
            // Between using up the first chapter fund and reaching chapter 7 on Cruel, no chapter
            // fund is offered.
            if (!isUsedUp(FundKind.Chapters))
                yield return FundKind.Chapters;
            else if (progress.HasReached(difficulty: Difficulty.Cruel, chapter: 7))
                yield return FundKind.LaterChapters;
        }
        // Tested from the latest fund backwards, so the furthest one that is open wins. With Abyss
        // used up and LaterAbyss not, LaterAbyss is offered; LastAbyss stays on offer even when it
        // is used up itself.
        if (progress.NextAbyssFloor >= FloorForAbyss)
            yield return isUsedUp(FundKind.LaterAbyss) ? FundKind.LastAbyss
            : isUsedUp(FundKind.Abyss) ? FundKind.LaterAbyss
            : FundKind.Abyss;
        if (progress.NextMineFloor >= FloorForMine)
            yield return isUsedUp(FundKind.Mine) ? FundKind.LaterMine : FundKind.Mine;
        if (progress.NextNightmareMineFloor >= FloorForNightmare)
            yield return isUsedUp(FundKind.NightmareMine)
                ? FundKind.LaterNightmareMine
                : FundKind.NightmareMine;
        if (progress.NextNightmareAbyssFloor >= FloorForNightmare)
            yield return isUsedUp(FundKind.NightmareAbyss)
                ? FundKind.LaterNightmareAbyss
                : FundKind.NightmareAbyss;
    }

    public int LevelFund => isUsedUp(FundKind.Levels) ? FundKind.LaterLevels : FundKind.Levels;

    /// <summary>
    /// Returns the numbers of the funds that get a dot: the first fund with something to take or to buy, and
    /// <see cref="FundKind.LaterLevels"/> if it has something, too.
    /// </summary>
    public IEnumerable<int> Lit(GrowthFund[] funds, int coins)
    {
        bool isAnyLit = false;
        // Numbers start at 1 and the array at 0, so fund 4 is funds[3] and the array must be in
        // the order of the numbers.
        for (int number = 1; number <= funds.Length; number++)
        {
            // Skips instead of ending the loop, because LaterLevels may still be ahead. If funds
            // 2, 3 and LaterLevels all have something, 2 and LaterLevels are returned.
            if (isAnyLit && number != FundKind.LaterLevels)
                continue;
            if (!MayHaveDot(number) || !IsWorthALook(FundPlan.Of(number), funds[number - 1], coins))
                continue;
            isAnyLit = true;
            yield return number;
        }
    }

    /// <summary>
    /// The coin track counts only while it isn't bought, and having exactly its price is enough. A
    /// waiting claim counts whatever the player's coins.
    /// </summary>
    private bool IsWorthALook(FundPlan plan, GrowthFund fund, int coins) =>
        (fund.CoinTrackBought == 0 && PaysBackSoon(plan) && coins >= plan.CoinPrice) || HasClaim(plan, fund);

    private bool HasClaim(FundPlan plan, GrowthFund fund)
    {
        for (int step = 0; step < plan.Steps; step++)
        {
            // A step counts only if it is reached and something is unclaimed on a track that was
            // bought; rewards on a track that wasn't bought light no dot.
            if (
                plan.IsReached(step, progress)
                && (
                    (fund.CoinTrackBought == 1 && fund.CoinClaims[step].Contains(GrowthFund.Unclaimed))
                    || (fund.GoldTrackBought == 1 && fund.GoldClaims[step].Contains(GrowthFund.Unclaimed))
                )
            )
                return true;
        }
        return false;
    }

    /// <summary>
    /// Asks for more than Offered in places: chapter 11 instead of 10 for Chapters, and 8 instead
    /// of 7 for LaterChapters. A fund can therefore be listed for a while without a dot. Of the
    /// funds in FundPlan.All, only Levels reaches the default case.
    /// </summary>
    private bool MayHaveDot(int fund) =>
        fund switch
        {
            FundKind.Chapters => progress.HasReached(difficulty: Difficulty.Normal, chapter: 11),
            FundKind.Abyss => progress.NextAbyssFloor >= FloorForAbyss,
            FundKind.LaterChapters => isUsedUp(FundKind.Chapters)
                && progress.HasReached(difficulty: Difficulty.Cruel, chapter: 8),
            FundKind.LaterAbyss => isUsedUp(FundKind.Abyss)
                && progress.NextAbyssFloor > FirstGoal(FundKind.LaterAbyss),
            FundKind.Mine => progress.NextMineFloor >= FloorForMine,
            FundKind.LaterLevels => isUsedUp(FundKind.Levels),
            FundKind.LastAbyss => isUsedUp(FundKind.Abyss)
                && isUsedUp(FundKind.LaterAbyss)
                && progress.NextAbyssFloor >= FirstGoal(FundKind.LastAbyss),
            FundKind.LaterMine => isUsedUp(FundKind.Mine)
                && progress.NextMineFloor >= FirstGoal(FundKind.LaterMine),
            FundKind.NightmareMine => progress.NextNightmareMineFloor >= FloorForNightmare,
            FundKind.LaterNightmareMine => isUsedUp(FundKind.NightmareMine),
            FundKind.NightmareAbyss => progress.NextNightmareAbyssFloor >= FloorForNightmare,
            FundKind.LaterNightmareAbyss => isUsedUp(FundKind.NightmareAbyss),
            _ => true,
        };

    private static int FirstGoal(int fund) => FundPlan.Of(fund).Goals[0];

    /// <summary>Whether the fund's first tier is within reach, so that the coins come back soon.</summary>
    private bool PaysBackSoon(FundPlan plan) =>
        plan.Number switch
        {
            FundKind.Levels => progress.Level >= V_Charge_Sys_UI.FundsOpenAt,
            FundKind.LaterLevels or FundKind.LaterNightmareMine or FundKind.LaterNightmareAbyss =>
                plan.IsReached(step: 0, progress),
            _ => true,
        };
}
