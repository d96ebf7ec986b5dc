/*
 * Carries a thrown thing along an arc to a fixed point and then removes it. Fly builds the scene
 * object with its effect and, if the look names a picture, a child object with a sprite. From then
 * on Update works out the place from the time since the throw. A thing with a picture may lie on
 * the ground for a while after it lands; one without is destroyed on arrival.
 */
namespace EmberWilds;

/// <param name="Art">The picture of the thing, which tumbles; null when the effect shows the thing.</param>
public readonly record struct ThrownLook(string Effect, string? Art, float Scale);

/// <summary>A thing that a monster has thrown.</summary>
public sealed class ThrownThing : Component
{
    /// <summary>The effect that follows a thing with a picture of its own.</summary>
    public const string Trace = "thrown_thing";

    private const float Height = 0.9f,
        TumblesBy = 460;

    private Vector2 _from,
        _to;
    private float _thrownAt,
        _seconds,
        _liesSeconds;
    private Effect _trace = null!;
    private Sprite? _sprite;

    public static ThrownThing Fly(
        World world,
        ThrownLook look,
        (Vector2 From, Vector2 To) way,
        float seconds,
        float liesSeconds
    )
    {
        var thing = new SceneObject(world, "thrown") { Position = way.From };
        var trace = thing.Add(new Effect { Name = look.Effect });
        return thing.Add(
            new ThrownThing
            {
                _from = way.From,
                _to = way.To,
                _seconds = seconds,
                _liesSeconds = look.Art == null ? 0 : liesSeconds,
                _thrownAt = world.Clock.Now,
                _trace = trace,
                _sprite = look.Art == null ? null : Shape(thing, look.Art, look.Scale),
            }
        );
    }

    public void VanishInTheAir()
    {
        // A thing that has already landed stays and lies out its time.
        if (Exists && Clock.Now - _thrownAt < _seconds)
            Object.Destroy();
    }

    private static Sprite Shape(SceneObject thing, string art, float scale)
    {
        var shape = new SceneObject(thing.World, "shape", thing) { LocalScale = new(scale) };
        return shape.Add(
            new Sprite
            {
                Art = art,
                UnitsInOne = Units.PerActorUnit,
                Layer = GameWorld.StandingLayer,
                Pass = Pass.Over,
            }
        );
    }

    protected override void Update()
    {
        float now = Clock.Now - _thrownAt;
        if (now >= _seconds + _liesSeconds)
        {
            Object.Destroy();
            return;
        }
        float share = Math.Min(1, now / _seconds);
        var before = Position;
        // The arc adds nothing at either end and the full 0.9 half way; a share of 0.25 gives 0.9
        // * 4 * 0.25 * 0.75 = 0.675.
        Position = Vector2.Lerp(_from, _to, share) + new Vector2(0, Height * 4 * share * (1 - share));
        if (_sprite == null)
            Object.Angle = Bursts.Degrees(Position - before);
        else
            Tumble(_sprite, share);
    }

    private void Tumble(Sprite sprite, float share)
    {
        if (sprite.Picture is not { } picture)
            return;
        var shape = sprite.Object;
        shape.LocalAngle = TumblesBy * share * (_to.X < _from.X ? 1 : -1);
        var (low, high) = sprite.Bounds;
        // Turning the shape can shift the middle of its picture, so the shape is moved after each
        // turn until the middle of its bounds lies on the thing's position.
        shape.Position += Position - (low + high) / 2;
        // The pass also records that the landing has been dealt with, so the trace is stopped only
        // once.
        if (share < 1 || sprite.Pass == Pass.Floor)
            return;
        sprite.Pass = Pass.Floor;
        _trace.Stop();
    }
}
