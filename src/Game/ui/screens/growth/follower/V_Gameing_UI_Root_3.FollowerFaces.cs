namespace EmberWilds;

// The faces of the two fighting followers
public partial class V_Gameing_UI_Root_3
{
    public FollowerFace followerFaceMain,
        followerFaceMain2;

    /// <summary>Shows who the first follower is.</summary>
    public void updateFollowerFightFace(FollowerFight_All_Pb follower)
    {
        FollowerFace.Show(follower);
        updateFollowerFightBreakTxt();
    }

    /// <summary>Shows who the second follower is.</summary>
    public void updateFollowerFightFace2(FollowerFight_All_Pb follower)
    {
        followerFaceMain2.Show(follower);
        updateFollowerFightBreakTxt2();
    }

    public void updateFollowerFightBreakTxt() => FollowerFace.ShowStep(FollowerBreak.Of(isSecond: false).curLevel);

    public void updateFollowerFightBreakTxt2() => followerFaceMain2.ShowStep(FollowerBreak.Of(isSecond: true).curLevel);

    public void lightFollowerFightFace() => FollowerFace.ShowFit(isFit: true);

    public void lightFollowerFightFace2() => followerFaceMain2.ShowFit(isFit: true);

    /// <summary>The first follower is down.</summary>
    public void disableFollowerFightFace() => FollowerFace.ShowFit(isFit: false);

    /// <summary>The second follower is down.</summary>
    public void disableFollowerFightFace2() => followerFaceMain2.ShowFit(isFit: false);

    /// <summary>The first follower's health has changed.</summary>
    public void updateFollowerFightBar(long change) => FollowerFace.ShowHealth(Registry.Follower, change);

    /// <summary>The second follower's health has changed.</summary>
    public void updateFollowerFightBar2(long change) => followerFaceMain2.ShowHealth(Registry.SecondFollower, change);

    /// <summary>Where they may not come along, their faces are faint.</summary>
    public void ShowCompany(bool isHere)
    {
        foreach (var face in (FollowerFace[])[FollowerFace, followerFaceMain2])
            face.Object.Get<Widget>().Alpha = isHere ? 1 : 0.4f;
    }

    /// <summary>Marks the first follower: something can be done for him.</summary>
    public void showFollowerNewTip() => FollowerFace.newMark.Active = true;

    /// <summary>Marks the second follower.</summary>
    public void showFollowerNewTip2() => followerFaceMain2.newMark.Active = true;

    public void checkAddNumHide()
    {
        FollowerFace.Tick();
        followerFaceMain2.Tick();
    }
}
