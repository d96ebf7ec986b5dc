/*
 * Makes up to four trips in one call of SeeToIt, each with 40 seconds of play at the host's before
 * going home. It stops earlier when the feature can't be reached or when neither of two ranking
 * tabs offers a usable visit button.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Visits other players from the ranking, beats the monsters that have broken into their shelters, and takes what they drop.</summary>
internal sealed class Visits(Hands hands, TestPlayer player, FeatureList features) : Habit(hands)
{
    private const int MostADay = 4;
    private const float StaySeconds = 40;

    public override void SeeToIt()
    {
        if (Player.curLevel < Consts.VisitsOpenAt)
            return;
        for (int visits = 0; visits < MostADay && features.GoTo(FeatureKind.Visits) && SetOut(); visits++)
        {
            player.PlayFor(StaySeconds);
            Hands.GoHome();
        }
        Hands.CloseEverything();
    }

    private bool SetOut() => SetOutFrom(Hud.uiRankTabBtn1) || SetOutFrom(Hud.uiRankTabBtn4);

    private bool SetOutFrom(SceneObject tab)
    {
        Hands.Tap(tab);
        var host = Hands
            .Shown<UI_RankItem>()
            .Find(row => row.visitBtn is { IsSwitchedOn: true, Usable: true });
        if (!Hands.TapKeyOf(host, host?.visitBtn))
            return false;
        // The stay is timed by PlayFor after this wait, so the journey doesn't shorten it.
        Hands.Session.RunUntil(() => Registry.IsVisiting && Entrance.HasArrived);
        return true;
    }
}
