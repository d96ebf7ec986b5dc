namespace EmberWilds;

// Rankings
public partial class V_Gameing_UI_Root
{
    // Somebody has visited or invited the player
    public SceneObject rankInviteLitAlertIcon,
        rankInviteLitsAlertIconForForst,
        rankVisitLitAlertIcon;
    public SceneObject[] uiRankTabAlertPointArr;

    public void openRank() => NotBuilt.Yet();

    /// <summary>Rewarded invitations that are left today.</summary>
    public int curTypeRankInviteByRewardCount;

    public void openNormalRank(int normalType) => NotBuilt.Yet();

    public void passBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void rankCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
