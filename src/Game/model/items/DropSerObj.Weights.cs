/*
 * Gives RollCategory the weight of each category: the record's own, changed by the player's
 * bonuses on finds. The weights count only in relation to each other and needn't add up to 100.
 */
namespace EmberWilds;

public partial class DropSerObj
{
    public float getOneRate(int band)
    {
        var row = Record!;
        var player = Registry.Player;
        return band switch
        {
            DropBand.Nothing => Math.Max(0, row.rate1 - MoreFinds(row, player.curDropItemRate)),
            DropBand.Healing => Raised(row.rate2, WeightOf(player.curDropItem_hp_Rate)),
            DropBand.Food => Raised(row.rate3, WeightOf(player.curDropItem_FoodWater_Rate)),
            DropBand.Water => Raised(row.rate4, WeightOf(player.curDropItem_FoodWater_Rate)),
            DropBand.Gear => Raised(row.rate5, GearFinds(player) * Math.Max(100 / 10, row.rate5)),
            DropBand.Ammunition => row.rate6,
            DropBand.Materials => Raised(row.rate7, WeightOf(player.curDropItem_material_Rate)),
            DropBand.Parts => Raised(row.rate8, WeightOf(player.curDropItem_material_Rate)),
            DropBand.RareFinds => row.rate99,
            _ => 0,
        };

        // A category that the record sets to 0 stays out, whatever the bonus.
        static float Raised(float rate, float bonus) => rate == 0 ? 0 : rate + bonus;
    }

    /// <summary>Returns what a bonus on finds adds to the weight of a category: a bonus of 50 % adds 10.</summary>
    private static float WeightOf(float rate) => rate * 100 / 5;

    /// <summary>Returns by how much a bonus on finds lowers the weight of "nothing".</summary>
    private static float MoreFinds(GDEDropRootData row, float rate)
    {
        float all =
            row.rate1
            + row.rate2
            + row.rate3
            + row.rate4
            + row.rate5
            + row.rate6
            + row.rate7
            + row.rate8
            + row.rate99;
        // Makes finds 1 + rate times as likely: with 60 of 100 for nothing, a rate of 0.25 takes
        // away 20, and finds rise from 40 of 100 to 40 of 80. The minimum of 20 strengthens the
        // bonus where the total is small.
        return rate * Math.Max(100 / 5, all / (1 + rate));
    }

    /// <summary>
    /// Weapons and equipment share one category, so their bonuses are added up. A sum of 0.5 raises
    /// a rate5 of 20 to 30, and one of 4 to 9, because the bonus is taken of at least 10.
    /// </summary>
    private static float GearFinds(PlayerObj player)
    {
        var (weapons, equipment) = Registry.Account?.Skins.GearFindBonuses ?? default;
        return player.curDropItem_equip_Rate + player.curDropItem_weapon_Rate + weapons + equipment;
    }
}
