/*
 * Brings the players and the camera to a common starting state each time the scene manager reports
 * that the players are placed. Apply clears what they may carry over from the level before, since
 * Setup finds or makes them just once and they live on. Teach then switches weapons and states by
 * the words in the field can, and the controller begins anew with these settings.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets every level begin in the same way.</summary>
public sealed class LevelRules : Component
{
    /// <summary>What duzu can do here besides walking and jumping, such as "crouch dash". See docs/adventure.md.</summary>
    public string can = "";

    protected override void OnEnable() => KorruSceneManager.Instance.OnPlayerPositioned += Apply;

    protected override void OnDisable()
    {
        if (KorruSceneManager.IfThere is { } scenes)
            scenes.OnPlayerPositioned -= Apply;
    }

    private void Apply()
    {
        PhysicsManager.Instance.SetGravityScale(PhysicsManager.Upright);
        DialogueManager.Instance.Forget();
        DataManager.Instance.ForgetLessons();
        if (KorruCameraBase.Main is KorruCamera camera)
            camera.scrolling.willScrollHorizontally = camera.scrolling.willScrollVertically = true;
        foreach (var player in GameManager.Instance.players)
        {
            player.waterProperties.waterBodiesTouched = 0;
            if (player.slots.physicsObject is { } body) // the player may have come on wings, which also slow his fall
                (body.gravitySettings.usesGravity, body.properties.deceleration) = (true, default);
            player.CancelActivePowerups();
            // The array is needed because destroying a shield changes the tree that AllBelow walks
            // through.
            foreach (var shield in player.Object.AllBelow<Shield>().ToArray())
                shield.Object.Destroy();
            Teach(player);
            player.slots.controller?.BeginAnew();
        }
    }

    public void Teach(KorruActor player)
    {
        if (player is Booster { attacks: var weapons })
            Arm(weapons);
        foreach (var state in player.Object.AllBelow<KorruState>())
            Grant(state);
    }

    /// <summary>
    /// TieTogether must run first: with "tools" it enables the set itself, so the last branch
    /// leaves the set alone in that case. With "gun" the set is enabled, and with neither word it
    /// is disabled.
    /// </summary>
    private void Arm(Booster.Attacks weapons)
    {
        if (weapons is { subweaponAttackSet: { } set, meleeAttack: { } wrench })
            TieTogether(set, wrench);
        weapons.meleeAttack?.SetEnabled(Can("wrench") || Can("tools"));
        if (Can("gun"))
            weapons.subweaponAttackSet?.Enable();
        else if (!Can("tools"))
            weapons.subweaponAttackSet?.Disable();
    }

    /// <summary>Sets the buttons of wrench and gun.</summary>
    private void TieTogether(AttackSet set, AttackBase wrench)
    {
        // Taking the wrench out first keeps it from being inserted twice when Apply runs again in
        // a later level.
        set.attacks.Remove(wrench);
        set.allowFastToggle = Can("tools");
        // Without "tools" the gun gets the Sub button back, which undoes the shared button of an
        // earlier level.
        if (set.defaultAttack is { } gun)
            gun.input.button = Can("tools") ? wrench.input.button : AttackBase.AttackImportance.Sub;
        if (!Can("tools"))
            return;
        set.Enable();
        set.attacks.Insert(0, wrench);
        set.EnableSpecificAttack(index: 0);
    }

    /// <summary>
    /// Compares whole words and minds the case: "crouch dash" allows "crouch" and "dash", but not
    /// "das" or "Dash".
    /// </summary>
    private bool Can(string move) => can.Split(' ').Contains(move);

    /// <summary>
    /// Sets each listed ability both on and off, so nothing learned in an earlier level lingers.
    /// States of other types keep their settings.
    /// </summary>
    private void Grant(KorruState state)
    {
        switch (state)
        {
            case MovingState walk:
                walk.runSettings.canRun = Can("run");
                walk.autorun = Can("autorun") ? Direction.Horizontal.Right : Direction.Horizontal.Neutral;
                break;
            case WallClingState cling:
                // With "climb" alone the wall jump is off but the state is on. With none of the
                // three words the jump is set to on, yet isEnabled turns the whole state off.
                cling.wallJump.enableWallJump = Can("wall") || !(Can("climb") || Can("ledge"));
                cling.wallJump.needsAnotherWall = !Can("glue");
                cling.wallClimb.enableClimbing = Can("climb");
                cling.ledgeGrab.enableLedgeGrab = Can("ledge");
                cling.isEnabled = Can("wall") || Can("climb") || Can("ledge");
                break;
            case CrouchState:
                state.isEnabled = Can("crouch");
                break;
            case PushingState:
                state.isEnabled = Can("push");
                break;
            case GroundPoundState:
                state.isEnabled = Can("pound");
                break;
            case DashState:
                state.isEnabled = Can("dash");
                break;
            case FlutterJumpState:
                state.isEnabled = Can("flutter");
                break;
            case GlideState:
                state.isEnabled = Can("glide");
                break;
        }
    }
}
