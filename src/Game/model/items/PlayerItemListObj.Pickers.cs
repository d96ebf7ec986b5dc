namespace EmberWilds;

// Materials that the one-key buttons of the upgrade windows propose; the bag stays as it is
public partial class PlayerItemListObj
{
    /// <summary>Places for materials in those windows.</summary>
    private const int Places = 5;

    private const int SmallPortion = 5;

    /// <summary>Pets that make a better one.</summary>
    private const int PetsOfMerge = 3;

    /// <summary>What the one key puts into the slots to raise a device.</summary>
    public List<CollectObj> PickForBodyTool(CollectObj curItem) => oneKeyGetBodyToolM5(list: null, curItem);

    /// <summary><paramref name="list"/> isn't looked at.</summary>
    public List<CollectObj> oneKeyGetBodyToolM5(List<CollectObj>? list, CollectObj curItem)
    {
        var chosen = Portions(getItemsByType(ItemKind.BodyToolMaterial), SmallPortion);
        AddFreeTools(
            chosen,
            Rarity.Purple,
            Rarity.Orange,
            t => t.BodyToolRecord?.level == 1 && !t.IsBodyToolFitted && !t.isInStoreRoom,
            curItem
        );
        return chosen;
    }

    /// <summary>What the one key puts into the slots to raise a kit.</summary>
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

    /// <summary>What the one key puts into the slots to raise the mech.</summary>
    public List<CollectObj> PickForMech(int portionSize1To4) => oneKeyGetJiJiaEnhanceM5(portionSize1To4);

    public List<CollectObj> oneKeyGetJiJiaEnhanceM5(int portionSize1To4) =>
        Portions(
            getItemsByType(ItemKind.MechMaterial)
                .FindAll(m => m.Record.rarity is >= Rarity.White and <= Rarity.Gold)
                .OrderBy(m => m.Record.rarity),
            SizeOfPortion(portionSize1To4)
        );

    /// <summary>What the one key puts into the slots to raise a pair of wings.</summary>
    public List<CollectObj> PickForWing(int portionSize1To4) => oneKeyGetWingEnhanceM5(portionSize1To4);

    public List<CollectObj> oneKeyGetWingEnhanceM5(int portionSize1To4) =>
        Portions(getItemsByType(ItemKind.WingMaterial), SizeOfPortion(portionSize1To4));

    /// <summary>The window has four sizes to choose from, numbered from 1.</summary>
    private static int SizeOfPortion(int portionSize1To4) =>
        portionSize1To4 switch
        {
            2 => 10,
            3 => 20,
            4 => 30,
            _ => SmallPortion,
        };

