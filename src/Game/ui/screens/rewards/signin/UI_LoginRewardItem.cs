/*
 * Shows one day of the sign-in list and grants its reward once the server's time allows it. init
 * sets the row up with the button off, and from then on Update refreshes just the row whose day
 * equals the account's NextLoginRewardDay. A click starts the server job, which passes the
 * server's time to checkLoginRewardClaimByServerTime, and that method checks the day and the time
 * again before it grants rewardItem.
 */
namespace EmberWilds;

/// <summary>The row of one day in the list of rewards for the daily sign-in.</summary>
public partial class UI_LoginRewardItem : Component, IChoosable
{
    private readonly ServerJob _claim = new();

    public SceneObject choose_img;
    public SceneObject next_day;
    public SceneObject claimBtnAlertPoint,
        rewardTakenTxt;
    public Label tipTxt,
        itemNameTxt,
        countLbl,
        claimTxt;

    public Label cdTimeTxt;
    public Image itemIconSp,
        itemRaritySp;
    public Button claimBtn;

    public CollectObj rewardItem = null!;
    public int claimDay;

    public double updateTimeTxtTip;

    private bool IsNext => claimDay == Registry.Account.NextLoginRewardDay;

    public void init(GDEDayRewardRootData loginReward)
    {
        claimDay = loginReward.rule_val;
        rewardItem = Util.ToItemObj(loginReward.reward1)!;
        // At 0 the first Update of the next day's row refreshes it at once instead of after a
        // second.
        updateTimeTxtTip = 0;
        tipTxt.Text = LangUtil.getStr("登录第{0}天可领取", $"{claimDay}");
        ItemSlot.Show(itemRaritySp, itemIconSp, countLbl, rewardItem);
        ItemSlot.Name(itemNameTxt, rewardItem);
        next_day.Active = IsNext;
        ShowWait(isWaiting: false);
        ShowKey(canClaim: false);
        // With a next day of 4, days 1 to 3 show as taken, while day 4 and the later ones keep a
        // button that can't be used yet.
        ShowTaken(claimDay < Registry.Account.NextLoginRewardDay);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenLoginReward, this);
        ItemSlot.Preview(rewardItem, PreviewKind.Offer);
    }

    public void loginRewardClaimBtnClick(SceneObject? btn) => _claim.Start(checkLoginRewardClaimByServerTime);

    /// <summary>
    /// Claims the reward of the day. Does nothing for a day that was claimed already, since the server may answer late
    /// or twice.
    /// </summary>
    public void checkLoginRewardClaimByServerTime(DateTime serverTime)
    {
        if (!IsNext)
            return;
        // The countdown runs on the game's estimate in Registry.ServerNow, so the answer from the
        // server is compared anew before anything is granted.
        if (serverTime < Registry.Account.NextLoginReward)
        {
            ErrorLine.ClockIsWrong();
            return;
        }
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => Registry.Account.CountSignIn(serverTime),
            [rewardItem],
            sourceInServerLog: "签到奖励"
        );
        // Update turns this mark on but not off, so it has to be hidden here.
        next_day.Active = false;
        ShowTaken(isTaken: true);
    }

    protected override void Awake()
    {
        Object.OnClick(_ =>
        {
            Audio_Util.Play("ui_click");
            Choose();
        });
        claimBtn.OnClick(loginRewardClaimBtnClick);
    }

    protected override void Update()
    {
        // The day is tested first, so the timer of a row that isn't next stands still and its
        // labels stay as init left them.
        if (!IsNext || (updateTimeTxtTip -= Clock.RealDelta) > 0)
            return;
        updateTimeTxtTip = 1;
        next_day.Active = true;
        // Negative while the player still has to wait: -90 shows a countdown of 90 seconds.
        // Exactly 0 counts as ready, in line with the check at the claim.
        double seconds = (Registry.ServerNow - Registry.Account.NextLoginReward).TotalSeconds;
        ShowWait(seconds < 0);
        if (seconds < 0)
            cdTimeTxt.Text = ClacUtil.DurationText(-seconds);
        ShowKey(canClaim: seconds >= 0);
    }

    private void ShowWait(bool isWaiting)
    {
        cdTimeTxt.Object.Active = isWaiting;
        claimTxt.Object.Active = !isWaiting;
    }

    private void ShowKey(bool canClaim) => claimBtn.Usable = claimBtnAlertPoint.Active = canClaim;

    private void ShowTaken(bool isTaken)
    {
        claimBtn.Object.Active = !isTaken;
        rewardTakenTxt.Active = isTaken;
    }
}
