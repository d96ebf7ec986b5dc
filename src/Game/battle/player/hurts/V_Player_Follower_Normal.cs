namespace EmberWilds;

/// <summary>The body of the player, a follower or another player's avatar: hurts, and the looks of buffs.</summary>
public partial class V_Player_Follower_Normal : Component
{
    public void openPosionBuffEffect() => NotBuilt.Yet();

    public void openBurnBuffEffect() => NotBuilt.Yet();

    public void openSlowDownEffect() => NotBuilt.Yet();

    public void openFreezeEffect() => NotBuilt.Yet();

    public void openDizzyEffect() => NotBuilt.Yet();

    public void openWebEffect() => NotBuilt.Yet();

    public void openBleedEffect() => NotBuilt.Yet();

    public void openMoveFastEffect() => NotBuilt.Yet();

    public void openWuDiEffect() => NotBuilt.Yet();

    public void openHpHotEffect() => NotBuilt.Yet();

    public void openMustShanbiEffect() => NotBuilt.Yet();

    public void openZuZhouEffect() => NotBuilt.Yet();

    public void openGetBuffNormalEffect() => NotBuilt.Yet();
}
