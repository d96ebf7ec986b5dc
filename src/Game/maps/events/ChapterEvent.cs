namespace EmberWilds;

/// <summary>A set piece of a chapter. Its zone starts it, and the area that lists it among its events arms it again.</summary>
public abstract class ChapterEvent : PlayerZone, IAreaEvent
{
    private const float AlertVolume = 0.55f;

    public abstract void reset();

    /// <summary>Announces a danger.</summary>
    protected static void Alert(string text, float seconds)
    {
        Audio_Util.Play("event_alert", Registry.Hero.Object, AlertVolume);
        Registry.Hud.showAlertTxt(LangUtil.getStr(text), seconds);
    }

    /// <summary>Counts down in real time, once a frame. It rests in a pause, or all that came due would set out together afterwards.</summary>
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

    /// <summary>Sends a pooled thing from one marker to another, and takes it back. Null when the pool has none.</summary>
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
