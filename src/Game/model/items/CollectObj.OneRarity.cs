/*
 * Works out what a piece would gain from one more rarity, and formats its current values as text.
 * Attack, defence and health go through the int method, the rates of weapons and equipment through
 * the float method. Both rely on GainOfOneRarity, each with its own table of factors.
 */
using System.Globalization;

namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>What the item would gain if its rarity were one higher, times <paramref name="share"/> and 0.85.</summary>
    public int getBasePTrueIntByType(float share, int stat)
    {
        if (stat is not (StatKind.Attack or StatKind.Defence or StatKind.Health))
            return 0;
        // Rounds before and after the share: a gain of 42.5 becomes 43, which a share of 0.5 turns
        // into 21.5 and then 22.
        return StatGrowth.RoundUp(
            StatGrowth.RoundUp(GainOfOneRarity(StatGrowth.Of(stat).RarityFactors, RowValue(stat))) * share
        );
    }

    public float getBasePTrueFloatByType(float share, int stat) =>
        Record.type switch
        {
            ItemKind.Weapon => GainOfOneRarity(Consts.WeaponRatesByRarity, RowRate(stat)) * share,
            ItemKind.Equipment => GainOfOneRarity(Consts.EquipmentRatesByRarity, RowRate(stat)) * share,
            _ => 0,
        };

    private float GainOfOneRarity(float[] byRarity, float value)
    {
        int rarity = Record.rarity;
        // The table starts with rarity 1, so index rarity is already the next one; the highest
        // rarity has none and gains 0.
        if (rarity >= byRarity.Length)
            return 0;
        // With factors 2 and 3 and a value of 100, this is 1 * 0.85 * (100 / 2) = 42.5.
        return (byRarity[rarity] - byRarity[rarity - 1]) * ShareOfRaise * (value / byRarity[rarity - 1]);
    }

    public string getBasePTrueByType(int stat) =>
        stat switch
        {
            StatKind.Attack => Attack.ToString(CultureInfo.InvariantCulture),
            StatKind.Defence => Defence.ToString(CultureInfo.InvariantCulture),
            StatKind.Health => Health.ToString(CultureInfo.InvariantCulture),
            StatKind.Critical => ClacUtil.valToRateTxtF(CriticalRate, decimals: 2),
            StatKind.CriticalDamage => ClacUtil.valToRateTxtF(CriticalDamageRate, decimals: 2),
            StatKind.Hit => ClacUtil.valToRateTxtF(HitRate, decimals: 3),
            StatKind.Dodge => ClacUtil.valToRateTxtF(DodgeRate, decimals: 3),
            _ => "",
        };
}
