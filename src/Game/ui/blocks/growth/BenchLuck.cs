/*
 * Rolls once per merge for each effect, with the chance that the account's skins give to the
 * group. SavedMaterials only announces and returns a number, so the caller must lower the cost;
 * GiveGifts puts its gifts into the bag itself.
 */
namespace EmberWilds;

/// <summary>The gifts and savings that merging items at a workbench sometimes brings.</summary>
public readonly record struct BenchLuck(int Group)
{
    private const int SmallGift = 1,
        BigGift = 2,
        Thrift = 3;

    public int SavedMaterials(int merges)
    {
        int saved = Hits(Thrift, merges);
        if (saved > 0)
            Announce.Toast(LangUtil.getStr("外观特性触发，少扣除{0}个材料", $"{saved}"), seconds: 3);
        return saved;
    }

    public int GiveGifts(int merges, Func<string> small, Func<string> big)
    {
        // Calls small or big once per hit, so each gift can have another key.
        string[] gifts =
        [
            .. Enumerable.Range(0, Hits(SmallGift, merges)).Select(_ => small()),
            .. Enumerable.Range(0, Hits(BigGift, merges)).Select(_ => big()),
        ];
        // Keys a, a, b are gained as two of a and one of b, while the method returns 3.
        foreach (var (key, count) in gifts.CountBy(key => key))
            Registry.Player.Bag.Gain(new CollectObj(key, count), PlayerItemListObj.NotInServerLog);
        return gifts.Length;
    }

    private int Hits(int effect, int tries)
    {
        float chance = Registry.Account.Skins.BonusOf(Group, effect);
        return chance > 0 ? Enumerable.Range(0, tries).Count(_ => Util.rndFloat(0, 1) < chance) : 0;
    }
}
