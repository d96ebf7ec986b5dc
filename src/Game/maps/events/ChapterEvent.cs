namespace EmberWilds;

/// <summary>A special event of a chapter, which starts when the player enters its zone.</summary>
public abstract class ChapterEvent : PlayerZone, IAreaEvent
{
    private const float AlertVolume = 0.55f;

    public abstract void reset();

    protected static void Alert(string text, float seconds)
    {
        Audio_Util.Play("event_alert", Registry.Hero.Object, AlertVolume);
        Registry.Hud.showAlertTxt(LangUtil.getStr(text), seconds);
    }

    /// <summary>Counts down in real time, once a frame. The countdown stops in a pause. Returns true when it is over, and begins anew.</summary>
    protected bool CountDown(ref float secondsLeft, float reload)
    {
        if (Clock.Scale == 0)
            return false;
        secondsLeft -= Clock.RealDelta;
        if (secondsLeft > 0)
            return false;
        secondsLeft = reload;
        return true;
    }

    /// <summary>
    /// Moves a thing from one place to another, and then takes it away.
    /// </summary>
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
