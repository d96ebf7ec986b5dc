namespace EmberWilds.KorruEngine;

public partial class Projectile
{
    /// <summary>The things on which a shot ends.</summary>
    public sealed class DestroyOnHit
    {
        public bool player,
            enemy;
    }

    /// <summary>What becomes of a shot when something sends it back.</summary>
    public sealed class Reflection
    {
        public bool willReflectOnReflectors = true,
            // whether a shot that meets the reflector near its edge comes back slower, see Reflect; false = always at
            // full speed
            willReflectAtAngles = true,
            willShakeScreenOnReflectionDeath = true;

        /// <summary>Whether the shot ends on a reflector instead of flying back.</summary>
        public bool willDestroyOnReflectorHit;

        /// <summary>The things on which the shot ends once it was sent back.</summary>
        public DestroyOnHit reflectedDestroyOnHit = new();

        /// <summary>Whether the shot hurts players once it was sent back, and whether it hurts enemies.</summary>
        public bool willDamagePlayerOnReflect,
            willDamageEnemiesOnReflect;
    }

    /// <summary>States of the shot's figure; empty = none.</summary>
    public sealed class Animations
    {
        public string defaultAnimation = "",
            spawnAnimation = "",
            deathAnimation = "";
    }

    public sealed class Sounds
    {
        public string fireSound = "",
            deathSound = "",
            reflectSound = "";
    }

    /// <summary>Sides of a thing. Floor and ceiling change places with gravity.</summary>
    public sealed class CollisionSide
    {
        public bool onCeiling,
            onFloor,
            onLeft,
            onRight;
    }

    public sealed class DirectionChange
    {
        public FramesBeforeDirectionChange framesBeforeDirectionChange = new();
    }

    /// <summary>Steps after which a shot turns round. "Right" is the way in which it was fired.</summary>
    public sealed class FramesBeforeDirectionChange
    {
        /// <summary>Fixed steps that the shot flies each way before it turns round; 0 = it never does.</summary>
        public int up,
            down,
            left,
            right;
    }
}
