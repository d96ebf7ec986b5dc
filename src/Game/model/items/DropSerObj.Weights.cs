namespace EmberWilds;

// How often each category of the drop table comes up
public partial class DropSerObj
{
    /// <summary>The weight of a category, 1 being nothing at all; the player's finds make things likelier.</summary>
    public float getOneRate(int band)
    {
        var row = Record!;
        var player = Registry.Player;
        // More finds of gear add a tenth of their percent, and more where gear weighs more than that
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

        static float Raised(float rate, float bonus) => rate == 0 ? 0 : rate + bonus;
    }

    /// <summary>What more finds of a kind add to the weight of its category: a fifth of the percent.</summary>
    private static float WeightOf(float rate) => rate * 100 / 5;

    /// <summary>What must go from the weight of nothing so that there are finds as much more often as the player is told; at least what <see cref="WeightOf"/> gives to a category.</summary>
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
        return rate * Math.Max(100 / 5, all / (1 + rate));
    }

    private static float GearFinds(PlayerObj player)
    {
        var (weapons, equipment) = Registry.Account?.Skins.GearFindBonuses ?? default;
        return player.curDropItem_equip_Rate + player.curDropItem_weapon_Rate + weapons + equipment;
    }
}
