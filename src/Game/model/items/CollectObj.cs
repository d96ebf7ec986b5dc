using System.Text.Json.Serialization;

namespace EmberWilds;

/// <summary>One owned thing: a stack, a piece of gear, a pet, a stone, a gem, a core … or an offer that is shown as an item.</summary>
public partial class CollectObj
{
    /// <summary>The item's own copy of its record; rolled affixes and shown texts are written into it.</summary>
    public GDEItemRootData baseData;

    /// <summary>Its own copy of its row in the table of items: affixes that were rolled, and shown texts, are written into it.</summary>
    [JsonIgnore]
    public ref GDEItemRootData Record => ref baseData;

    /// <summary>The key of its record, such as "other2".</summary>
    [ItemKey]
    public string data_key = "";

    /// <summary>That of its row in the table of items, such as "other2".</summary>
    [JsonIgnore]
    [ItemKey]
    public ref string Key => ref data_key;

    /// <summary>The item's key for the whole save; "" for plain stacks.</summary>
    public string local_key = "";

    /// <summary>No other thing of this save has it; "" for plain stacks.</summary>
    [JsonIgnore]
    public ref string OwnKey => ref local_key;

    public int count = 1;

    /// <summary>The text of its last save or load.</summary>
    public string save_str = "";

    /// <summary>That of its last save or load.</summary>
    [JsonIgnore]
    public ref string SavedText => ref save_str;

    /// <summary>Values after every bonus.</summary>
    public int curHp,
        curAtk,
        curDef;

    /// <inheritdoc cref="curAtk"/>
    [JsonIgnore]
    public ref int Attack => ref curAtk;

    /// <inheritdoc cref="curHp"/>
    [JsonIgnore]
    public ref int Health => ref curHp;

    /// <inheritdoc cref="curDef"/>
    [JsonIgnore]
    public ref int Defence => ref curDef;

    /// <summary>Values before any bonus.</summary>
    public int initHp,
        initAtk,
        initDef;

    /// <summary>Without any bonus, as the other bare values. A worn pet's has grown with its level already; what a mech part or a wing gains by its level comes on top.</summary>
    [JsonIgnore]
    public ref int BareAttack => ref initAtk;

    /// <inheritdoc cref="initHp"/>
    [JsonIgnore]
    public ref int BareHealth => ref initHp;

    /// <inheritdoc cref="initDef"/>
    [JsonIgnore]
    public ref int BareDefence => ref initDef;

    /// <summary>For scripts: what the fighters' sums add to the values above. The game itself leaves them at 0.</summary>
    public int otherHp,
        otherAtk,
        otherDef;

    /// <summary>Rates after every bonus.</summary>
    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;

    /// <inheritdoc cref="curMingzhongRate"/>
    [JsonIgnore]
    public ref float HitRate => ref curMingzhongRate;

    /// <inheritdoc cref="curShanbiRate"/>
    [JsonIgnore]
    public ref float DodgeRate => ref curShanbiRate;

    /// <inheritdoc cref="curCrticalRate"/>
    [JsonIgnore]
    public ref float CriticalRate => ref curCrticalRate;

    /// <inheritdoc cref="curCrticalDamageRate"/>
    [JsonIgnore]
    public ref float CriticalDamageRate => ref curCrticalDamageRate;

    /// <summary>Rates before any bonus.</summary>
    public float initMingzhongRate,
        initCrticalRate,
        initCrticalDamageRate,
        initShanbiRate;

    /// <inheritdoc cref="initCrticalRate"/>
    [JsonIgnore]
    public ref float BareCriticalRate => ref initCrticalRate;

    /// <inheritdoc cref="initMingzhongRate"/>
    [JsonIgnore]
    public ref float BareHitRate => ref initMingzhongRate;

    /// <inheritdoc cref="initCrticalDamageRate"/>
    [JsonIgnore]
    public ref float BareCriticalDamageRate => ref initCrticalDamageRate;

    /// <inheritdoc cref="initShanbiRate"/>
    [JsonIgnore]
    public ref float BareDodgeRate => ref initShanbiRate;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public GDEBuffRootData? hasBuffBase;

    // Records of the kind; those that the item rewrites are copies
    public GDEEquipRootData? hasEquipBase;

    /// <summary>Its values and where it is worn; null for a thing that nobody wears.</summary>
    [JsonIgnore]
    public ref GDEEquipRootData? EquipRecord => ref hasEquipBase;

    public GDEEquipEpicRootData? hasEpicBase1,
        hasEpicBase2,
        hasEpicBase3,
        hasSuperEpicBase1,
        hasSuperEpicBase2;

    /// <summary>One of its ordinary affixes; null = none.</summary>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix1 => ref hasEpicBase1;

    /// <inheritdoc cref="Affix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix2 => ref hasEpicBase2;

    /// <inheritdoc cref="Affix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? Affix3 => ref hasEpicBase3;

    /// <summary>An affix that fires on a hit now and then; null = none.</summary>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix1 => ref hasSuperEpicBase1;

    /// <inheritdoc cref="SuperAffix1"/>
    [JsonIgnore]
    public ref GDEEquipEpicRootData? SuperAffix2 => ref hasSuperEpicBase2;

    public GDEStoneRootData? myStoneBase;

    /// <summary>What it does as an accessory; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEStoneRootData? StoneRecord => ref myStoneBase;

    public GDECoreRootData? myCoreBase,
        hasCoreBase1,
        hasCoreBase2,
        hasCoreBase3,
        hasCoreBase4;

    /// <summary>What it does as a core; null for anything else.</summary>
    [JsonIgnore]
    public ref GDECoreRootData? CoreRecord => ref myCoreBase;

    /// <summary>Another core whose effect this also has; null = none.</summary>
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

