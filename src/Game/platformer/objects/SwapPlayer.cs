/*
 * Exchanges the player's actor for another from a list, by touch, at the start of the level or on
 * call. The Swap methods choose an index, and Swap makes that actor on first use and keeps him in
 * playerInstances for later. Replace then registers the new actor, brings him in at the old one's
 * place and puts the old one away. A short routine, Settle, gives the new actor his controls.
 * GiveBack returns to the first actor without that routine.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Puts another player actor in the place of the present one.</summary>
public sealed class SwapPlayer : Component
{
    public enum StartType
    {
        OnCollision,
        OnSceneLoad,
        Manual,
    }

    public StartType startType;

    /// <summary>
    /// The templates of the actors. The first one stands for the actor who plays when the level begins.
    /// </summary>
    public List<SceneObject> players = [];
    public int currentPlayer;

    /// <summary>The actors that were made so far.</summary>
    public List<KorruActor?> playerInstances = [];

    private static GameManager Manager => GameManager.Instance;

    protected override void Start()
    {
        // Keeps one slot for each template, at the same index. Slot 0 takes the actor already in
        // play, so that his template isn't used to make a second one.
        playerInstances = [.. players.Select(static _ => (KorruActor?)null)];
        if (playerInstances.Count > 0)
            playerInstances[0] = Manager.player;
        if (startType == StartType.OnSceneLoad)
            SwapRight();
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (startType != StartType.OnCollision || other.Object.Tag != Tag_Name.Player)
            return;
        SwapRight();
        // Lets the trigger work only once, as the collider stays off after the swap.
        mine.Enabled = false;
    }

    /// <summary>
    /// Wraps round at the end: with 3 templates, 2 leads to 0. The list must not be empty, since a
    /// remainder by zero throws.
    /// </summary>
    public void SwapRight() => SwapToIndex((currentPlayer + 1) % players.Count);

    /// <summary>
    /// Adding the count first keeps the index from going below zero: with 3 templates, 0 leads to
    /// (0 + 2) % 3 = 2.
    /// </summary>
    public void SwapLeft() => SwapToIndex((currentPlayer + players.Count - 1) % players.Count);

    public void SwapToIndex(int index)
    {
        currentPlayer = Math.Clamp(index, 0, players.Count - 1);
        Swap();
    }

    public void Swap()
    {
        if (Manager.player is not { } before)
            return;
        var now = playerInstances[currentPlayer] ??= Make(players[currentPlayer]);
        // Choosing the actor who already plays changes nothing, for instance when the list has
        // only one entry.
        if (now == before)
            return;
        Replace(before, now);
        PhysicsManager.Instance.Routines.Run(this, Settle(now));
        KorruCameraBase.Main?.SetFocusObject(now.Object);
    }

    private static void Replace(KorruActor before, KorruActor now)
    {
        // Registers the new actor in all three places before either actor is changed, so that code
        // which asks for the player meanwhile gets the new one.
        Manager.player = Manager.players[0] = KorruSceneManager.Instance.player = now;
        Enter(now, before);
        Leave(before);
    }

    public void GiveBack()
    {
        if (
            playerInstances.FirstOrDefault() is not { } first
            || Manager.player is not { } last
            || first == last
        )
            return;
        // Read before Replace, because Leave makes the last actor inactive and Enter makes the
        // first one active. The first actor ends up as visible as the last one was.
        bool isShown = last.Object.Active;
        Replace(last, first);
        // Leave switched these controls off when the first actor was swapped out, and no Settle
        // runs here to switch them on.
        SwitchControls(first, on: true);
        first.Object.Active = isShown;
    }

    private static KorruActor Make(SceneObject template)
    {
        var actor = Setup.MakePlayer(template);
        KorruSceneManager.Instance.InLevel<LevelRules>().FirstOrDefault()?.Teach(actor);
        return actor;
    }

    /// <summary>
    /// Activates the actor first, then clears his old states and speed before he takes over the
    /// other's place and facing. Must run before Leave, while the other actor's state is still
    /// untouched.
    /// </summary>
    private static void Enter(KorruActor now, KorruActor before)
    {
        now.Object.Active = true;
        now.slots.controller?.EndAllStates();
        now.slots.physicsObject?.StopAllMovement();
        now.SetPosition(before.Position);
        if (before.slots.controller is { } other)
            now.slots.controller?.SetDirection(other.direction.horizontal);
        now.slots.physicsObject?.FreezeGravityForSingleFrame();
        now.ShowEnergyBars();
    }

    /// <summary>
    /// Ends whatever the actor was doing, so that nothing is left over when he is brought back from
    /// playerInstances; he is made inactive only after all that.
    /// </summary>
    private static void Leave(KorruActor before)
    {
        before.slots.physicsObject?.StopAllMovement();
        before.CancelAttack();
        SwitchControls(before, on: false);
        before.slots.controller?.EndAllStates();
        before.slots.controller?.SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );
        before.ForceDamagedStateEnd();
        before.CancelActivePowerups();
        before.HideEnergyBars();
        before.Object.Active = false;
    }

    /// <summary>
    /// Clears the input on switching either way, so that no earlier press lives on.
    /// </summary>
    private static void SwitchControls(KorruActor actor, bool on)
    {
        if (actor.slots.input is { } input)
        {
            input.ClearInput();
            input.isEnabled = on;
        }
        if (actor.slots.controller is { } controller)
            controller.isEnabled = on;
    }

    /// <summary>
    /// Switches the new actor's controls off for a moment, so that he doesn't react to buttons that are still held.
    /// </summary>
    private static IEnumerator<float> Settle(KorruActor now)
    {
        // Each stage waits for a time step: controls off, controls on, then the default state.
        yield return StepRoutines.NextStep;
        SwitchControls(now, on: false);
        yield return StepRoutines.NextStep;
        SwitchControls(now, on: true);
        yield return StepRoutines.NextStep;
        now.slots.controller?.SetStateToDefault(
            canInterruptSelf: true,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );
    }
}
