namespace EmberWilds;

/// <summary>What the foundry's machines share: an alarm, and actions planned for later, which a reset cancels.</summary>
public abstract class FoundryEvent : PlayerZone
{
    protected const float Volume = 0.55f;

    private int _run;

    /// <summary>Seconds since the last frame; 0 in a pause.</summary>
    protected float Elapsed => Clock.Scale == 0 ? 0 : Clock.RealDelta;

    protected static void Show(SceneObject[] things, bool areShown)
    {
        foreach (var thing in things)
            thing.Active = areShown;
    }

    protected static void SoundAlarm() => Audio_Util.Play("event_alert", Registry.Hero.Object, Volume);

    protected static void Alarm(string text)
    {
        SoundAlarm();
        Announce.Toast(text, seconds: 5);
    }

    protected void Later(float seconds, Action step)
    {
        int run = _run;
        After(
            seconds,
            () =>
            {
                if (run == _run)
                    step();
            }
        );
    }

    protected void CallOffSteps() => _run++;

    protected SceneObject[] AllParts() => [.. Object.Subtree().Where(part => part.Name != Object.Name)];
}
