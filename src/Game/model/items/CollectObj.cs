namespace EmberWilds;

/// <summary>One owned thing: a stack, a piece of gear, a pet, a stone, a gem, a core … or an offer that is shown as an item.</summary>
public partial class CollectObj
{
    /// <summary>The item's own copy of its record; rolled affixes and shown texts are written into it.</summary>
    public GDEItemRootData baseData;

    /// <summary>The key of its record, such as "other2".</summary>
    [ItemKey]
    public string data_key = "";

    /// <summary>The item's key for the whole save; "" for plain stacks.</summary>
    public string local_key = "";
    public int count = 1;

    /// <summary>The text of its last save or load.</summary>
    public string save_str = "";

    /// <summary>Values after every bonus.</summary>
    public int curHp,
        curAtk,
        curDef;

    /// <summary>Values before any bonus.</summary>
    public int initHp,
        initAtk,
        initDef;

    /// <summary>For scripts: what the fighters' sums add to the values above. The game itself leaves them at 0.</summary>
    public int otherHp,
        otherAtk,
        otherDef;

    /// <summary>Rates after every bonus.</summary>
    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;

    /// <summary>Rates before any bonus.</summary>
    public float initMingzhongRate,
        initCrticalRate,
        initCrticalDamageRate,
        initShanbiRate;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public GDEBuffRootData? hasBuffBase;

    // Records of the kind; those that the item rewrites are copies
    public GDEEquipRootData? hasEquipBase;
    public GDEEquipEpicRootData? hasEpicBase1,
        hasEpicBase2,
        hasEpicBase3,
        hasSuperEpicBase1,
        hasSuperEpicBase2;
    public GDEStoneRootData? myStoneBase;
    public GDECoreRootData? myCoreBase,
        hasCoreBase1,
        hasCoreBase2,
        hasCoreBase3,
        hasCoreBase4;
    public GDEJiJiaRootData? hasJiJiaBase1,
        hasJiJiaBase2,
        hasJiJiaBase3;
    public GDEBodyToolRootData? myBodyToolBase,
        myKitBase,
        myJiJiaExpBase,
        myWingExpBase;
    public List<GDEPetSkillRootData> hasPetSkillList = [];

    /// <summary>Fitted in its collection.</summary>
    public bool myBodyToolHasByUse,
        myKitHasByUse,
        myCoreHasByUse,
        myJiJiaHasByUse,
        myWingHasByUse;

    /// <summary>The share of its full values that an orange piece has; 0 = all of them. Below 0 until the player is told of it: -1 = not rolled yet, -2 = of full quality.</summary>
    public float orange_bad_rate;

    /// <summary>The share of its full values that a red piece has; 0 = all of them. Below 0 until the player is told of it: -1 = not rolled yet, -2 = of full quality.</summary>
    public float red_bad_rate;

    /// <summary>Visitors of the shelter see it.</summary>
    public bool isPetShow;

    /// <summary>A <see cref="PetForm"/>.</summary>
    public int petChangeType;
    public bool isInStoreRoom,
        isLock;

    /// <summary>Worn; a pet: in one of the four slots, also as a helper.</summary>
    public bool is_equip_ing;

    /// <summary>By the player rather than a follower.</summary>
    public bool is_eq_by_player;

    /// <summary>The season a token is valid in.</summary>
    public int use_in_season_no;

    /// <summary>The level in the name of a <see cref="ItemKind.LevelledBooster"/>, as in "60级攻击加强器"; nothing else depends on it.</summary>
    public int use_in_level_for_gem;

    /// <summary>The cell that shows the item now.</summary>
    public SceneObject? myPb;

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
