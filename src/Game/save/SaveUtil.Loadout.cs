/*
 * Saves and loads what the player wears and carries, with separate records for the usual and the
 * survival loadout. Savers turn the slots into text through Slots, and every slot writes an entry,
 * so an item's position tells its slot. Most loaders return raw text, but the two for survival
 * split it and supply a starting loadout.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const string NoGear = "null|null|null|null|null|null|null";

    /// <summary>A first weapon with its local key, two empty slots, and the number of the slot in hand.</summary>
    private const string FirstCarriedWeapon = "near3_5_2*20990101#1|null|null|0";
    /// <summary>
    /// Follows directly on the last bar that Slots writes, so it needs none in front.
    /// </summary>
    private const string TwoSpareSlots = "null|null";

    public static void saveNormalWeaponList()
    {
        var weapons = Registry.Player.UsualWeapons;
        // The usual weapons end with the text of the item in hand, and with nothing after the last
        // bar if the hand is empty.
        string inHand = weapons.InHand == null ? "" : SlotText.Of(weapons.InHand.Item);
        Save("cur_weapon_list_key_1", Slots(weapons.Slots.Select(w => w?.Item)) + inHand);
    }

    public static void saveLiveWeaponList()
    {
        var weapons = Registry.Player.SurvivalWeapons;
        // Unlike the usual weapons, these end with the number of the slot in hand, as in
        // FirstCarriedWeapon, where it is 0.
        Save("cur_live_weapon_list", Slots(weapons.Slots.Select(w => w?.Item)) + weapons.SlotInHand);
    }

    public static void saveNormalEquipList() =>
        Save(
            "cur_equip_list_key_1",
            Slots(Registry.Player.UsualGear.Slots.Select(e => e?.Item)) + TwoSpareSlots
        );

    public static void saveLiveEquipList() =>
        Save(
            "cur_live_equip_list",
            Slots(Registry.Player.SurvivalGear.Slots.Select(e => e?.Item)) + TwoSpareSlots
        );

    /// <summary>
    /// A bar follows each item, the last one too, so whatever the caller appends becomes a field of
    /// its own.
    /// </summary>
    private static string Slots(IEnumerable<CollectObj?> items) =>
        string.Concat(items.Select(i => SlotText.Of(i) + "|"));

    public static string loadWeaponList() => Load("cur_weapon_list_key_1");

    public static string loadEquipList() => Load("cur_equip_list_key_1");

    public static string LoadMech() => loadJiJiaList();

    public static string loadJiJiaList() => Load("cur_ji_jia_list_key");

    public static string loadWingList() => Load("cur_wing_list_key");

    public static string loadBodyToolList() => Load("cur_body_tool_list_key");

    public static string loadCoreList() => Load("cur_core_list_key");

    public static string loadFollowerCoreList() => Load("cur_follower_core_list_key");

    public static string loadCurKit() => Load("cur_kit_eq_key");

    public static string loadPetList() => Load("cur_pet_list_key");

    public static string loadPetLvList() => Load("cur_pet_lv_list_key");

    /// <summary>
    /// Without a record the caller gets four entries: the first weapon, two times "null", and "0"
    /// for the slot in hand.
    /// </summary>
    public static string[] loadLiveWeaponList() =>
        Saved("cur_live_weapon_list", FirstCarriedWeapon).Split('|');

    public static string[] loadLiveEquipList() => Saved("cur_live_equip_list", NoGear).Split('|');

    /// <summary>
    /// Join puts bars just between the levels, so 2, 1 and 1 give "2|1|1".
    /// </summary>
    public static void savePetLvList() =>
        Save("cur_pet_lv_list_key", string.Join('|', Registry.Player.Pets.SlotLevels));
}
