/*
 * Scales the values in a piece's row by a given quality. Attack, defence and health are multiplied
 * by it directly, while the rates of orange gear take a factor between those of neighbouring
 * rarities.
 */
namespace EmberWilds;

public partial class CollectObj
{
    public int getBadOragneTrueIntByType(int stat, float quality) =>
        stat is StatKind.Attack or StatKind.Defence or StatKind.Health
            ? StatGrowth.RoundUp(WhenIdentified(quality) * RowValue(stat))
            : 0;

    public float getBadOragneTrueFloatByType(int stat, float quality)
    {
        // Red uses the quality as it comes, without WhenIdentified; the remaining cases keep the
        // full rate of the row.
        float factor = (Record.rarity, Record.type) switch
        {
            (Rarity.Orange, ItemKind.Weapon) => OrangeRateFactor(
                Consts.WeaponRatesByRarity,
                WhenIdentified(quality)
            ),
            (Rarity.Orange, ItemKind.Equipment) => OrangeRateFactor(
                Consts.EquipmentRatesByRarity,
                WhenIdentified(quality)
            ),
            (Rarity.Red, _) => quality,
            _ => 1,
        };
        return factor * RowRate(stat);
    }

    /// <summary>
    /// Returns the true quality, which is noted as a negative number while the player doesn't know it.
    /// </summary>
    private static float WhenIdentified(float quality) =>
        quality == PerfectUnidentified ? 0 : MathF.Abs(quality);

    /// <summary>
    /// Quality 0 gives purple's factor, and 1 gives gold's plus a tenth of the step from gold to
    /// orange. With factors 1, 2 and 4, quality 0.5 gives 1 + 0.5 * (1 + 0.2) = 1.6.
    /// </summary>
    private static float OrangeRateFactor(float[] byRarity, float quality) =>
        byRarity[Rarity.Purple - 1]
        + quality
            * (
                byRarity[Rarity.Gold - 1]
                - byRarity[Rarity.Purple - 1]
                + (byRarity[Rarity.Orange - 1] - byRarity[Rarity.Gold - 1]) * 0.1f
            );
}
