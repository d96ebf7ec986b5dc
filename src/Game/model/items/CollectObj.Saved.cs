namespace EmberWilds;

// Reading a saved item. The positions of the fields are those that the save store writes.
public partial class CollectObj
{
    private void ReadGear(SavedFields saved)
    {
        local_key = saved[2];
        isLock = saved.Flag(3);
        hasStoneLocalKey = saved.Link(4);
        isInStoreRoom = saved.Flag(5);
        ReadAffixes(saved, 6);
        hasStoneLocalKey_2 = saved.Link(11);
        if (baseData.rarity == 6) orange_bad_rate = saved.Float(14);
        if (baseData.rarity == 7) red_bad_rate = saved.Float(14);
        saved.ReadList(15, hasRockLocalKey);
        saved.ReadList(16, rockEpicIdArr);
        eq_make_step = saved.Int(17);
        eq_group_type = saved.Int(18);
        hasEquipBase = ClacUtil.ClacTrueEquipBaseData(baseData.link_key, HasOrangeSpread);
    }

    private void ReadPet(SavedFields saved)
    {
        local_key = saved[2];
        isLock = saved.Flag(3);
        hasStoneLocalKey = saved.Link(4);
        ReadAffixes(saved, 6);
        AddPetSkills(saved[11].Split('#'));
        hasStoneLocalKey_2 = saved.Link(12);
        petChangeType = saved.Int(13);
        isPetShow = saved.Flag(14);
        saved.ReadList(15, hasRockLocalKey);
        saved.ReadList(16, rockEpicIdArr);
        pet_star = saved.Int(17);
    }

    private void ReadStone(SavedFields saved)
    {
        local_key = saved[2];
        myStoneBase = Record<GDEStoneRootData>(saved[3]).DeepClone();
        myStoneHasByUseCount = saved.Int(4);
        isInStoreRoom = saved.Flag(5);
        stone_break_lv = saved.Int(6);
        if (baseData.rarity == 8) saved.ReadList(7, myStoneEpicIdArr);
    }

    private void ReadBodyTool(SavedFields saved)
    {
        local_key = saved[2];
        myBodyToolBase = Record<GDEBodyToolRootData>($"{baseData.link_key}_{saved[3]}");
        isInStoreRoom = saved.Flag(4);
        myBodyToolExp = saved.Int(5);
        ReadAffixes(saved, 6);
        isLock = saved.Flag(11);
        body_tool_step = saved.Int(12);
    }

    private void ReadKit(SavedFields saved)
    {
        local_key = saved[2];
        myKitBase = Record<GDEBodyToolRootData>($"{baseData.link_key}_{saved[3]}");
        myKitExp = saved.Int(4);
        ReadAffixes(saved, 6);
        isLock = saved.Flag(11);
        kit_step = saved.Int(12);
    }

    private void ReadGem(SavedFields saved)
    {
        local_key = saved[2];
        myRockHasByUseCount = saved.Int(4);
    }

    private void ReadCore(SavedFields saved)
    {
        local_key = saved[2];
        myCoreBase = Record<GDECoreRootData>(saved[3]).DeepClone();
        myCoreHasByUse = saved.Flag(4);
        hasCoreBase1 = ReadAbsorbedCore(saved, 5);
        hasCoreBase2 = ReadAbsorbedCore(saved, 6);
        hasCoreBase3 = ReadAbsorbedCore(saved, 7);
        hasCoreBase4 = ReadAbsorbedCore(saved, 8);
        core_break_lv = saved.Int(10);
        if (baseData.rarity != 8) return;
        if (saved.Has(9)) saved.ReadList(9, myCoreBreakEpicIdArr);
        else genCoreBreakEpic();
    }

    private GDECoreRootData? ReadAbsorbedCore(SavedFields saved, int position) =>
        saved.Has(position) ? Record<GDECoreRootData>(saved[position]).DeepClone() : null;

    private void ReadMechPart(SavedFields saved)
    {
        local_key = saved[2];
        myJiJiaHasByUse = saved.Flag(3);
        hasJiJiaBase1 = ReadAddOn(saved, 4);
        hasJiJiaBase2 = ReadAddOn(saved, 5);
        hasJiJiaBase3 = ReadAddOn(saved, 6);
        if (baseData.rarity == 6) orange_bad_rate = saved.Float(7);
        hasStoneLocalKey = saved.Link(8);
        saved.ReadList(9, hasRockLocalKey);
        saved.ReadList(10, rockEpicIdArr);
        ji_jia_level = saved.Int(11);
        myJiJiaExp = saved.Int(12);
        ji_jia_step = saved.Int(13);
        isLock = saved.Flag(14);
        hasStoneLocalKey_2 = saved.Link(15);
        hasEquipBase = ClacUtil.ClacTrueEquipBaseData(baseData.link_key, HasOrangeSpread);
        myJiJiaExpBase = Record<GDEBodyToolRootData>($"ji_jia_{ji_jia_level}").DeepClone();
    }

    private GDEJiJiaRootData? ReadAddOn(SavedFields saved, int position) =>
        saved.Has(position) ? Record<GDEJiJiaRootData>(saved[position]).DeepClone() : null;

    private void ReadWing(SavedFields saved)
    {
        local_key = saved[2];
        myWingHasByUse = saved.Flag(3);
        hasStoneLocalKey = saved.Link(4);
        saved.ReadList(5, hasRockLocalKey);
        saved.ReadList(6, rockEpicIdArr);
        isLock = saved.Flag(7);
        wing_level = saved.Int(8);
        myWingExp = saved.Int(9);
        wing_step = saved.Int(10);
        hasStoneLocalKey_2 = saved.Link(11);
        myWingExpBase = Record<GDEBodyToolRootData>($"ji_jia_{wing_level}").DeepClone();
    }

    /// <summary>Three ordinary affixes, then two super ones.</summary>
    private void ReadAffixes(SavedFields saved, int from)
    {
        baseData.epic1 = saved[from];
        baseData.epic2 = saved[from + 1];
        baseData.epic3 = saved[from + 2];
        baseData.s_epic1 = saved[from + 3];
        baseData.s_epic2 = saved[from + 4];
    }
}
