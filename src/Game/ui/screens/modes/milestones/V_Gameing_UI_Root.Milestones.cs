/*
 * Runs the reward window for milestones. openNormalReward opens the door, asks Milestone.Next for
 * the milestone of the given kind and fills title, tip, reward slots and buttons from it. The
 * result stays in _milestone, normalRewardList and curNormalRewardType, which the claim and close
 * handlers read later. WireMilestones has to run before the two buttons react.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// The number of reward slots in the window. A milestone may bring at most this many rewards,
    /// because openNormalReward uses the index of a reward as the index of its name label.
    /// </summary>
    private const int MilestoneRewards = 3;

    public SceneObject normal_reward_main;
    public SceneObject normal_reward_bg,
        normalRewardClaimBtnNewTip,
        normalRewardClaimBtnGuideShine;

    public Button normalRewardCloseBtn;
    public Label normalRewardTitleTxt,
        normalRewardTipTxt;

    [Count(MilestonePlace.Pictures)]
    public SceneObject[] milestonePlaces;
    public Puppet milestoneHost;

    [Count(MilestoneRewards)]
    public Label[] normalRewardNameArr,
        normalRewardCountArr;

    [Count(MilestoneRewards)]
    public Image[] normalRewardRarityArr,
        normalRewardIconArr;

    [Count(MilestoneRewards)]
    public SceneObject[] normalRewardHasGetArr;

    /// <summary>A <see cref="MilestoneKind"/>.</summary>
    public int curNormalRewardType;
    public List<CollectObj> normalRewardList = [];

    /// <summary>
    /// Null when Milestone.Next found nothing to show, and again after a claim. Closing the window
    /// leaves it set, so code that runs later has to ask the door as well.
    /// </summary>
    private Milestone? _milestone;

    private WindowDoor MilestoneDoor =>
        new(
            normal_reward_main,
            normalRewardCloseBtnClick,
            Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
        );

    /// <param name="milestoneKind">A <see cref="MilestoneKind"/>.</param>
    /// <param name="value">Which reward of the jewel game, from 1; 0 for all other kinds.</param>
    public void OpenMilestones(int milestoneKind, int value = 0) => openNormalReward(milestoneKind, value);

    public void openNormalReward(int milestoneKind, int value = 0)
    {
        // When the door refuses to open, the kind, the milestone and the rewards of the last
        // opening stay as they were.
        if (!MilestoneDoor.Open())
            return;
        Util.PopUp(normal_reward_bg);
        curNormalRewardType = milestoneKind;
        ShowPlace(MilestonePlace.Of(milestoneKind));
        _milestone = Milestone.Next(milestoneKind, value);
        normalRewardList = _milestone?.Rewards ?? [];
        if (_milestone != null)
            normalRewardTitleTxt.Text = _milestone.Title;
        // A refusal counts only while the milestone is ready. It then takes the place of the tip,
        // and the button stays usable; the click handler reads Refusal again and answers with a
        // toast instead of a payment.
        string? refusal = _milestone is { IsReady: true } ? _milestone.Refusal : null;
        normalRewardTipTxt.Text = refusal ?? _milestone?.Tip ?? "";
        new RewardSlots(normalRewardRarityArr, normalRewardIconArr, normalRewardCountArr).Show(
            normalRewardList
        );
        for (int i = 0; i < normalRewardList.Count; i++)
            ItemSlot.Name(normalRewardNameArr[i], normalRewardList[i]);
        MarkRewards(_milestone is { IsClaimed: true });
        // A ready milestone with an empty reward list keeps the button off, as there is nothing to
        // grant.
        bool isReady = _milestone is { IsReady: true } && normalRewardList.Count > 0;
        normalRewardClaimBtn.Usable = isReady;
        normalRewardClaimBtn.Refuses = refusal != null;
        normalRewardClaimBtnNewTip.Active = normalRewardClaimBtn.IsLit;
        normalRewardClaimBtnGuideShine.Active = _milestone is { IsGuided: true };
        // ShowNextMilestoneSoon turns this button off before the window opens again, so it has to
        // be turned on here.
        normalRewardCloseBtn.Usable = true;
    }

    public void normalRewardCloseBtnClick(SceneObject? btn = null)
    {
        if (!MilestoneDoor.Close(btn))
            return;
        // The kind of the last opening decides which screen has to catch up. The two merge kinds
        // check their guide shine again, and the jewel game may move once more, if its window
        // exists. Other kinds need nothing.
        if (curNormalRewardType == MilestoneKind.PetMerges)
            PetCentre.checkPetMakeGuidShine();
        else if (curNormalRewardType == MilestoneKind.AccessoryMerges)
            ShelterWindows.checkStoneMakeGuidShine();
        else if (curNormalRewardType == MilestoneKind.JewelGamePoints)
            Registry.JewelGameWindow?.canMove = true;
    }

    private void WireMilestones()
    {
        normalRewardClaimBtn.OnClick(normalRewardClaimBtnClick);
        normalRewardCloseBtn.OnClick(normalRewardCloseBtnClick);
    }

    private void ShowPlace(MilestonePlace place)
    {
        // Exactly the picture whose index equals place.Picture is turned on; an index outside the
        // array leaves them all off.
        foreach (var (i, picture) in milestonePlaces.Index())
            picture.Active = i == place.Picture;
        milestoneHost.Kind = place.Host;
    }

    private void MarkRewards(bool areClaimed)
    {
        // Switches the marks of all slots together, also of those without a reward.
        foreach (var mark in normalRewardHasGetArr)
            mark.Active = areClaimed;
    }
}
