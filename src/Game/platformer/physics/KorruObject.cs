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
        public Figure? anim;
        public Drawable? spriteRenderer;
        public KorruController? controller;
        public KorruPhysics? physicsObject;
        public Collider? collider;
        public SceneObject? spriteHolder;
        public KorruInput? input;
        public Jitter? jitter;
        public KorruAIRoutine? aiRoutine;
    }

    public sealed class TimeStop
    {
        public bool isTimeStopped,
            wasAnimEnabledPreStop,
            werePhysicsEnabledPreStop;
    }

    public Slots slots = new();
    public TimeStop timeStop = new();
    public KorruPool? parentSpawnPool;
    public bool willDespawnOnSceneExit = true,
        willDieInBottomlessPits = true;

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
            World.Sounds.Play(clip, volume);
    }

    /// <inheritdoc cref="PlaySoundIfOnCamera"/>
    public void PlaySound(string clip, float volume = 1) => PlaySoundIfOnCamera(clip, volume);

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

    /// <summary>It has begun to leave the level. Nothing answers to that yet.</summary>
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
