/*
 * Drives the player's actor on land, in water and in the air, with one controller for each. The
 * SetTo methods choose a controller, and OnControllerChanged then fits the collision box, the
 * wings and the weapons to it. The box is always computed from the size measured in Awake, and the
 * weapons he had on land are remembered until he is back there. Reset brings him to land and
 * applies what DataManager says he has learnt. Jumps, dashes and ground pounds leave a puff at his
 * feet.
 */
namespace EmberWilds.KorruEngine;

/// <summary>duzu, the player's actor: he walks, swims with a rubber ring and flies with wings.</summary>
public sealed class Booster : KorruActor
{
    /// <summary>duzu's attacks.</summary>
    public sealed class Attacks
    {
        public AttackSet? subweaponAttackSet;
        public Attack? flyingPeaShooterAttack;

        public ComboChain? meleeAttack;
    }

    /// <summary>
    /// StepsToSwell is the number of steps in which PutOnRing widens the box.
    /// </summary>
    private const int Jumps = 2,
        StepsToSwell = 15;
    private const float VictorySeconds = 3.5f;

    /// <summary>The width and height of duzu's collision box; 1 = as when he walks.</summary>
    private static readonly Vector2 Upright = Vector2.One,
        InRing = new(2.3f, 1),
        Winged = new(2.3f, 0.625f);

    public Attacks attacks = new();

    public string victoryAnimation = "";
    public KorruController? flyingController;
    public KorruPool? growWingsPool;
    public string growWingsSound = "";

    public KorruPool? puffs;

    /// <summary>Whether duzu could strike and shoot before he began to swim or fly.</summary>
    private bool _strikes,
        _shoots;
    /// <summary>
    /// Size of the box as Awake found it. Resizing multiplies this and not the current size, so
    /// repeated changes don't add up.
    /// </summary>
    private Vector2 _size;
    /// <summary>
    /// The routine that widens the box. It stays set until Resize clears it, and while it is set no
    /// second one starts.
    /// </summary>
    private StepRoutine? _swelling;

    protected override void Awake()
    {
        base.Awake();
        _size = slots.collider?.Size ?? default;
    }

    public override void Reset()
    {
        // Comes first, so that the settings below go to the controller he has after the switch.
        SetToRegularController();
        if (slots.controller is not { } controller)
            return;
        var learnt = DataManager.Instance;
        if (!learnt.hasUnlockedBounce && controller.bounceState is { } bounce)
            bounce.isEnabled = true;
        // The return to land may have given the weapons back, so what he has learnt is applied
        // after it, in both directions.
        if (learnt.hasUnlockedProjectile)
            attacks.subweaponAttackSet?.Enable();
        else
            attacks.subweaponAttackSet?.Disable();
        // Double jump isn't looked up but granted at each reset, and written back to the shared
        // data.
        learnt.hasUnlockedDoubleJump = true;
        if (controller.Object.Find<JumpState>() is { } jump)
            jump.multipleJumpNumber = Jumps;
        if (!learnt.hasUnlockedWallCling && controller.Object.Find<WallClingState>() is { } cling)
            cling.isEnabled = false;
        if (!learnt.hasUnlockedFly && slots.physicsObject is { } body)
            body.gravitySettings.usesGravity = true;
    }

    // ---- ways to move

    public void SetToRegularController()
    {
        if (waterProperties.landController is { } land)
            SetController(land);
    }

    public void SetToFlyingController()
    {
        // Without a flying controller nothing changes: he isn't stopped and no feathers appear.
        if (flyingController == null)
            return;
        // Stops him before the switch, so that his speed on land or in water isn't carried into
        // flight.
        slots.physicsObject?.StopAllMovement();
        SetController(flyingController);
        if (growWingsPool?.Spawn() is not { } feathers)
            return;
        feathers.LocalPosition = default;
        feathers.Find<KorruParticle>()?.Play();
    }

    public override void OnControllerChanged(KorruController now, KorruController before)
    {
        // Weapons are put away only when he leaves land and taken up only when he comes back.
        // Going straight from water to air must not put them away again, since LayDownWeapons
        // would then note them as off and he would never get them back.
        bool wasOnLand = before == waterProperties.landController;
        if (now == waterProperties.landController)
        {
            Resize(Upright);
            SwitchWings(on: false);
            if (!wasOnLand)
                TakeUpWeapons();
            return;
        }
        if (wasOnLand)
            LayDownWeapons();
        if (now == waterProperties.waterController)
            _swelling ??= PhysicsManager.Instance.Routines.Run(this, PutOnRing());
        else if (now == flyingController)
        {
            Resize(Winged);
            SwitchWings(on: true);
            PlaySound(growWingsSound);
        }
    }

