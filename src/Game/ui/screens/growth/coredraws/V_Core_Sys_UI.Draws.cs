/*
 * Shows the window for drawing cores and passes its buttons on to _draw. Opening takes three
 * steps: readyOpenCoreGacha asks for the time, opencoreGachaReadySucc has _draw judge whether a
 * draw is free, and open_Core_gacha opens the door and shows the prices. WireCoreDraws creates
 * _draw, so it has to run before anything here that uses it.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    /// <summary>In the window of cores, the button that opens the draws.</summary>
    public SceneObject coreGachaBtn,
        coreGachaBtnAlertPoint;

    /// <summary>The button to the draws in the window for merging cores.</summary>
    public SceneObject coreGachaBtn2,
        coreGachaBtnAlertPoint2;

    public SceneObject Core_gacha_main;

    public SceneObject Core_gacha_close_btn,
        Core_gacha_help_btn,
        Core_gacha_one_btn,
        Core_gacha_one_btn_alert_point,
        Core_gacha_one_quan,
        Core_gacha_one_gold,
        Core_gacha_ten_btn,
        Core_gacha_ten_btn_alert_point,
        Core_gacha_ten_quan,
        Core_gacha_ten_gold,
        gachaCoreItemPb;

    public SceneObject Core_result_bg;
    public SceneObject Core_result_over_btn;

    public Label Core_gacha_cur_gold_count,
        Core_gacha_note,
        Core_gacha_one_quan_count,
        Core_gacha_one_gold_txt,
        Core_gacha_ten_quan_count,
        Core_gacha_ten_gold_txt;

    private Draw _draw;

    /// <summary>
    /// Over the windows of cores or of merging, the door opens on top of them. From anywhere else
    /// it needs all windows closed, and hides the HUD. The choice is made again at each use.
    /// </summary>
    private WindowDoor DrawDoor =>
        new(
            Core_gacha_main,
            Core_gacha_close_btn_click,
            IsAmongCores
                ? Door.ClosesOnBackKey
                : Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey
        );

    private bool IsAmongCores => CoreDoor.IsOpen || MergeDoor.IsOpen;

    /// <summary>Opens the draws once the server has told the time.</summary>
    public void readyOpenCoreGacha(SceneObject? btn = null)
    {
        // The answer arrives later. If the player has entered or left the windows of cores by
        // then, it is dropped, because the door would now follow other rules than when the button
        // was pressed.
        bool wasAmongCores = IsAmongCores;
        Draw.AskClock(time =>
        {
            if (IsAmongCores == wasAmongCores)
                opencoreGachaReadySucc(time);
        });
    }

    public void opencoreGachaReadySucc(GetTimeResultData reply)
    {
        // Has to come before isFreeGacha is read, as the flag is judged from this time.
        _draw.JudgeFreeDraw(reply.Time);
        open_Core_gacha(_draw.isFreeGacha);
    }

    public void open_Core_gacha(bool isFreeGacha)
    {
        // Two quick presses can bring two answers; the second ends here.
        if (DrawDoor.IsOpen)
            return;
        Registry.Hud.closeItemInfo();
        if (!DrawDoor.Open())
            return;
        update_Core_gacha(isFreeGacha);
        // Both dots go out, whichever button was used, but only after the door has opened.
        coreGachaBtnAlertPoint.Active = coreGachaBtnAlertPoint2.Active = false;
    }

    public void update_Core_gacha(bool isFreeGacha) => _draw.ShowPrices(isFreeGacha);

    public void Core_gacha_one_btn_click(SceneObject? btn = null) => _draw.AskForOne();

    public void Core_gacha_ten_btn_click(SceneObject? btn) => _draw.AskForTen();

    /// <summary>
    /// Draws at once, while the button goes through AskForOne.
    /// </summary>
    public void gacha_one_now() => _draw.DrawOne();

    public void gacha_ten_now() => _draw.DrawTen();

    public void Core_result_over_btn_click(SceneObject? btn) => _draw.Dismiss();

    public void Core_gacha_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.CoreDraw);

    public void Core_gacha_close_btn_click(SceneObject? btn)
    {
        // If the door doesn't close, the drawn cards and the grid stay untouched.
        if (!DrawDoor.Close(btn))
            return;
        _draw.Dismiss();
        // The draws may have added cores to the bag, so the grid behind is drawn anew.
        refreshCoreGrid();
    }

    private void WireCoreDraws()
    {
        var cards = new DrawnCards(Core_result_bg, Core_result_over_btn, gachaCoreItemPb);
        cards.CloseOnBack();
        // One and Ten take their six parts in the same order. Four of these are SceneObjects, so
        // two of them swapped would still compile and show up only on screen.
        _draw = new(new CoreLottery(), cards, Core_gacha_free_time)
        {
            One = new(
                Core_gacha_one_btn,
                Core_gacha_one_btn_alert_point,
                Core_gacha_one_quan,
                Core_gacha_one_quan_count,
                Core_gacha_one_gold,
                Core_gacha_one_gold_txt
            ),
            Ten = new(
                Core_gacha_ten_btn,
                Core_gacha_ten_btn_alert_point,
                Core_gacha_ten_quan,
                Core_gacha_ten_quan_count,
                Core_gacha_ten_gold,
                Core_gacha_ten_gold_txt
            ),
            GoldHeld = Core_gacha_cur_gold_count,
            FreeTip = Core_gacha_free_tip,
            Note = Core_gacha_note,
        };
        coreGachaBtn.OnClick(readyOpenCoreGacha);
        coreGachaBtn2.OnClick(readyOpenCoreGacha);
        Core_gacha_help_btn.OnClick(Core_gacha_help_btn_click);
        Core_gacha_close_btn.OnClick(Core_gacha_close_btn_click);
        Core_gacha_one_btn.OnClick(Core_gacha_one_btn_click);
        Core_gacha_ten_btn.OnClick(Core_gacha_ten_btn_click);
        Core_result_over_btn.OnClick(Core_result_over_btn_click);
    }
}
