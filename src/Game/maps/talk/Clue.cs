namespace EmberWilds;

/// <summary>A trace of the player's family, about which he speaks.</summary>
public sealed class Clue : PlayerZone
{
    private const float TravelSeconds = 1.2f;

    /// <summary>The camera moves to the trace only if the player is within this distance.</summary>
    private const float Reach = 9;

    /// <summary>A player who has already won the map only speaks of the trace in passing, within this distance.</summary>
    private const float Sight = 5;

    public Cinematic view;

    /// <summary>The object at the place of the trace, with the player's words.</summary>
    public ShowAlertMsg trace;

    private bool _isComing;

    private static bool IsFree =>
        Registry.InControl == Guide.Player
        && Registry.CurrentMap is not { Fight.IsOn: true }
        && !Registry.Hud.IsAsideForWindow;

    protected override void PlayerEnters()
    {
        if (Registry.IsPlayerDead || _isComing || trace.isSayEnd)
            return;
        if (Registry.CurrentMap is { HasBeenWonBefore: true })
        {
            trace.sight = Sight;
            trace.Speak();
        }
        else
        {
            _isComing = true;
            World.Routines.Run(this, ShowWhenFree());
        }
    }

    private IEnumerator<float> ShowWhenFree()
    {
        while (!IsFree)
        {
            if (Registry.IsPlayerDead)
            {
                _isComing = false;
                yield break;
            }
            yield return Routines.NextFrame;
        }
        if (Vector2.Distance(trace.Position, Registry.Hero.Position) > Reach)
        {
            trace.Speak();
            _isComing = false;
            yield break;
        }
        Cutscene.Begin();
        Cutscene.MoveLightTo(trace.Object, TravelSeconds);
        view.GoAhead();
        yield return TravelSeconds;
        trace.Speak();
        _isComing = false;
        foreach (float wait in PassingWords.HearOut())
            yield return wait;
        view.TurnBack();
        Cutscene.MoveLightBack(TravelSeconds);
        while (view.IsPlaying)
            yield return Routines.NextFrame;
        Cutscene.End();
    }
}
