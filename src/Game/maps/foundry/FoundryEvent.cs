namespace EmberWilds;

/// <summary>What the foundry's machines share: an alarm, and steps that a reset calls off.</summary>
public abstract class FoundryEvent : PlayerZone
{
    /// <summary>How loud the machines are.</summary>
    protected const float Volume = 0.55f;

    private int _run;

    /// <summary>What countdowns lose in this frame. They rest in a pause, as the floors and carts do that they send off.</summary>
    protected float Elapsed => Clock.Scale == 0 ? 0 : Clock.RealDelta;

    protected static void Show(SceneObject[] things, bool areShown)
    {
        foreach (var thing in things)
            thing.Active = areShown;
    }

    protected static void SoundAlarm() => Audio_Util.Play("event_alert", Registry.Hero.Object, Volume);

    /// <summary>The alarm sounds, and a line says why.</summary>
    protected static void Alarm(string text)
    {
        SoundAlarm();
        Announce.Toast(text, seconds: 5);
    }

    /// <summary>A step that is dropped by <see cref="CallOffSteps"/>.</summary>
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

    /// <summary>What was planned with <see cref="Later"/> doesn't happen any more.</summary>
    protected void CallOffSteps() => _run++;

    /// <summary>All objects below this one.</summary>
    protected SceneObject[] AllParts() => [.. Object.Subtree().Where(part => part.Name != Object.Name)];
}
