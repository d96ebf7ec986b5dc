/*
 * run777 plans the whole run in advance: one selectNext for each time from SlotRun, then end777 a
 * little after the last. The step times are built so that the last step lands on Prize, and end777
 * grants by Prize, not by the lit slot.
 */
namespace EmberWilds;

// The light that runs over the three items of a newcomer's gift, and stops on the one that the player gets
public partial class V_Gameing_UI_Activity_About
{
    private const int BeforeFirst = -1;

    [Count(Things)]
    public SceneObject[] newBieRewardSelectFrameArr,
        newBieRewardGetTipArr;

    public int newBieRewardSelectIdx = BeforeFirst;

    /// <summary>True while the light runs.</summary>
    public bool is_Run_777_ing;

    public void run777()
    {
        const int MostFurtherSteps = 2;
        const float Rest = 0.1f;
        LetRun(true);
        Light(BeforeFirst);
        var steps = SlotRun.StepTimes(Prize, () => Util.rndInt(0, MostFurtherSteps + 1));
        foreach (float at in steps)
            Later(at, selectNext);
        Later(steps[^1] + Rest, end777);
    }

    public void selectNext()
    {
        // From -1 the first step lights slot 0, then 1, 2 and 0 again, so 17 steps end on slot 1.
        Light((newBieRewardSelectIdx + 1) % Things);
        Audio_Util.Play("ui_pao_ma_deng");
    }

    public void end777()
    {
        newBieRewardGetTipArr[Prize].Active = true;
        // The prize is taken from the list before MarkAndGrant runs, so counting the gift can't
        // change which thing is granted.
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => Registry.Account.CountNewcomerGift(checkNewBieGetRewardServerTime),
            [newBieRewardList[Prize]],
            PlayerItemListObj.NotInServerLog
        );
        newBieRewardList = [];
        // Asked after the gift was counted. If another gift follows, is_Run_777_ing stays true for
        // the second until ShowNextGift.
        if (HasGift)
            Later(seconds: 1, ShowNextGift);
        else
        {
            newBieRewardTomorrowLbl.Active = false;
            LetRun(false);
            initNewBieReward();
        }
    }

    private void Light(int slot)
    {
        newBieRewardSelectIdx = slot;
        for (int i = 0; i < Things; i++)
            newBieRewardSelectFrameArr[i].Active = i == slot;
    }
}
