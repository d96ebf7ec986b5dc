namespace EmberWilds;

/// <summary>Makes one accessory of the next rarity from copies that aren't in sockets.</summary>
public static class StoneMerge
{
    /// <summary>The number before the first kind that exists in pink. These kinds are 12, 13 and 14.</summary>
    private const int BeforeFirstPinkKind = 11;
    private static BenchLuck Luck => new(SkinGroup.StoneBench);

    /// <param name="choice">Which of the three pink accessories, from 1.</param>
    [ItemKey]
    public static string PinkKey([CheckedWith("1..3")] int choice) =>
        $"stone{BeforeFirstPinkKind + choice}_0_8";

    /// <summary>Returns one entry for each copy that the merge takes, stack after stack.</summary>
    public static List<CollectObj> Pieces(List<CollectObj> stacks) =>
        stacks is [var first, ..]
            ?
            [
                .. stacks
                    .SelectMany(stack => Enumerable.Repeat(stack, stack.CountOutsideSockets))
                    .Take(Merge.PiecesNeeded(first.Record.rarity)),
            ]
            : [];

    /// <summary>
    /// The key of the accessory that a merge is sure to give; null when chance decides, as with several stacks.
    /// </summary>
    public static string? SureResult(List<CollectObj> stacks, int pinkChoice) =>
        stacks[0].Record.rarity == Rarity.Red ? PinkKey(pinkChoice)
        : stacks.Count == 1 ? Merge.NextKey(stacks[0])
        : null;

    public static (string Item, string Wearer) Effects(CollectObj stone)
    {
        var record = stone.StoneRecord!;
        if (stone.Record.rarity != Rarity.Pink)
            return (record.desc, "");
        string value = stone.Record.subType switch
        {
            StoneKind.Health => "生命",
            StoneKind.Defence => "防御",
            _ => "攻击",
        };
        return (
            $"安装后道具{value}属性+{Merge.Percent(record.value1_float)}",
            $"角色{value}额外+{Merge.Percent(record.value1_ps)}"
        );
    }

    /// <param name="stacks">The stacks must have enough copies outside sockets.</param>
    public static CollectObj Make(List<CollectObj> stacks, int pinkChoice)
    {
        int next = stacks[0].Record.rarity + 1;
        var result = new CollectObj(
            SureResult(stacks, pinkChoice) ?? DropUtil.levelUpOneStone(next, takesRolledAhead: true),
            count: 1
        );
        var pieces = Pieces(stacks);
        int saved = next <= Rarity.Gold ? Luck.SavedMaterials(merges: 1) : 0;
        pieces.RemoveRange(pieces.Count - saved, saved);
        pieces.ForEach(stack => Registry.Player.Bag.TakeFrom(stack, count: 1));

        Merge.Grant(result);
        Merge.OfferSaleIfPink(next, SaleKind.PinkStone);
        Merge.Log(next, Merge.Names(pieces), result.ShownName);
        CountDeed(next);
        GiveBoxes();
        return result;
    }

    private static void CountDeed(int rarity)
    {
        if (Registry.Account.BestStoneMerged < rarity)
        {
            Registry.Account.BestStoneMerged = rarity;
            SaveUtil.saveStoneMakeUpInfo();
        }
        EventQuests.Count(EventQuestKind.MergeStone, timesOrReached: 1, rarity);
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.MergeStone);
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.MergeStoneTo, count: 1, detail: rarity);
    }

    private static void GiveBoxes()
    {
        int boxes = Luck.GiveGifts(
            merges: 1,
            small: () => ItemKey.WhiteStoneBox,
            big: () => ItemKey.GreenStoneBox
        );
        if (boxes > 0)
            Announce.Toast($"外观特性触发，获得{boxes}个配件箱", seconds: 3);
    }
}
