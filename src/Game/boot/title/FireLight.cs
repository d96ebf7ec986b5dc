/*
 * Lets a lamp flicker like fire: Awake remembers its strength, and Update scales that each frame
 * by a factor from the real time.
 */
namespace EmberWilds;

public sealed class FireLight : Component
{
    private Lamp _lamp;
    private float _strength;

    protected override void Awake()
    {
        _lamp = Object.Get<Lamp>();
        _strength = _lamp.Strength;
    }

    // Three waves of different lengths, added together, look irregular
    protected override void Update()
    {
        float now = Clock.RealNow;
        // The factor stays between 0.80 and 1.04.
        _lamp.Strength =
            _strength
            * (
                0.92f
                + 0.05f * MathF.Sin(now * 7.1f)
                + 0.04f * MathF.Sin(now * 12.7f)
                + 0.03f * MathF.Sin(now * 2.3f)
            );
    }
}
