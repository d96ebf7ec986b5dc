/*
 * Flies the space game by hand if rush_btn is not yet switched on, then uses that button for quick
 * runs and goes home.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays the space shooter, which brings materials for wings.</summary>
internal sealed class Flights(Hands hands, FeatureList features) : Habit(hands)
{
    private static V_Game_Space_Enter Machine => Hud.SpaceGameEntry;

    public override void SeeToIt()
    {
        if (Player.curLevel < Consts.SpaceGameOpensAt || !features.GoTo(FeatureKind.SpaceShooter))
            return;
        if (!Machine.rush_btn.IsSwitchedOn && Hands.Tap(Machine.enter_btn_1))
        {
            // The window exists only some time after the tap, and the pilot needs it.
            Hands.Session.RunUntil(() => Registry.SpaceGameWindow != null);
            new SpacePilot(Hands.Session).FlyToTheEnd();
            SpacePilot.GoHome(Hands.Session);
            // GoHome left the game, so its window is opened again for rush_btn.
            features.GoTo(FeatureKind.SpaceShooter);
        }
        Hands.TapWhileItHelps(Machine.rush_btn, GameSpaceObj.GamesADay);
        Hands.CloseEverything();
        Hands.GoHome();
    }
}