    /// <summary>
    /// Sets the box to a share of its measured size. For a box of 40 by 80, Winged gives 92 by 50.
    /// A running PutOnRing is stopped first, or its next step would overwrite the new size.
    /// </summary>
    private void Resize(Vector2 share)
    {
        _swelling?.Stop();
        _swelling = null;
        if (slots.collider is { } box)
            box.Size = _size * share;
    }

    /// <summary>
    /// Widens the box bit by bit, so that he can be moved off a wall while it grows. Without a box
    /// or a body it ends at once.
    /// </summary>
    private IEnumerator<float> PutOnRing()
    {
        if (slots is not { collider: { } box, physicsObject: { } body })
            yield break;
        // Counts from 1 so that the first step already widens the box and the last one reaches
        // InRing exactly.
        for (int step = 1; step <= StepsToSwell; step++)
        {
            float before = box.Size.X;
            box.Size = _size * Vector2.Lerp(Upright, InRing, step / (float)StepsToSwell);
            // The box grows to both sides, so at a wall half of the growth would end up inside it;
            // he is moved away by that half. A box 30 wide grows by 39 / 15 = 2.6 a step, which
            // makes a push of 1.3.
            foreach (
                var side in (Direction.Horizontal[])[Direction.Horizontal.Left, Direction.Horizontal.Right]
            )
                if (body.CheckForWallContact(side))
                    body.ApplyDirectTranslation(new(-(int)side * (box.Size.X - before) / 2, 0));
            yield return StepRoutines.NextStep;
        }
    }

    private void SwitchWings(bool on)
    {
        if (on)
            attacks.flyingPeaShooterAttack?.Enable();
        else
            attacks.flyingPeaShooterAttack?.Disable();
    }

    private void LayDownWeapons()
    {
        // A weapon that is missing counts as off.
        _strikes = attacks.meleeAttack is { isEnabled: true };
        _shoots = attacks.subweaponAttackSet is { isEnabled: true };
        attacks.meleeAttack?.SetEnabled(on: false);
        attacks.subweaponAttackSet?.Disable();
    }

    /// <summary>
    /// Gives back only what was on when he left land; a weapon that was off then stays off.
    /// </summary>
    private void TakeUpWeapons()
    {
        if (_strikes)
            attacks.meleeAttack?.SetEnabled(on: true);
        if (_shoots)
            attacks.subweaponAttackSet?.Enable();
    }

    // ---- what the player sees

    public override void NotifyOfControllerJumping(int jumpNumber) => Puff();

    public override void OnStateEntered(KorruState state)
    {
        if (state is DashState)
            Puff();
    }

    public override void OnPhysicsCollision(Collider collider, Side side, CollisionType type)
    {
        // The pattern covers both sides before the && applies, so top and bottom alike need a
        // ground pound.
        if (side is Side.Top or Side.Bottom && slots.controller?.currentState is GroundPoundState)
            Puff();
    }

    private void Puff()
    {
        if (puffs?.Spawn() is not { } puff)
            return;
        ParentHelper.Parent(puff, ParentHelper.ParentObject.Particles);
        // Half the upright height below his middle, scaled with him: 40 for a height of 80 at
        // scale 1. The current box isn't used, since it is lower while he flies.
        puff.Position = Position - new Vector2(0, _size.Y / 2 * Object.LocalScale.Y);
        puff.Find<KorruParticle>()?.Play();
    }

    /// <summary>
    /// Halts him, plays the victory animation and puts him back on the land controller after
    /// VictorySeconds. Without a controller or a body nothing happens, not even the animation.
    /// </summary>
    public void OnBlueprintFound()
    {
        if (slots is not { controller: { } controller, physicsObject: { } body })
            return;
        // The wanted direction and the sideways speed are cleared so that he doesn't slide on
        // while the controller is off.
        controller.WantedWay = default;
        body.SetVelocityX(0);
        controller.isEnabled = false;
        // Lets him sink to the ground if he finds the blueprint in a state without gravity.
        body.gravitySettings.usesGravity = true;
        slots.anim?.Play(victoryAnimation, from: 0);
        After(VictorySeconds, SetToRegularController);
    }
}
