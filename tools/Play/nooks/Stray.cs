/*
 * A body with the collider of the hero's feet that changes its direction at random moments, while
 * the physics of the world decide how far it gets. The caller makes it, drops it if WasPushed is
 * true after a first frame, calls GoOn before each further frame, and ends with Leave. It notes
 * when it last was on or right beside walkable ground; judging that time is left to the caller.
 */
using System.Numerics;
using EmberWilds;
using Engine;

namespace Play;

/// <summary>A figure that runs about blindly, with the hero's feet and speed.</summary>
internal sealed class Stray
{
    private const float LongestHold = 0.8f;

    /// <summary>Feet may stand this far beyond the last walkable cell.</summary>
    private const float BesideGround = 0.15f;

    /// <summary>
    /// Eight directions of length 1, 45 degrees apart: way 0 is (1, 0) and way 2 is (0, 1).
    /// </summary>
    private static readonly Vector2[] Ways =
    [
        .. Enumerable
            .Range(0, 8)
            .Select(way => new Vector2(MathF.Cos(way * MathF.PI / 4), MathF.Sin(way * MathF.PI / 4))),
    ];

    private readonly WalkableGround _ground;
    private readonly Chance _chance;
    private readonly Vector2 _start;
    private readonly SceneObject _object;
    private readonly Body _body;
    private float _turnsAt;

    public Stray(Vector2 at, WalkableGround ground, Chance chance)
    {
        var hero = Registry.Hero;
        // The hero must have a solid collider, or First throws.
        var feet = hero.Object.AllBelow<Collider>().First(collider => collider.Solid);
        (_ground, _chance) = (ground, chance);
        _start = at;
        _object = new SceneObject(hero.World, "stray", Registry.CurrentMap!.Object) { Position = at };
        _body = _object.Add(new Body { Sidestep = hero.MovingBody.Sidestep });
        // The radius is multiplied by the hero's scale, because the scale itself isn't set on the
        // new object.
        _object.Add(
            new Collider
            {
                Shape = feet.Shape,
                Radius = feet.Radius * hero.Object.Scale.Y,
                Layer = feet.Layer,
                Solid = true,
            }
        );
    }

    /// <summary>True if the figure began inside a wall, and was pushed out.</summary>
    public bool WasPushed => At != _start;

    public Vector2 At => _object.Position;

    /// <summary>In seconds since all figures set out.</summary>
    public float LastOnGround { get; private set; }

    /// <summary>
    /// Looks 2 * 0.15 = 0.3 units around, twice as far as feet may stand beside the ground, so a
    /// start is walkable but close to its border.
    /// </summary>
    public static bool IsAtEdge(WalkableGround ground, Vector2 at) =>
        ground.IsWalkable(at) && Ways.Any(way => !ground.IsWalkable(at + way * 2 * BesideGround));

    public void GoOn(float now)
    {
        if (_ground.IsWalkable(At) || Ways.Any(way => _ground.IsWalkable(At + way * BesideGround)))
            LastOnGround = now;
        // _turnsAt begins at 0, so the first call, at time 0, already sets off. Between turns the
        // velocity stays, even against a wall, for up to 0.8 seconds.
        if (now < _turnsAt)
            return;
        _turnsAt = now + _chance.Range(0, LongestHold);
        _body.Velocity = Ways[_chance.Range(0, Ways.Length)] * Consts.PlayerSpeed;
    }

    public void Leave() => _object.Destroy();
}
