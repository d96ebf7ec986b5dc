namespace EmberWilds;

// Making a new item of a kind that has pieces of its own
public partial class CollectObj
{
    private const int LevelsBehind = 10;

    /// <summary>Gear that has fallen far behind the player, made anew at his level; anything else as it is.</summary>
    public CollectObj RenewedIfOutgrown()
    {
        bool isGear = Record.type is ItemKind.Weapon or ItemKind.Equipment;
        if (!isGear || EquipRecord!.level > Registry.Player.curLevel - LevelsBehind)
            return this;
        if (Key.Split('_') is not [var family, _, var number, ..] || !int.TryParse(number, out int rarity))
            return this;
        var newer = new CollectObj(GradedKey.OfPlayersLevel(family, rarity), 1);
        return newer.Record.type == Record.type ? newer : this;
    }

    private void MakeGear(bool isNoEpic)
    {
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: false);
        OwnKey = Util.genItemLocalKey();
        if (Record.rarity >= Rarity.Purple && Record.epic1 == Noted.None && !isNoEpic)
        {
            addRandomEpic();
            addSuperRandomEpic();
        }
        if (Record.rarity < Rarity.Orange)
            return;
        genRockEpic(); // they sleep until gems wake them
        if (Record.type == ItemKind.Equipment)
            GearSet = SetNumber(Key);
    }

    /// <summary>A key of four parts names the set; any other piece belongs to one of the five by chance.</summary>
    private static int SetNumber(string key) =>
        key.Split('_') is [_, _, _, var number, ..] ? int.Parse(number) : Util.rndInt(1, 6);

    /// <summary>For pictures of what is promised, and rolled anew when it is paid: the piece without a set that only chance has chosen.</summary>
    public CollectObj AsPromised()
    {
        bool isSetInKey = Key.Split('_').Length > 3;
        if (!isSetInKey)
            (GearSet, GearSetRecord) = (0, null);
        return this;
    }

    private void MakePet()
    {
        OwnKey = Util.genItemLocalKey();
        genRockEpic();
        addRandomEpicForPet();
        addSuperRandomEpicForPet();
    }

    private void MakeStone()
    {
        OwnKey = Util.genItemLocalKey();
        StoneRecord = RecordOf<GDEStoneRootData>($"stone_{Record.subType}_{Record.rarity}").DeepClone();
        if (Record.rarity == Rarity.Pink)
            genStoneEpic(); // which variant of its affix each later star will bring
    }

    private void MakeBodyTool(bool isNoEpic)
    {
        OwnKey = Util.genItemLocalKey();
        BodyToolRecord = RecordOf<GDEBodyToolRootData>(Record.link_key + "_1");
        if (isNoEpic)
            return;
        addRandomEpicForBodyTool();
        addSuperRandomEpicForBodyTool();
    }

    private void MakeKit(bool isNoEpic)
    {
        OwnKey = Util.genItemLocalKey();
        KitRecord = RecordOf<GDEBodyToolRootData>(Record.link_key + "_1");
        if (isNoEpic)
            return;
        addRandomEpicForBodyTool();
        addSuperRandomEpicForKit();
    }

    private void MakeCore()
    {
        OwnKey = Util.genItemLocalKey();
        addRandomCoreBase(Record.rarity); // also rolls the cores that it has absorbed
        if (Record.rarity == Rarity.Pink)
            genCoreBreakEpic();
    }

    private void MakeMechPart(bool isNoEpic)
    {
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: false);
        OwnKey = Util.genItemLocalKey();
        if (!isNoEpic)
            addRandomJiJiaBase(Record.rarity); // its add-ons
        if (Record.rarity > Rarity.Gold)
            genRockEpic();
        MechPartLevelRecord = RecordOfMechLevel(level: 0).DeepClone();
    }

    private void MakeWing()
    {
        OwnKey = Util.genItemLocalKey();
        if (Record.rarity > Rarity.Gold)
            genRockEpic();
        WingLevelRecord = RecordOfMechLevel(level: 0).DeepClone();
    }

    /// <summary>A token of this season or the next.</summary>
    private int SeasonOfNewToken() =>
        (Record.subType, Registry.Account) switch
        {
            (1, { } account) => account.SeasonNumber,
            (2, { } account) => account.SeasonNumber + 1,
            _ => 0,
        };

    /// <summary>The next ten above the player's level, 50 at least.</summary>
    private static int LevelOfNewBooster() => Math.Max(50, (PlayerLevel + 10) / 10 * 10);

    private static int PlayerLevel => Registry.Player?.curLevel ?? 0;
}
