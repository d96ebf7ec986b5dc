namespace EmberWilds;

public partial class PlayerObj
{
    // The gear of an account that begins with a high level: for each slot the key of a piece, "*" and its own key
    private const string TestEquipment =
        "clothes_70_7*20170501#1|shose_70_7*20170501#2|pants_70_7*20170501#3|hat_70_7*20170501#4|armor_70_7*20170501#5|null|null";

    // The fourth weapon is the one in hand, as in the save
    private const string TestWeapons =
        "near1_70_7*20170501#6|usp1_70_7*20170501#7|ak1_70_7*20170501#8|near1_70_7*20170501#6";

    /// <summary>How many slots an empty record of gear or mech parts has: more than the player can fill.</summary>
    private const int PlacesForGear = 11;

    /// <summary>An empty record of wings: three slots, and no wing that is shown.</summary>
    private const string NoWings = "null|null|null|-1";

    public void initEquip(int slotInHand)
    {
        Kits = new(Slots(SaveUtil.loadCurKit(), count: 3));
        BodyTools = new(Slots(SaveUtil.loadBodyToolList(), count: 4));
        Cores = new(Slots(SaveUtil.loadCoreList(), CoreSlots.Count));
        UsualGear = new(EquipmentSlots(), readyPieces: null, isForPlayer: true, isSecondFollower: false);
        UsualWeapons = new(WeaponsSlots(), slotInHand, isForPlayer: true);
        SurvivalGear = new();
        SurvivalWeapons = new();
        SurvivalBag.updateCount();
        Pets = new();
        Mech = new(Slots(SaveUtil.LoadMech(), PlacesForGear));
        string wings = SaveUtil.loadWingList();
        Wings = new((wings.Length == 0 ? NoWings : wings).Split('|'));
    }

    private static string[] Slots(string saved, int count) =>
        saved.Length > 0 ? saved.Split('|') : [.. Enumerable.Repeat(SlotText.Empty, count)];

    private string[] EquipmentSlots()
    {
        string saved = SaveUtil.loadEquipList();
        if (saved.Length > 0 || !Registry.StartsWithTestGear)
            return Slots(saved, PlacesForGear);
        Health = maxHp;
        return TestEquipment.Split('|');
    }

    /// <summary>
    /// Returns the saved slots of weapons. In the very first area the player has bare hands, however often he begins
    /// it.
    /// </summary>
    private string[] WeaponsSlots()
    {
        string saved = SaveUtil.loadWeaponList();
        if (saved.Length > 0 && !IsAtTheStart)
            return saved.Split('|');
        return Registry.StartsWithTestGear ? TestWeapons.Split('|') : Slots(saved: "", count: 3);
    }
}
