/*
 * Builds the lines for body tools and kits. Tool shows the rolled affixes and the bonus of
 * breakthroughs, while AnyTool shows the values and how many affixes a tool of the given rarity
 * will get.
 */
namespace EmberWilds;

public static partial class ItemLines
{
    public static IEnumerable<ItemLine> Tool(CollectObj tool) =>
        [.. Values(tool), .. Affixes(tool), .. WithoutNulls(BreakBonus(tool))];

    public static IEnumerable<ItemLine> AnyTool(CollectObj tool, int rarity)
    {
        // Rarities not named here give (0, 0), so that Promise drops both lines.
        var (advanced, legendary) = rarity switch
        {
            Rarity.Purple => (1, 0),
            Rarity.Gold => (2, 0),
            Rarity.Orange => (2, 1),
            Rarity.Red => (2, 2),
            _ => (0, 0),
        };
        var promises = WithoutNulls(
            Promise("获得{0}个高级属性", advanced, Advanced),
            Promise("获得{0}个传奇属性", legendary, Promised)
        );
        return [.. Values(tool), .. promises];
    }

    /// <summary>Returns the line about a tool's breakthroughs.</summary>
    private static ItemLine? BreakBonus(CollectObj tool)
    {
        // Body tools and kits keep their step in different fields; the larger one counts. At 0
        // there has been no breakthrough and so there is no line. Past that point the tool must
        // have a BodyToolRecord or a KitRecord, whose type picks attack, defence or, for all other
        // types, health.
        int step = Math.Max(tool.body_tool_step, tool.kit_step),
            rarity = tool.Record.rarity;
        if (step < 1)
            return null;
        // A kit raises the same value as the body tool whose type has the same number
        string bonus = (tool.BodyToolRecord ?? tool.KitRecord)!.type switch
        {
            BodyToolKind.FloorFire => "突破属性: 攻击+" + ClacUtil.getBodyToolAtkByBreak(step, rarity),
            BodyToolKind.Turret or BodyToolKind.Trap => "突破属性: 防御+"
                + ClacUtil.getBodyToolDefByBreak(step, rarity),
            _ => "突破属性: 生命+" + ClacUtil.getBodyToolHpByBreak(step, rarity),
        };
        return new(bonus, Legendary);
    }
}
