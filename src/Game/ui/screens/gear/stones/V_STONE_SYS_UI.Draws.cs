/*
 * Connects the accessory draw window to a Draw, which does the drawing and pricing. Opening goes
 * through readyOpenStoneGacha, which asks for the time first; the answer arrives in
 * openStoneGachaReadySucc, which judges the free draw and then opens the window. The button
 * handlers pass straight on to _draw, which WireDraws must have set before any of them runs.
 */
namespace EmberWilds;

public partial class V_STONE_SYS_UI
{
    public SceneObject stone_go_gacha_btn;
    public SceneObject Stone_gacha_main;

    public SceneObject Stone_gacha_close_btn,
        Stone_gacha_help_btn,
        Stone_result_bg,
        Stone_result_over_btn,
        gachaStoneItemPb;

    public DrawPanel Stone_gacha_counter;

    private Draw _draw;

    /// <summary>Once a second, the open window shows prices and gold anew.</summary>
    private Beat _secondBeat = new(realSeconds: 1);

    private WindowDoor DrawDoor => new(Stone_gacha_main, Stone_gacha_close_btn_click);

    /// <summary>
    /// The accessory window is closed and the HUD told to let another open before the draw window
    /// is requested.
    /// </summary>
    public void stone_go_gacha_btn_click(SceneObject? btn)
    {
        Registry.ShelterWindows.stoneLevelUpCloseBtnClick();
        Registry.Hud.LetNextWindowOpen();
        readyOpenStoneGacha();
    }

    public void readyOpenStoneGacha() => Draw.AskClock(openStoneGachaReadySucc);

    public void openStoneGachaReadySucc(GetTimeResultData result)
    {
        // The answer may come when the window is already open; it is then dropped, and the free
        // draw is not judged again.
        if (DrawDoor.IsOpen)
            return;
        _draw.JudgeFreeDraw(result.Time);
        open_Stone_gacha(_draw.isFreeGacha);
    }

    public void open_Stone_gacha(bool isFree)
    {
        // Prices are written only if the door really opened.
        if (DrawDoor.Open())
            update_Stone_gacha(isFree);
    }

    public void update_Stone_gacha(bool isFree) => _draw.ShowPrices(isFree);

    public void Stone_gacha_one_btn_click(SceneObject? btn) => _draw.AskForOne();

    public void Stone_gacha_ten_btn_click(SceneObject? btn) => _draw.AskForTen();

    /// <summary>
    /// Draws at once, whereas the button's handler goes through AskForOne.
    /// </summary>
    public void gacha_one_now() => _draw.DrawOne();

    public void gacha_ten_now() => _draw.DrawTen();

    public void Stone_result_over_btn_click(SceneObject? btn) => _draw.Dismiss();

    public void Stone_gacha_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.StoneDraw);

    public void Stone_gacha_close_btn_click(SceneObject? btn)
    {
        // A result still on display is dismissed only when the window does close.
        if (DrawDoor.Close(btn))
            _draw.Dismiss();
    }

    private void WireDraws()
    {
        var cards = new DrawnCards(Stone_result_bg, Stone_result_over_btn, gachaStoneItemPb);
        // The panel returns the Draw that serves it with these rules and cards; Update ticks the
        // same object while the window is open.
        _draw = Stone_gacha_counter.Serve(new StoneLottery(), cards);
        Stone_gacha_counter.draw_one_btn.OnClick(Stone_gacha_one_btn_click);
        Stone_gacha_counter.draw_ten_btn.OnClick(Stone_gacha_ten_btn_click);
        Stone_result_over_btn.OnClick(Stone_result_over_btn_click);
        Stone_gacha_help_btn.OnClick(Stone_gacha_help_btn_click);
        Stone_gacha_close_btn.OnClick(Stone_gacha_close_btn_click);
        stone_go_gacha_btn.OnClick(stone_go_gacha_btn_click);
    }
}
