/*
 * Animates the machine's body and the prizes that drop out of it. Hum starts or stops the
 * trembling and its sound. Drop spaces the prizes out and hands each to Fall, which slides the
 * image to the hatch and ends in Land. One image serves all prizes, so a prize has to land before
 * the next one starts.
 */
namespace EmberWilds;

/// <summary>The vending machine beside the pages.</summary>
public sealed class VendingBody : Component
{
    /// <summary>Seconds between two prizes that fall.</summary>
    public const float SecondsApart = 0.24f;
    private const string Running = "vending_run";
    private const float FadeSeconds = 0.15f;
    private const float TremblesBy = 0.8f,
        TrembleSeconds = 0.045f,
        ThudSeconds = 0.07f;

    public SceneObject body;

    /// <summary>The prize on its way from the shelf down to the hatch.</summary>
    public Image can;
    public SceneObject shelf,
        hatch;

    private Tweens Tweens => World.Tweens;

    public void Hum(bool isRunning)
    {
        if (isRunning)
            Audio_Util.Play(Running);
        else
            World.Sounds.Stop(Running, FadeSeconds);
        // The running tween goes first, so that it can't overwrite the pose set next. The body
        // starts at -0.8 degrees and swings to 0.8 and back, or stands straight at 0 when stopped.
        Tweens.Kill(body);
        (body.LocalAngle, body.LocalScale) = (isRunning ? -TremblesBy : 0, Vector2.One);
        if (isRunning)
            Tweens.Turn(body, toDegrees: TremblesBy, TrembleSeconds).Repeat(backAndForth: true).InRealTime();
    }

    /// <summary>
    /// Three things get delays of 0, 0.24 and 0.48 seconds. A fall takes just as long as the gap,
    /// so one ends as the next begins. An empty list does nothing.
    /// </summary>
    public void Drop(IReadOnlyList<CollectObj> things)
    {
        foreach (var (i, thing) in things.Index())
            After(i * SecondsApart, () => Fall(thing), realTime: true);
    }

    private void Fall(CollectObj thing)
    {
        if (can.Object.Active)
            Land(); // the previous prize may still be falling, for one more frame
        can.Art = ItemPictures.Icon(thing);
        can.Object.Active = true;
        can.Object.Position = shelf.Position;
        Tweens.Kill(can.Object);
        Tweens.Move(can.Object, hatch.Position, SecondsApart).Ease(Ease.InQuad).InRealTime().Then(Land);
    }

    private void Land()
    {
        can.Object.Active = false;
        Audio_Util.Play("guan_tou");
        Tweens.Kill(body);
        // Starts slightly wide and low, then returns to full size within ThudSeconds, which reads
        // as a thud.
        body.LocalScale = new(1.02f, 0.98f);
        Tweens.Scale(body, Vector2.One, ThudSeconds).InRealTime();
    }
}
