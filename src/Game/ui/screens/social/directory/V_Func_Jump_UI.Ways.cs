/*
 * Holds the entries of the tabs after the first, as ordered dictionaries from a feature's number
 * to an item. FillTabs fills them at the first opening of the window, and the order of its Add
 * calls is the order of the rows. ShowTab hands one dictionary to Ways, which gives its entries
 * the same shape as those of Tasks, so that one call of row.init serves all tabs.
 */
namespace EmberWilds;

public sealed partial class V_Func_Jump_UI
{
    /// <summary>
    /// The features on the tabs after the first one, by number. Each feature has an item, whose picture is shown when
    /// the feature has no picture of its own.
    /// </summary>
    public OrderedDictionary<int, CollectObj> grow_dict = [],
        gift_dict = [],
        other_dict = [],
        game_dict = [];

    /// <summary>
    /// The task is null in each entry, so these rows have no reward to claim and only lead to their
    /// features.
    /// </summary>
    private static IEnumerable<(int Code, CollectObj Thing, FuncJumpObj? Task)> Ways(
        OrderedDictionary<int, CollectObj> tab
    ) => tab.Select(way => (way.Key, way.Value, (FuncJumpObj?)null));

    /// <summary>
    /// Runs while grow_dict is empty, so at least one entry must go into that dictionary without a
    /// condition: its count is the sign that the tabs are filled. The update flags count as they
    /// stand at this moment.
    /// </summary>
    private void FillTabs()
    {
        Add(grow_dict, FeatureKind.BodoShop, ItemKey.Gold);
        Add(grow_dict, FeatureKind.Merchant, ItemKey.PurplePetBox);
        Add(grow_dict, FeatureKind.Shop, ItemKey.PurpleStoneBox);
        Add(grow_dict, FeatureKind.PetDraw, ItemKey.PetTicket);
        Add(grow_dict, FeatureKind.PetMerge, ItemKey.PurplePetBox);
        Add(grow_dict, FeatureKind.StoneDraw, ItemKey.StoneTicket);
        Add(grow_dict, FeatureKind.StoneMerge, ItemKey.PurpleStoneBox);
        Add(grow_dict, FeatureKind.GemMerge, GemMerge.Key(StatKind.Attack, Rarity.Gold));
        if (Registry.IsCoreUpdateOut)
        {
            Add(grow_dict, FeatureKind.CoreDraw, ItemKey.CoreTicket);
            Add(grow_dict, FeatureKind.CoreMerge, ItemKey.GoldCoreBox);
        }

        Add(gift_dict, FeatureKind.ChapterSweep, ItemKey.Experience);
        Add(gift_dict, FeatureKind.CoinExchange, ItemKey.Coins);
        Add(gift_dict, FeatureKind.Tent, ItemKey.MedicineChest);
        Add(gift_dict, FeatureKind.Television, ItemKey.Gold);
        Add(gift_dict, FeatureKind.PiggyBank, ItemKey.Coins);
        Add(gift_dict, FeatureKind.HarvestAll, ItemKey.Tomato);
        Add(gift_dict, FeatureKind.DailyGift, ItemKey.GreenGearBox);

        Add(other_dict, FeatureKind.Chapters, ItemKey.Toolbox);
        Add(other_dict, FeatureKind.DailyQuests, ItemKey.RifleBullets);
        Add(other_dict, FeatureKind.Dispatch, ItemKey.RedWeaponBox);
        Add(other_dict, FeatureKind.Rankings, ItemKey.Coins);
        Add(other_dict, FeatureKind.Mail, ItemKey.HeadquartersMap);
        Add(other_dict, FeatureKind.FollowerCamp, "Girl_Hunter");
        Add(other_dict, FeatureKind.StoreRoom, "mp3_1"); // a music record
        Add(other_dict, FeatureKind.Craftsman, ItemKey.WeaponParts);

        Add(game_dict, FeatureKind.Adventure, ItemKey.Coins);
        // Adventure above has no condition, so this tab has at least one row. With only the core
        // update out, it holds Adventure and then Numbers.
        if (Registry.IsCoreUpdateOut)
            Add(game_dict, FeatureKind.Numbers, ItemKey.Coins);
        if (Registry.IsMechUpdateOut)
            Add(game_dict, FeatureKind.Jewels, ItemKey.FineMechFood);
        if (Registry.IsWingUpdateOut)
            Add(game_dict, FeatureKind.SpaceShooter, ItemKey.WingFood);
    }

    /// <summary>
    /// Sets by key: a code added twice to a tab keeps its first position and takes the later item,
    /// where the dictionary's own Add would throw.
    /// </summary>
    private static void Add(OrderedDictionary<int, CollectObj> tab, int code, [ItemKey] string thing) =>
        tab[code] = new CollectObj(thing, count: 1);
}
