namespace EmberWilds.KorruEngine;

public partial class KorruController
{
    /// <summary>The parts of the actor that the controller works with.</summary>
    public sealed class Slots
    {
        public KorruPhysics? physicsObject;
        public KorruActor? actor;

        /// <summary>The player's input; null for an actor who is steered by an AI.</summary>
        public KorruInput? input;
        public Figure? anim;

        /// <summary>The AI that the actor gets when this controller becomes active.</summary>
        public KorruAIRoutine? startingAIRoutine;
    }

    /// <summary>The names of the clips that the actor's figure plays; empty = none.</summary>
    public sealed class Animations
    {
        public string defaultAnimation = "",
            fallingAnimation = "",
            deathAnimation = "",
            onEnabledAnimation = "",
            spawnAnimation = "";
        public List<string> idleAnimations = [];

        /// <summary>Seconds of standing still before one of the idle clips plays.</summary>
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
