namespace EmberWilds;

// The faces of the two fighting followers
public partial class V_Gameing_UI_Root_3
{
    public FollowerFace followerFaceMain,
        followerFaceMain2;

    public ref FollowerFace FirstFollowerFace => ref followerFaceMain;

    public ref FollowerFace SecondFollowerFace => ref followerFaceMain2;

    /// <summary>Shows who the first follower is.</summary>
    public void updateFollowerFightFace(FollowerFight_All_Pb follower)
    {
        FirstFollowerFace.Show(follower);
        ShowFirstFollowersBreak();
    }

    /// <inheritdoc cref="updateFollowerFightFace"/>
    public void ShowFirstFollower(FollowerFight_All_Pb follower) => updateFollowerFightFace(follower);

    /// <summary>Shows who the second follower is.</summary>
    public void updateFollowerFightFace2(FollowerFight_All_Pb follower)
    {
        SecondFollowerFace.Show(follower);
        ShowSecondFollowersBreak();
    }

    /// <inheritdoc cref="updateFollowerFightFace2"/>
    public void ShowSecondFollower(FollowerFight_All_Pb follower) => updateFollowerFightFace2(follower);

    /// <summary>Shows the tier that the first follower has reached.</summary>
    public void updateFollowerFightBreakTxt() =>
        FirstFollowerFace.ShowStep(FollowerBreak.Of(isSecond: false).curLevel);

    /// <inheritdoc cref="updateFollowerFightBreakTxt"/>
    public void ShowFirstFollowersBreak() => updateFollowerFightBreakTxt();

    /// <summary>Shows the tier that the second follower has reached.</summary>
    public void updateFollowerFightBreakTxt2() =>
        SecondFollowerFace.ShowStep(FollowerBreak.Of(isSecond: true).curLevel);

    /// <inheritdoc cref="updateFollowerFightBreakTxt2"/>
    public void ShowSecondFollowersBreak() => updateFollowerFightBreakTxt2();

    /// <summary>Shows that the first follower can fight again.</summary>
    public void lightFollowerFightFace() => FirstFollowerFace.ShowFit(isFit: true);

    /// <inheritdoc cref="lightFollowerFightFace"/>
    public void ShowFirstFollowerFit() => lightFollowerFightFace();

    /// <summary>Shows that the second follower can fight again.</summary>
    public void lightFollowerFightFace2() => SecondFollowerFace.ShowFit(isFit: true);

    /// <inheritdoc cref="lightFollowerFightFace2"/>
    public void ShowSecondFollowerFit() => lightFollowerFightFace2();

    /// <summary>Shows that the first follower is down.</summary>
    public void disableFollowerFightFace() => FirstFollowerFace.ShowFit(isFit: false);

    /// <inheritdoc cref="disableFollowerFightFace"/>
    public void ShowFirstFollowerDown() => disableFollowerFightFace();

    /// <summary>Shows that the second follower is down.</summary>
    public void disableFollowerFightFace2() => SecondFollowerFace.ShowFit(isFit: false);

    /// <inheritdoc cref="disableFollowerFightFace2"/>
    public void ShowSecondFollowerDown() => disableFollowerFightFace2();

    /// <summary>Shows the first follower's health after a change.</summary>
    public void updateFollowerFightBar(long healthChange) =>
        FirstFollowerFace.ShowHealth(Registry.Follower, healthChange);

    /// <inheritdoc cref="updateFollowerFightBar"/>
    public void ShowFirstFollowersHealth(long healthChange) => updateFollowerFightBar(healthChange);

    /// <summary>Shows the second follower's health after a change.</summary>
    public void updateFollowerFightBar2(long healthChange) =>
        SecondFollowerFace.ShowHealth(Registry.SecondFollower, healthChange);

    /// <inheritdoc cref="updateFollowerFightBar2"/>
    public void ShowSecondFollowersHealth(long healthChange) => updateFollowerFightBar2(healthChange);

    /// <summary>Makes the followers' faces faint on maps to which followers may not come along.</summary>
    public void TintFollowerFaces(bool isHere)
    {
        foreach (var face in (FollowerFace[])[FirstFollowerFace, SecondFollowerFace])
            face.Object.Get<Widget>().Alpha = isHere ? 1 : 0.4f;
    }

    /// <summary>Marks the first follower's face, since a new talent can be chosen for him.</summary>
    public void showFollowerNewTip() => FirstFollowerFace.newMark.Active = true;

    /// <inheritdoc cref="showFollowerNewTip"/>
    public void MarkFirstFollower() => showFollowerNewTip();

    /// <summary>Marks the second follower's face, since a new talent can be chosen for him.</summary>
    public void showFollowerNewTip2() => SecondFollowerFace.newMark.Active = true;

    /// <inheritdoc cref="showFollowerNewTip2"/>
    public void MarkSecondFollower() => showFollowerNewTip2();

    /// <summary>Hides the number by which a follower was healed, once it has been shown long enough.</summary>
    public void checkAddNumHide()
    {
        FirstFollowerFace.HideOldGain();
        SecondFollowerFace.HideOldGain();
    }
}
