namespace EmberWilds;

/// <summary>Window of the hunting event.</summary>
public partial class V_Activity_Hunting_UI : Component
{
    /// <summary>The player's group, as it was when his battle began.</summary>
    public List<RankDataForOnePlayer> teamRankListTmp = [];

    public void checkShowBtn() => NotBuilt.Yet();

    public void goBattleNow() => NotBuilt.Yet();
}
