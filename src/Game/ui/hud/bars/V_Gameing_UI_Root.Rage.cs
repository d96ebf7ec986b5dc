/*
 * Shows the player's rage and its latest change, and hides outdated change numbers. updatePowerBar
 * swaps between two faces and two bars depending on whether the player is raging.
 * showPowerChangeNum starts a timer that checkAddNumHide must poll, together with the timers of
 * the four gauges.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public Bar power_pro_up;

    public Bar power_pro_down;
    public SceneObject power_black_face,
        power_red_face;
    public Label powerAddNum;

    private RealTimer _powerGainTimer;

    public void updatePowerBar(bool isRaging)
    {
        const float FullRage = 100;
        // Rage counts up to 100 and the bars take a share: 40 becomes 0.4.
        float rage = Registry.Player.Rage / FullRage;
        power_red_face.Active = isRaging;
        power_black_face.Active = !isRaging;
        // The bar not in use is emptied, so the two don't show rage at once.
        power_pro_down.Value = isRaging ? rage : 0;
        power_pro_up.Value = isRaging ? 0 : rage;
    }

    /// <param name="change">The change as text: a whole number, with a minus sign for a loss.</param>
    public void showPowerChangeNum(string change)
    {
        // Text that is not a whole number throws here. "5" is shown with " +5", "-3" with " -3",
        // and "0" with " 0" in the colour of a loss.
        bool isGain = int.Parse(change) >= 1;
        powerAddNum.Object.Active = true;
        powerAddNum.Tint = isGain ? Colour.FromBytes(52, 255, 36) : Colour.FromBytes(255, 66, 33);
        powerAddNum.Text = LangUtil.getStr("怒气") + (isGain ? " +" : " ") + change;
        World.Interface.Motions.ShowGain(powerAddNum);
        _powerGainTimer.Set(Clock, seconds: 3);
    }

    private void checkAddNumHide()
    {
        Health.Tick();
        HealthOverWindow.Tick();
        Food.Tick();
        Water.Tick();
        if (_powerGainTimer.RunsOut(Clock))
            powerAddNum.Object.Active = false;
    }

    private void HideOldGaugeChanges() => checkAddNumHide();
}
