namespace Play;

/// <summary>He takes what his survivor has brought home in his absence.</summary>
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
