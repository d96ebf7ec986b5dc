using EmberWilds;

namespace Play;

/// <summary>Rests in the tent when the player is tired, as often as a day allows.</summary>
internal sealed class Bed(Hands hands) : Habit(hands)
{
    private const int TiredBelow = 170;

    public override void SeeToIt()
    {
        while (Registry.Stamina < TiredBelow && Registry.Account.SleepsLeft > 0)
        {
            int before = Registry.Stamina;
            if (!Hands.Visit(System_Name_All.sleep))
                return;
            Hands.Tap(Hud.ConfirmKey);
            if (Registry.Stamina <= before)
                return;
        }
    }
}
