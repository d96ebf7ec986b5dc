/*
 * Runs the newcomer window, its key on the main screen and its deadline notice. Awake wires the
 * clicks and Start reads the day gifts. A click on the key opens MainDoor and only then fills in
 * the arrivals, the deadline and the days; BeginDay renews the last two if the window is open.
 * Closing is refused while an arrival gift is ready, and a successful close goes on to ShowKey,
 * which decides whether the key stays.
 */
namespace EmberWilds;

/// <summary>
/// The window with the gifts for a newcomer's first seven days, and for reaching the camp and the shelter.
/// </summary>
public partial class V_New_Day_Reward : Component
{
    private const int LastDayOfKey = 10;
    private const string ShownRoundShelter = "m999_shown_round";

    public SceneObject new_day_reward_btn;
    public SceneObject new_day_reward_alert_point;
    public Label new_day_reward_btn_txt;
    public SceneObject new_day_reward_main;
    public SceneObject new_day_reward_close_btn;
    public Label new_day_reward_get_tip;

    /// <summary>
    /// Take looks at the days reached so far: on day 3, at entries 0 to 2. Past the end it simply
    /// gives the whole array, so later days need no limit.
    /// </summary>
    private static bool IsAnythingWaiting =>
        ArrivalGift.Camp.State == ClaimState.Ready
        || ArrivalGift.Shelter.State == ClaimState.Ready
        || Registry.Account.NewcomerDayGiftsTaken.Take(Registry.PlayerDay).Contains(0);

    /// <summary>
    /// Looks at the whole array, so a gift for a day still to come keeps the key too.
    /// </summary>
    private static bool IsAllTaken =>
        ArrivalGift.Camp.State == ClaimState.Claimed
        && ArrivalGift.Shelter.State == ClaimState.Claimed
        && !Registry.Account.NewcomerDayGiftsTaken.Contains(0);

    /// <summary>True when the shelter's gift still waits although the player was already shown round the shelter.</summary>
    private static bool HasMissedHisGift =>
        ArrivalGift.Shelter.State == ClaimState.Ready && !Util.HasNeverHappened(ShownRoundShelter);

    private WindowDoor MainDoor =>
        new(
            new_day_reward_main,
            new_day_reward_close_btn_click,
            Door.HidesHud | Door.ClosesOnBackKey | Door.PausesGame | Door.ClosesPreview,
            NewsDot: new_day_reward_alert_point
        );

    public void ShowKey()
    {
        // The key goes after day 10, except for a player whose shelter gift still waits as
        // described above.
        bool isInTime = Registry.PlayerDay <= LastDayOfKey || HasMissedHisGift;
        new_day_reward_btn.Active =
            !Registry.IsInSurvival && isInTime && Registry.Player.HasLeftFirstMap && !IsAllTaken;
        new_day_reward_alert_point.Active = IsAnythingWaiting;
        if (new_day_reward_btn.Active)
            updateBtnTxt();
    }

    public void updateBtnTxt() => new_day_reward_btn_txt.Object.Active = Registry.PlayerDay is 2 or 4 or 6;

    public void new_day_reward_btn_click(SceneObject? btn = null)
    {
        if (!MainDoor.Open())
            return;
        updateBtnTxt();
        ShowArrivals();
        ShowDeadline();
        ShowDays();
    }

    public void BeginDay()
    {
        if (!MainDoor.IsOpen)
            return;
        ShowDeadline();
        ShowDays();
    }

    public void new_day_reward_close_btn_click(SceneObject? btn = null)
    {
        // Only the two arrival gifts hold the window open; an untaken day gift does not.
        if (ArrivalGift.Camp.State == ClaimState.Ready)
            Refuse("请先领取抵达营地的奖励！再关闭窗口。", camp_reward_get_btn);
        else if (ArrivalGift.Shelter.State == ClaimState.Ready)
            Refuse("请先领取抵达避难所的奖励！再关闭窗口。", baseCity_reward_get_btn);
        else if (MainDoor.Close(btn))
        {
            // The pulse restarts itself without end, so it must be stopped here. ShowKey may hide
            // the key, so the keys are arranged after it.
            StopPulsing();
            ShowKey();
            Registry.Hud.ArrangeTopKeys();
        }
    }

    protected override void Awake()
    {
        new_day_reward_btn.OnClick(new_day_reward_btn_click);
        new_day_reward_close_btn.OnClick(new_day_reward_close_btn_click);
        WireArrivals();
        WireDays();
    }

    protected override void Start() => ReadGifts();

    private static void Refuse(string why, Button key)
    {
        Announce.Toast(why);
        Cheer.Bounce(key);
    }

    private void ShowDeadline()
    {
        const int FirstDayOfNotice = 8;
        // The end is ten days after the first day. The cast drops the fraction, so 30 hours and 50
        // minutes show as 30.
        int hours = (int)(Registry.PlayerFirstDay.AddDays(LastDayOfKey) - Registry.LastServerTime).TotalHours;
        // The notice appears from day 8 and goes once the hours are negative.
        new_day_reward_get_tip.Text =
            Registry.PlayerDay < FirstDayOfNotice || hours < 0
                ? ""
                : $"活动结束剩余:{hours}小时\n请您及时领取奖励";
    }
}
