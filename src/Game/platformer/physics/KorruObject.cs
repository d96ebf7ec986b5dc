namespace EmberWilds.KorruEngine;

/// <summary>A thing of the platformer that moves or collides, and the parts that belong to it.</summary>
public class KorruObject : Stepped
{
    public enum Side
    {
        None,
        Left,
        Right,
        Top,
        Bottom,
    }

    public enum CollisionType
    {
        Enter,
        Stay,
        Exit,
    }

    /// <summary>The parts of the thing. Any of them may be missing.</summary>
    public sealed class Slots
    {
        /// <summary>The figure that shows the thing.</summary>
        public Figure? anim;

        /// <summary>The picture that shows the thing: a figure, or any other picture.</summary>
        public Drawable? spriteRenderer;

        /// <summary>How the thing moves now; an actor has several controllers.</summary>
        public KorruController? controller;

        /// <summary>The body, which is moved and feels walls.</summary>
        public KorruPhysics? physicsObject;
        public Collider? collider;

        /// <summary>The object that carries the picture, if that isn't the thing's own object.</summary>
        public SceneObject? spriteHolder;

        /// <summary>The player's controls; null for an actor who is steered by an AI.</summary>
        public KorruInput? input;
        public Jitter? jitter;

        /// <summary>The AI that steers the actor; null for the player.</summary>
        public KorruAIRoutine? aiRoutine;
    }

    public sealed class TimeStop
    {
        /// <summary>True while the thing stands still, for example during a talk.</summary>
        public bool isTimeStopped;
        public bool wasAnimEnabledPreStop,
            werePhysicsEnabledPreStop;
    }

    public Slots slots = new();
    public TimeStop timeStop = new();

    /// <summary>The pool from which the thing came and to which it goes back.</summary>
    public KorruPool? parentSpawnPool;

    /// <summary>Whether the thing is gone once it has left the level.</summary>
    public bool willDespawnOnSceneExit = true;
    public bool willDieInBottomlessPits = true;

    /// <inheritdoc cref="willDespawnOnSceneExit"/>
    public ref bool VanishesBeyondEdges => ref willDespawnOnSceneExit;

    /// <summary>Finds the parts that the level's file doesn't name, on the object and below it.</summary>
    protected override void Awake()
    {
        slots.anim ??= Object.FindBelow<Figure>();
        slots.spriteRenderer ??= slots.anim ?? Object.FindBelow<Drawable>();
        slots.spriteHolder ??=
            slots.spriteRenderer is { } drawn && drawn.Object != Object ? drawn.Object : null;
        slots.controller ??= Object.FindBelow<KorruController>();
        slots.physicsObject ??= Object.Find<KorruPhysics>();
        slots.collider ??= Object.Find<Collider>();
        slots.input ??= Object.Find<KorruInput>();
        slots.jitter ??= Object.Find<Jitter>();
        slots.aiRoutine ??= Object.FindBelow<KorruAIRoutine>();
    }

    public static Side Opposite(Side side) =>
        side switch
        {
            Side.Left => Side.Right,
            Side.Right => Side.Left,
            Side.Top => Side.Bottom,
            Side.Bottom => Side.Top,
            _ => Side.Left,
        };

    /// <summary>
    /// Puts the thing to a place at once. The picture doesn't glide there, and no fall is counted from the old place.
    /// </summary>
    public void SetPosition(Vector2 position)
    {
        Position = position;
        if (slots.physicsObject is { } body)
            body.properties.position = body.previousFrameProperties.position = position;
        if (slots.controller is { } controller)
            controller.aerialPeak = position.Y;
    }

    /// <summary>Plays a sound wherever the thing is. The name is wrong: the camera doesn't matter.</summary>
    public void PlaySoundIfOnCamera(string clip, float volume = 1)
    {
        if (clip.Length > 0)
            Audio_Util.Play(clip, volume * Audio_Util.UsualVolume);
    }

    /// <inheritdoc cref="PlaySoundIfOnCamera"/>
    public void PlaySound(string clip, float volume = 1) => PlaySoundIfOnCamera(clip, volume);

    /// <summary>Stops the thing, its picture and its body.</summary>
    public void StopTime()
    {
        if (slots.anim is { } anim)
        {
            if (!timeStop.isTimeStopped)
                timeStop.wasAnimEnabledPreStop = !anim.Paused;
            anim.Paused = true;
        }
        if (slots.physicsObject is { } body)
        {
            if (!timeStop.isTimeStopped)
                timeStop.werePhysicsEnabledPreStop = body.isEnabled;
            body.isEnabled = false;
        }
        timeStop.isTimeStopped = true;
    }

    public void StartTime()
    {
        timeStop.isTimeStopped = false;
        if (slots.anim is { } anim)
            anim.Paused = !timeStop.wasAnimEnabledPreStop;
        if (slots.physicsObject is { } body)
        {
            body.isEnabled = timeStop.werePhysicsEnabledPreStop;
            body.properties.isFalling = false;
        }
    }

    /// <summary>Called when the thing begins to leave the level. Nothing reacts to this yet.</summary>
    public virtual void OnSceneBoundaryCollisionInsideBuffer() { }

    /// <summary>
    /// Turns the thing upside down. A collision box that doesn't sit in the object's middle turns over with it, and is
    /// moved back half of the way. Otherwise, in a gap no higher than itself, it would end up in the ceiling.
    /// </summary>
    public virtual void OnGravityScaleChanged(float gravityScale)
    {
        Object.LocalScale = Object.LocalScale with { Y = gravityScale >= 0 ? 1 : -1 };
        slots.controller?.AnimateGravityFlip();
        if (
            Object.Find<Collider>() is { Offset.Y: not 0 and var offset }
            && slots.controller is { } controller
        )
            SetPosition(Position + new Vector2(0, offset * controller.UpSign()));
    }

    /// <summary>
    /// Called when the thing's own body has run into something, and again while it still pushes against a wall.
    /// </summary>
    public virtual void OnPhysicsCollision(Collider collider, Side side, CollisionType type) { }

    /// <summary>
    /// Called when another body has run into the thing, with the side of the thing that it has met. Only the
    /// beginning of a contact is reported.
    /// </summary>
    public virtual void NotifyOfCollisionWithPhysicsObject(
        Collider collider,
        Side side,
        CollisionType type
    ) { }

    /// <summary>Takes the thing out of the level, back to its pool if it has one.</summary>
    public virtual void Clear()
    {
        if (parentSpawnPool != null)
            parentSpawnPool.Despawn(Object);
        else
            Object.Destroy();
    }
}
