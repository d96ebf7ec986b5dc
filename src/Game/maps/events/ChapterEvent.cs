namespace EmberWilds;

/// <summary>
/// A special event of a chapter. It starts when the player enters its zone. Whenever the player enters the area,
/// also after a death, the event is made ready again.
/// </summary>
public abstract class ChapterEvent : PlayerZone, IAreaEvent
{
    private const float AlertVolume = 0.55f;

    public abstract void reset();

    /// <summary>Plays an alarm and shows a warning.</summary>
    protected static void Alert(string text, float seconds)
    {
        Audio_Util.Play("event_alert", Registry.Hero.Object, AlertVolume);
        Registry.Hud.showAlertTxt(LangUtil.getStr(text), seconds);
    }

    /// <summary>
    /// Counts down in real time, once a frame, and returns whether the time is over. The countdown stops in a
    /// pause: otherwise everything that became due would start together afterwards.
    /// </summary>
    protected bool IsDue(ref float secondsLeft, float reload)
    {
        if (Clock.Scale == 0)
            return false;
        secondsLeft -= Clock.RealDelta;
        if (secondsLeft > 0)
            return false;
        secondsLeft = reload;
        return true;
    }

    /// <summary>Sends a pooled object from one marker to another, and puts it back later. Returns null if the pool has none.</summary>
    protected SceneObject? Send(
        SceneObject template,
        SceneObject parent,
        SceneObject from,
        SceneObject to,
        float seconds,
        float goneAfterSeconds
    )
    {
        if (UltimatePool.spawn(template, parent) is not { } thing)
            return null;
        thing.Position = from.Position;
        World.Tweens.Move(thing, to.Position, seconds).Ease(Ease.Linear);
        After(goneAfterSeconds, () => UltimatePool.despawn(thing));
        return thing;
    }
}
