namespace EmberWilds;

/// <summary>The weekend's supplies: a free pack on Sunday, and three on Monday, of which the first is free.</summary>
public sealed partial class V_GIFTBAG_Sun_Mon : SupplyWindow
{
    private const int Monday = 1,
        Saturday = 6,
        Sunday = 7,
        MondayPacks = 3;
    private const float NextPackSeconds = 1;

    public SceneObject giftbag_sun_mon,
        btnRedDot;

    public Label note_txt;

    /// <summary>Today's day of the week, counted from 1 for Monday.</summary>
    public int curTrueDay;

    public int curShowDay;

    /// <summary>Which of today's packs comes next, from 1.</summary>
    public int curGetStep = 1;

    public GDEPackSellRootData rewardRoot;

    private WindowDoor PackDoor =>
        new(
            giftbag_sun_mon,
            gift_sun_mon_btn_close_click,
            Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    protected override bool IsForAnotherDay => curTrueDay != curShowDay;

    private bool IsAhead => curShowDay == Monday && curTrueDay == Sunday;

    public void openMain()
    {
        btnRedDot.Active = false; // also when the open window goes on to the pack of a new day
        if (curShowDay is not (Monday or Sunday))
            return;
        rewardRoot = GdeRootUtil.Needed<GDEPackSellRootData>(
            $"week_day_bonus_{curShowDay}_{(IsAhead ? 1 : curGetStep)}"
        );
        ShowPack(rewardRoot);
        note_txt.Text =
            curTrueDay == curShowDay ? ""
            : IsAhead ? "周一可领取"
            : "周日可领取";
        if (PackDoor.Open())
            Util.PopUp(bg);
    }

    public void buyBtnClick(SceneObject? btn = null)
    {
        if (IsAhead)
            Announce.Toast("周一可领取", seconds: 3);
        else if (curTrueDay == Saturday)
            Announce.Toast("周日可领取", seconds: 3);
        else if (curTrueDay == curShowDay && curShowDay is Monday or Sunday) // midnight may have passed since the window opened
            getRewardNow();
    }

    public void getRewardNow()
    {
        if (
            !TakePack(
                purpose: "周一礼包",
                sourceInServerLog: "周1礼包",
                () => SaveUtil.saveGetSunMonAbout(curGetStep + 1)
            )
        )
            return;
        curGetStep++;
        showBtnSer();
        if (curTrueDay != Monday || curGetStep <= MondayPacks)
            ShowNext(giftbag_sun_mon, NextPackSeconds, openMain);
    }

    public void gift_sun_mon_btn_close_click(SceneObject? btn = null) => PackDoor.Close(btn);

    private void ShowNewDay()
    {
        if (btnOpen.Active)
        {
            openMain();
            return;
        }
        gift_sun_mon_btn_close_click();
        Announce.Toast("这份礼包已下架", seconds: 3);
    }

    protected override void Awake()
    {
        WirePack(buyBtnClick, gift_sun_mon_btn_close_click);
        btnOpen.OnClick(btn_open_click);
    }
}
