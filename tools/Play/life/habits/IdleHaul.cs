namespace Play;

/// <summary>He takes what his survivor has brought home in his absence.</summary>
internal sealed class IdleHaul(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        Hands.ComeToRest();
        var survivor = Hud.IdleAndPowerWindows;
        if (Hands.Tap(Hud.btnGuaJi) && Hands.Tap(survivor.gua_ji_reward_btn))
            Hands.Tap(survivor.uiRewardBgGetBtn);
        Hands.ComeToRest();
    }
}
