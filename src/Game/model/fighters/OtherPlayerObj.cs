using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>Another player's avatar, built from the profile that the server sends.</summary>
public partial class OtherPlayerObj : Companion
{
    /// <summary>In the profile's list of weapons, the one in hand follows the three that the player carries.</summary>
    private const int HeldWeapon = 3;

    public V_OtherPlayer? v_OtherPlayer;

    public JsonNode curOtherPlayerData;
    public GDEPlayerRootData baseData;

    public ref GDEPlayerRootData Record => ref baseData;
    public string playerName = "";

    public bool isPowering;

    public int Look { get; init; } = 1;
    public int Coat { get; init; } = 1;

    public OtherPlayerObj(JsonNode profile)
    {
        curOtherPlayerData = profile;
        readLocalData();
        ComputeStats();
    }

    public override int OwnFighterId => FighterId.OtherPlayer;
    protected override V_Player_Follower_Normal? Body => v_OtherPlayer?.HitBody;

    private string Told(string key) => curOtherPlayerData[key]?.ToString() ?? "";

    public void readLocalData()
    {
        const int nameField = 0,
            levelField = 2; // the fields have the same order as in PublicProfile
        var told = new SavedRecord("another player", Told("base_info"));
        string name = told.Text(nameField);
        playerName = PlayerName.IsMissing(name) ? LangUtil.getStr("神秘组织") : name;
        const int lastRow = Consts.TopLevel + 1; // the table has one record more than there are levels
        curLevel = Math.Clamp(told.Int(levelField, otherwise: 1), 1, lastRow);
        Record =
            GdeRootUtil.getRootData<GDEPlayerRootData>("level" + curLevel)
            ?? throw new KeyNotFoundException($"no data for player level {curLevel}");
        initEquip();
    }

    /// <summary>
    /// Gives the avatar the weapon and the gear that the other player wears. An item whose record is missing is made
    /// new.
    /// </summary>
    public void initEquip()
    {
        string[] records = Told("item_about_list").Split('|');
        string held = Told("weapon_list").Split('|').ElementAtOrDefault(HeldWeapon) ?? "";
        if (held.Length > 0 && held != Noted.Null)
            Wield(OtherPlayersItem.Rebuild(held, records));

        Gear = new(savedKeys: null, WornPieces(records), isForPlayer: false, isSecondFollower: false);
    }

    private EquipObj?[] WornPieces(string[] records)
    {
        string[] worn = Told("equip_list").Split('|');
        var slots = new EquipObj?[EquipSlots.Pieces];
        for (int i = 0; i < slots.Length && i < worn.Length; i++)
        {
            if (worn[i].Length == 0 || worn[i].StartsWith(Noted.Null, StringComparison.Ordinal))
                continue;
            var item = OtherPlayersItem.Rebuild(worn[i], records);
            if (item?.EquipRecord != null)
                slots[i] = new EquipObj(item.Record.link_key, item);
        }
        return slots;
    }

    /// <summary>Gives the avatar a weapon.</summary>
    private void Wield(CollectObj? item)
    {
        if (item?.EquipRecord == null)
            return;
        InHand = new WeaponObj(item.Record.link_key, item, FighterId.OtherPlayer);
        var alike = InHand.Record.DeepClone();
        (alike.type, alike.sub_type) = (EquipType.LongGun, WeaponFamily.Rifle);
        const int clip = 20,
            reloadSeconds = 2,
            rifleBullets = 3; // the subType of the item "rifle bullets"
        (alike.danjia, alike.reloadSpeed, alike.use_bullet_type) = (clip, reloadSeconds, rifleBullets);
        InHand.Record = alike;
        InHand.initBullet();
    }

    public override void updateAllCur()
    {
        reset();
        updateEquipEffect();
        updateBuffEffect();
        ApplyPercentages();
        curHp = maxHp;
    }

    public void reset() => Reset(Record.hp, Record.atk, Record.crtical);

    public override void changeHp(long amount, bool showsGainInHud) =>
        curHp = amount > 0 ? Math.Min(curHp + amount, maxHp) : Math.Max(0, curHp + amount);
}
