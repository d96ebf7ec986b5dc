namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The drill is on its way to its next level.</summary>
    public bool IsDrillBeingRaised => is_zuan_jing_levelUp_ing;

    public ref bool IsFollowerSheetOpen => ref is_view_follower_info;

    /// <summary>The lumber machine is on its way to its next level.</summary>
    public bool IsLumberMachineBeingRaised => is_fa_mu_ji_levelUp_ing;

    /// <inheritdoc cref="is_science_working"/>
    public ref bool IsResearchRunning => ref is_science_working;

    /// <summary>The shelter is on its way to its next level.</summary>
    public ref bool IsShelterBeingRaised => ref is_baseCity_levelUp_ing;

    /// <summary>When the running research ends, on the server's clock.</summary>
    public ref DateTime ResearchEnd => ref curWorkScienceOverTime;

    /// <inheritdoc cref="btnM"/>
    public ref SceneObject WorkbenchKey => ref btnM;

    /// <inheritdoc cref="baseCityInfoMain"/>
    public ref SceneObject ShelterCard => ref baseCityInfoMain;

    /// <summary>Whose shelter it is.</summary>
    public ref Label ShelterCardName => ref baseCityInfoNameLabel;

    /// <inheritdoc cref="uiChapterMain"/>
    public ref SceneObject ChapterListWindow => ref uiChapterMain;

    /// <inheritdoc cref="uiTripShopMain"/>
    public ref SceneObject MerchantWindow => ref uiTripShopMain;

    public ref FollowerFace FirstFollowerFace => ref followerFaceMain;

    /// <summary>Whose sheet is open, or was last.</summary>
    public ref string ShownFollower => ref curFollowerId;

    /// <summary>The main key on the card of a machine, which mends or raises it.</summary>
    public ref Button MendOrRaiseKey => ref makeSysUseBtn;

    public ref FollowerFace SecondFollowerFace => ref followerFaceMain2;

    /// <summary>Another player's card lies above windows that lie high themselves.</summary>
    public ref bool IsCardAboveOtherWindows => ref isTopBaseCityInfo;

    /// <summary>Another player's sheet shows his gear, not his mech.</summary>
    public ref bool IsGearPageShown => ref isChangeToJiJia;

    /// <inheritdoc cref="updateFollowerFightFace"/>
    public void ShowFirstFollower(FollowerFight_All_Pb follower) => updateFollowerFightFace(follower);

    /// <inheritdoc cref="updateFollowerFightFace2"/>
    public void ShowSecondFollower(FollowerFight_All_Pb follower) => updateFollowerFightFace2(follower);

    /// <summary>Shows how far the player has broken through with the first follower.</summary>
    public void ShowFirstFollowersBreak() => updateFollowerFightBreakTxt();

    /// <summary>Shows how far the player has broken through with the second follower.</summary>
    public void ShowSecondFollowersBreak() => updateFollowerFightBreakTxt2();

    /// <summary>The first follower can fight again.</summary>
    public void ShowFirstFollowerFit() => lightFollowerFightFace();

    /// <summary>The second follower can fight again.</summary>
    public void ShowSecondFollowerFit() => lightFollowerFightFace2();

    /// <inheritdoc cref="disableFollowerFightFace"/>
    public void ShowFirstFollowerDown() => disableFollowerFightFace();

    /// <inheritdoc cref="disableFollowerFightFace2"/>
    public void ShowSecondFollowerDown() => disableFollowerFightFace2();

    /// <inheritdoc cref="updateFollowerFightBar"/>
    public void ShowFirstFollowersHealth(long healthChange) => updateFollowerFightBar(healthChange);

    /// <inheritdoc cref="updateFollowerFightBar2"/>
    public void ShowSecondFollowersHealth(long healthChange) => updateFollowerFightBar2(healthChange);

    /// <inheritdoc cref="showFollowerNewTip"/>
    public void MarkFirstFollower() => showFollowerNewTip();

    /// <inheritdoc cref="showFollowerNewTip2"/>
    public void MarkSecondFollower() => showFollowerNewTip2();
}
