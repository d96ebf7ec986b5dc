using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>Another player's avatar, built from what the server tells about them.</summary>
public partial class OtherPlayerObj : FighterStats
{
    public V_OtherPlayer? v_OtherPlayer;
    public JsonNode curOtherPlayerData;
    public GDEPlayerRootData baseData;
    public int curLevel;
    public long curHp, maxHp;
    public float curMoveSpeed;
    public int curAtk, curDef;
    public string playerName = "";
    public bool isPowering;
    public WeaponObj? curWeaponObj;
    public NormalEquipListObj normalEquipListObj;
    public BuffListObj buffListObj;

    public OtherPlayerObj(JsonNode data) => NotBuilt.Yet();

    public void readLocalData() => NotBuilt.Yet();
    public void initEquip() => NotBuilt.Yet();
    public void updateAllCur() => NotBuilt.Yet();
    public void addBuff(BuffObj buff, bool isMustCast) => NotBuilt.Yet();
    public void delBuff(BuffObj buff) => NotBuilt.Yet();
    public void castBaseAndEffect(int effectType, float effectValue, bool isByItem) => NotBuilt.Yet();
    public void changeHp(long val, bool hasByItem) => NotBuilt.Yet();
    public void playDead() => NotBuilt.Yet();
    public GDEStoneRootData? getStoneInEquipListByType(int stoneType) => NotBuilt.Yet<GDEStoneRootData?>();
    public List<GDEStoneRootData> getStoneArrInEquipListByType(int stoneType) => NotBuilt.Yet<List<GDEStoneRootData>>();
    public float getAllStoneValFromEquipListByType(int stoneType) => NotBuilt.Yet<float>();
}
