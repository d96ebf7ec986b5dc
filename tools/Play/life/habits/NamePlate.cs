/*
 * Types a fixed name into the shelter's rename field, but only while PlayerName.IsMissing reports
 * none, so a player who has a name keeps it.
 */
using EmberWilds;

namespace Play;

/// <summary>Names the player, as the shelter's noticeboard asks for.</summary>
internal sealed class NamePlate(Hands hands) : Habit(hands)
{
    private const string Name = "守夜人";

    public override void SeeToIt()
    {
        if (!PlayerName.IsMissing(Player.playerName) || !Hands.Visit(System_Name_All.baseCiryInfo))
            return;
        if (Hud.renameInput.IsSwitchedOn)
        {
            Hands.Session.Type(Hud.renameInput, Name);
            Hands.Tap(Hud.renameOkBtn);
        }
        Hands.CloseEverything();
    }
}