    /// <summary>Cuts stacks into equal portions and a rest, until the places are full.</summary>
    private static List<CollectObj> Portions(IEnumerable<CollectObj> stacks, int size)
    {
        var portions = new List<CollectObj>();
        foreach (var stack in stacks)
        {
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
        for (int rarity = fromRarity; rarity <= toRarity; rarity++)
        {
            var free = Items.Where(t =>
                t.Record.rarity == rarity && t != upgraded && !t.IsLocked && isFree(t)
            );
            chosen.AddRange(free.Take(Places - chosen.Count));
        }
    }

    /// <summary>The free pets that one tap puts into a merge: of the lowest rarity that has enough.</summary>
    public List<CollectObj> PickPetsToMerge() => oneKeyGetPetM3();

    public List<CollectObj> oneKeyGetPetM3()
    {
        var free = Items.FindAll(p =>
            p.Record is { type: ItemKind.Pet, rarity: >= Rarity.Green and <= Rarity.Red }
            && !p.IsWorn
            && !p.IsLocked
        );
        var byRarity = free.GroupBy(p => p.Record.rarity).OrderBy(g => g.Key).ToList();
        return
        [
            .. (
                byRarity.Find(g => g.Count() >= PetsOfMerge)
                ?? byRarity.FirstOrDefault()
                ?? Enumerable.Empty<CollectObj>()
            ).Take(PetsOfMerge),
        ];
    }

    /// <summary>The gem of which one tap fills a merge; null when he has none to spare.</summary>
    public CollectObj? PickGemsToMerge() => oneKeyGetRockM5();

    public CollectObj? oneKeyGetRockM5()
    {
        var gems = Items
            .Where(g =>
                g.Record
                    is {
                        type: ItemKind.Gem,
                        rarity: >= Rarity.White and <= Rarity.Red,
                        subType: >= GemKind.Attack and <= GemKind.Health
                    }
            )
            .OrderBy(g => g.Record.rarity)
            .ThenBy(g => g.Record.subType)
            .ToList();
        return gems.Find(g => FreeGems(g) >= MergeNeed(g.Record.rarity)) ?? gems.Find(g => FreeGems(g) >= 1);
    }

    /// <summary>Pieces for a merge; the top one needs fewer.</summary>
    private static int MergeNeed(int rarity) => rarity == Rarity.Red ? 3 : Places;

    private static int FreeGems(CollectObj gem) => gem.count - gem.GemCountInSockets;

    private static int FreeStones(CollectObj stone) => stone.count - stone.StoneCountInSockets;

    /// <summary>The accessories that one tap puts into a merge.</summary>
    public List<CollectObj> PickStonesToMerge() => oneKeyGetStoneM5();

    public List<CollectObj> oneKeyGetStoneM5()
    {
        var stones = Items.FindAll(s =>
            s.Record is { type: ItemKind.Stone, rarity: >= Rarity.White and <= Rarity.Red }
            && !s.isInStoreRoom
            && FreeStones(s) >= 1
        );
        var ranks = stones.GroupBy(s => s.Record.rarity).OrderBy(g => g.Key).Select(g => g.ToList()).ToList();
        one_key_stone_result_list.Clear();
        if (
            stones
                .OrderBy(s => s.Record.rarity)
                .FirstOrDefault(s => FreeStones(s) >= MergeNeed(s.Record.rarity)) is
            { } whole
        )
            one_key_stone_result_list.Add(whole);
        else if (ranks.Find(r => r.Sum(FreeStones) >= MergeNeed(r[0].Record.rarity)) is { } enough)
            AddStonesUntilEnough(enough);
        else if (ranks.Count > 0)
            one_key_stone_result_list.AddRange(ranks[0]);
        return one_key_stone_result_list;
    }

    private void AddStonesUntilEnough(List<CollectObj> stones)
    {
        foreach (var stone in stones)
        {
            if (getStoneMCount() >= MergeNeed(stone.Record.rarity))
                return;
            one_key_stone_result_list.Add(stone);
        }
    }

    public int getStoneMCount() => one_key_stone_result_list.Sum(FreeStones);

    /// <summary>The cores that one tap puts into a merge.</summary>
    public List<CollectObj> PickCoresToMerge() => oneKeyGetCoreM5();

    public List<CollectObj> oneKeyGetCoreM5()
    {
        var cores = Items.FindAll(c =>
            c.Record is { type: ItemKind.Core, rarity: >= Rarity.White and <= Rarity.Red } && !c.IsCoreFitted
        );
        var ranks = cores.GroupBy(c => c.Record.rarity).OrderBy(g => g.Key).ToList();
        var sameKind = ranks
            .Where(r => r.Key <= Rarity.Orange)
            .SelectMany(r => r.GroupBy(c => c.Record.subType))
            .FirstOrDefault(g => g.Count() >= Places);
        if (sameKind != null)
            return [.. sameKind.Take(Places)];
        if (ranks.Find(r => r.Count() >= MergeNeed(r.Key)) is { } enough)
            return [.. enough.Take(MergeNeed(enough.Key))];
        return [.. ranks.FirstOrDefault() ?? Enumerable.Empty<CollectObj>()];
    }

    /// <summary>What may be used up for a star or a break: free things of one kind and rarity.</summary>
    /// <param name="kind">A <see cref="StarMaterial"/>.</param>
    /// <param name="besides">The one that they are for, which isn't among them.</param>
    public List<CollectObj> MaterialsOf(int rarity, int kind, CollectObj? besides = null) =>
        getItemsByKR(rarity, besides?.OwnKey ?? "", kind);

    /// <param name="besides">The key of the one that they are for, which isn't among them.</param>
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
