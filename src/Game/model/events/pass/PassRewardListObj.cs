/*
 * Builds the pass's level rewards and its points shop from the tables and the save, and hands out
 * the rewards that can be claimed. The first refresh loads both lists; later ones keep the
 * objects, with their claims and purchase counts, and only renew the items. Offers come from the
 * general table, with a shared set added if the season has none of its own. A new day resets the
 * daily offers.
 */
namespace EmberWilds;

/// <summary>The level rewards of the season pass, and the offers that its points buy.</summary>
public partial class PassRewardListObj
{
    private const int MostOffers = 20;

    /// <summary>How many of the table's offers come in every season.</summary>
    private const int LastingOffers = 5;
    private const int FirstSeasonOffer = 49,
        LastSeasonOffer = 56;

    /// <summary>The offers that sell the body tool of the season.</summary>
    private const int FirstToolOffer = 52,
        LastToolOffer = 54;

    public const string Source = "赛季通行证奖励";

    public List<PassRewardObj> passRewardList = [];

    public List<PassChangeItemObj> passChangeItemList = [];

    public PassRewardListObj() => refreshRewardAndChangeList();

    /// <summary>
    /// Loads the rewards and offers at the first call; later calls make their items anew. <paramref name="isMust"/> isn't
    /// used.
    /// </summary>
    public void refreshRewardAndChangeList(bool isMust = false)
    {
        if (passRewardList.Count == 0)
            LoadRewards();
        else
            passRewardList.ForEach(r => r.refreshItem());
        if (passChangeItemList.Count == 0)
            LoadOffers();
        else
            passChangeItemList.ForEach(o => o.refreshItem());
    }

    /// <summary>
    /// Claims each waiting prize up to the given level and tells whether there was one.
    /// </summary>
    public bool TakeAll(int level, bool hasPass)
    {
        bool isAny = false;
        foreach (var stop in passRewardList)
        {
            for (int prize = 0; prize < PassRewardObj.Prizes; prize++)
            {
                if (!stop.IsWaiting(prize, level, hasPass))
                    continue;
                // The claim is marked and saved before the item enters the bag. IsWaiting has
                // already ruled out a missing item, so the null-forgiving read below holds.
                stop.MarkTaken(prize);
                Registry.Player.Bag.Gain(stop.ItemOf(prize)!, Source, isTold: false);
                isAny = true;
            }
        }
        return isAny;
    }

    private void LoadRewards()
    {
        var saved = new SavedRecord("pass rewards", SaveUtil.LoadPassRewardList());
        for (int level = 1; level <= SeasonLevel.Last; level++)
        {
            // Level 1 reads group 0, and each group holds three claim flags: the free prize, then
            // the two pass prizes.
            var claims = saved.Group(level - 1, separator: ',');
            passRewardList.Add(
                new PassRewardObj(
                    Registry.Account.SeasonNumber,
                    level,
                    claimed1: claims.Amount(0),
                    claimed2: claims.Amount(1),
                    claimed3: claims.Amount(2)
                )
            );
        }
    }

    private void LoadOffers()
    {
        int season = Registry.Account.SeasonNumber;
        foreach (var row in GdeRootUtil.Series<GDEPassChangeRootData>("c_", MostOffers))
        {
            // Season 0 in the table marks an offer for every season.
            if (row.season == 0 || row.season == season)
                passChangeItemList.Add(new PassChangeItemObj(row));
        }
        // Exactly five offers means that only the lasting ones matched and the table has no rows
        // for this season. Changing the number of lasting rows means changing LastingOffers too,
        // or this step won't run.
        if (passChangeItemList.Count == LastingOffers)
            AddOffersOfSeason(season);
        // The sort is stable, so offers of equal level stay in the order in which they were added.
        passChangeItemList = [.. passChangeItemList.OrderBy(o => o.Record.level)];
    }

    private void AddOffersOfSeason(int season)
    {
        for (int number = FirstSeasonOffer; number <= LastSeasonOffer; number++)
        {
            // Works on a clone because the reward may be overwritten below, and the table's own
            // row must stay as it is.
            var row = GdeRootUtil.Needed<GDEPassChangeRootData>("s_c_" + number).DeepClone();
            // Rows 52 to 54 sell the season's tool: in season 6 the key is built from "bodyTool2",
            // with an amount of 1.
            if (number is >= FirstToolOffer and <= LastToolOffer)
                row.reward1 = $"{GradedKey.Of("bodyTool" + BodyToolOf(season), Rarity.Red)}*1";
            passChangeItemList.Add(new PassChangeItemObj(row));
        }
    }

    /// <summary>
    /// Cycles through four tools: seasons 1 to 4 give 1 to 4, and season 5 gives 1 again.
    /// </summary>
    public static int BodyToolOf(int season) => (season + 3) % 4 + 1;

    public void checkRefreshChangeCountSkipDay(bool isNewDay)
    {
        if (!isNewDay)
            return;
        foreach (var offer in passChangeItemList)
        {
            // Seasonal and one-time offers keep their counts over a change of day.
            if (offer.Record.reset_type == PassChangeItemObj.Daily)
                offer.get_times = 0;
        }
        SaveUtil.savePassChangeItemList();
    }
}
