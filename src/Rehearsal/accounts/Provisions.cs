namespace EmberWilds.Rehearsal;

/// <summary>The supplies with which a player sets out into a chapter.</summary>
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

    /// <summary>Refills everything between two fights of one session.</summary>
    public static void Refill(PlayerObj player)
    {
        Pack(player);
        Recover(player);
        Registry.Stamina = Consts.MostStamina;
        foreach (var weapon in player.UsualWeapons.Slots)
            weapon?.initBullet();
    }

    /// <summary>Fills up the player's ammunition and food where something is missing.</summary>
    internal static void Pack(PlayerObj player)
    {
        foreach (string bullets in Bullets)
            TopUp(player, bullets, Rounds);
        foreach (string supply in Supplies)
            TopUp(player, supply, Rations);
    }

    internal static void TopUp(PlayerObj player, string key, int count)
    {
        int lacking = count - player.Bag.getItemCount(key);
        if (lacking > 0)
            player.Bag.addItem(new CollectObj(key, lacking), isSaveNow: false);
    }

    /// <summary>Fills the player's health, food and water.</summary>
    internal static void Recover(PlayerObj player)
    {
        player.ComputeStats();
        player.Health = player.maxHp;
        player.curFood = Consts.MostFood;
        player.curWater = Consts.MostWater;
    }
}
