/*
 * Draws the faces of the two followers: health, break step, fit or down look, new mark and fading.
 * The actions on a single face come in pairs, one per follower, and each has a second name that
 * only forwards to the first. A change therefore belongs in the method that does the work, and
 * often in its twin for the other follower. FollowerFace does the drawing; the methods here choose
 * the face and fetch the data that goes with it.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public FollowerFace followerFaceMain,
        followerFaceMain2;

    /// <summary>
    /// Returned by reference, so a write through it reaches the field itself and not a copy.
    /// </summary>
    public ref FollowerFace FirstFollowerFace => ref followerFaceMain;

    public ref FollowerFace SecondFollowerFace => ref followerFaceMain2;

    /// <summary>
    /// Draws the break step separately, because it comes from FollowerBreak and not from the
    /// follower passed in.
    /// </summary>
    public void updateFollowerFightFace(FollowerFight_All_Pb follower)
    {
        FirstFollowerFace.Show(follower);
        ShowFirstFollowersBreak();
    }

    public void ShowFirstFollower(FollowerFight_All_Pb follower) => updateFollowerFightFace(follower);

    public void updateFollowerFightFace2(FollowerFight_All_Pb follower)
    {
        SecondFollowerFace.Show(follower);
        ShowSecondFollowersBreak();
    }

    public void ShowSecondFollower(FollowerFight_All_Pb follower) => updateFollowerFightFace2(follower);

    public void updateFollowerFightBreakTxt() =>
        FirstFollowerFace.ShowStep(FollowerBreak.Of(isSecond: false).curLevel);

    public void ShowFirstFollowersBreak() => updateFollowerFightBreakTxt();

    public void updateFollowerFightBreakTxt2() =>
        SecondFollowerFace.ShowStep(FollowerBreak.Of(isSecond: true).curLevel);

    public void ShowSecondFollowersBreak() => updateFollowerFightBreakTxt2();

    public void lightFollowerFightFace() => FirstFollowerFace.ShowFit(isFit: true);

    public void ShowFirstFollowerFit() => lightFollowerFightFace();

    public void lightFollowerFightFace2() => SecondFollowerFace.ShowFit(isFit: true);

    public void ShowSecondFollowerFit() => lightFollowerFightFace2();

    public void disableFollowerFightFace() => FirstFollowerFace.ShowFit(isFit: false);

    public void ShowFirstFollowerDown() => disableFollowerFightFace();

    public void disableFollowerFightFace2() => SecondFollowerFace.ShowFit(isFit: false);

    public void ShowSecondFollowerDown() => disableFollowerFightFace2();

    /// <summary>
    /// The caller gives only the change; the follower is read from Registry.Follower at the moment
    /// of the call.
    /// </summary>
    public void updateFollowerFightBar(long healthChange) =>
        FirstFollowerFace.ShowHealth(Registry.Follower, healthChange);

    public void ShowFirstFollowersHealth(long healthChange) => updateFollowerFightBar(healthChange);

    public void updateFollowerFightBar2(long healthChange) =>
        SecondFollowerFace.ShowHealth(Registry.SecondFollower, healthChange);

    public void ShowSecondFollowersHealth(long healthChange) => updateFollowerFightBar2(healthChange);

    /// <summary>
    /// Fades both faces together: full opacity when isHere is true, 0.4 otherwise.
    /// </summary>
    public void TintFollowerFaces(bool isHere)
    {
        foreach (var face in (FollowerFace[])[FirstFollowerFace, SecondFollowerFace])
            face.Object.Get<Widget>().Alpha = isHere ? 1 : 0.4f;
    }

    /// <summary>
    /// The mark stays on until OpenFollower opens this follower's sheet and switches it off.
    /// </summary>
    public void showFollowerNewTip() => FirstFollowerFace.newMark.Active = true;

    public void MarkFirstFollower() => showFollowerNewTip();

    public void showFollowerNewTip2() => SecondFollowerFace.newMark.Active = true;

    public void MarkSecondFollower() => showFollowerNewTip2();

    public void checkAddNumHide()
    {
        FirstFollowerFace.HideOldGain();
        SecondFollowerFace.HideOldGain();
    }
}
