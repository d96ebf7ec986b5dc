namespace EmberWilds;

// Saves and loads worn and fitted things. Slot collections without a method here write their records themselves.
public static partial class SaveUtil
{
    private const string NoGear = "null|null|null|null|null|null|null";

    /// <summary>A first weapon with its local key, two empty slots, and the number of the slot in hand.</summary>
    private const string FirstCarriedWeapon = "near3_5_2*20990101#1|null|null|0";
    private const string TwoSpareSlots = "null|null";

    /// <summary>Saves the weapons that the player carries outside the survival mode, and the one in hand.</summary>
    public static void saveNormalWeaponList()
    {
        var weapons = Registry.Player.UsualWeapons;
        string inHand = weapons.InHand == null ? "" : SlotText.Of(weapons.InHand.Item);
        Save("cur_weapon_list_key_1", Slots(weapons.Slots.Select(w => w?.Item)) + inHand);
    }

    /// <summary>Saves the weapons that the player carries in the survival mode, and the slot in hand.</summary>
    public static void saveLiveWeaponList()
    {
        var weapons = Registry.Player.SurvivalWeapons;
        Save("cur_live_weapon_list", Slots(weapons.Slots.Select(w => w?.Item)) + weapons.SlotInHand);
    }

    /// <summary>Saves the gear worn outside the survival mode.</summary>
    public static void saveNormalEquipList() =>
        Save(
            "cur_equip_list_key_1",
            Slots(Registry.Player.UsualGear.Slots.Select(e => e?.Item)) + TwoSpareSlots
        );

    /// <summary>Saves the gear that the player wears in the survival mode.</summary>
    public static void saveLiveEquipList() =>
        Save(
            "cur_live_equip_list",
            Slots(Registry.Player.SurvivalGear.Slots.Select(e => e?.Item)) + TwoSpareSlots
        );

    private static string Slots(IEnumerable<CollectObj?> items) =>
        string.Concat(items.Select(i => SlotText.Of(i) + "|"));

    /// <summary>The weapons that the player carries outside the survival mode, and the one in hand.</summary>
    public static string loadWeaponList() => Load("cur_weapon_list_key_1");

    /// <summary>The gear worn outside the survival mode.</summary>
    public static string loadEquipList() => Load("cur_equip_list_key_1");

    /// <summary>The mech parts that are fitted.</summary>
    public static string LoadMech() => loadJiJiaList();

    public static string loadJiJiaList() => Load("cur_ji_jia_list_key");

    /// <summary>The wings that are fitted.</summary>
    public static string loadWingList() => Load("cur_wing_list_key");

    /// <summary>The body tools that are fitted.</summary>
    public static string loadBodyToolList() => Load("cur_body_tool_list_key");

    /// <summary>The cores in the player's own slots.</summary>
    public static string loadCoreList() => Load("cur_core_list_key");

    /// <summary>The cores in the followers' slots.</summary>
    public static string loadFollowerCoreList() => Load("cur_follower_core_list_key");

    /// <summary>The kits that the player wears.</summary>
    public static string loadCurKit() => Load("cur_kit_eq_key");

    /// <summary>The pets in the four slots.</summary>
    public static string loadPetList() => Load("cur_pet_list_key");

    /// <summary>The levels of the pets' slots.</summary>
    public static string loadPetLvList() => Load("cur_pet_lv_list_key");

    /// <summary>The weapons that the player carries in the survival mode, and the slot in hand.</summary>
    public static string[] loadLiveWeaponList() =>
        Saved("cur_live_weapon_list", FirstCarriedWeapon).Split('|');

    /// <summary>The gear that the player wears in the survival mode.</summary>
    public static string[] loadLiveEquipList() => Saved("cur_live_equip_list", NoGear).Split('|');

    /// <summary>Saves the levels of the pets' slots.</summary>
    public static void savePetLvList() =>
        Save("cur_pet_lv_list_key", string.Join('|', Registry.Player.Pets.SlotLevels));
}
