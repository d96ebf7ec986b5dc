/*
 * Moves one pooled shot through its life: OnSpawned wipes the traces of its last flight, Fire or
 * FireAtAngle gives it place, direction and speed, and OnDeath or Clear ends it. While isFiring is
 * set, StepMovement runs UpdateMovement, which drives the body, counts down the lifetime and lets
 * a shot that isn't aimable turn back. Decide turns the picture and clears shots that leave the
 * camera's view or whose pool is switched off. Spawning must come before firing, since OnSpawned
 * clears isFiring, the directions and the body.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A shot from a pool. The <see cref="ContactDamage"/> beside it does the damage.</summary>
public partial class Projectile : KorruObject
{
    /// <summary>
    /// Diagonal is the share of the full speed on each axis of a slanted flight: 10 becomes 7.07
    /// and 7.07, which together make about 10 again, so slanted shots aren't faster than straight
    /// ones.
    /// </summary>
    private const float Diagonal = 0.707f,
        OffScreenMargin = 2.5f,
        MomentBeforeDeath = 0.001f;

    public Direction.Vertical startingVerticalDirection;

    public DestroyOnHit willDestroyOnHit = new();
    public Reflection reflection = new();
    public Animations animations = new();
    public Sounds sounds = new();

    public Vector2 movementSpeed;
    public bool willDestroyWhenOffscreen = true,
        willShakeScreenOnDeath; // no effect: nothing shakes the adventure's screen

    /// <summary>Degrees by which the picture turns at each time step, for each unit of the shot's speed to the side.</summary>
    public float rotationSpeed;

    public CollisionSide ricochetOnTerrainCollision = new();

    public CollisionSide destroyOnTerrainCollision = new();

    /// <summary>0 = the shot has its full speed from the start.</summary>
    public float acceleration;
    public DirectionChange directionChange = new();

    /// <summary>0 = any number.</summary>
    public int horizontalFlipsAllowed,
        verticalFlipsAllowed;

    /// <summary>In time steps (0.02 s); 0 = no limit.</summary>
    public int framesBeforeDespawn;

    public KorruActor? spawningActor;
    public Direction direction = new(),
        previousDirection = new();
    public int framesMovedInCurrentHorizontalDirection,
        framesMovedInCurrentVerticalDirection;

    public bool isFiring;
    public bool isDead;

    /// <summary>Whether a reflector has sent the shot back.</summary>
    public bool isBeingReflected;
    public int remainingFramesBeforeDespawn,
        remainingHorizontalFlips,
        remainingVerticalFlips;
    /// <summary>
    /// The way the shot left the shooter. CheckProjectileDirection compares with it to tell the way
    /// out from the way back, whichever side the shooter faced.
    /// </summary>
    public Direction.Horizontal firingDirection;

    /// <summary>
    /// Whether the shot flies where the shooter aims, also slantwise. Such a shot ignores
    /// <see cref="directionChange"/>.
    /// </summary>
    public bool isAimable = true;

    /// <summary>
    /// Values from Awake or the last SaveOriginalValues. A change to movementSpeed alone lasts only
    /// until the next Begin or OnSpawned.
    /// </summary>
    private Vector2 originalMovementSpeed;
    private bool originalDamagePlayer,
        originalDamageEnemies;
    private DestroyOnHit originalDestroyOnHit = new();

    private KorruPhysics Body => slots.physicsObject!;

    private ContactDamage? Harm => Object.Find<ContactDamage>();
    /// <summary>
    /// Used as a factor on vertical directions: 1 keeps a direction, -1 reverses it.
    /// </summary>
    private static float Gravity => PhysicsManager.Instance.gravityScale;

    protected override void Awake()
    {
        base.Awake();
        if (slots.collider is { } box)
            // The hero's own shots have this layer, too, since it can touch both the hero and his enemies. ContactDamage
            // says whom a shot hurts
            box.Layer = Layer_name.Enemy;
        // Must come before the first ResetToOriginalValues, which would otherwise set the speed to
        // zero.
        SaveOriginalValues();
    }

    public void SaveOriginalValues()
    {
        originalMovementSpeed = movementSpeed;
        originalDestroyOnHit = willDestroyOnHit;
        if (Harm is { } harm)
            (originalDamagePlayer, originalDamageEnemies) = (harm.willDamagePlayer, harm.willDamageEnemies);
    }

    public void ResetToOriginalValues()
    {
        movementSpeed = originalMovementSpeed;
        willDestroyOnHit = originalDestroyOnHit;
        if (Harm is { } harm)
            (harm.willDamagePlayer, harm.willDamageEnemies) = (originalDamagePlayer, originalDamageEnemies);
    }

    protected override void OnSpawned()
    {
        Object.Tag = Tag_Name.Projectile; // otherwise a shot that was made as a part of an actor would keep the actor's tag
        Body.isEnabled = VanishesBeyondEdges = true;
        isFiring = isDead = isBeingReflected = false;
        spawningActor = null;
        framesMovedInCurrentHorizontalDirection = framesMovedInCurrentVerticalDirection = 0;
        remainingFramesBeforeDespawn = framesBeforeDespawn;
        (remainingHorizontalFlips, remainingVerticalFlips) = (horizontalFlipsAllowed, verticalFlipsAllowed);
        ResetToOriginalValues();
        if (slots.collider is { } box)
            box.Enabled = true;
        (direction, previousDirection) = (new(), new());
        Body.Reset();
        // A routine left from the last flight, such as Dying, would otherwise clear the shot in
        // the middle of its new one.
        StopRoutines();
        Run(PlayOn(animations.spawnAnimation, animations.defaultAnimation));
        ParentHelper.Parent(Object, ParentHelper.ParentObject.Projectiles);
    }

    private void StopRoutines() => PhysicsManager.Instance.Routines.StopAll(this);

    private void Run(IEnumerator<float> steps) => PhysicsManager.Instance.Routines.Run(this, steps);

    private IEnumerator<float> PlayOn(string first, string then)
    {
        if (first.Length > 0)
        {
            slots.anim?.Play(first, from: 0);
            yield return slots.anim?.SecondsOf(first) ?? 0;
        }
        if (then.Length > 0)
            slots.anim?.Play(then, from: 0);
    }

    // ---- being fired

    /// <param name="vertical">Up = as <see cref="startingVerticalDirection"/> says; down = the other way.</param>
    public void Fire(
        Vector2 start,
        Direction.Horizontal horizontal,
        Direction.Vertical vertical,
        KorruActor? actor,
        KorruPool? pool
    )
    {
        // Comes first, because it restores movementSpeed and sets the sideways direction, and the
        // speed below depends on both.
        Begin(start, horizontal, actor, pool);
        // The three factors multiply: gravity -1 with both directions at 1 gives -1. A 0 in either
        // direction leaves the shot without a vertical direction.
        SetVerticalDirection(
            (Direction.Vertical)(int)(Gravity * (int)vertical * (int)startingVerticalDirection)
        );
        // An accelerating shot starts at rest. An aimable one has a single speed for both axes:
        // (10, 0) flies at 10 along either axis, and (10, 4) in a slanted direction at 7.07 on
        // each. If X is 0, Y takes its place in a straight flight.
        var speed = acceleration != 0 ? default : movementSpeed;
        if (isAimable)
            speed =
                direction is { horizontal: not 0, vertical: not 0 } ? new(speed.X * Diagonal)
                : speed.X == 0 ? new(speed.Y)
                : speed.Y == 0 ? new(speed.X)
                : speed;
        // Clears the angle that FireAtAngle or rotationSpeed left on the picture in an earlier
        // flight.
        Turn(0);
        Fly(speed);
        Body.StopAcceleratingAtX(movementSpeed.X * (int)direction.horizontal);
        Body.StopAcceleratingAtY(movementSpeed.Y * (int)direction.vertical);
    }

    /// <param name="facing">Left mirrors the picture.</param>
    public void FireAtAngle(
        float angle,
        Vector2 start,
        Direction.Horizontal facing,
        KorruActor? actor,
        KorruPool? pool
    )
    {
        Begin(start, facing, actor, pool);
        SetVerticalDirection((Direction.Vertical)(int)Gravity);
        // Only movementSpeed.X counts as the speed along the angle; Y plays no part in the
        // velocity.
        var velocity = KorruMath.VelocityForAngle(movementSpeed.X, angle);
        Body.SetVelocityX(velocity.X);
        Body.SetVelocityY(velocity.Y);
        Body.StopAcceleratingAtX(movementSpeed.X);
        Body.StopAcceleratingAtY(movementSpeed.Y);
        Turn(angle);
    }

    /// <param name="facing">Left mirrors the picture.</param>
    public void FireTowardsPoint(
        Vector2 point,
        Vector2 start,
        Direction.Horizontal facing,
        KorruActor? actor,
        KorruPool? pool
    ) => FireAtAngle(KorruMath.AngleFromPoint(start, point), start, facing, actor, pool);

    private void Begin(Vector2 start, Direction.Horizontal horizontal, KorruActor? actor, KorruPool? pool)
    {
        spawningActor = actor;
        movementSpeed = originalMovementSpeed;
        (isFiring, isBeingReflected) = (true, false);
        PlaySound(sounds.fireSound);
        // Without a pool from the caller, the shot keeps the one it has, so that Clear can give it
        // back.
        parentSpawnPool = pool ?? parentSpawnPool;
        SetPosition(start);
        SetHorizontalDirection(horizontal);
        firingDirection = horizontal;
        Body.properties.acceleration = default;
    }

    public virtual void OnFired() { }

    // ---- directions

    public void SetHorizontalDirection(Direction.Horizontal horizontal)
    {
        direction.horizontal = horizontal;
        // A neutral direction keeps the old scale, since a scale of 0 would flatten the picture to
        // nothing. Otherwise X becomes 1 or -1, whatever size it had.
        if (horizontal != Direction.Horizontal.Neutral)
            Object.LocalScale = Object.LocalScale with { X = (int)horizontal };
    }

    public void SetVerticalDirection(Direction.Vertical vertical)
    {
        direction.vertical = vertical;
        if (vertical != Direction.Vertical.Neutral)
            Object.LocalScale = Object.LocalScale with { Y = (int)vertical };
    }

    public void FlipHorizontal() => SetHorizontalDirection((Direction.Horizontal)(-(int)direction.horizontal));

    public void FlipVertical() => SetVerticalDirection((Direction.Vertical)(-(int)direction.vertical));

    private void Turn(float angle)
    {
        if (slots.spriteHolder is { } picture)
            picture.LocalAngle = angle;
    }

    private void Fly(Vector2 speed)
    {
        Body.SetVelocityX(speed.X * (int)direction.horizontal);
        Body.SetVelocityY(speed.Y * (int)direction.vertical);
    }

    // ---- at every time step

    protected internal override void Decide()
    {
        // The sign of the velocity decides which way the picture turns, so a shot that flips back
        // also turns back.
        if (isFiring && slots.spriteHolder is { } picture)
            picture.LocalAngle += rotationSpeed * Body.properties.velocity.X;
        // A dead shot is spared here, so that its death clip can run to the end in Dying, which
        // then clears it. A switched-off pool clears it all the same.
        bool isGone =
            willDestroyWhenOffscreen
            && !isDead
            && !CameraHelper.Instance.CameraContainsPoint(Position, OffScreenMargin);
        if (isGone || parentSpawnPool is { IsSwitchedOn: false })
            Clear();
    }

    protected internal override void StepMovement()
    {
        // Stopped time also stops the lifetime, since CheckForDespawn runs inside UpdateMovement.
        if (isFiring && !timeStop.isTimeStopped)
            UpdateMovement();
    }

    public virtual void UpdateMovement()
    {
        float x = movementSpeed.X,
            y = movementSpeed.Y;
        if (isAimable)
            y = x *= direction is { horizontal: not 0, vertical: not 0 } ? Diagonal : 1;
        (x, y) = (x * (int)direction.horizontal, y * (int)direction.vertical);
        if (acceleration == 0)
        {
            Body.StopAcceleratingAtX(x);
            Body.StopAcceleratingAtY(y);
        }
        else
        {
            Body.MoveX(x);
            Body.MoveY(y);
            Body.properties.acceleration =
                new Vector2((int)direction.horizontal, (int)direction.vertical) * acceleration;
        }
        CheckForDespawn();
        // CheckForDespawn may just have called OnDeath, which clears isFiring; a dying shot must
        // not be turned and set moving again.
        if (!isAimable && isFiring)
            CheckProjectileDirection();
    }

    public void CheckForDespawn()
    {
        // With framesBeforeDespawn at 50, the 50th step in flight ends the shot, after about one
        // second. The count is refilled in OnSpawned, not on firing.
        if (framesBeforeDespawn > 0 && --remainingFramesBeforeDespawn <= 0)
            OnDeath(Side.None);
    }

    private void CheckProjectileDirection()
    {
        // For the sideways limits, right means the way out and left the way back: a shot fired to
        // the left and still flying left uses right.
        var limits = directionChange.framesBeforeDirectionChange;
        int ahead = direction.horizontal == firingDirection ? limits.right : limits.left;
        // TakeTurn must stay last in the condition, because it uses up a flip when it agrees.
        if (
            direction.horizontal != Direction.Horizontal.Neutral
            && IsPast(ahead, framesMovedInCurrentHorizontalDirection)
            && TakeTurn(horizontalFlipsAllowed, ref remainingHorizontalFlips)
        )
            BounceHorizontally(Body.properties.velocity.X);
        bool keepsWay = previousDirection.horizontal == direction.horizontal;
        // After a turn the count is 0. With a limit of 3, the next three calls raise it to 1, 2
        // and 3, and the fourth turns the shot again if flips remain.
        framesMovedInCurrentHorizontalDirection = keepsWay ? framesMovedInCurrentHorizontalDirection + 1 : 0;
        previousDirection.horizontal = direction.horizontal;

        // Up and down are measured against gravity: with negative gravity, a shot whose direction
        // is Down rises and uses limits.up.
        bool rises = direction.vertical == (Gravity >= 0 ? Direction.Vertical.Up : Direction.Vertical.Down);
        int upwards = rises ? limits.up : limits.down;
        if (
            direction.vertical != Direction.Vertical.Neutral
            && IsPast(upwards, framesMovedInCurrentVerticalDirection)
            && TakeTurn(verticalFlipsAllowed, ref remainingVerticalFlips)
        )
            BounceVertically(Body.properties.velocity.Y);
        keepsWay = previousDirection.vertical == direction.vertical;
        framesMovedInCurrentVerticalDirection = keepsWay ? framesMovedInCurrentVerticalDirection + 1 : 0;
        previousDirection.vertical = direction.vertical;
    }

    private static bool IsPast(int limit, int steps) => limit > 0 && steps >= limit;

    private static bool TakeTurn(int allowed, ref int left)
    {
        // With 2 flips allowed, left goes 2, 1, 0 and the third turn is refused. With 0 allowed,
        // left falls below zero and no turn is refused.
        bool mayTurn = left > 0 || allowed == 0;
        if (mayTurn)
            left--;
        return mayTurn;
    }

    private void BounceHorizontally(float speed)
    {
        FlipHorizontal();
        framesMovedInCurrentHorizontalDirection = 0;
        // Abs makes the velocity follow the new direction, whatever sign it had before. An
        // accelerating shot keeps its velocity here; the next UpdateMovement points its
        // acceleration the new way.
        if (acceleration == 0)
            Body.SetVelocityX(MathF.Abs(speed) * (int)direction.horizontal);
    }

    private void BounceVertically(float speed)
    {
        FlipVertical();
        framesMovedInCurrentVerticalDirection = 0;
        if (acceleration == 0)
            Body.SetVelocityY(MathF.Abs(speed) * (int)direction.vertical);
    }

    // ---- the end of the shot

    public virtual void OnDeath(Side side)
    {
        isFiring = Body.isEnabled = false;
        isDead = true;
        if (willShakeScreenOnDeath || (reflection.willShakeScreenOnReflectionDeath && isBeingReflected))
            LevelFeedback.AskForShakeInVain();
        PlaySound(sounds.deathSound);
        // Ends a spawn animation still in progress, which would otherwise start the default clip
        // over the death clip.
        StopRoutines();
        Run(Dying());
    }

    private IEnumerator<float> Dying()
    {
        yield return MomentBeforeDeath;
        if (slots.collider is { } box)
            box.Enabled = false;
        if (animations.deathAnimation is { Length: > 0 } clip && slots.anim is { } figure)
        {
            figure.Play(clip, from: 0);
            yield return figure.SecondsOf(clip);
        }
        Clear();
    }

    /// <summary>Gives the shot back to its pool.</summary>
    public override void Clear()
    {
        // Keeps a waiting Dying from clearing the shot a second time after it has gone back to the
        // pool.
        StopRoutines();
        if (parentSpawnPool is { Exists: true } pool)
        {
            pool.Despawn(Object);
            Object.SetParent(pool.Object);
        }
        else
            Object.Destroy();
    }

    protected override void OnDestroy() => parentSpawnPool?.Despawn(Object);
}
