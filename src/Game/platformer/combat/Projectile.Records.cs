namespace EmberWilds.KorruEngine;

public partial class Projectile
{
    public sealed class DestroyOnHit
    {
        public bool player,
            enemy;
    }

    public sealed class Reflection
    {
        public bool willReflectOnReflectors = true,
            // whether a shot that meets the reflector near its edge comes back slower, see Reflect; false = always at
            // full speed
            willReflectAtAngles = true,
            willShakeScreenOnReflectionDeath = true;
        public bool willDestroyOnReflectorHit;

        public DestroyOnHit reflectedDestroyOnHit = new();

        public bool willDamagePlayerOnReflect,
            willDamageEnemiesOnReflect;
    }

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

    /// <summary>The surfaces off which a shot bounces, or at which it ends. While gravity is reversed, floor and ceiling change places.</summary>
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

    /// <summary>
    /// After how many time steps (0.02 s) a shot turns round; 0 = never. <c>right</c> is for a shot that flies the way
    /// it was fired, <c>left</c> for one on its way back.
    /// </summary>
    public sealed class FramesBeforeDirectionChange
    {
        public int up,
            down,
            left,
            right;
    }
}
