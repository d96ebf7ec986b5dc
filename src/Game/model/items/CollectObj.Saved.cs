namespace EmberWilds;

// Reading a saved item. The positions of the fields are those that the save store writes.
public partial class CollectObj
{
    /// <summary>Slots and sockets name a thing by it, so a thing that has lost it gets a new one.</summary>
    private static string LocalKey(SavedRecord saved) => saved.Has(2) ? saved.Text(2) : Util.genItemLocalKey();

    private void ReadGear(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        isLock = saved.Flag(3);
        hasStoneLocalKey = saved.KeyOrEmpty(4);
        isInStoreRoom = saved.Flag(5);
        ReadAffixes(saved);
        hasStoneLocalKey_2 = saved.KeyOrEmpty(11);
        if (baseData.rarity == Rarity.Orange)
            SpreadOfOrange = saved.Float(14);
        if (baseData.rarity == Rarity.Red)
            SpreadOfRed = saved.Float(14);
        saved.ReadList(15, hasRockLocalKey);
        saved.ReadList(16, rockEpicIdArr);
        eq_make_step = saved.Int(17);
        GearSet = saved.Int(18);
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(baseData.link_key, isOrangeBad: HasOrangeSpread);
    }

    private void ReadPet(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        isLock = saved.Flag(3);
        hasStoneLocalKey = saved.KeyOrEmpty(4);
        ReadAffixes(saved);
        AddPetSkills(saved.Key(11).Split('#'));
        hasStoneLocalKey_2 = saved.KeyOrEmpty(12);
        petChangeType = saved.Int(13);
        isPetShow = saved.Flag(14);
        saved.ReadList(15, hasRockLocalKey);
        saved.ReadList(16, rockEpicIdArr);
        pet_star = saved.Int(17);
    }

    private void ReadStone(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        StoneRecord = Record<GDEStoneRootData>(saved.Key(3)).DeepClone();
        TimesStoneSocketed = saved.Int(4);
        isInStoreRoom = saved.Flag(5);
        stone_break_lv = saved.Int(6);
        if (baseData.rarity == Rarity.Pink)
            saved.ReadList(7, myStoneEpicIdArr);
    }

    private void ReadBodyTool(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        BodyToolRecord = Record<GDEBodyToolRootData>($"{baseData.link_key}_{saved.Key(3)}");
        isInStoreRoom = saved.Flag(4);
        myBodyToolExp = saved.Int(5);
        ReadAffixes(saved);
        isLock = saved.Flag(11);
        body_tool_step = saved.Int(12);
    }

    private void ReadKit(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        KitRecord = Record<GDEBodyToolRootData>($"{baseData.link_key}_{saved.Key(3)}");
        myKitExp = saved.Int(4);
        ReadAffixes(saved);
        isLock = saved.Flag(11);
        kit_step = saved.Int(12);
    }

    private void ReadGem(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        TimesGemSocketed = saved.Int(4);
    }

    private void ReadCore(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        CoreRecord = Record<GDECoreRootData>(saved.Key(3)).DeepClone();
        IsCoreFitted = saved.Flag(4);
        AbsorbedCore1 = ReadAbsorbedCore(saved, 5);
        AbsorbedCore2 = ReadAbsorbedCore(saved, 6);
        AbsorbedCore3 = ReadAbsorbedCore(saved, 7);
        AbsorbedCore4 = ReadAbsorbedCore(saved, 8);
        core_break_lv = saved.Int(10);
        if (baseData.rarity != Rarity.Pink)
            return;
        if (saved.Has(9))
            saved.ReadList(9, myCoreBreakEpicIdArr);
        else
            genCoreBreakEpic();
    }

    private GDECoreRootData? ReadAbsorbedCore(SavedRecord saved, int position) =>
        saved.Has(position) ? Record<GDECoreRootData>(saved.Key(position)).DeepClone() : null;

    private void ReadMechPart(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        IsInMech = saved.Flag(3);
        AddOn1 = ReadAddOn(saved, 4);
        AddOn2 = ReadAddOn(saved, 5);
        AddOn3 = ReadAddOn(saved, 6);
        if (baseData.rarity == Rarity.Orange)
            SpreadOfOrange = saved.Float(7);
        hasStoneLocalKey = saved.KeyOrEmpty(8);
        saved.ReadList(9, hasRockLocalKey);
        saved.ReadList(10, rockEpicIdArr);
        MechPartLevel = saved.Int(11);
        MechExperience = saved.Int(12);
        MechPartStep = saved.Int(13);
        isLock = saved.Flag(14);
        hasStoneLocalKey_2 = saved.KeyOrEmpty(15);
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(baseData.link_key, isOrangeBad: HasOrangeSpread);
        myJiJiaExpBase = MechLevel(MechPartLevel).DeepClone();
    }

    private GDEJiJiaRootData? ReadAddOn(SavedRecord saved, int position) =>
        saved.Has(position) ? Record<GDEJiJiaRootData>(saved.Key(position)).DeepClone() : null;

    private void ReadWing(SavedRecord saved)
    {
        local_key = LocalKey(saved);
        IsWingFitted = saved.Flag(3);
        hasStoneLocalKey = saved.KeyOrEmpty(4);
        saved.ReadList(5, hasRockLocalKey);
        saved.ReadList(6, rockEpicIdArr);
        isLock = saved.Flag(7);
        wing_level = saved.Int(8);
        myWingExp = saved.Int(9);
        wing_step = saved.Int(10);
        hasStoneLocalKey_2 = saved.KeyOrEmpty(11);
        myWingExpBase = MechLevel(wing_level).DeepClone();
    }

    /// <summary>Three ordinary affixes, then two super ones.</summary>
    private void ReadAffixes(SavedRecord saved)
    {
        const int from = 6;
        baseData.epic1 = saved.Key(from);
        baseData.epic2 = saved.Key(from + 1);
        baseData.epic3 = saved.Key(from + 2);
        baseData.s_epic1 = saved.Key(from + 3);
        baseData.s_epic2 = saved.Key(from + 4);
    }
}
