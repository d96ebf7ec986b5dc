namespace EmberWilds;

// The methods keep the item in a variable, since the bag may meanwhile give the cell to another item
public partial class UI_BagItem
{
    /// <summary>What dismantling can give in the survival mode.</summary>
    private static readonly (string Key, int Count)[] SurvivalScrap =
    [
        (ItemKey.HandgunBullets, 20),
        (ItemKey.RifleBullets, 20),
        (ItemKey.Arrows, 10),
        (ItemKey.Fuel, 6),
    ];

    /// <param name="isOneOfSeveral">Whether several are used at once, so that the bag's wait between two uses
    /// is ignored.</param>
    public bool useThisItem(bool isOneOfSeveral = false)
    {
        var item = Item;
        if (!Registry.Hud.useOneBagItem(item, this, withoutBagsWait: isOneOfSeveral))
            return false;
        if (item.count <= 0 || item.IsInUse)
        {
            Registry.Hud.closeItemInfo();
            return true;
        }
        bool isRevealed = item.IsUnidentified;
        if (isRevealed)
            item.Identify();
        updateInfo();
        Registry.Hud.showItemInfo(item, cell: this);
        World.Interface.Motions.ShowGain(item_icon);
        World.Interface.Motions.ShowGain(Registry.Hud.itemCard.icon);
        if (isRevealed)
            Registry.Hud.itemCard.Reveal();
        return true;
    }

    public bool DismantleIfUnwanted(bool sparesHigherLevels, int highestRarity) =>
        checkResolve(sparesHigherLevels, highestRarity);

    public bool checkResolve(bool sparesHigherLevels, int highestRarity) =>
        Item.checkByAutoResolve(sparesHigherLevels, highestRarity)
        && Registry.Player.Bag.delItem(
            Item,
            isSaveNow: false,
            showsNow: false,
            sourceInServerLog: "背包自动分解"
        );

    public void resolveThisItem()
    {
        var item = Item;
        Choose(cell: null);
        if (Registry.IsInSurvival)
            Scrap(item);
        // First take the item out of the bag: this fails for a piece that a follower wears, and such a piece must
        // yield nothing
        else if (Registry.Player.Bag.delItem(item, sourceInServerLog: "分解道具"))
        {
            item.resolveItem(callerRedrawsBag: false);
            SaveUtil.SavePlayerItemList();
        }
        Registry.Hud.closeItemInfo();
    }

    private static void Scrap(CollectObj item)
    {
        var bag = Registry.Player.SurvivalBag;
        if (!bag.delItem(item))
            return;
        Announce.Toast("分解成功", seconds: 1);
        var (key, count) = SurvivalScrap[Util.rndInt(0, SurvivalScrap.Length)];
        bag.pickItem(new CollectObj(key, count));
        Announce.To(() => Registry.SurvivalBagWindow?.bagSortNow());
    }
}
