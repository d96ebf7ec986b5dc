namespace EmberWilds;

// Nine gifts for a newcomer, one after the other. Each shows three things, and a running light stops on the one he gets
public partial class V_Gameing_UI_Activity_About
{
    private const int Gifts = 9,
        Things = 3,
        OpensTomorrow = 2;

    /// <summary>Where the light stands until it runs.</summary>
    private const int BeforeFirst = -1;
    private const string KeyName = "在线礼包\n";

    private readonly ServerJob _newcomerClaim = new();

    /// <summary>The window with the newcomer's gift.</summary>
    public SceneObject newbie_reward_main;
    public SceneObject newbie_reward_bg,
        newBieRewardCloseBtn,
        newBieRewardClaimBtnNewIcon,
        newBieRewardTomorrowLbl;

    /// <summary>Lets the light run that chooses one of the three things.</summary>
    public Button newBieRewardClaimBtn;
    public Label newBieRewardCdTimeTxt;

    [Count(Things)]
    public Image[] newBieRewardIconArr,
        newBieRewardRarityArr;

    [Count(Things)]
    public Label[] newBieRewardCountArr,
        newBieRewardNameArr;

    [Count(Things)]
    public SceneObject[] newBieRewardSelectFrameArr,
        newBieRewardGetTipArr;

    /// <summary>In the head-up display.</summary>
    public SceneObject mainPageNewBieRewardBtn,
        mainPageNewBieRewardBtnAlertPoint;
    public Label mainPageNewBieRewardBtnTxt;

    public List<CollectObj> newBieRewardList = [];

    /// <summary>The thing on which the light stands, from 0.</summary>
    public int newBieRewardSelectIdx = BeforeFirst;

    /// <summary>Seconds until the countdown moves on.</summary>
    public float oneSecTip;

    /// <summary>When the server accepted the last claim: the next gift waits from then on.</summary>
    public DateTime checkNewBieGetRewardServerTime;

    /// <summary>The light is running, and the window stays open.</summary>
    public bool is_Run_777_ing;

    private static bool HasGift =>
        Registry.Account is { NewcomerStep: <= Gifts, curNewBieRrwardRoot: not null };

    private static GDEDayRewardRootData Gift => Registry.Account.curNewBieRrwardRoot!;

    private static int Prize => Gift.true_reward_idx - 1;

    private WindowDoor NewcomerDoor =>
        new(
            newbie_reward_main,
            newbieRewardCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_alert"
        );

    /// <summary>Shows the key to the newcomer's gifts while one is left.</summary>
    public void initNewBieReward()
    {
        mainPageNewBieRewardBtn.Active = HasGift;
        Registry.Hud.ArrangeTopKeys();
    }

    public void checkNewBieRewardCanClaim()
    {
        if (!HasGift || is_Run_777_ing)
            return;
        double seconds = (Registry.ServerNow - Registry.Account.NextNewcomerReward).TotalSeconds;
        bool isReady = seconds >= 0;
        string wait = isReady ? "" : ClacUtil.DurationText(-seconds);
        newBieRewardCdTimeTxt.Text = isReady ? "" : LangUtil.getStr("{0}后可领取", wait);
        mainPageNewBieRewardBtnTxt.Text = KeyName + (isReady ? "可领取" : wait);
        newBieRewardClaimBtn.Usable = newBieRewardClaimBtnNewIcon.Active = isReady;
        mainPageNewBieRewardBtnAlertPoint.Active = isReady;
        if (isReady)
            newBieRewardTomorrowLbl.Active = false;
    }

    public void openNewBieReward(SceneObject? btn)
    {
        if (!HasGift || !NewcomerDoor.Open())
            return;
        updateNewBieReward();
        checkNewBieRewardCanClaim();
        Util.PopUp(newbie_reward_bg);
    }

