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

    public sealed class Slots
    {
        public Figure? anim;

        public Drawable? spriteRenderer;

        public KorruController? controller;

        public KorruPhysics? physicsObject;
        public Collider? collider;

        /// <summary>
        /// The child object with the picture; null when the picture is on the thing's own object.
        /// </summary>
        public SceneObject? spriteHolder;

        /// <summary>Null for an actor who is steered by an AI.</summary>
        public KorruInput? input;
        public Jitter? jitter;

        /// <summary>Null for the player.</summary>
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

    public KorruPool? parentSpawnPool;
    public bool willDespawnOnSceneExit = true;
    public bool willDieInBottomlessPits = true;

    public ref bool VanishesBeyondEdges => ref willDespawnOnSceneExit;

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
    /// Puts the thing at another place at once. Its picture doesn't glide there, and no fall is counted from the old
    /// place.
    /// </summary>
    public void SetPosition(Vector2 position)
    {
        Position = position;
        if (slots.physicsObject is { } body)
            body.properties.position = body.previousFrameProperties.position = position;
        if (slots.controller is { } controller)
            controller.aerialPeak = position.Y;
    }

    /// <summary>The name is wrong: the sound plays wherever the thing is.</summary>
    public void PlaySoundIfOnCamera(string clip, float volume = 1)
    {
        if (clip.Length > 0)
            Audio_Util.Play(clip, volume * Audio_Util.UsualVolume);
    }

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

    /// <summary>Called while the thing is beyond the level's edge, but not far enough to be removed.</summary>
    public virtual void OnSceneBoundaryCollisionInsideBuffer() { }

    /// <summary>Turns the thing over.</summary>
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

    /// <summary>Called when another body has run into the thing. Only the beginning of a contact is reported.</summary>
    public virtual void NotifyOfCollisionWithPhysicsObject(
        Collider collider,
        Side side,
        CollisionType type
    ) { }

    public virtual void Clear()
    {
        if (parentSpawnPool != null)
            parentSpawnPool.Despawn(Object);
        else
            Object.Destroy();
    }
}
