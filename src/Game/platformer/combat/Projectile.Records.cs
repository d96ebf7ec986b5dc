namespace EmberWilds.KorruEngine;

public partial class Projectile
{
    /// <summary>Which actors stop a shot.</summary>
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

        /// <summary>Which actors stop the shot once it was sent back.</summary>
        public DestroyOnHit reflectedDestroyOnHit = new();

        /// <summary>Whether the shot hurts players once it was sent back, and whether it hurts enemies.</summary>
        public bool willDamagePlayerOnReflect,
            willDamageEnemiesOnReflect;
    }

    /// <summary>Animations of the shot's figure; empty = none.</summary>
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

    /// <summary>
    /// The sides on which a shot can meet the level's ground and walls. While gravity is reversed, floor and ceiling
    /// change places.
    /// </summary>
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

    /// <summary>After how many time steps a shot turns round. "Right" is the way in which it was fired.</summary>
    public sealed class FramesBeforeDirectionChange
    {
        /// <summary>For how many time steps (0.02 s) the shot flies in each direction before it turns round; 0 = it never turns.</summary>
        public int up,
            down,
            left,
            right;
    }
}
