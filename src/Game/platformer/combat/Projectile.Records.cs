namespace EmberWilds.KorruEngine;

public partial class Projectile
{
    /// <summary>Whom it dies on.</summary>
    public sealed class DestroyOnHit
    {
        public bool player,
            enemy;
    }

    /// <summary>What becomes of it when something sends it back.</summary>
    public sealed class Reflection
    {
        public bool willReflectOnReflectors = true,
            // slower from near the reflector's edge, see Reflect; else always at full speed
            willReflectAtAngles = true,
            willShakeScreenOnReflectionDeath = true;

        /// <summary>It dies on a reflector instead of flying back.</summary>
        public bool willDestroyOnReflectorHit;

        /// <summary>Whom it dies on once it was sent back.</summary>
        public DestroyOnHit reflectedDestroyOnHit = new();

        /// <summary>Whom it hurts once it was sent back.</summary>
        public bool willDamagePlayerOnReflect,
            willDamageEnemiesOnReflect;
    }

    /// <summary>States of its figure; empty = none.</summary>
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

    /// <summary>Floor and ceiling change places with gravity.</summary>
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

    /// <summary>"Right" is the way in which it was fired; 0 = never.</summary>
    public sealed class FramesBeforeDirectionChange
    {
        /// <summary>Fixed steps that it flies each way before it turns round; 0 = it never does.</summary>
        public int up,
            down,
            left,
            right;
    }
}
