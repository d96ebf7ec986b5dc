/*
 * Decides whether the button for the Sunday and Monday packs is shown and which day it names.
 * checkBtnShow takes the weekday from the server's time and the step from the save, then
 * showBtnSer redraws the button from them. If the day has changed while PackDoor is open,
 * ShowNewDay follows.
 */
namespace EmberWilds;

public sealed partial class V_GIFTBAG_Sun_Mon
{
    public SceneObject btnOpen;
    public Label btnOpenTxt;

    public void checkBtnShow(DateTime serverTime)
    {
        if (Registry.IsVisiting)
        {
            btnOpen.Active = false;
            Registry.Hud.ArrangeTopKeys();
            return;
        }
        int yesterday = curTrueDay;
        curTrueDay = curShowDay = ClacUtil.getDayOfWeek(serverTime);
        curGetStep = SaveUtil.loadGetSunMonAbout().ToWhole(otherwise: 1);
        showBtnSer();
        if (PackDoor.IsOpen && curTrueDay != yesterday)
            ShowNewDay();
    }

    /// <summary>Shows the button for today's pack, or else for tomorrow's.</summary>
    public void showBtnSer()
    {
        (bool isShown, int showDay) = curTrueDay switch
        {
            Monday => (curGetStep <= MondayPacks, Monday),
            Saturday => (true, Sunday),
            Sunday => (true, curGetStep == 1 ? Sunday : Monday),
            _ => (false, curShowDay),
        };
        // On Saturday this becomes Sunday while curTrueDay stays Saturday, so the button names
        // tomorrow's pack but gets no red dot.
        curShowDay = showDay;
        btnOpen.Active = isShown && !Registry.IsVisiting;
        btnRedDot.Active = curTrueDay is Monday or Sunday && curGetStep == 1;
        btnOpenTxt.Text = LangUtil.getStr(curShowDay == Sunday ? "周日补给" : "周一补给");
        Registry.Hud.ArrangeTopKeys();
    }

    public void btn_open_click(SceneObject? btn) => openMain();
}
