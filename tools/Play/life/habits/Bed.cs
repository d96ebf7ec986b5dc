using EmberWilds;

namespace Play;

/// <summary>He rests in the tent as often as a day allows, when he is tired.</summary>
internal sealed class Bed(Hands hands) : Habit(hands)
{
    private const int TiredBelow = 170;

    public override void SeeToIt()
    {
        while (Registry.cur_player_heal < TiredBelow && Registry.sysObj!.curSleepCount > 0)
        {
            int before = Registry.cur_player_heal;
            if (!Hands.Visit(System_Name_All.sleep))
                return;
            Hands.Tap(Hud.twiceOkBtn);
            if (Registry.cur_player_heal <= before)
                return;
        }
    }
}
