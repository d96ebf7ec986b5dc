/*
 * Opens the idle window, takes its reward and confirms it, each tap only if the one before worked.
 */
namespace Play;

internal sealed class IdleHaul(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        Hands.CloseEverything();
        var windows = Hud.IdleAndPowerWindows;
        if (Hands.Tap(Hud.btnGuaJi) && Hands.Tap(windows.gua_ji_reward_btn))
            Hands.Tap(windows.uiRewardBgGetBtn);
        Hands.CloseEverything();
    }
}
