namespace EmberWilds.KorruEngine;

/// <summary>What a player can start with one of his attack buttons.</summary>
public abstract class AttackBase : Stepped
{
    public enum AttackImportance
    {
        Primary,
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
        public bool requireFreshButtonPress = true;
    }

    /// <summary>Off, it listens to no button.</summary>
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
}
