/*
 * Turns the yield of dismantling into items, puts them into the player's bag and shows what came
 * of it. Make builds the items from the parts, HandOut stores them, and ShowRewards lists them
 * together with a text from Coloured. HandOutCopies takes the same path for new pieces with this
 * item's own key.
 */
namespace EmberWilds;

public partial class CollectObj
{
    private static List<CollectObj> Make(List<DismantleYield.Part> parts) =>
        parts.ConvertAll(p => new CollectObj(p.Key, p.Count));

    private static void HandOut(List<CollectObj> items, bool isShown, bool isSaved, string sourceInServerLog)
    {
        foreach (var item in items)
            Registry.Player.Bag.pickItem(item, isShown, isSaved, goesToFrontOfBag: false, sourceInServerLog);
    }

    private List<CollectObj> HandOutCopies(int number, string sourceInServerLog)
    {
        var copies = new List<CollectObj>();
        // Each copy is built on its own with a count of 1, so no two share a record. A number of 0
        // or less gives an empty list.
        for (int i = 0; i < number; i++)
            copies.Add(new CollectObj(Key, 1, withoutAffixes: true));
        HandOut(copies, isShown: true, isSaved: true, sourceInServerLog);
        return copies;
    }

    private static void ShowRewards(List<CollectObj> items, string list)
    {
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(items));
        ShowResolved(list, seconds: 5, isWhite: true);
    }

    private static void ShowResolved(string list, float seconds, bool isWhite) =>
        Announce.To(() =>
            Registry.Hud?.showAlertTxt(LangUtil.getStr("分解成功，获得{0}", list), seconds, isWhite)
        );

    private static string Coloured(List<CollectObj> items) =>
        string.Concat(items.Select(i => Coloured(i.Record, i.count)));

    /// <summary>
    /// The closing [-] ends the colour, and the blank after it parts this entry from the next one
    /// in the joined text.
    /// </summary>
    private static string Coloured(GDEItemRootData item, int number) =>
        $"{Util.getColorByRarity(item.rarity)}{LangUtil.getStr(item.name)}x{number}[-] ";
}
