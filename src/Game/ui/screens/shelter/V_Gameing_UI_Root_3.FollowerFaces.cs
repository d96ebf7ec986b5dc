/*
 * Each method only calls NotBuilt.Yet() and leaves its argument unused, so no face is updated, lit
 * or disabled here. All but followerInfoCloseClick come in pairs, where the name ending in 2 has
 * the same signature.
 */
namespace EmberWilds;

// The faces of the two fighting followers
public partial class V_Gameing_UI_Root_3
{
    public void updateFollowerFightFace(FollowerFight_All_Pb name_pb) => NotBuilt.Yet();

    public void updateFollowerFightFace2(FollowerFight_All_Pb name_pb) => NotBuilt.Yet();

    public void lightFollowerFightFace() => NotBuilt.Yet();

    public void lightFollowerFightFace2() => NotBuilt.Yet();

    public void disableFollowerFightFace() => NotBuilt.Yet();

    public void disableFollowerFightFace2() => NotBuilt.Yet();

    public void showFollowerNewTip() => NotBuilt.Yet();

    public void showFollowerNewTip2() => NotBuilt.Yet();

    public void followerInfoCloseClick(SceneObject? button) => NotBuilt.Yet();
}
