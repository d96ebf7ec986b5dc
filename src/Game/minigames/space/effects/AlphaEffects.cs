/*
 * Moves a sprite's opacity up and down between two limits, with the direction held in the sign of
 * the speed.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Lets a picture pulse between two opacities.</summary>
public sealed class AlphaEffects : Component
{
    public sealed class PingPong
    {
        /// <summary>The change of opacity in a second; below 0 while the picture fades.</summary>
        public float speed = 1;
        public float min = 0.25f,
            max = 1;
    }

    public PingPong pingPong = new();
    public Sprite? spriteRenderer;

    protected override void Awake()
    {
        spriteRenderer ??= Object.Find<Sprite>();
        // Without advancing, this first call only pulls a starting opacity outside the limits back
        // onto the nearer one.
        _Update(advance: false);
    }

    protected override void Update() => _Update(advance: true);

    private void _Update(bool advance)
    {
        if (spriteRenderer is not { } picture)
            return;
        float alpha = picture.Tint.A + (advance ? pingPong.speed * Clock.Delta : 0);
        // At 0.26 with speed -1, a step of 0.04 s gives 0.22, so alpha becomes 0.25 and the speed
        // +1.
        if (alpha < pingPong.min)
            (pingPong.speed, alpha) = (Math.Abs(pingPong.speed), pingPong.min);
        if (alpha > pingPong.max)
            (pingPong.speed, alpha) = (-Math.Abs(pingPong.speed), pingPong.max);
        picture.Tint = picture.Tint with { A = alpha };
    }
}
