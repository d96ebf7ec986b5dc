using System.Text.Json.Serialization;

namespace EmberWilds;

/// <summary>An item that somebody owns: a stack, a piece of gear, a pet, an accessory, a gem, a core and so on.</summary>
public partial class CollectObj
{
    /// <summary>The item's own copy of its record. Rolled affixes and the texts to show are written into it.</summary>
    public GDEItemRootData baseData;

    /// <inheritdoc cref="baseData"/>
    [JsonIgnore]
    public ref GDEItemRootData Record => ref baseData;

    /// <summary>The key of the item's record, such as "other2".</summary>
    [ItemKey]
    public string data_key = "";

    /// <inheritdoc cref="data_key"/>
    [JsonIgnore]
    [ItemKey]
    public ref string Key => ref data_key;

    /// <summary>The key that only this item has in the save; "" for plain stacks.</summary>
    public string local_key = "";

    /// <inheritdoc cref="local_key"/>
    [JsonIgnore]
    public ref string OwnKey => ref local_key;

    public int count = 1;

    /// <summary>The item's text as it was last saved or loaded.</summary>
    public string save_str = "";

    /// <inheritdoc cref="save_str"/>
    [JsonIgnore]
    public ref string SavedText => ref save_str;

    public int curHp,
        curAtk,
        curDef;

    [JsonIgnore]
    public ref int Attack => ref curAtk;

    [JsonIgnore]
    public ref int Health => ref curHp;

    [JsonIgnore]
    public ref int Defence => ref curDef;

    public int initHp,
        initAtk,
        initDef;

    /// <summary>
    /// Attack without any bonus.
    /// For a worn pet this includes what its level adds.
    /// For a mech part or a wing it doesn't.
    /// </summary>
    [JsonIgnore]
    public ref int BareAttack => ref initAtk;

    /// <summary>As <see cref="BareAttack"/>.</summary>
    [JsonIgnore]
    public ref int BareHealth => ref initHp;

    /// <summary>As <see cref="BareAttack"/>.</summary>
    [JsonIgnore]
    public ref int BareDefence => ref initDef;

    /// <summary>Fighters add these to the item's health, attack and defence. They are 0 unless a script changes them.</summary>
    public int otherHp,
        otherAtk,
        otherDef;

    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;

    [JsonIgnore]
    public ref float HitRate => ref curMingzhongRate;

    [JsonIgnore]
    public ref float DodgeRate => ref curShanbiRate;

    [JsonIgnore]
    public ref float CriticalRate => ref curCrticalRate;

    [JsonIgnore]
    public ref float CriticalDamageRate => ref curCrticalDamageRate;

    public float initMingzhongRate,
        initCrticalRate,
        initCrticalDamageRate,
        initShanbiRate;

    [JsonIgnore]
    public ref float BareCriticalRate => ref initCrticalRate;

    [JsonIgnore]
    public ref float BareHitRate => ref initMingzhongRate;

    [JsonIgnore]
    public ref float BareCriticalDamageRate => ref initCrticalDamageRate;

    [JsonIgnore]
    public ref float BareDodgeRate => ref initShanbiRate;

    public GDEBuffRootData? hasBuffBase;

    // The records for the item's kind. A record that the item changes is a copy
    public GDEEquipRootData? hasEquipBase;

    /// <summary>Null for an item that can't be worn.</summary>
    [JsonIgnore]
    public ref GDEEquipRootData? EquipRecord => ref hasEquipBase;

    public GDEEquipEpicRootData? hasEpicBase1,
        hasEpicBase2,
        hasEpicBase3,
        hasSuperEpicBase1,
        hasSuperEpicBase2;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix1 => ref hasEpicBase1;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix2 => ref hasEpicBase2;

    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix3 => ref hasEpicBase3;

    /// <summary>A super affix of the item, which takes effect on some hits; null = none.</summary>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix1 => ref hasSuperEpicBase1;

    /// <inheritdoc cref="SuperAffix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix2 => ref hasSuperEpicBase2;

    public GDEStoneRootData? myStoneBase;

    [JsonIgnore]
    public ref GDEStoneRootData? StoneRecord => ref myStoneBase;

