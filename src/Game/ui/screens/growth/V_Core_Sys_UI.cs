namespace EmberWilds;

/// <summary>Core window.</summary>
public partial class V_Core_Sys_UI : Component
{
    protected override void Awake() => WireCoreDraws();

    protected override void Update() => TickCoreDraws();

    public void addItemPrefabToGrid(CollectObj collectObj, bool isRefresh) => NotBuilt.Yet();

    /// <summary><paramref name="isPlayer"/>: 1 the player's cores, 2 those of the followers.</summary>
    public void openCore(int isPlayer) => NotBuilt.Yet();

    public void openCoreLevelUp() => NotBuilt.Yet();

    public void getAdReward() => NotBuilt.Yet();

    public void TvAdViewOver(bool isWatched) => NotBuilt.Yet();

    /// <summary>Its keys in the bag and the follower's window, and their marks for a draw that waits.</summary>
    public void ShowKeys(bool areShown, bool hasDraw) => NotBuilt.Yet();
}
