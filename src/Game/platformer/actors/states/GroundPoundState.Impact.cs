/*
 * Handles what happens when the pound strikes: Hit starts the stun on landing, and
 * AttemptContactEffect damages an actor struck from above. A surviving enemy makes the pounder
 * spring off, if his bounce state is enabled.
 */
namespace EmberWilds.KorruEngine;

public partial class GroundPoundState
{
    public bool shakeScreenOnImpact = true;
    public int damageDealt = 1;

    private void Hit()
    {
        // If the opening clip is still playing, its routine would otherwise set substate back to
        // Body.
        StopRoutines();
        PlaySecondaryAnimation(animations.hitGroundAnimation);
        // GetUp or OnStateChanged clears the stun again.
        blockMovingStateMovement = controller.isStunned = true;
        substate = Substate.Landing;
        if (shakeScreenOnImpact)
            LevelFeedback.AskForShakeInVain();
    }

    public override bool AttemptContactEffect(Collider own, Collider other)
    {
        if (!CanDamage(own, other))
            return false;
        DoContactDamage(other);
        return true;
    }

    /// <summary>
    /// GetUp raises currentStunFrame after each landed step, so contacts count during the fall and
    /// just after impact, but not for the rest of the stun.
    /// </summary>
    private bool CanDamage(Collider bouncerCol, Collider otherCol) =>
        isEnabled
        && controller.isEnabled
        && IsCurrent
        && IsColliderBelow(bouncerCol, otherCol)
        && currentStunFrame <= 1
        && otherCol.Object.Find<KorruActor>() is { canGroundPoundOn: true };

    public override void OnDoContactDamage(KorruActor damagedActor)
    {
        damagedActor.Damage(
            damageDealt,
            willCauseKnockback: false,
            BattleEnums.DamageType.Regular,
            Actor.slots.collider
        );
        if (damagedActor is Enemy { isDead: false } && controller.bounceState is { isEnabled: true } spring)
        {
            ToDefault();
            spring.SpringOff(damagedActor); // otherwise the actor would fall on into the enemy, who would hurt him
        }
        else
            // reports all contacts anew, so that other enemies who touch the actor hurt him at once
            Actor.TouchAnew();
    }
}
