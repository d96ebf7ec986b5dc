/*
 * Brings the player's ammunition, supplies and condition up to fixed amounts. Refill packs the
 * bag, restores the player and calls initBullet on the weapons in their slots. Pack and Recover do
 * their halves alone.
 */
namespace EmberWilds.Rehearsal;

public static class Provisions
{
    private const int Rounds = 2_000,
        Rations = 20;
    private static readonly string[] Bullets =
    [
        ItemKey.HandgunBullets,
        ItemKey.RifleBullets,
        ItemKey.Arrows,
        ItemKey.Fuel,
    ];
    private static readonly string[] Supplies = [ItemKey.Bandage, ItemKey.Biscuit, ItemKey.MineralWater];

    public static void Refill(PlayerObj player)
    {
        Pack(player);
        Recover(player);
        Registry.Stamina = Consts.MostStamina;
        foreach (var weapon in player.UsualWeapons.Slots)
            weapon?.initBullet();
    }

    internal static void Pack(PlayerObj player)
    {
        foreach (string bullets in Bullets)
            TopUp(player, bullets, Rounds);
        foreach (string supply in Supplies)
            TopUp(player, supply, Rations);
    }

    /// <summary>
    /// Adds only what is lacking: with 1,500 rounds in the bag and a count of 2,000, it adds 500. A
    /// larger stock stays as it is.
    /// </summary>
    internal static void TopUp(PlayerObj player, string key, int count)
    {
        int lacking = count - player.Bag.getItemCount(key);
        if (lacking > 0)
            player.Bag.addItem(new CollectObj(key, lacking), isSaveNow: false);
    }

    internal static void Recover(PlayerObj player)
    {
        player.ComputeStats();
        player.Health = player.maxHp;
        player.curFood = Consts.MostFood;
        player.curWater = Consts.MostWater;
    }
}
