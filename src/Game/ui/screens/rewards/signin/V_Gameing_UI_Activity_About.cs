/*
 * Binds the buttons of both windows in Awake, and runs the window of the thirty days.
 * openLoginReward adds one row per day, lays them out, chooses the row of the next day and scrolls
 * to it. Closing clears the rows and the shared choice, so each opening builds the list from the
 * account's current state.
 */
namespace EmberWilds;

/// <summary>The windows of the rewards for coming back: thirty days of sign-in, and a newcomer's nine gifts.</summary>
public partial class V_Gameing_UI_Activity_About : Component
{
    private const int DaysOfCycle = 30,
        DaysPerRow = 5;

    public SceneObject login_reward_main,
        login_reward_main_bg,
        loginRewardItemPb,
        loginRewardGridObj,
        loginRewardCloseBtn;
    public ScrollView loginRewardScrollView;
    public Grid loginRewardGrid;

    public List<UI_LoginRewardItem> uiLoginRewardItemCsList = [];

    private WindowDoor LoginDoor =>
        new(
            login_reward_main,
            loginRewardCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );

    /// <summary>
    /// Made at the first use and then kept, so adding and clearing work on the same rows in
    /// uiLoginRewardItemCsList.
    /// </summary>
    private RowList<UI_LoginRewardItem> LoginRows =>
        field ??= new(loginRewardItemPb, loginRewardGrid, uiLoginRewardItemCsList);

    /// <summary>Lists thirty days of rewards.</summary>
    public void openLoginReward()
    {
        const float RowHeight = 154;
        if (!LoginDoor.Open())
            return;
        Registry.Hud.hideUiLoadingAnim();
        ErrorLine.Clear();
        // With 29 rewards taken the keys run from day_reward_1 to day_reward_30; from 30 taken on
        // they run from day_reward_repeat_1.
        string cycle = Registry.Account.LoginRewardsTaken < DaysOfCycle ? "day_reward_" : "day_reward_repeat_";
        for (int day = 1; day <= DaysOfCycle; day++)
            addLoginRwardItemToGrid(GdeRootUtil.Needed<GDEDayRewardRootData>(cycle + day));
        LoginRows.LayOut();
        // Relies on the rows being added in the order of the days, and on a next day from 1 to 30:
        // day 7 is at index 6.
        uiLoginRewardItemCsList[Registry.Account.NextLoginRewardDay - 1].Choose();
        // Five days share a row of the grid, so days 1 to 5 give 1 and day 7 gives 2.
        int row = 1 + (Registry.Account.NextLoginRewardDay - 1) / DaysPerRow;
        Util.scroll(loginRewardScrollView, firstCell: row, RowHeight);
        Util.PopUp(login_reward_main_bg);
    }

    public void addLoginRwardItemToGrid(GDEDayRewardRootData row) => LoginRows.Add().init(row);

    public void loginRewardCloseBtnClick(SceneObject? btn)
    {
        // If the door doesn't close, the rows and the choice must stay, as the window still shows
        // them.
        if (!LoginDoor.Close(btn))
            return;
        LoginRows.Clear();
        Registry.ChosenLoginReward = null;
    }

    public void initClickEvent()
    {
        loginRewardCloseBtn.OnClick(loginRewardCloseBtnClick);
        mainPageNewBieRewardBtn.OnClick(openNewBieReward);
        newBieRewardClaimBtn.OnClick(newBieRewardClaimBtnClick);
        newBieRewardCloseBtn.OnClick(newbieRewardCloseBtnClick);
        // The order of the handlers matches the slots: the first previews index 0, the last index
        // 2.
        newBieRewardIconArr.OnClick(newbieRewardClick1, newbieRewardClick2, newbieRewardClick3);
    }

    protected override void Awake()
    {
        Registry.LoginGiftWindows = this;
        initClickEvent();
    }

    protected override void Start()
    {
        if (Registry.Account != null)
            initNewBieReward();
    }
}