    public GDECoreRootData? myCoreBase,
        hasCoreBase1,
        hasCoreBase2,
        hasCoreBase3,
        hasCoreBase4;

    [JsonIgnore]
    public ref GDECoreRootData? CoreRecord => ref myCoreBase;

    /// <summary>Another core whose effect this core also has; null = none.</summary>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore1 => ref hasCoreBase1;

    /// <inheritdoc cref="AbsorbedCore1"/>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore2 => ref hasCoreBase2;

    /// <inheritdoc cref="AbsorbedCore1"/>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore3 => ref hasCoreBase3;

    /// <inheritdoc cref="AbsorbedCore1"/>
    [JsonIgnore]
    public ref GDECoreRootData? AbsorbedCore4 => ref hasCoreBase4;

    public GDEJiJiaRootData? hasJiJiaBase1,
        hasJiJiaBase2,
        hasJiJiaBase3;

    /// <summary>An additional effect of a mech part; null = none.</summary>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn1 => ref hasJiJiaBase1;

    /// <inheritdoc cref="AddOn1"/>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn2 => ref hasJiJiaBase2;

    /// <inheritdoc cref="AddOn1"/>
    [JsonIgnore]
    public ref GDEJiJiaRootData? AddOn3 => ref hasJiJiaBase3;

    public GDEBodyToolRootData? myBodyToolBase,
        myKitBase,
        myJiJiaExpBase,
        myWingExpBase;

    [JsonIgnore]
    public ref GDEBodyToolRootData? BodyToolRecord => ref myBodyToolBase;

    [JsonIgnore]
    public ref GDEBodyToolRootData? KitRecord => ref myKitBase;

    [JsonIgnore]
    public ref GDEBodyToolRootData? MechPartLevelRecord => ref myJiJiaExpBase;

    [JsonIgnore]
    public ref GDEBodyToolRootData? WingLevelRecord => ref myWingExpBase;

    public List<GDEPetSkillRootData> hasPetSkillList = [];

    [JsonIgnore]
    public ref List<GDEPetSkillRootData> PetSkills => ref hasPetSkillList;

    public bool myBodyToolHasByUse,
        myKitHasByUse,
        myCoreHasByUse,
        myJiJiaHasByUse,
        myWingHasByUse;

    [JsonIgnore]
    public ref bool IsInMech => ref myJiJiaHasByUse;

    [JsonIgnore]
    public ref bool IsBodyToolFitted => ref myBodyToolHasByUse;

    [JsonIgnore]
    public ref bool IsKitFitted => ref myKitHasByUse;

    [JsonIgnore]
    public ref bool IsCoreFitted => ref myCoreHasByUse;

    [JsonIgnore]
    public ref bool IsWingFitted => ref myWingHasByUse;

    /// <summary>
    /// An orange piece has this share of its full values; 0 = all of them. Until the piece is identified, the number
    /// is negative: -0.3 for a share of 0.3, -2 for the full values, and -1 if the share isn't rolled yet.
    /// </summary>
    public float orange_bad_rate;

    /// <inheritdoc cref="orange_bad_rate"/>
    [JsonIgnore]
    public ref float OrangeQuality => ref orange_bad_rate;

    /// <summary>A red piece has this share of its full values; 0 = all of them.</summary>
    public float red_bad_rate;

    /// <inheritdoc cref="red_bad_rate"/>
    [JsonIgnore]
    public ref float RedQuality => ref red_bad_rate;

    public bool isPetShow;

    [JsonIgnore]
    public ref bool IsPetOnShow => ref isPetShow;

    /// <summary>The look of the pet: a <see cref="PetForm"/>.</summary>
    public int petChangeType;

    /// <inheritdoc cref="petChangeType"/>
    [JsonIgnore]
    public ref int FormOfPet => ref petChangeType;

    public bool isInStoreRoom,
        isLock;

    /// <summary>A locked item isn't dismantled or used up for another.</summary>
    [JsonIgnore]
    public ref bool IsLocked => ref isLock;

    /// <summary>For a pet: whether it is in one of the four slots, even if it isn't on the map.</summary>
    public bool is_equip_ing;

    /// <inheritdoc cref="is_equip_ing"/>
    [JsonIgnore]
    public ref bool IsWorn => ref is_equip_ing;

