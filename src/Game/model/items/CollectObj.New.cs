namespace EmberWilds;

public partial class CollectObj
{
    private const int LevelsBehind = 10;

    /// <summary>Returns the item, or a new one of about the player's level if the item is gear far below that level.</summary>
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
        genRockEpic();
        if (Record.type == ItemKind.Equipment)
            GearSet = SetNumber(Key);
    }

    /// <summary>Returns the number of the equipment set: the one in the key, or else a random one.</summary>
    private static int SetNumber(string key) =>
        key.Split('_') is [_, _, _, var number, ..] ? int.Parse(number) : Util.rndInt(1, 6);

    /// <summary>Removes the equipment set unless the item's key names it, and returns the item.</summary>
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
            genStoneEpic(); // the variants of the affixes that later breakthroughs will give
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
        addRandomCoreBase(Record.rarity); // also rolls the other cores whose effects this one has
        if (Record.rarity == Rarity.Pink)
            genCoreBreakEpic();
    }

    private void MakeMechPart(bool isNoEpic)
    {
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: false);
        OwnKey = Util.genItemLocalKey();
        if (!isNoEpic)
            addRandomJiJiaBase(Record.rarity); // the part's add-ons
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

    /// <summary>Returns the season in which a new token is valid: this one or the next.</summary>
    private int SeasonOfNewToken() =>
        (Record.subType, Registry.Account) switch
        {
            (1, { } account) => account.SeasonNumber,
            (2, { } account) => account.SeasonNumber + 1,
            _ => 0,
        };

    private static int LevelOfNewBooster() => Math.Max(50, (PlayerLevel + 10) / 10 * 10);

    private static int PlayerLevel => Registry.Player?.curLevel ?? 0;
}
