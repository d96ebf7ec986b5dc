namespace EmberWilds;

// Worn and fitted things. The other slot collections write theirs themselves.
public static partial class SaveUtil
{
    private const string NoGear = "null|null|null|null|null|null|null";
    private const string FirstCarriedWeapon = "near3_5_2*20990101#1|null|null|0";
    private const string NewBreak = "0|0|0|0";

    public static void saveNormalWeaponList()
    {
        var weapons = MyGameGolbal.playerObj!.normalWeaponListObj;
        string inHand = weapons.curWeaponObj == null ? "" : SlotText.OfGear(weapons.curWeaponObj.itemObj);
        saveLocalNow("cur_weapon_list_key_1", Slots(weapons.weaponArr.Select(w => w?.itemObj)) + inHand, false);
    }

    public static void saveLiveWeaponList()
    {
        var weapons = MyGameGolbal.playerObj!.liveWeaponListObj;
        saveLocalNow("cur_live_weapon_list", Slots(weapons.weaponArr.Select(w => w?.itemObj)) + weapons.curNum, false);
    }

    public static void saveNormalEquipList() =>
        saveLocalNow("cur_equip_list_key_1", Slots(MyGameGolbal.playerObj!.normalEquipListObj.equipArr.Select(e => e?.itemObj)) + "null|null", false);

    public static void saveLiveEquipList() =>
        saveLocalNow("cur_live_equip_list", Slots(MyGameGolbal.playerObj!.liveEquipListObj.equipArr.Select(e => e?.itemObj)) + "null|null", false);

    private static string Slots(IEnumerable<CollectObj?> items) => string.Concat(items.Select(i => SlotText.OfGear(i) + "|"));

    public static string loadWeaponList() => getLocalNow("cur_weapon_list_key_1", true);
    public static string loadEquipList() => getLocalNow("cur_equip_list_key_1", true);
    public static string loadJiJiaList() => getLocalNow("cur_ji_jia_list_key", true);
    public static string loadWingList() => getLocalNow("cur_wing_list_key", true);
    public static string loadBodyToolList() => getLocalNow("cur_body_tool_list_key", true);
    public static string loadCoreList() => getLocalNow("cur_core_list_key", true);
    public static string loadFollowerCoreList() => getLocalNow("cur_follower_core_list_key", true);
    public static string loadCurKit() => getLocalNow("cur_kit_eq_key", true);
    public static string loadPetList() => getLocalNow("cur_pet_list_key", true);
    public static string loadPetLvList() => getLocalNow("cur_pet_lv_list_key", true);
    public static string[] loadLiveWeaponList() => Saved("cur_live_weapon_list", FirstCarriedWeapon).Split('|');
    public static string[] loadLiveEquipList() => Saved("cur_live_equip_list", NoGear).Split('|');

    public static void savePetLvList() =>
        saveLocalNow("cur_pet_lv_list_key", string.Join('|', MyGameGolbal.playerObj!.petListObj.petLevelArr), false);

    public static string loadEqBreakAbout() => Saved("Player_Eq_Break_About", string.Join('#', Enumerable.Repeat(NewBreak, 6)));
    public static string loadPetBreakAbout() => Saved("Player_Pet_Break_About", string.Join('#', Enumerable.Repeat(NewBreak, 4)));
    public static void saveEqBreakAbout() => saveLocalNow("Player_Eq_Break_About", Breaks(MyGameGolbal.playerObj!.eqBreakListObj.eqBreakArr), false);
    public static void savePetBreakAbout() => saveLocalNow("Player_Pet_Break_About", Breaks(MyGameGolbal.playerObj!.petListObj.petBreakArr), false);

    private static string Breaks(IEnumerable<BreakRecord> records) => string.Join('#', records.Select(r => $"{r.curLevel}|{r.curExp}|0|0"));

    private static string Saved(string key, string whenEmpty) => getLocalNow(key, true) is { Length: > 0 } saved ? saved : whenEmpty;
}
