namespace EmberWilds;

/// <summary>A weapon in somebody's hands, with its clip and spare rounds.</summary>
public partial class WeaponObj
{
    public GDEEquipRootData baseData;
    public string data_key = "";

    /// <summary>Rounds to spare, and in the clip.</summary>
    public int bulletCount, danJiaCount;

    /// <summary>The stack of the bag that the rounds come from.</summary>
    public CollectObj? bulletItemObj;
    public CollectObj itemObj;

    /// <summary>1 the player, 31 the player in the survival mode, 2 and 22 the followers, 3 another player.</summary>
    public int isForFollowerFight;

    public WeaponObj(string key, CollectObj itemObj, int isForFollowerFight) => NotBuilt.Yet();

    public void initBullet() => NotBuilt.Yet();
    public void initBulletCount(CollectObj item) => NotBuilt.Yet();
    public void changeDanjia() => NotBuilt.Yet();
    public bool checkCanChangeDanjia() => NotBuilt.Yet<bool>();

    /// <summary>Spends the rounds of one shot and tells how many.</summary>
    public int shootOneBullet(int wpIdx) => NotBuilt.Yet<int>();
    public void addButtle(CollectObj item) => NotBuilt.Yet();
    public void supplyBullet(int count, int wpIdx) => NotBuilt.Yet();
}
