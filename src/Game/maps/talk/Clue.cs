namespace EmberWilds;

/// <summary>A trace of his family. As soon as no fight is on the camera goes there, he speaks of it, and it comes back.</summary>
public sealed class Clue : PlayerZone
{
    private const float TravelSeconds = 1.2f;

    /// <summary>If the fight led him further away, he only speaks of it.</summary>
    private const float Reach = 9;

    /// <summary>Who has seen it before speaks of it only in passing: not at all once he is further away than this.</summary>
    private const float Sight = 5;

    public Cinematic view;

    /// <summary>Stands where the trace is, and has the words.</summary>
    public ShowAlertMsg trace;

    private bool _isComing;

    private static bool IsFree =>
        Registry.InControl == Guide.Player
        && Registry.CurrentMap is not { Fight.IsOn: true }
        && !Registry.Hud.IsAsideForWindow;

    protected override void PlayerEnters()
    {
        // Who dies before it is his turn to speak comes by again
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
