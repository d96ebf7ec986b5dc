/*
 * Turns a held stick into driving, walking or a dash: unless something holds the player, moveByJoy
 * hands the push to the driven car or to JoyMoveCheck.
 */
namespace EmberWilds;

public partial class V_PlayerInput
{
    private float _stickHeldAt;

    /// <summary>Seconds since the stick was last held.</summary>
    public float SecondsWithoutStick => Clock.Now - _stickHeldAt;

    /// <summary>
    /// A swing shuts the stick out unless MayDash is set; TakeSpeed clears that flag as the dash
    /// begins.
    /// </summary>
    private bool IgnoresStick =>
        !IsSwitchedOn
        || Registry.IsPlayerDead
        || Registry.InControl == Guide.Scene
        || Registry.Hud is { IsAsideForWindow: true }
        || (player.IsSwinging && !player.MayDash)
        || V_Player.IsFrozenOrStunned
        || IsQuestionThatHolds(Registry.OpenConfirmation);

    private static bool IsQuestionThatHolds(int confirmKind) =>
        confirmKind
            is ConfirmKind.ToShelter
                or ConfirmKind.ToCamp
                or ConfirmKind.PiggyBank
                or ConfirmKind.ExchangeGold
                or ConfirmKind.ToSurvivalBase;

    /// <summary>Called in every frame in which the stick is held.</summary>
    public void moveByJoy(Vector2 axis)
    {
        // Noted before the check, so even an ignored push restarts SecondsWithoutStick.
        _stickHeldAt = Clock.Now;
        if (IgnoresStick)
            return;
        if (player.HitBody.IsCursed)
            axis = -axis;
        // Normalizing a zero vector would give NaN, so a tiny push becomes zero, which
        // JoyMoveCheck takes as a stop.
        if (Registry.IsDriving && Registry.DrivenCar is { } car)
            car.JoyMoveing(axis.X, axis.Y);
        else
            JoyMoveCheck(axis.Length() <= LeastWay ? default : Vector2.Normalize(axis));
    }

    public void stopByJoy()
    {
        if (IsSwitchedOn && !Registry.IsPlayerDead)
            stopMove();
    }
}
