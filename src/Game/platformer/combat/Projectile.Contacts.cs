/*
 * Decides what a shot does at each contact: end, bounce, turn back or fly on. Terrain arrives
 * through OnPhysicsCollision, bodies and reflectors through the trigger. A reflection changes the
 * shot's direction, whom it harms and at whom it ends, so later contacts are judged by the new
 * rules.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>How a shot meets walls, bodies and reflectors on its way.</summary>
public partial class Projectile
{
    private const float ReflectedSpeed = 40;

    public override void OnPhysicsCollision(Collider collider, Side side, CollisionType type)
    {
        // With reversed gravity a hit on the top side counts as the floor, so onFloor applies to
        // it.
        bool isFloor = side == (Gravity > 0 ? Side.Bottom : Side.Top);
        bool Has(CollisionSide on) =>
            side switch
            {
                Side.None => false,
                Side.Left => on.onLeft,
                Side.Right => on.onRight,
                _ => isFloor ? on.onFloor : on.onCeiling,
            };
        if (isDead)
            return;
        // Ending comes before bouncing: a surface set in both lists destroys the shot.
        if (Has(destroyOnTerrainCollision))
            OnDeath(Side.None);
        else if (!Has(ricochetOnTerrainCollision))
            return;
        else if (side is Side.Left or Side.Right)
            BounceHorizontally(movementSpeed.X);
        else
            BounceVertically(movementSpeed.Y);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other) => ProcessCollision(other);

    /// <summary>Ends the shot at somebody whom it may hit, or lets a reflector send it back.</summary>
    private void ProcessCollision(Collider other)
    {
        string tag = other.Object.Tag;
        if (
            (tag == Tag_Name.Player && willDestroyOnHit.player)
            || (tag == Tag_Name.Enemy && willDestroyOnHit.enemy)
        )
        {
            // A shot passes through the one who fired it. Once Meet has cleared spawningActor, it
            // can end at that actor too.
            if (!isDead && other.Object != spawningActor?.Object)
                OnDeath(Side.None);
        }
        else if (tag == Tag_Name.Reflector && other.Object.Find<Reflector>() is { } mirror)
            Meet(mirror, other);
    }

    private void Meet(Reflector mirror, Collider box)
    {
        if (reflection.willReflectOnReflectors)
        {
            // A shot already on its way back, or one that meets its own shooter's reflector, flies
            // on unchanged; willDestroyOnReflectorHit has no say in this branch.
            if (isBeingReflected || isDead || (spawningActor != null && mirror.actor == spawningActor))
                return;
            Reflect(mirror, box);
            spawningActor = null;
            isBeingReflected = true;
        }
        else if (reflection.willDestroyOnReflectorHit)
            OnDeath(Side.None);
    }

    /// <summary>Sends the shot back.</summary>
    public void Reflect(Reflector mirror, Collider box)
    {
        PlaySound(sounds.reflectSound);
        var area = Box.Of(box);
        // Gives the distance from the middle of the box as a share of its length, from -0.5 to
        // 0.5. For a box from 10 to 14, a shot at 13 gives 3 / 4 - 0.5 = 0.25.
        float Aside(float at, float from, float length) =>
            Math.Clamp((at - from) / length - 0.5f, -0.5f, 0.5f);
        if (mirror.orientation is Reflector.Orientation.Up or Reflector.Orientation.Down)
        {
            float aside = Aside(Position.X, area.Left, area.Width),
                way = Position.Y > mirror.Position.Y ? 1 : -1;
            SetHorizontalDirection(Direction.Horizontal.Right);
            Object.LocalScale = new(1, way);
            // The two shares add up to 1 in size, so the speed falls towards the edge: aside 0
            // gives (0, 40), aside 0.25 gives (10, 30), about 31.6, and aside 0.5 gives (20, 20),
            // about 28.3.
            movementSpeed = reflection.willReflectAtAngles
                ? new Vector2(aside, (1 - MathF.Abs(aside)) * way) * ReflectedSpeed
                : new(0, way * ReflectedSpeed);
        }
        else
        {
            float aside = Aside(Position.Y, area.Bottom, area.Height);
            SetHorizontalDirection(
                Position.X < mirror.Position.X ? Direction.Horizontal.Left : Direction.Horizontal.Right
            );
            // X stays positive even for a shot sent left; SetHorizontalDirection has set the side.
            movementSpeed = reflection.willReflectAtAngles
                ? new Vector2(1 - MathF.Abs(aside), aside) * ReflectedSpeed
                : new(ReflectedSpeed, 0);
        }
        if (Harm is { } harm)
            (harm.willDamagePlayer, harm.willDamageEnemies) = (
                reflection.willDamagePlayerOnReflect,
                reflection.willDamageEnemiesOnReflect
            );
        // Shares the object rather than copying it. Its flags are false by default, so unless they
        // are set, a reflected shot does not end at players or enemies.
        willDestroyOnHit = reflection.reflectedDestroyOnHit;
        // Passes on sizes without signs: (0, -40) goes in as (0, 40), after LocalScale has been
        // set to (1, -1).
        Fly(Vector2.Abs(movementSpeed));
    }
}
