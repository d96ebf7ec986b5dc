/*
 * Chooses what one tap puts into a merge of pets, gems, stones or cores. Each picker filters
 * Items, goes through them from the lowest rarity up and takes the first choice that is large
 * enough; if there is none, it falls back to an incomplete one of the lowest rarity. MergeNeed
 * sets the size for all but pets. The pickers only choose and take nothing out of the bag.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    private const int PetsOfMerge = 3;

    /// <summary>
    /// Returns the pets that one tap puts into a merge: three of the same rarity, the lowest possible. If no rarity has
    /// three pets, it returns all pets of the lowest one. Worn and locked pets are left out.
    /// </summary>
    public List<CollectObj> PickPetsToMerge() => oneKeyGetPetM3();

    public List<CollectObj> oneKeyGetPetM3()
    {
        var free = Items.FindAll(p =>
            p.Record is { type: ItemKind.Pet, rarity: >= Rarity.Green and <= Rarity.Red }
            && !p.IsWorn
            && !p.IsLocked
        );
        var byRarity = free.GroupBy(p => p.Record.rarity).OrderBy(g => g.Key).ToList();
        // Two pets of the lowest rarity and four of the next give three of the next; two and two
        // give the two lowest.
        return
        [
            .. (
                byRarity.Find(g => g.Count() >= PetsOfMerge)
                ?? byRarity.FirstOrDefault()
                ?? Enumerable.Empty<CollectObj>()
            ).Take(PetsOfMerge),
        ];
    }

    /// <summary>Returns the gem that one tap puts into a merge; null if all gems are in sockets.</summary>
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
        // The free gems of different entries aren't added up. A red stack of 6 with 4 in sockets
        // has 2 free: too few for the 3 that red needs, but enough for the fallback.
        return gems.Find(g => FreeGems(g) >= MergeNeed(g.Record.rarity)) ?? gems.Find(g => FreeGems(g) >= 1);
    }

    private static int MergeNeed(int rarity) => rarity == Rarity.Red ? 3 : Places;

    private static int FreeGems(CollectObj gem) => gem.count - gem.GemCountInSockets;

    private static int FreeStones(CollectObj stone) => stone.count - stone.StoneCountInSockets;

    public List<CollectObj> PickStonesToMerge() => oneKeyGetStoneM5();

    public List<CollectObj> oneKeyGetStoneM5()
    {
        var stones = Items.FindAll(s =>
            s.Record is { type: ItemKind.Stone, rarity: >= Rarity.White and <= Rarity.Red }
            && !s.isInStoreRoom
            && FreeStones(s) >= 1
        );
        var ranks = stones.GroupBy(s => s.Record.rarity).OrderBy(g => g.Key).Select(g => g.ToList()).ToList();
        // The result is a field that each call clears and refills, so a list from an earlier call
        // changes with the next one. getStoneMCount reads the same field.
        one_key_stone_result_list.Clear();
        // One stack that is enough by itself wins, even over a lower rarity that would be enough
        // only with several stacks together.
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
            // Checked before each stone is added, so the last stack may go over the need: with 3
            // needed and 2, 2 and 1 free, the first two stacks are taken, 4 stones in all.
            if (getStoneMCount() >= MergeNeed(stone.Record.rarity))
                return;
            one_key_stone_result_list.Add(stone);
        }
    }

    public int getStoneMCount() => one_key_stone_result_list.Sum(FreeStones);

    public List<CollectObj> PickCoresToMerge() => oneKeyGetCoreM5();

    public List<CollectObj> oneKeyGetCoreM5()
    {
        var cores = Items.FindAll(c =>
            c.Record is { type: ItemKind.Core, rarity: >= Rarity.White and <= Rarity.Red } && !c.IsCoreFitted
        );
        var ranks = cores.GroupBy(c => c.Record.rarity).OrderBy(g => g.Key).ToList();
        // Cores of the same rarity and subType come first, even if a lower rarity has enough cores
        // of mixed subTypes.
        var sameKind = ranks
            .Where(r => r.Key <= Rarity.Orange)
            .SelectMany(r => r.GroupBy(c => c.Record.subType))
            .FirstOrDefault(g => g.Count() >= Places);
        if (sameKind != null)
            return [.. sameKind.Take(Places)];
        if (ranks.Find(r => r.Count() >= MergeNeed(r.Key)) is { } enough)
            return [.. enough.Take(MergeNeed(enough.Key))];
        // The whole lowest rarity, which holds fewer cores than MergeNeed asks for, or else it
        // would have been chosen above.
        return [.. ranks.FirstOrDefault() ?? Enumerable.Empty<CollectObj>()];
    }
}
