namespace EmberWilds;

/// <summary>The costs and gains of a pink accessory's stars.</summary>
public static class StoneStars
{
    public static Demand DemandOf(CollectObj stone)
    {
        int earned = stone.StarsOfAccessory;
        if (earned >= StarSheet.Most)
            return default;
        int rarity = Consts.const_stone_break_need_stone_rarity_arr[earned],
            held = Registry
                .Player.Bag.MaterialsOf(rarity, StarMaterial.Stones, besides: stone)
                .Sum(FreeCopies);
        return new(Noun: "配件", Consts.const_stone_break_need_stone_count_arr[earned], rarity, held);
    }

    /// <summary>
    /// Returns one entry for each copy, in the order of the chosen stacks. Copies in sockets stay there.
    /// </summary>
    public static List<CollectObj> Copies(IEnumerable<CollectObj> stacks, int most) =>
        [.. stacks.Distinct().SelectMany(stack => Enumerable.Repeat(stack, FreeCopies(stack))).Take(most)];

    /// <summary>Takes all these copies from the bag, or none of them.</summary>
    public static bool Spend(List<CollectObj> copies)
    {
        if (!copies.TrueForAll(Registry.Player.Bag.Items.Contains))
            return false;
        foreach (var stack in copies)
            Registry.Player.Bag.TakeFrom(stack, count: 1);
        return true;
    }

    /// <summary>Returns what the accessory adds to the piece that holds it, and to the wearer.</summary>
    public static ValueChange[] Values(CollectObj stone)
    {
        string word = stone.Record.subType switch
        {
            StoneKind.Health => "生命",
            StoneKind.Defence => "防御",
            _ => "攻击",
        };
        var record = stone.StoneRecord!;
        return [Change($"提升{word}:", record.value1_float), Change($"角色{word}:", record.value1_ps)];

        ValueChange Change(string name, float share) =>
            StarSheet.Change(
                name,
                stone.StarsOfAccessory,
                stars => "+" + ClacUtil.PercentOf(share * (1 + Consts.const_stone_break_rate_arr[stars]))
            );
    }

    /// <param name="star">Counted from 1.</param>
    public static string Trait(CollectObj stone, int star)
    {
        var trait = GdeRootUtil.Needed<GDERockEpicRootData>(
            $"stone_epic_{star}_{stone.StoneAffixVariants[star - 1]}"
        );
        return LangUtil.getStr(trait.desc, $"{(int)MathF.Round(trait.value1 * 100)}");
    }

    private static int FreeCopies(CollectObj stack) => Math.Max(0, stack.count - stack.StoneCountInSockets);
}
