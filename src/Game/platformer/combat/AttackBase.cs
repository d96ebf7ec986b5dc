/*
 * Holds what attacks that start from a button share: an on/off switch with hooks, and the reading
 * of the buttons. Enable and Disable set isEnabled before they call OnEnabled or OnDisabled, so an
 * override sees the new state. Code that writes isEnabled directly skips the hooks.
 */
namespace EmberWilds.KorruEngine;

/// <summary>What a player can start with one of the attack buttons.</summary>
public abstract class AttackBase : Stepped
{
    public enum AttackImportance
    {
        /// <summary>The main attack: a blow.</summary>
        Primary,

        /// <summary>The second attack: a shot.</summary>
        Sub,
        Sub_2,
        Sub_3,
        All,
    }

    public sealed class AttackInput
    {
        public AttackImportance button;
        public bool requireVerticalPress;
        public Direction.Vertical verticalPressRequired;

        /// <summary>
        /// IsPressed does not read this; its caller decides through onlyFresh.
        /// </summary>
        public bool requireFreshButtonPress = true;
    }

    public bool isEnabled = true;
    public AttackInput input = new();

    public virtual void OnEnabled() { }

    public virtual void OnDisabled() { }

    public void Enable()
    {
        isEnabled = true;
        OnEnabled();
    }

    public void Disable()
    {
        isEnabled = false;
        OnDisabled();
    }

    /// <summary>
    /// Picks the four flags of this frame's presses or the four of held buttons, then the one that
    /// input.button names; All accepts any of the four. With requireVerticalPress the axis must
    /// also equal the required direction exactly. Without controls the answer is false.
    /// </summary>
    protected bool IsPressed(KorruInput? controls, bool onlyFresh)
    {
        if (controls == null)
            return false;
        var (primary, sub, second, third) = onlyFresh
            ? (
                controls.isAttackButtonDownThisFrame,
                controls.isSubAttackButtonDownThisFrame,
                controls.isSubAttack_2ButtonDownThisFrame,
                controls.isSubAttack_3ButtonDownThisFrame
            )
            : (
                controls.isAttackButtonDown,
                controls.isSubAttackButtonDown,
                controls.isSubAttack_2ButtonDown,
                controls.isSubAttack_3ButtonDown
            );
        bool isPressed = input.button switch
        {
            AttackImportance.Primary => primary,
            AttackImportance.Sub => sub,
            AttackImportance.Sub_2 => second,
            AttackImportance.Sub_3 => third,
            _ => primary || sub || second || third,
        };
        return isPressed
            && (!input.requireVerticalPress || controls.verticalAxis == (int)input.verticalPressRequired);
    }
}
