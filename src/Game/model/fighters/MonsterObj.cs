namespace EmberWilds;

/// <summary>One live monster or boss: health and shield, attack and rates, attack order, drops and buffs.</summary>
public partial class MonsterObj
{
    public GDEMonsterRootData baseData;
    public GDEBossRootData? bossBaseData;

    /// <summary>"null" for an ordinary monster.</summary>
    public string data_key = "", boss_key = "null", dropKey = "", speicalDropKey = "null";
    public DropSerObj? dropSerObj;
    public long curHp, maxHp, curBlockHp, maxBlockHp;
    public int curAtk;
    public float curDeCrtical, curMingZhong, curShanbi, curCrtical, curDefRate;
    public bool isLowAtk;
    public List<BuffObj> buffList = [];
    public string[] blockStepArr = [], bossAttackOrderArr = [];

    public MonsterObj(string key, int type, string boss_key, string drop_key, string speical_drop_key) => NotBuilt.Yet();

    public void setSpecialPro(bool isHighHp, bool isLowHp, bool isHighDeCrtical, bool isHighMingZhong, bool isHighShanbi,
        bool isHighAtk, bool isLowAtk, bool isHighDef, int pb_name) => NotBuilt.Yet();
    public long changeHp(long val, int damageType, DamageObj? damageObj) => NotBuilt.Yet<long>();
    public long changeBlockHp(long val) => NotBuilt.Yet<long>();
    public void resetBlockHp(float rate) => NotBuilt.Yet();

    /// <summary>The shield step that the boss has just reached, or -1.</summary>
    public int checkInBlockStep() => NotBuilt.Yet<int>();
    public string getCurAttackOrderStr_type(int idx) => NotBuilt.Yet<string>();
    public string getCurAttackOrderStr_rate(int idx) => NotBuilt.Yet<string>();
    public void updateMaxHp(float rate) => NotBuilt.Yet();
    public void genDropObj() => NotBuilt.Yet();
    public bool addBuff(BuffObj obj) => NotBuilt.Yet<bool>();
    public void delBuff(BuffObj buff) => NotBuilt.Yet();
}
