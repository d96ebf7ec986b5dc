namespace EmberWilds;

/// <summary>The crossbow that a newcomer gets for the archery challenge.</summary>
public static class StarterBow
{
    private const int LastLevel = 20;
    private const string Key = "ak2_10_4";

    public static bool IsGiven => Registry.Player.curLevel <= LastLevel;

    private static WeaponSlots Weapons => Registry.Player.UsualWeapons;

    /// <summary>The bow that waits in the bag.</summary>
    private static CollectObj? Spare =>
        Registry.Player.Bag.Items.Find(item =>
            item.Key == Key && item is { IsWorn: false, isInStoreRoom: false }
        );

    public static void PutOn()
    {
        if (!IsGiven)
            return;
        if (Spare == null)
            Registry.Player.Bag.Gain(
                new CollectObj(Key, count: 1),
                PlayerItemListObj.NotInServerLog,
                goesToFrontOfBag: true
            );
        var gun = Weapons.Slots[EquipType.LongGun]?.Item;
        if (Spare is not { } bow || bow == gun)
            return;
        SaveUtil.SaveGunBeforeArchery(SlotText.Of(gun));
        Weapons.changeOneWeapon(bow);
    }

    /// <summary>Gives the player his own gun back, unless he has chosen another one meanwhile.</summary>
    public static void PutAway()
    {
        string gun = SaveUtil.LoadGunBeforeArchery();
        if (gun.Length == 0)
            return;
        SaveUtil.SaveGunBeforeArchery("");
        if (
            Weapons.Slots[EquipType.LongGun]?.Item.Key == Key
            && SlotText.Find(Registry.Player.Bag.Items, ItemKind.Weapon, [gun], slot: 0)
                is { IsWorn: false, isInStoreRoom: false } own
        )
            Weapons.changeOneWeapon(own);
    }
}