    public bool is_eq_by_player;

    [JsonIgnore]
    public ref bool IsWornByPlayer => ref is_eq_by_player;

    public int use_in_season_no;

    [JsonIgnore]
    public ref int SeasonOfToken => ref use_in_season_no;

    /// <summary>The level in the name of an <see cref="ItemKind.LevelledBooster"/>, as in "60级攻击加强器".</summary>
    public int use_in_level_for_gem;

    /// <inheritdoc cref="use_in_level_for_gem"/>
    [JsonIgnore]
    public ref int LevelOfBooster => ref use_in_level_for_gem;

    public SceneObject? myPb;

    [JsonIgnore]
    public ref SceneObject? Cell => ref myPb;

    /// <param name="savedFields">The fields of a saved record; null makes a new item.</param>
    public CollectObj(
        [ItemKey] string key,
        int count,
        string[]? savedFields = null,
        bool withoutAffixes = false
    )
    {
        Record = ClacUtil.CopyOfItemRecord(key);
        Key = Record.true_key != Noted.None ? Record.true_key : key;
        this.count = count;
        NameAdvertTicket();
        // A record with only the key and the count makes a new piece
        var saved = new SavedRecord(key, savedFields ?? []);
        switch (Record.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment:
                if (saved.Count > 3)
                    ReadGear(saved);
                else
                    MakeGear(withoutAffixes);
                if (GearSet != 0)
                    GearSetRecord = GdeRootUtil.getRootData<GDEEqGroupRootData>("eq_group_" + GearSet);
                break;
            case ItemKind.Pet:
                if (savedFields != null)
                    ReadPet(saved);
                else
                    MakePet();
                EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: false);
                break;
            case ItemKind.Stone:
                if (saved.Count > 2)
                    ReadStone(saved);
                else
                    MakeStone();
                RewriteTexts();
                updateStoneEpic();
                break;
            case ItemKind.SeasonToken:
                SeasonOfToken = saved.Count > 2 ? saved.Int(2) : SeasonOfNewToken();
                break;
            case ItemKind.BodyTool:
                if (saved.Count > 2)
                    ReadBodyTool(saved);
                else
                    MakeBodyTool(withoutAffixes);
                updateTrueBodyToolBaseVal();
                break;
            case ItemKind.LevelledBooster:
                LevelOfBooster = saved.Count > 2 ? saved.Int(2) : LevelOfNewBooster();
                break;
            case ItemKind.Kit:
                if (saved.Count > 2)
                    ReadKit(saved);
                else
                    MakeKit(withoutAffixes);
                updateTrueKitBaseVal();
                break;
            case ItemKind.Gem:
                if (saved.Count > 2)
                    ReadGem(saved);
                else
                    OwnKey = Util.genItemLocalKey();
                RewriteTexts();
                break;
            case ItemKind.Core:
                if (saved.Count > 2)
                    ReadCore(saved);
                else
                    MakeCore();
                RewriteTexts();
                updateCoreBreakEpic();
                break;
            case ItemKind.MechPart:
                if (saved.Count > 2)
                    ReadMechPart(saved);
                else
                    MakeMechPart(withoutAffixes);
                RewriteTexts();
                break;
            case ItemKind.Wing:
                if (saved.Count > 2)
                    ReadWing(saved);
                else
                    MakeWing();
                EquipRecord = ClacUtil.ClacTrueEquipBaseData(Record.link_key, keepsRatesOfTable: false);
                break;
        }
        FindAffixRecords();
        if (EquipRecord != null)
            Recompute();
    }

    private void NameAdvertTicket()
    {
        const string channelWithTickets = ShopChannel.Huawei;
        const int advert = 9051,
            ticket = 90512;
        if (Registry.ChannelNumber != channelWithTickets || Record.imgId != advert)
            return;
        (Record.name, Record.desc, Record.imgId) = (Consts.AdvertTicketName, Consts.ad_up_item_desc, ticket);
    }

    private T RecordOf<T>(string key)
        where T : IGDEData =>
        GdeRootUtil.getRootData<T>(key)
        ?? throw new KeyNotFoundException($"{Key} {OwnKey}: no {typeof(T).Name} {key}");
}
