using EmberWilds;

namespace Play;

/// <summary>He rests in the tent as often as a day allows, when he is tired.</summary>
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
