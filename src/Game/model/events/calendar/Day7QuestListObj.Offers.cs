namespace EmberWilds;

public partial class Day7QuestListObj
{
    public const int ScoreRewards = 18;
    private const int MostOffersOfDay = 20;

    /// <summary>By day, from 1 to 7.</summary>
    public Dictionary<int, List<Day7ShopObj>> allDay7ShopList = [],
        allDay7ChargeList = [];

    public List<GDESellRootData> allDay7ScoreRewardList = [];

    public List<int> allDay7ScoreGetList = [];

    public void loadShopData() => Load(allDay7ShopList, Family + "sell_", SaveUtil.loadDay7ShopAbout());

    public void loadChargeData() => Load(allDay7ChargeList, "day7_charge_", SaveUtil.loadDay7ChargeAbout());

    /// <summary>
    /// Reads the offers of each day. A day that was saved keeps its number of offers, even if the content has more by
    /// now.
    /// </summary>
    private static void Load(Dictionary<int, List<Day7ShopObj>> offers, string family, string text)
    {
        var saved = new SavedRecord(family, text);
        for (int day = 1; day <= DaysOfWeek; day++)
        {
            string savedDay = saved.Text(day - 1);
            var counts = saved.Group(day - 1, separator: '@');
            int most = savedDay.Length == 0 ? MostOffersOfDay : counts.Count;
            offers[day] =
            [
                .. GdeRootUtil
                    .Series<GDESellRootData>($"{family}{day}_", most)
                    .Select((row, place) => Offer(row, place, counts.Group(place, separator: '_'), day)),
            ];
        }
    }

    /// <summary>Only the first offer of a day, the free gift, has a saved day of renewal.</summary>
    private static Day7ShopObj Offer(GDESellRootData row, int place, SavedRecord saved, int day) =>
        new(row, bought: saved.Amount(0), day, resetDay: place == 0 ? saved.Amount(1, day) : 0);

    private static List<int> SavedScoreClaims()
    {
        var saved = new SavedRecord("score rewards", SaveUtil.loadDay7ScoreRewardAbout());
        return [.. Enumerable.Range(0, ScoreRewards).Select(place => saved.Amount(place))];
    }

    public void loadScoreRewardData()
    {
        allDay7ScoreGetList = SavedScoreClaims();
        allDay7ScoreRewardList =
        [
            .. allDay7ScoreGetList.Select(
                (_, place) => GdeRootUtil.Needed<GDESellRootData>($"{Family}score_{place + 1}")
            ),
        ];
    }

    public Day7ShopObj? getChargeObjByKey(string dataKey) =>
        allDay7ChargeList.Values.SelectMany(gifts => gifts).FirstOrDefault(g => g.Record.Key == dataKey);
}
