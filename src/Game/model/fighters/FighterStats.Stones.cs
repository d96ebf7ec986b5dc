/*
 * Adds what the gems and stones in one item give to a fighter's rates. AddSockets takes the gem
 * affixes, then the gems, then both stones through AddStone. It adds to running totals, so a
 * second call for the same item counts it twice.
 */
namespace EmberWilds;

public abstract partial class FighterStats
{
    private static void AddBalls(int source, int count, ref int byGems, ref int byStones)
    {
        if (source == OfGem)
            byGems += count;
        if (source == OfStone)
            byStones += count;
    }

    protected void AddSockets(CollectObj item)
    {
        if (item.Record.type == ItemKind.Pet || item.Record.rarity > Rarity.Gold)
        {
            foreach (var affix in item.ActiveGemAffixes)
                addOneRockEpicEffect(affix, OfGem);
        }
        foreach (var gem in item.Gems)
        {
            // An empty socket is skipped. The distance from the attack gem's type is the index for
            // AddPercentage, so an attack gem gives 0.
            if (gem?.Record.rarity == Rarity.Pink)
                AddPercentage(gem.Record.subType - StatGrowth.Of(StatKind.Attack).GemType, gem.Record.value2);
        }
        AddStone(item.FirstStone);
        AddStone(item.SecondStone);
    }

    private void AddStone(CollectObj? stone)
    {
        if (stone?.StoneRecord is not { } row || stone.Record.rarity != Rarity.Pink)
            return;
        AddPercentage(row.type - StoneKind.Attack, row.value1_ps * (1 + BreakGain(stone.StarsOfAccessory)));
        foreach (var affix in stone.StoneAffixes)
            addOneRockEpicEffect(affix, OfStone);
    }

    /// <summary>
    /// A level outside the table takes the rate at its nearer end.
    /// </summary>
    private static float BreakGain(int level) =>
        Consts.const_stone_break_rate_arr[Math.Clamp(level, 0, Consts.const_stone_break_rate_arr.Length - 1)];
}
