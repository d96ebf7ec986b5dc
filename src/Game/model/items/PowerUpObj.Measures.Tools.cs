/*
 * Supplies the table in PieceMeasures with the lowest tier and the tier counts of body tools,
 * kits, mech parts and wings. Each pair of methods shares one lazy sequence that reads
 * Registry.Player anew at every call. Null in it marks an empty slot or a missing record: the
 * level methods take it as tier 0 for the lowest, and no count includes it.
 */
namespace EmberWilds;

public partial class PowerUpObj
{
    public int getBodyToolLevelMinRarity() => Lowest(BodyToolLevels, TopLevelStep, whenEmpty: 0);

    public int getBodyToolLowLevelRarityCount(int leastStep) => CountFrom(BodyToolLevels, leastStep);

    /// <summary>
    /// Not static, because Steps divides by the step_one of this entry's own Record.
    /// </summary>
    private IEnumerable<int?> BodyToolLevels =>
        Registry.Player.BodyTools.Fitted.Select(tool => Steps(tool?.BodyToolRecord?.level));

    public int getKitLevelMinRarity() => Lowest(KitLevels, TopLevelStep, whenEmpty: 0);

    public int getKitLowLevelRarityCount(int leastStep) => CountFrom(KitLevels, leastStep);

    private IEnumerable<int?> KitLevels =>
        Registry.Player.Kits.Fitted.Select(kit => Steps(kit?.KitRecord?.level));

    /// <summary>
    /// A missing part and a part without an item both become null, so the rarity and the level
    /// measures treat them alike.
    /// </summary>
    private static IEnumerable<CollectObj?> MechParts => Registry.Player.Mech.Parts.Select(part => part?.Item);

    public int getJiJiaMinRarity() => getItemMinRarity(MechParts);

    public int getJiJiaLowRarityCount(int leastRarity) => getLowRarityCount(MechParts, leastRarity);

    public int getJiJiaLevelMinRarity() => Lowest(MechLevels, TopLevelStep, whenEmpty: 0);

    public int getJiJiaLowLevelRarityCount(int leastStep) => CountFrom(MechLevels, leastStep);

    private IEnumerable<int?> MechLevels => MechParts.Select(part => Steps(part?.MechPartLevel));

    public int getWingLevelMinRarity() => Lowest(WingLevels, TopLevelStep, whenEmpty: 0);

    public int getWingLowLevelRarityCount(int leastStep) => CountFrom(WingLevels, leastStep);

    private IEnumerable<int?> WingLevels =>
        Registry.Player.Wings.WingArr.Select(wing => Steps(wing?.wing_level));
}
