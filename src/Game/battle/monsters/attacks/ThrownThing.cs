namespace EmberWilds;

/// <summary>A burr that a monster has thrown: it flies in an arc and is gone where it comes down.</summary>
public sealed class ThrownThing : Component
{
    private const float Height = 0.9f;
    private Vector2 _from,
        _to;
    private float _thrownAt,
        _seconds;

    public static void Fly(World world, Vector2 from, Vector2 to, float seconds)
    {
        var thing = new SceneObject(world, "thrown") { Position = from };
        thing.Add(new Effect { Name = "thrown_burr" });
        thing.Add(
            new ThrownThing
            {
                _from = from,
                _to = to,
                _seconds = seconds,
                _thrownAt = world.Clock.Now,
            }
        );
    }

    protected override void Update()
    {
        float share = (Clock.Now - _thrownAt) / _seconds;
        if (share >= 1)
        {
            Object.Destroy();
            return;
        }
        Position = Vector2.Lerp(_from, _to, share) + new Vector2(0, Height * 4 * share * (1 - share));
    }
}
