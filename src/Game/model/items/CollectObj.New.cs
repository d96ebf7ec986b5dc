namespace EmberWilds;

// Making a new item of a kind that has pieces of its own
public partial class CollectObj
{
    private const int LevelsBehind = 10;

    /// <summary>Gear that has fallen far behind the player, made anew at his level; anything else as it is.</summary>
    public CollectObj InStepWithPlayer()
    {
        bool isGear = baseData.type is ItemKind.Weapon or ItemKind.Equipment;
        if (!isGear || EquipRecord!.level > Registry.Player!.curLevel - LevelsBehind)
            return this;
        if (data_key.Split('_') is not [var name, _, var rarity, ..])
            return this;
        var newer = new CollectObj($"{name}_x_{rarity}", 1);
        return newer.baseData.type == baseData.type ? newer : this;
    }

    private void MakeGear(bool isNoEpic)
    {
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(baseData.link_key, isOrangeBad: false);
        local_key = Util.genItemLocalKey();
        if (baseData.rarity >= Rarity.Purple && baseData.epic1 == Noted.None && !isNoEpic)
        {
            addRandomEpic();
            addSuperRandomEpic();
        }
        if (baseData.rarity < Rarity.Orange)
            return;
        genRockEpic();
        if (baseData.type == ItemKind.Equipment)
            GearSet = SetNumber(data_key);
    }

    /// <summary>A key of four parts names the set; any other piece belongs to one of the five by chance.</summary>
    private static int SetNumber(string key) =>
        key.Split('_') is [_, _, _, var number, ..] ? int.Parse(number) : Util.rndInt(1, 6);

    private void MakePet()
    {
        local_key = Util.genItemLocalKey();
        genRockEpic();
        addRandomEpicForPet();
        addSuperRandomEpicForPet();
    }

    private void MakeStone()
    {
        local_key = Util.genItemLocalKey();
        StoneRecord = Record<GDEStoneRootData>($"stone_{baseData.subType}_{baseData.rarity}").DeepClone();
        if (baseData.rarity == Rarity.Pink)
            genStoneEpic();
    }

    private void MakeBodyTool(bool isNoEpic)
    {
        local_key = Util.genItemLocalKey();
        BodyToolRecord = Record<GDEBodyToolRootData>(baseData.link_key + "_1");
        if (isNoEpic)
            return;
        addRandomEpicForBodyTool();
        addSuperRandomEpicForBodyTool();
    }

    private void MakeKit(bool isNoEpic)
    {
        local_key = Util.genItemLocalKey();
        KitRecord = Record<GDEBodyToolRootData>(baseData.link_key + "_1");
        if (isNoEpic)
            return;
        addRandomEpicForBodyTool();
        addSuperRandomEpicForKit();
    }

    private void MakeCore()
    {
        local_key = Util.genItemLocalKey();
        addRandomCoreBase(baseData.rarity);
        if (baseData.rarity == Rarity.Pink)
            genCoreBreakEpic();
    }

    private void MakeMechPart(bool isNoEpic)
    {
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(baseData.link_key, isOrangeBad: false);
        local_key = Util.genItemLocalKey();
        if (!isNoEpic)
            addRandomJiJiaBase(baseData.rarity);
        if (baseData.rarity > Rarity.Gold)
            genRockEpic();
        myJiJiaExpBase = MechLevel(level: 0).DeepClone();
    }

    private void MakeWing()
    {
        local_key = Util.genItemLocalKey();
        if (baseData.rarity > Rarity.Gold)
            genRockEpic();
        myWingExpBase = MechLevel(level: 0).DeepClone();
    }

    /// <summary>A token of this season or the next.</summary>
    private int SeasonOfNewToken() =>
        (baseData.subType, Registry.Account) switch
        {
            (1, { } account) => account.curSeasonNo,
            (2, { } account) => account.curSeasonNo + 1,
            _ => 0,
        };

    /// <summary>The next ten above the player's level, 50 at least.</summary>
    private static int LevelOfNewToken() => Math.Max(50, (PlayerLevel + 10) / 10 * 10);

    private static int PlayerLevel => Registry.Player?.curLevel ?? 0;
}
