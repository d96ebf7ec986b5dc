namespace EmberWilds;

/// <summary>The followers who can fight; saved by name.</summary>
public enum FollowerFight_All_Pb { Farmer, Girl_Hunter, Cowboy }

/// <summary>A follower who fights beside the player, in one of two slots.</summary>
public partial class FollowerFightObj : FighterStats
{
    public bool isFollower2;
    public FollowerFight_All_Pb name_pb;
    public GDEFollowerFightRootData baseData;

    /// <summary>The player's level, but at least 17.</summary>
    public int curLevel;
    public long curHp, maxHp;
    public float curMoveSpeed;
    public int curAtk, curDef;

    /// <summary>From gear, talents and cores only.</summary>
    public int initAtk, initDef;
    public long initHp;

    /// <summary>With all percentages that last: what the player inherits and the rating counts.</summary>
    public int baseAtk, baseDef;
    public long baseHp, basePower;

    public WeaponObj? curWeaponObj;
    public NormalEquipListObj normalEquipListObj;
    public BuffListObj buffListObj;
    public FollowerFightTalentListObj curFollowerFightTalentListObj;
    public FFightBreakObj curFFightBreakObj;

    public FollowerFightObj(FollowerFight_All_Pb name_pb, bool isFollower2) => NotBuilt.Yet();

    public void readLocalData() => NotBuilt.Yet();
    public V_FollowerFight? getVJs() => isFollower2 ? MyGameGolbal.curFollowerFightViewJs_2 : MyGameGolbal.curFollowerFightViewJs;
    public void initEquip(string weaponStr, string equipStr) => NotBuilt.Yet();
    public void levelUp(int testLevel) => NotBuilt.Yet();
    public void changeHp(long val, bool hasByItem) => NotBuilt.Yet();
    public void playDead() => NotBuilt.Yet();
    public void addBuff(BuffObj buff, bool isMustCast) => NotBuilt.Yet();
    public void delBuff(BuffObj buff) => NotBuilt.Yet();
    public void castBaseAndEffect(int effectType, float effectValue, bool isByItem) => NotBuilt.Yet();
    public GDEStoneRootData? getStoneInEquipListByType(int stoneType) => NotBuilt.Yet<GDEStoneRootData?>();
    public List<GDEStoneRootData> getStoneArrInEquipListByType(int stoneType) => NotBuilt.Yet<List<GDEStoneRootData>>();
    public float getAllStoneValFromEquipListByType(int stoneType) => NotBuilt.Yet<float>();
    public void updateAllCur() => NotBuilt.Yet();
    public long clacPower() => NotBuilt.Yet<long>();
}
