/*
 * Opens, fills and closes the window of the newcomer's gift. Opening reads the three things into
 * newBieRewardList, draws them, and then sets the countdown and the claim button. is_Run_777_ing,
 * set through LetRun, ties this to the claim and the light: while it is true, the close button is
 * hidden and claims and previews are ignored.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Activity_About
{
    private const int Gifts = 9,
        Things = 3,
        OpensTomorrow = 2;

    private const string KeyName = "在线礼包\n";

    public SceneObject newbie_reward_main;
    public SceneObject newbie_reward_bg,
        newBieRewardCloseBtn,
        newBieRewardClaimBtnNewIcon,
        newBieRewardTomorrowLbl;

    public Label newBieRewardCdTimeTxt;

    public List<CollectObj> newBieRewardList = [];

    private static GDEDayRewardRootData Gift => Registry.Account.curNewBieRrwardRoot!;

    /// <summary>
    /// true_reward_idx counts from 1, so a value of 3 gives index 2 in newBieRewardList.
    /// </summary>
    private static int Prize => Gift.true_reward_idx - 1;

    private WindowDoor NewcomerDoor =>
        new(
            newbie_reward_main,
            newbieRewardCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
        );

    public void openNewBieReward(SceneObject? btn)
    {
        if (!HasGift || !NewcomerDoor.Open())
            return;
        updateNewBieReward();
        // Has to follow updateNewBieReward, which may show the label for tomorrow; this call hides
        // it again when the gift is ready.
        checkNewBieRewardCanClaim();
        Util.PopUp(newbie_reward_bg);
    }

    public void updateNewBieReward()
    {
        // Read once for each gift. end777 empties the list, and without that the next gift would
        // show the old things.
        if (newBieRewardList.Count == 0)
            newBieRewardList = RewardSlots.Read(Gift.reward1, Gift.reward2, Gift.reward3);
        newBieRewardTomorrowLbl.Active = Gift.rule == OpensTomorrow;
        for (int i = 0; i < Things; i++)
        {
            var thing = newBieRewardList[i];
            ItemSlot.Show(newBieRewardRarityArr[i], newBieRewardIconArr[i], newBieRewardCountArr[i], thing);
            ItemSlot.Name(newBieRewardNameArr[i], thing);
            newBieRewardGetTipArr[i].Active = false;
        }
        Light(BeforeFirst);
    }

    /// <summary>The window can't be closed while the player's prize is being drawn, unless the hero has fallen.</summary>
    public void newbieRewardCloseBtnClick(SceneObject? btn)
    {
        if (!is_Run_777_ing || Registry.IsPlayerDead)
            NewcomerDoor.Close(btn);
    }

    private void ShowNextGift()
    {
        LetRun(false);
        updateNewBieReward();
    }

    private void LetRun(bool runs)
    {
        is_Run_777_ing = runs;
        newBieRewardCloseBtn.Active = !runs;
    }

    /// <summary>Calls the method after so many seconds, even if the window is closed by then.</summary>
    private void Later(float seconds, Action call) =>
        Timeline.Plan(
            seconds,
            () =>
            {
                // The component may be gone when the time comes, and the call would then touch
                // objects that no longer exist.
                if (Exists)
                    call();
            },
            ignoreTimeScale: true
        );
}
