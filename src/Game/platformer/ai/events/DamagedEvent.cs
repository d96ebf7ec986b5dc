namespace EmberWilds.KorruEngine;

/// <summary>Happens after a blow to the actor or the player, if the health that is left meets the condition.</summary>
public sealed class DamagedEvent : KorruAIEvent
{
    public HPHelpers.HPType hpType;
    public HPHelpers.DamageOperator damageOperator;
    public int hpThreshold;

    /// <summary>A share of the full health, 0 to 1.</summary>
    public float hpPercentage;
    public KorruAIAction.TargetType targetType;
    public KorruActor? actor;

    public override EventType GetEventType() => EventType.Damaged;

    public override void Enable()
    {
        Disable();
        base.Enable();
        actor = targetType == KorruAIAction.TargetType.Player ? GameManager.Instance.player : aiRoutine?.Actor;
        if (actor != null)
            actor.OnDamageTaken += OnDamageTaken;
    }

    public override void Disable()
    {
        base.Disable();
        if (actor != null)
            actor.OnDamageTaken -= OnDamageTaken;
    }

    protected override void OnDestroy() => Disable();

    private void OnDamageTaken(int amount, int unadjustedAmount, int currentHP, int totalHP)
    {
        if (!HPHelpers.CheckHP(damageOperator, hpType, actor!, hpThreshold, hpPercentage, currentHP))
            return;
        actor!.OnDamageTaken -= OnDamageTaken;
        OnEventActivated();
    }
}
