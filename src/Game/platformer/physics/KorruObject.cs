namespace EmberWilds.KorruEngine;

/// <summary>Whatever moves or collides in the platformer, and the parts that belong to it.</summary>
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

    /// <summary>Any of them may be missing.</summary>
    public sealed class Slots
    {
        /// <summary>The figure that shows it.</summary>
        public Figure? anim;

        /// <summary>The picture that shows it, a figure or not.</summary>
        public Drawable? spriteRenderer;

        /// <summary>How it moves now; an actor has several.</summary>
        public KorruController? controller;

        /// <summary>Its body, which is moved and feels walls.</summary>
        public KorruPhysics? physicsObject;
        public Collider? collider;

        /// <summary>The object that carries its picture, when that is another than its own.</summary>
        public SceneObject? spriteHolder;

        /// <summary>The player's controls; null for whoever is steered by a mind.</summary>
        public KorruInput? input;
        public Jitter? jitter;

        /// <summary>The mind that steers it; null for the player.</summary>
        public KorruAIRoutine? aiRoutine;
    }

    public sealed class TimeStop
    {
        /// <summary>It stands still, as during a talk.</summary>
        public bool isTimeStopped;
        public bool wasAnimEnabledPreStop,
            werePhysicsEnabledPreStop;
    }

    public Slots slots = new();
    public TimeStop timeStop = new();

    /// <summary>The pool that it came from and goes back to.</summary>
    public KorruPool? parentSpawnPool;

    /// <summary>It is gone once it has left the level.</summary>
    public bool willDespawnOnSceneExit = true;
    public bool willDieInBottomlessPits = true;

    /// <inheritdoc cref="willDespawnOnSceneExit"/>
    public ref bool VanishesBeyondEdges => ref willDespawnOnSceneExit;

    /// <summary>What content doesn't name is looked for on the object and below it.</summary>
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

    /// <summary>Puts it there at once: the picture doesn't glide to the new place, and no fall is counted from the old one.</summary>
    public void SetPosition(Vector2 position)
    {
        Position = position;
        if (slots.physicsObject is { } body)
            body.properties.position = body.previousFrameProperties.position = position;
        if (slots.controller is { } controller)
            controller.aerialPeak = position.Y;
    }

    /// <summary>Plays it wherever the thing is: nobody looks at the camera, whatever the name says.</summary>
    public void PlaySoundIfOnCamera(string clip, float volume = 1)
    {
        if (clip.Length > 0)
            Audio_Util.Play(clip, volume * Audio_Util.UsualVolume);
    }

    /// <inheritdoc cref="PlaySoundIfOnCamera"/>
    public void PlaySound(string clip, float volume = 1) => PlaySoundIfOnCamera(clip, volume);

    /// <summary>Lets it stand still, its picture and its body.</summary>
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

    /// <summary>It begins to leave the level. Nothing reacts to it yet.</summary>
    public virtual void OnSceneBoundaryCollisionInsideBuffer() { }

    /// <summary>Turns it upside down. A box that doesn't sit in the object's middle turns over with it, and comes back half of the way: in a gap no higher than itself it would end up in the ceiling.</summary>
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

    /// <summary>Its own body has run into something, still touches it or has left it.</summary>
    public virtual void OnPhysicsCollision(Collider collider, Side side, CollisionType type) { }

    /// <summary>Another body has run into it, on this side of its own. Only the beginning is told.</summary>
    public virtual void NotifyOfCollisionWithPhysicsObject(
        Collider collider,
        Side side,
        CollisionType type
    ) { }

    /// <summary>Takes it out of the level, back to where it came from.</summary>
    public virtual void Clear()
    {
        if (parentSpawnPool != null)
            parentSpawnPool.Despawn(Object);
        else
            Object.Destroy();
    }
}
