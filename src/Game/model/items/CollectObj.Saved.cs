/*
 * Restores an item from the numbered fields of its saved record. The constructor picks one reader
 * by the item's type, and afterwards finds the affix records and computes texts and values from
 * what the reader has set. Positions 0 and 1 are the key and the count, and position 2 is the
 * item's own key; from 3 on, the meaning of a position depends on the kind. A position may
 * therefore be changed only together with the code that writes the save.
 */
namespace EmberWilds;

// The fields have the order in which the save writes them
public partial class CollectObj
{
    /// <summary>Slots and sockets name the item by this key, so an item without one gets a new one.</summary>
    private static string LocalKey(SavedRecord saved) => saved.Has(2) ? saved.Text(2) : Util.genItemLocalKey();

    /// <summary>
    /// The constructor comes here only with more than three fields; a shorter record makes a new
    /// piece instead.
    /// </summary>
    private void ReadGear(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        IsLocked = saved.Flag(3);
        FirstStoneOwnKey = saved.KeyOrEmpty(4);
        isInStoreRoom = saved.Flag(5);
        ReadAffixes(saved);
        SecondStoneOwnKey = saved.KeyOrEmpty(11);
        if (Record.rarity == Rarity.Orange)
            OrangeQuality = saved.Float(14); // the share of its full values that the piece has; 0 = all of them
        // Orange and red share position 14, and the rarity tells which quality the number is.
        if (Record.rarity == Rarity.Red)
            RedQuality = saved.Float(14);
        saved.ReadList(15, GemKeys);
        saved.ReadList(16, GemAffixVariants);
        TimesRebuilt = saved.Int(17);
        GearSet = saved.Int(18);
        // This has to come after OrangeQuality is read, since IsImperfectOrange looks at it: 0.4
        // gives true, while 0 and -2 give false.
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: IsImperfectOrange);
    }

    private void ReadPet(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        IsLocked = saved.Flag(3);
        FirstStoneOwnKey = saved.KeyOrEmpty(4);
        ReadAffixes(saved);
        // Position 11 holds the pet's skills in one text, parted by #. That moves the second
        // accessory to 12, whereas gear has it at 11.
        AddPetSkills(saved.Key(11).Split('#'));
        SecondStoneOwnKey = saved.KeyOrEmpty(12);
        FormOfPet = saved.Int(13);
        IsPetOnShow = saved.Flag(14);
        saved.ReadList(15, GemKeys);
        saved.ReadList(16, GemAffixVariants);
        PetStars = saved.Int(17);
    }

    private void ReadStone(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        // The item needs a copy of its own, because WriteStone puts the finished texts into it.
        StoneRecord = RecordOf<GDEStoneRootData>(saved.Key(3)).DeepClone();
        StoneCountInSockets = saved.Int(4);
        isInStoreRoom = saved.Flag(5);
        // The stars must be known before the constructor calls RewriteTexts, which raises the
        // shown numbers by them.
        StarsOfAccessory = saved.Int(6);
        if (Record.rarity == Rarity.Pink)
            saved.ReadList(7, StoneAffixVariants);
    }

    private void ReadBodyTool(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        // The key joins link_key and position 3 with an underscore. RecordOf throws if there is no
        // such record, so a wrong key stops the loading here.
        BodyToolRecord = RecordOf<GDEBodyToolRootData>($"{Record.link_key}_{saved.Key(3)}");
        isInStoreRoom = saved.Flag(4);
        BodyToolExperience = saved.Int(5);
        ReadAffixes(saved);
        IsLocked = saved.Flag(11);
        body_tool_step = saved.Int(12);
    }

    private void ReadKit(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        KitRecord = RecordOf<GDEBodyToolRootData>($"{Record.link_key}_{saved.Key(3)}");
        // A kit has its experience at 4, where a body tool has the storeroom flag. From the
        // affixes on, both use the same positions.
        KitExperience = saved.Int(4);
        ReadAffixes(saved);
        IsLocked = saved.Flag(11);
        kit_step = saved.Int(12);
    }

    private void ReadGem(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        GemCountInSockets = saved.Int(4);
    }

    private void ReadCore(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        CoreRecord = RecordOf<GDECoreRootData>(saved.Key(3)).DeepClone();
        IsCoreFitted = saved.Flag(4);
        AbsorbedCore1 = ReadAbsorbedCore(saved, 5);
        AbsorbedCore2 = ReadAbsorbedCore(saved, 6);
        AbsorbedCore3 = ReadAbsorbedCore(saved, 7);
        AbsorbedCore4 = ReadAbsorbedCore(saved, 8);
        // Position 10 is read before 9 because cores of any rarity have stars, while the method
        // ends early for those that aren't pink.
        StarsOfCore = saved.Int(10);
        if (Record.rarity != Rarity.Pink)
            return;
        // A pink core whose record lacks the effects draws them now, so it doesn't stay without
        // them.
        if (saved.Has(9))
            saved.ReadList(9, CoreAffixKinds);
        else
            genCoreBreakEpic();
    }

    /// <summary>
    /// An empty position means that nothing is absorbed there and gives null. Otherwise the result
    /// is a copy, as WriteAbsorbedCores changes its text.
    /// </summary>
    private GDECoreRootData? ReadAbsorbedCore(SavedRecord saved, int position) =>
        saved.Has(position) ? RecordOf<GDECoreRootData>(saved.Key(position)).DeepClone() : null;

    private void ReadMechPart(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        IsInMech = saved.Flag(3);
        AddOn1 = ReadAddOn(saved, 4);
        AddOn2 = ReadAddOn(saved, 5);
        AddOn3 = ReadAddOn(saved, 6);
        if (Record.rarity == Rarity.Orange)
            OrangeQuality = saved.Float(7);
        FirstStoneOwnKey = saved.KeyOrEmpty(8);
        saved.ReadList(9, GemKeys);
        saved.ReadList(10, GemAffixVariants);
        MechPartLevel = saved.Int(11);
        MechPartExperience = saved.Int(12);
        MechPartStep = saved.Int(13);
        IsLocked = saved.Flag(14);
        SecondStoneOwnKey = saved.KeyOrEmpty(15);
        // Both records depend on fields read above: this one on OrangeQuality, the next one on
        // MechPartLevel.
        EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: IsImperfectOrange);
        MechPartLevelRecord = RecordOfMechLevel(MechPartLevel).DeepClone();
    }

    private GDEJiJiaRootData? ReadAddOn(SavedRecord saved, int position) =>
        saved.Has(position) ? RecordOf<GDEJiJiaRootData>(saved.Key(position)).DeepClone() : null;

    private void ReadWing(SavedRecord saved)
    {
        OwnKey = LocalKey(saved);
        IsWingFitted = saved.Flag(3);
        FirstStoneOwnKey = saved.KeyOrEmpty(4);
        saved.ReadList(5, GemKeys);
        saved.ReadList(6, GemAffixVariants);
        IsLocked = saved.Flag(7);
        wing_level = saved.Int(8);
        WingExperience = saved.Int(9);
        wing_step = saved.Int(10);
        SecondStoneOwnKey = saved.KeyOrEmpty(11);
        // The wing's level is the key to this record, so it must be read first. Wings take their
        // level records from the same lookup as mech parts.
        WingLevelRecord = RecordOfMechLevel(wing_level).DeepClone();
    }

    /// <summary>
    /// Gear, pets, body tools and kits all keep their affixes at positions 6 to 10, three ordinary
    /// and then two super ones. Only keys are set here; FindAffixRecords turns them into records at
    /// the end of the constructor.
    /// </summary>
    private void ReadAffixes(SavedRecord saved)
    {
        const int from = 6;
        Record.epic1 = saved.Key(from);
        Record.epic2 = saved.Key(from + 1);
        Record.epic3 = saved.Key(from + 2);
        Record.s_epic1 = saved.Key(from + 3);
        Record.s_epic2 = saved.Key(from + 4);
    }
}
