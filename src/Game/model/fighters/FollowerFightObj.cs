namespace EmberWilds;

/// <summary>A follower who fights beside the player, in slot 1 or 2.</summary>
public partial class FollowerFightObj : Companion
{
    /// <summary>The value of the first field in the record of a follower who hasn't fought yet.</summary>
    internal const int Newcomer = -1;
    private const int LowestLevel = 17;

    public bool isFollower2;
    public FollowerFight_All_Pb name_pb;

    public ref FollowerFight_All_Pb Who => ref name_pb;

    public GDEFollowerFightRootData baseData;

    public ref GDEFollowerFightRootData Record => ref baseData;

    /// <summary>
    /// Attack and defence from the follower's level, gear, talents and cores, before his slot's growth and any
    /// percentage.
    /// </summary>
    public int initAtk,
        initDef;

    public long initHp;

    /// <summary>Attack and defence with all lasting percentages, but without buffs.</summary>
    public int baseAtk,
        baseDef;

    public ref int LastingDefence => ref baseDef;

    public ref int LastingAttack => ref baseAtk;

    public long baseHp;

    public ref long LastingHealth => ref baseHp;

    public long basePower;

    public FollowerFightTalentListObj curFollowerFightTalentListObj;

    public ref FollowerFightTalentListObj Talents => ref curFollowerFightTalentListObj;

    /// <summary>The growth of the follower's slot. It stays when another follower takes this slot.</summary>
    public FFightBreakObj curFFightBreakObj;

    /// <inheritdoc cref="curFFightBreakObj"/>
    public ref FFightBreakObj SlotBreaks => ref curFFightBreakObj;

    public FollowerFightObj(FollowerFight_All_Pb follower, bool isSecond = false)
    {
        (Who, isFollower2) = (follower, isSecond);
        readLocalData();
        ComputeStats();
    }

    public bool HasTalentToChoose =>
        Talents.curGetTalentList.Count
        < Consts.const_follower_talent_unlock_level.Count(level => level <= curLevel);

    private int Slot => isFollower2 ? 2 : 1;

    public void readLocalData()
    {
        var player = Registry.Player;
        SlotBreaks = player.FollowerBreaks.getBreakObj(isFollower2);
        string[] saved = isFollower2
            ? SaveUtil.getFollowerFightInfo2(Who)
            : SaveUtil.getFollowerFightInfo(Who);
        curLevel = Math.Max(LowestLevel, player.curLevel);
        ReadLevel();
        // the fields have the same order as in SaveUtil.saveCurFollowerFightInfo
        var record = new SavedRecord($"follower {Who}", string.Join('|', saved));
        curHp = record.Int(0) == Newcomer ? 0 : record.Long(1); // 0 stands for full health here
        Buffs = new(isOfPlayer: false);
        initEquip(
            savedWeapon: saved.ElementAtOrDefault(2) ?? Noted.None,
            savedGear: saved.ElementAtOrDefault(3) ?? ""
        );
        Talents = new(Who.ToString(), saved.ElementAtOrDefault(5) ?? Noted.None) { Slot = Slot };
    }

    private void ReadLevel() =>
        Record =
            GdeRootUtil.getRootData<GDEFollowerFightRootData>($"{Who}_level_{curLevel}")
            ?? throw new KeyNotFoundException($"no data for {Who} at level {curLevel}");

    public V_FollowerFight? Actor => getVJs();

    public V_FollowerFight? getVJs() => isFollower2 ? Registry.SecondFollowerActor : Registry.FollowerActor;

    /// <summary>
    /// Gives the follower his saved weapon and gear. The pieces stay in the player's bag, marked as worn.
    /// </summary>
    public void initEquip(string savedWeapon, string savedGear)
    {
        Gear = new(savedGear.Split(','), readyPieces: null, isForPlayer: false, isFollower2);
        if (savedWeapon == Noted.None || Carried(savedWeapon.Split('*')) is not { } weapon)
            return;
        InHand = new WeaponObj(
            weapon.Record.link_key,
            weapon,
            isFollower2 ? FighterId.SecondFollower : FighterId.Follower
        );
        weapon.MarkWorn(isWorn: true, byPlayer: false);
        SaveUtil.SavePlayerItemList();
    }

    private static CollectObj? Carried(string[] key) =>
        Registry.Player.Bag.Items.Find(i =>
            i.Record.type == ItemKind.Weapon && i.Key == key[0] && (key.Length < 2 || i.OwnKey == key[1])
        );

    /// <summary>
    /// The health as it was last saved. The value -100 at the start makes the game save the first hit on a healthy
    /// follower, however small.
    /// </summary>
    private long _savedHealth = -100;

    /// <summary>Changes the follower's health. He loses only half of the amount.</summary>
    public override void changeHp(long amount, bool showsGainInHud)
    {
        long change = amount < 0 ? amount / 2 : amount;
        curHp = change > 0 ? Math.Min(curHp + change, maxHp) : Math.Max(0, curHp + change);
        if (curHp == 0 || Math.Abs(_savedHealth - curHp) > maxHp * PlayerObj.HealthSaveShare)
        {
            SaveUtil.saveCurFollowerFightInfo(Slot);
            _savedHealth = curHp;
        }
        _shownChange = showsGainInHud ? change : 0;
        Announce.To(_showHealth ??= ShowHealth);
        Actor?.updateHpBar();
    }

    // The action is kept, so that a hit allocates nothing
    private Action? _showHealth;
    private long _shownChange;

    private void ShowHealth()
    {
        if (isFollower2)
            Registry.ShelterWindows?.ShowSecondFollowersHealth(_shownChange);
        else
            Registry.ShelterWindows?.ShowFirstFollowersHealth(_shownChange);
    }
}
