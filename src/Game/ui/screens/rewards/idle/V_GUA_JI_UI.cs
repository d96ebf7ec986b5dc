namespace EmberWilds;

/// <summary>Idle-reward window.</summary>
public partial class V_GUA_JI_UI : Component
{
    /// <summary>The player's places in the power rankings; -1 leaves the last one.</summary>
    public void checkShowAlert(int myZoneRank, int allZoneRank) => NotBuilt.Yet();

    public void readyOpenGuaJi() => NotBuilt.Yet();

    /// <summary>The day's likes are spent.</summary>
    public void hideAllLikeBtn() => NotBuilt.Yet();

    public void openPowerRank(SceneObject? btn) => NotBuilt.Yet();
}
