/*
 * Shows a panel with changing pictures for ten seconds in place of an advert, then lets the player
 * close it. showAdNow starts the countdown and locks the button, Update counts down and unlocks
 * it, and close_btn_click hides the panel and reports success to the callback. While the panel is
 * inactive, Update does nothing.
 */
namespace EmberWilds;

/// <summary>Replaces an advert while the game has no advert provider.</summary>
public class UI_AD_SHOW_TMP : Component
{
    private const float Seconds = 10,
        FrameSeconds = 0.12f;

    public SceneObject ad_main_tmp;
    public Button close_btn;
    public Label tip;

    public SceneObject[] wa_kuang_arr;

    public int cur_show_wa_kuang_idx;

    /// <summary>
    /// Time left until the next picture; after the first one, FrameSeconds sets it.
    /// </summary>
    public float wa_kuang_skip_time = 0.1f;

    public float view_ad_time;

    /// <summary>Whether the head-up display moves aside: only for the advert that revives the player.</summary>
    public bool isOpenWin;

    private Action<bool>? succCallBack;

    protected override void Awake() => close_btn.OnClick(close_btn_click);

    public void showAdNow(Action<bool> succCallBack, bool movesHudAside)
    {
        (this.succCallBack, this.isOpenWin) = (succCallBack, movesHudAside);
        view_ad_time = Seconds;
        close_btn.Usable = false;
        ad_main_tmp.Active = true;
        if (movesHudAside)
            Registry.Hud?.MoveHudAside(showsFoodAndWater: false);
    }

    protected override void Update()
    {
        if (!ad_main_tmp.Active)
            return;
        // Both timers run on Clock.RealDelta rather than on scaled game time.
        if ((wa_kuang_skip_time -= Clock.RealDelta) <= 0)
            ShowNextPicture();
        view_ad_time = Math.Max(0, view_ad_time - Clock.RealDelta);
        // Rounding up keeps the text from showing 0 while the button is locked: 9.2 seconds left
        // reads 10, and 0.3 reads 1.
        tip.Text = view_ad_time > 0 ? $"施工中，剩余{MathF.Ceiling(view_ad_time)}秒…" : "已完成，请关闭窗口";
        close_btn.Usable = view_ad_time <= 0;
    }

    private void ShowNextPicture()
    {
        wa_kuang_skip_time = FrameSeconds;
        // The index is raised after each picture, so it can equal the length here. With three
        // pictures it runs 0, 1, 2, then 3, which becomes 0.
        if (cur_show_wa_kuang_idx >= wa_kuang_arr.Length)
            cur_show_wa_kuang_idx = 0;
        for (int i = 0; i < wa_kuang_arr.Length; i++)
            wa_kuang_arr[i].Active = i == cur_show_wa_kuang_idx;
        cur_show_wa_kuang_idx++;
    }

    public void close_btn_click(SceneObject? button = null)
    {
        // Hidden before the callback runs, so that a callback which starts another advert doesn't
        // have its panel hidden again.
        ad_main_tmp.Active = false;
        if (isOpenWin)
            Registry.Hud?.MoveHudBack(lowersFoodAndWaterBars: false, playsClick: false);
        succCallBack?.Invoke(true);
    }

    /// <summary>The back key closes this window once its time is up, but never the one behind it.</summary>
    public bool TakeBackKey()
    {
        if (!ad_main_tmp.Active)
            return false;
        if (close_btn.Usable)
            close_btn_click();
        return true;
    }
}
