/*
 * Picks what an upgrade is paid with, so that the player needn't choose item by item. The pickers
 * for body tools and kits cut material stacks into portions first and fill the places left with
 * whole spare items; those for the mech and wings use portions only. Nothing is taken out of the
 * bag here: a portion is a new object with the stack's key, whereas a spare item is the bag's own
 * object. MaterialsOf and getItemsByKR only list candidates, without a limit.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    /// <summary>
    /// The most entries that a picker returns, portions and whole items together.
    /// </summary>
    private const int Places = 5;

    /// <summary>
    /// Also the size for window size 1 and for numbers outside 1 to 4.
    /// </summary>
    private const int SmallPortion = 5;

    public List<CollectObj> PickForBodyTool(CollectObj curItem) => oneKeyGetBodyToolM5(list: null, curItem);

    /// <summary><paramref name="list"/> isn't used.</summary>
    public List<CollectObj> oneKeyGetBodyToolM5(List<CollectObj>? list, CollectObj curItem)
    {
        var chosen = Portions(getItemsByType(ItemKind.BodyToolMaterial), SmallPortion);
        // Only tools still at level 1 are offered, so none that was raised is used up. Items
        // without a BodyToolRecord drop out too, since null never equals 1.
        AddFreeTools(
            chosen,
            Rarity.Purple,
            Rarity.Orange,
            t => t.BodyToolRecord?.level == 1 && !t.IsBodyToolFitted && !t.isInStoreRoom,
            curItem
        );
        return chosen;
    }

    public List<CollectObj> PickForKit(CollectObj curItem) => oneKeyGetKitM5(curItem);

    public List<CollectObj> oneKeyGetKitM5(CollectObj curItem)
    {
        var chosen = Portions(getItemsByType(ItemKind.KitMaterial), SmallPortion);
        AddFreeTools(
            chosen,
            Rarity.White,
            Rarity.Gold,
            k => k.KitRecord?.level == 1 && !k.IsKitFitted,
            curItem
        );
        return chosen;
    }

    public List<CollectObj> PickForMech(int portionSize1To4) => oneKeyGetJiJiaEnhanceM5(portionSize1To4);

    /// <summary>
    /// The least rare stacks come first because Portions stops after five entries. OrderBy is
    /// stable, so stacks of equal rarity keep their order.
    /// </summary>
    public List<CollectObj> oneKeyGetJiJiaEnhanceM5(int portionSize1To4) =>
        Portions(
            getItemsByType(ItemKind.MechMaterial)
                .FindAll(m => m.Record.rarity is >= Rarity.White and <= Rarity.Gold)
                .OrderBy(m => m.Record.rarity),
            SizeOfPortion(portionSize1To4)
        );

    public List<CollectObj> PickForWing(int portionSize1To4) => oneKeyGetWingEnhanceM5(portionSize1To4);

    public List<CollectObj> oneKeyGetWingEnhanceM5(int portionSize1To4) =>
        Portions(getItemsByType(ItemKind.WingMaterial), SizeOfPortion(portionSize1To4));

    /// <summary>The window offers four sizes, numbered from 1.</summary>
    private static int SizeOfPortion(int portionSize1To4) =>
        portionSize1To4 switch
        {
            2 => 10,
            3 => 20,
            4 => 30,
            _ => SmallPortion,
        };

    private static List<CollectObj> Portions(IEnumerable<CollectObj> stacks, int size)
    {
        var portions = new List<CollectObj>();
        foreach (var stack in stacks)
        {
            // A stack of 12 with size 5 gives 5, 5 and 2. If a stack of 20 follows, only two more
            // fives fit and its other 10 are left out.
            for (int left = stack.count; left > 0 && portions.Count < Places; left -= size)
                portions.Add(new CollectObj(stack.Key, Math.Min(left, size)));
        }
        return portions;
    }

    private void AddFreeTools(
        List<CollectObj> chosen,
        int fromRarity,
        int toRarity,
        Predicate<CollectObj> isFree,
        CollectObj upgraded
    )
    {
        // Goes from the least rare upwards, so rarer items are used only when places remain. With
        // three portions chosen and one purple tool free, at most one tool of the next rarity is
        // added.
        for (int rarity = fromRarity; rarity <= toRarity; rarity++)
        {
            // The query runs only in AddRange below, so it must be used up within this pass, while
            // rarity still has its value.
            var free = Items.Where(t =>
                t.Record.rarity == rarity && t != upgraded && !t.IsLocked && isFree(t)
            );
            chosen.AddRange(free.Take(Places - chosen.Count));
        }
    }

    /// <summary>Returns the items of one kind and rarity that can pay for a star or a breakthrough.</summary>
    /// <param name="kind">A <see cref="StarMaterial"/>.</param>
    /// <param name="besides">The item that gets the star or breakthrough.</param>
    public List<CollectObj> MaterialsOf(int rarity, int kind, CollectObj? besides = null) =>
        getItemsByKR(rarity, besides?.OwnKey ?? "", kind);

    /// <param name="besides">The own key of the item that gets the star or breakthrough.</param>
    /// <param name="mainType">A <see cref="StarMaterial"/>.</param>
    public List<CollectObj> getItemsByKR(int rarity, string besides, int mainType)
    {
        int kind = mainType switch
        {
            StarMaterial.Pets => ItemKind.Pet,
            StarMaterial.Stones => ItemKind.Stone,
            StarMaterial.Cores => ItemKind.Core,
            _ => 0,
        };
        // The rarity must match exactly, and whatever is worn, fitted or in the store room is left
        // out.
        return Items.FindAll(i =>
            i.Record.type == kind
            && i.Record.rarity == rarity
            && i.OwnKey != besides
            && !i.IsWorn
            && !i.isInStoreRoom
            && !i.IsCoreFitted
        );
    }
}
