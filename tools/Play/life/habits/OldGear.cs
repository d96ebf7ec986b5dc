namespace Play;

/// <summary>He takes apart what is too plain or too old to be worn.</summary>
internal sealed class OldGear(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        Hands.ComeToRest();
        if (Hands.Tap(Hud.btnB) && Hands.Tap(Hud.uiBagDelAllBtn))
            Hands.Tap(Hud.uiBagDelAllOkBtn);
        Hands.ComeToRest();
    }
}
