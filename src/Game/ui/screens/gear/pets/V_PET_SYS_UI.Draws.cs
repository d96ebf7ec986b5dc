/*
 * Ties the window for drawing pets to a Draw, which shows the prices and makes the draws by the
 * rules of PetLottery. Opening takes two steps: readyOpenPet asks for the time, and
 * openPetReadySucc judges by the reply whether a draw is free and then opens the window. WireDraws
 * creates _draw and so must run before the others use it.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    public SceneObject Pet_gacha_main;

    public SceneObject Pet_gacha_close_btn,
        Pet_gacha_help_btn,
        Pet_result_bg,
        Pet_result_over_btn,
        gachaItemPb;

    public DrawPanel Pet_gacha_counter;

    private Draw _draw;

    /// <summary>Once a second, the open window shows prices and gold anew.</summary>
    private Beat _secondBeat = new(realSeconds: 1);

    /// <summary>
    /// Made anew at each read, so whether the window is open can't be remembered in the door
    /// object.
    /// </summary>
    private WindowDoor DrawDoor => new(Pet_gacha_main, Pet_gacha_close_btn_click);

    public void readyOpenPet() => Draw.AskClock(openPetReadySucc);

    public void OpenDraws() => readyOpenPet();

    public void openPetReadySucc(GetTimeResultData reply)
    {
        // If two requests were sent, the later reply finds the window open and changes nothing.
        if (DrawDoor.IsOpen)
            return;
        _draw.JudgeFreeDraw(reply.Time);
        open_pet_gacha(_draw.isFreeGacha);
    }

    public void open_pet_gacha(bool isFreeGacha)
    {
        // Prices are written only if the door really opened.
        if (DrawDoor.Open())
            update_pet_gacha(isFreeGacha);
    }

    public void update_pet_gacha(bool isFreeGacha) => _draw.ShowPrices(isFreeGacha);

    public void Pet_gacha_one_btn_click(SceneObject? btn) => _draw.AskForOne();

    public void Pet_gacha_ten_btn_click(SceneObject? btn) => _draw.AskForTen();

    public void gacha_one_now() => _draw.DrawOne();

    public void gacha_ten_now() => _draw.DrawTen();

    public void Pet_result_over_btn_click(SceneObject? btn) => _draw.Dismiss();

    public void Pet_gacha_help_btn_click(SceneObject? btn) => Explain(HelpTopic.PetDraw);

    public void Pet_gacha_close_btn_click(SceneObject? btn)
    {
        // Results on show are dismissed only when the door does close.
        if (DrawDoor.Close(btn))
            _draw.Dismiss();
    }

    private void WireDraws()
    {
        _draw = Pet_gacha_counter.Serve(
            new PetLottery(),
            new(Pet_result_bg, Pet_result_over_btn, gachaItemPb)
        );
        Pet_gacha_counter.draw_one_btn.OnClick(Pet_gacha_one_btn_click);
        Pet_gacha_counter.draw_ten_btn.OnClick(Pet_gacha_ten_btn_click);
        Pet_result_over_btn.OnClick(Pet_result_over_btn_click);
        Pet_gacha_help_btn.OnClick(Pet_gacha_help_btn_click);
        Pet_gacha_close_btn.OnClick(Pet_gacha_close_btn_click);
    }
}