    public void updateNewBieReward()
    {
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

    /// <summary>The light runs once the server has confirmed that the gift is due.</summary>
    public void newBieRewardClaimBtnClick(SceneObject? btn)
    {
        if (!is_Run_777_ing)
            _newcomerClaim.Start(checkNewBieRewardClaimByServer);
    }

    /// <summary>A late or second answer finds the light running, or the next gift still shut.</summary>
    public void checkNewBieRewardClaimByServer(DateTime serverTime)
    {
        if (is_Run_777_ing || !HasGift || Registry.IsPlayerDead)
            return;
        if (serverTime < Registry.Account.NextNewcomerReward)
        {
            ErrorLine.ClockIsWrong();
            return;
        }
        newBieRewardClaimBtn.Usable = newBieRewardClaimBtnNewIcon.Active = false;
        checkNewBieGetRewardServerTime = serverTime;
        run777();
    }

    public void run777()
    {
        const int MostFurtherSteps = 2;
        const float Rest = 0.1f;
        LetRun(true);
        Light(BeforeFirst);
        var steps = SlotRun.StepTimes(Prize, () => Util.rndInt(0, MostFurtherSteps + 1)); // drawn anew before each further step
        foreach (float at in steps)
            Later(at, selectNext);
        Later(steps[^1] + Rest, end777);
    }

    public void selectNext()
    {
        Light((newBieRewardSelectIdx + 1) % Things);
        Audio_Util.Play("ui_pao_ma_deng");
    }

    public void end777()
    {
        newBieRewardGetTipArr[Prize].Active = true;
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () => Registry.Account.CountNewcomerGift(checkNewBieGetRewardServerTime),
            [newBieRewardList[Prize]],
            PlayerItemListObj.NotInServerLog
        );
        newBieRewardList = [];
        if (HasGift)
            Later(seconds: 1, ShowNextGift);
        else
        {
            newBieRewardTomorrowLbl.Active = false;
            LetRun(false);
            initNewBieReward();
        }
    }

    /// <summary>Who falls meanwhile gets his gift all the same: he must see what he fights when he stands up again.</summary>
    public void newbieRewardCloseBtnClick(SceneObject? btn)
    {
        if (!is_Run_777_ing || Registry.IsPlayerDead)
            NewcomerDoor.Close(btn);
    }

    public void viewItemInfo(int itemIndex)
    {
        if (!is_Run_777_ing && itemIndex < newBieRewardList.Count)
            ItemSlot.Preview(newBieRewardList[itemIndex]);
    }

    /// <summary>Shows the card of the first thing in the gift for newcomers.</summary>
    public void newbieRewardClick1(SceneObject? btn) => viewItemInfo(itemIndex: 0);

    /// <summary>Shows the card of the second thing in the gift for newcomers.</summary>
    public void newbieRewardClick2(SceneObject? btn) => viewItemInfo(itemIndex: 1);

    /// <summary>Shows the card of the third thing in the gift for newcomers.</summary>
    public void newbieRewardClick3(SceneObject? btn) => viewItemInfo(itemIndex: 2);

    protected override void Update()
    {
        if ((oneSecTip -= Clock.RealDelta) > 0)
            return;
        oneSecTip = 1;
        checkNewBieRewardCanClaim();
    }

    private void ShowNextGift()
    {
        LetRun(false);
        updateNewBieReward();
    }

    /// <summary>The key that closes the window is away for as long as it wouldn't.</summary>
    private void LetRun(bool runs)
    {
        is_Run_777_ing = runs;
        newBieRewardCloseBtn.Active = !runs;
    }

    private void Light(int slot)
    {
        newBieRewardSelectIdx = slot;
        for (int i = 0; i < Things; i++)
            newBieRewardSelectFrameArr[i].Active = i == slot;
    }

    /// <summary>In real time. A window that is gone by then does nothing.</summary>
    private void Later(float seconds, Action call) =>
        Timeline.Plan(
            seconds,
            () =>
            {
                if (Exists)
                    call();
            },
            ignoreTimeScale: true
        );
}