    /// <summary>Something more that a mech part does; null = none.</summary>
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

    /// <summary>What a device does at its level; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? BodyToolRecord => ref myBodyToolBase;

    /// <summary>What a kit does at its level; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? KitRecord => ref myKitBase;

    /// <summary>What the level of a part of the mech asks for; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? MechPartLevelRecord => ref myJiJiaExpBase;

    /// <summary>What a wing's level asks for; null for anything else.</summary>
    [JsonIgnore]
    public ref GDEBodyToolRootData? WingLevelRecord => ref myWingExpBase;

    public List<GDEPetSkillRootData> hasPetSkillList = [];

    [JsonIgnore]
    public ref List<GDEPetSkillRootData> PetSkills => ref hasPetSkillList;

    /// <summary>Fitted in its collection.</summary>
    public bool myBodyToolHasByUse,
        myKitHasByUse,
        myCoreHasByUse,
        myJiJiaHasByUse,
        myWingHasByUse;

    /// <inheritdoc cref="myJiJiaHasByUse"/>
    [JsonIgnore]
    public ref bool IsInMech => ref myJiJiaHasByUse;

    /// <inheritdoc cref="myBodyToolHasByUse"/>
    [JsonIgnore]
    public ref bool IsBodyToolFitted => ref myBodyToolHasByUse;

    /// <inheritdoc cref="myKitHasByUse"/>
    [JsonIgnore]
    public ref bool IsKitFitted => ref myKitHasByUse;

    /// <inheritdoc cref="myCoreHasByUse"/>
    [JsonIgnore]
    public ref bool IsCoreFitted => ref myCoreHasByUse;

    /// <inheritdoc cref="myWingHasByUse"/>
    [JsonIgnore]
    public ref bool IsWingFitted => ref myWingHasByUse;

    /// <summary>The share of its full values that an orange piece has; 0 = all of them. Below 0 until the player is told of it: -1 = not rolled yet, -2 = of full quality.</summary>
    public float orange_bad_rate;

    /// <summary>The share of its full values that an orange piece has; 0 = all of them, and below 0 until the player is told of it.</summary>
    [JsonIgnore]
    public ref float OrangeQuality => ref orange_bad_rate;

    /// <summary>The share of its full values that a red piece has; 0 = all of them. Below 0 until the player is told of it: -1 = not rolled yet, -2 = of full quality.</summary>
    public float red_bad_rate;

    /// <summary>The share of its full values that a red piece has; 0 = all of them.</summary>
    [JsonIgnore]
    public ref float RedQuality => ref red_bad_rate;

    /// <summary>Visitors of the shelter see it.</summary>
    public bool isPetShow;

    /// <summary>Visitors of the shelter see it.</summary>
    [JsonIgnore]
    public ref bool IsPetOnShow => ref isPetShow;

    /// <summary>A <see cref="PetForm"/>.</summary>
    public int petChangeType;

    /// <summary>A <see cref="PetForm"/>.</summary>
    [JsonIgnore]
    public ref int FormOfPet => ref petChangeType;

    public bool isInStoreRoom,
        isLock;

    /// <summary>He keeps it: it isn't dismantled or used up for another.</summary>
    [JsonIgnore]
    public ref bool IsLocked => ref isLock;

    /// <summary>Worn; a pet: in one of the four slots, also as a helper.</summary>
    public bool is_equip_ing;

    /// <summary>For a pet: it is in one of the four slots, also when it only helps there.</summary>
    [JsonIgnore]
    public ref bool IsWorn => ref is_equip_ing;

    /// <summary>By the player rather than a follower.</summary>
    public bool is_eq_by_player;

    /// <summary>By him rather than by a follower.</summary>
    [JsonIgnore]
    public ref bool IsWornByPlayer => ref is_eq_by_player;

    /// <summary>The season a token is valid in.</summary>
    public int use_in_season_no;

    /// <summary>The one in which it is worth something.</summary>
    [JsonIgnore]
    public ref int SeasonOfToken => ref use_in_season_no;

    /// <summary>The level in the name of a <see cref="ItemKind.LevelledBooster"/>, as in "60级攻击加强器"; nothing else depends on it.</summary>
    public int use_in_level_for_gem;

    /// <summary>The level in the name of a <see cref="ItemKind.LevelledBooster"/>, as in "60级攻击加强器"; nothing else depends on it.</summary>
    [JsonIgnore]
    public ref int LevelOfBooster => ref use_in_level_for_gem;

    /// <summary>The cell that shows the item now.</summary>
    public SceneObject? myPb;

    /// <summary>Shows the item now, in the bag or in another window.</summary>
    [JsonIgnore]
    public ref SceneObject? Cell => ref myPb;

    /// <param name="savedFields">The fields of a saved record; null makes a new item.</param>
    /// <param name="withoutAffixes">A new item gets no affixes and no add-ons.</param>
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
        // A record that holds no more than key and count, or with gear its own key, too, makes a new piece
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

    /// <summary>One channel sells tickets that shorten adverts.</summary>
    private void NameAdvertTicket()
    {
        const string channelWithTickets = ShopChannel.Huawei;
        const int advert = 9051,
            ticket = 90512;
        if (Registry.ChannelNumber != channelWithTickets || Record.imgId != advert)
            return;
        (Record.name, Record.desc, Record.imgId) = (Consts.AdvertTicketName, Consts.ad_up_item_desc, ticket);
    }

    /// <summary>A master record that the item can't do without.</summary>
    private T RecordOf<T>(string key)
        where T : IGDEData =>
        GdeRootUtil.getRootData<T>(key)
        ?? throw new KeyNotFoundException($"{Key} {OwnKey}: no {typeof(T).Name} {key}");
}
