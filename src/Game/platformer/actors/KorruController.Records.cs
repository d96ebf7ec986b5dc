/*
 * Holds the references, clip names and sounds that KorruController's Awake works from: it looks up
 * the slots that are still null and hands some of the names to the states it creates.
 */
namespace EmberWilds.KorruEngine;

public partial class KorruController
{
    public sealed class Slots
    {
        public KorruPhysics? physicsObject;
        public KorruActor? actor;

        public KorruInput? input;
        public Figure? anim;

        public KorruAIRoutine? startingAIRoutine;
    }

    public sealed class Animations
    {
        /// <summary>
        /// Awake passes the default, falling and death clips to their states once, so a later
        /// change to those names here doesn't reach them.
        /// </summary>
        public string defaultAnimation = "",
            fallingAnimation = "",
            deathAnimation = "",
            onEnabledAnimation = "",
            spawnAnimation = "";
        public List<string> idleAnimations = [];

        public float durationBeforeIdle = 7.5f;
    }

    public sealed class TurnAnimations
    {
        public string groundAnimation = "",
            airAnimation = "",
            crouchAnimation = "",
            gravityFlipAnimation = "";
    }

    public sealed class AudioClips
    {
        public string deathClip = "",
            idleClip = "";
    }
}
