/*
 * Sends the follower in view to rest at the camp, unless the player's info is open or enemies are
 * left nearby. IsFollowerGoingToRest is true from the click until ArriveAtCamp clears it three
 * seconds later and refreshes the camp.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const float FollowerLeavesSeconds = 3;

    public void follower_sleep_btn_click(SceneObject? btn)
    {
        if (Registry.Hud.playerInfoMain.Active)
            return;
        bool isAnyEnemyLeft = !Util.IsAreaCleared();
        if (isAnyEnemyLeft)
        {
            Announce.Toast("需要先消灭掉周围的敌人", seconds: 3);
            return;
        }
        Registry.IsFollowerGoingToRest = true;
        var (follower, actor) = (
            FollowerInView,
            IsSecondInView ? Registry.SecondFollowerActor : Registry.FollowerActor
        );
        followerInfoCloseClick();
        // Health drops to 0 before the save and the redraw of the face, so both take up the new
        // value.
        follower.curHp = 0;
        SaveUtil.saveCurFollowerFightInfo(slot: IsSecondInView ? 2 : 1);
        (IsSecondInView ? SecondFollowerFace : FirstFollowerFace).ShowHealth(follower, gain: 0);
        // There may be no actor in the world; then only the stored state and the face change.
        actor?.sleepNow();
        actor?.fadeOut();
        After(FollowerLeavesSeconds, ArriveAtCamp);
        Announce.Toast("追随者已返回营地休息", seconds: 3);

        static void ArriveAtCamp()
        {
            Registry.IsFollowerGoingToRest = false;
            FollowerPosts.RefreshCamp();
        }
    }
}
