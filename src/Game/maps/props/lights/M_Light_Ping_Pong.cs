/*
 * Stores the sprite's starting scale and opacity, then loops, starting tweens towards values drawn
 * at random round them.
 */
namespace EmberWilds;

/// <summary>A glow that grows and shrinks.</summary>
public class M_Light_Ping_Pong : Component
{
    private const float Swing = 0.2f;

    public float initScaleX,
        initScaleY,
        initOpacity;
    public Sprite? sp;

    private static float Beat => Util.rndFloat(0.4f, 0.8f);
    private static float AboutOne => 1 + Util.rndFloat(-Swing, Swing);

    protected override void Start()
    {
        sp = Object.Get<Sprite>();
        (initScaleX, initScaleY, initOpacity) = (Object.LocalScale.X, Object.LocalScale.Y, sp.Tint.A);
        World.Routines.Run(this, Breathe(sp, Beat));
    }

    private IEnumerator<float> Breathe(Sprite glow, float seconds)
    {
        while (true)
        {
            yield return Beat;
            // Both targets come from the stored starting values, not the current ones, so the glow
            // can't drift away over time. AboutOne is drawn separately for each, between 0.8 and
            // 1.2.
            World.Tweens.Scale(Object, new Vector2(initScaleX, initScaleY) * AboutOne, seconds);
            World.Tweens.Fade(glow, initOpacity * AboutOne, seconds);
        }
    }
}
