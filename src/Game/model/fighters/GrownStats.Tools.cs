/*
 * Adds the bonuses of the player's fitted body tools and kits. Both update methods go through the
 * fitted pieces and add affixes, then a break bonus that depends on kind, step and rarity, then
 * the piece's own attack, defence and health. Empty places are null and are skipped.
 */
namespace EmberWilds;

public abstract partial class GrownStats
{
    public void updateBodyToolEffect()
    {
        foreach (var tool in Owner.BodyTools.Fitted)
        {
            if (tool == null)
                continue;
            AddAffixes(tool);
            // A piece at step 0 has no break bonus but still gives its affixes and own values.
            // Without a record, its kind counts as 0.
            if (tool.body_tool_step > 0)
                AddBodyToolBreak(tool.BodyToolRecord?.type ?? 0, tool.body_tool_step, tool.Record.rarity);
            AddFlat(tool.Attack, tool.Defence, tool.Health);
        }
    }

    private void AddBodyToolBreak(int tool, int step, int rarity)
    {
        // Kinds not named here fall through to health, so a new kind of tool gives health until it
        // gets its own branch.
        if (tool is BodyToolKind.Turret or BodyToolKind.Trap)
            AddFlat(StatKind.Defence, ClacUtil.getBodyToolDefByBreak(step, rarity));
        else if (tool == BodyToolKind.FloorFire)
            AddFlat(StatKind.Attack, ClacUtil.getBodyToolAtkByBreak(step, rarity));
        else
            AddFlat(StatKind.Health, ClacUtil.getBodyToolHpByBreak(step, rarity));
    }

    public void updateKitEffect()
    {
        // Below this level, fitted kits give nothing at all, not even their own values.
        if (Owner.curLevel < Consts.KitsOpenAt)
            return;
        foreach (var kit in Owner.Kits.Fitted)
        {
            if (kit == null)
                continue;
            AddAffixes(kit);
            if (kit.kit_step > 0)
                AddKitBreak(kit.KitRecord?.type ?? 0, kit.kit_step, kit.Record.rarity);
            AddFlat(kit.Attack, kit.Defence, kit.Health);
        }
    }

    /// <summary>
    /// Unlike for body tools, there is no fallback: a kind that matches none of the three gets no
    /// break bonus.
    /// </summary>
    private void AddKitBreak(int kit, int step, int rarity)
    {
        if (kit == KitKind.Giant)
            AddFlat(StatKind.Health, ClacUtil.getKitHpByBreak(step, rarity));
        if (kit == KitKind.Defence)
            AddFlat(StatKind.Attack, ClacUtil.getKitAtkByBreak(step, rarity));
        if (kit == KitKind.Lightning)
            AddFlat(StatKind.Defence, ClacUtil.getKitDefByBreak(step, rarity));
    }

    /// <summary>Tools and kits have no third affix.</summary>
    private void AddAffixes(CollectObj item)
    {
        addEpicEffect(item.Affix1);
        addEpicEffect(item.Affix2);
        addEpicEffect(item.SuperAffix1);
        addEpicEffect(item.SuperAffix2);
    }
}
