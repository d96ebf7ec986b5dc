/*
 * Reacts to the player's hit from below with a tremble and one point of damage, and on death
 * clears the enemies standing on top and releases a drop. The flag hasDroppedItem lets only the
 * first hit through.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A parcel that bursts when the player's head hits it.</summary>
public sealed class BreakBottomBlock : KorruActor
{
    private const int Trembles = 2;

    public bool hasDroppedItem;
    public string breakSound = "";

    public string breakAnimation = "";

    public override void NotifyOfCollisionWithPhysicsObject(Collider collider, Side side, CollisionType type)
    {
        float gravity = PhysicsManager.Instance.gravityScale;
        // Below means the side that gravity pulls towards: the bottom normally, the top while
        // gravity is negative. At zero gravity both sides count.
        bool isFromBelow = (side == Side.Bottom && gravity >= 0) || (side == Side.Top && gravity <= 0);
        if (collider.Object.Tag != Tag_Name.Player || !isFromBelow || hasDroppedItem)
            return;
        // Set before the damage is dealt, so that a further contact can't count as a second hit.
        hasDroppedItem = true;
        slots.jitter?.Play(Trembles, Jitter.JitterStrength.Mild);
        Damage(amount: 1, willCauseKnockback: true, BattleEnums.DamageType.Regular);
    }

    public override void OnDeath()
    {
        DestroyObjectsOnTop();
        PlaySound(breakSound);
        slots.anim?.Play(breakAnimation, from: 0);
        if (
            Object.Find<DropSpawner>()?.DropObject() is not { } drop
            || drop.Find<KorruObject>() is not { } thing
        )
            return;
        // Puts the drop's centre half its height above the parcel's upper edge, so it rests there
        // instead of overlapping. With the edge at 3 and a circle of radius 0.5, it goes to 3.5.
        // Without a collider the parcel's own position is used.
        float top = slots.collider is { } box ? Box.Of(box).Top : Position.Y;
        if (slots.collider != null && drop.Find<Collider>() is { } other)
            top += other.Shape == ColliderShape.Circle ? other.Radius : other.Size.Y / 2;
        thing.SetPosition(new(Position.X, top));
    }

    public void DestroyObjectsOnTop()
    {
        float gravity = PhysicsManager.Instance.gravityScale;
        if (slots.collider is not { } box)
            return;
        foreach (
            var enemy in RaycastHelper.GetCollidingObject(
                Tag_Name.Enemy,
                // The side on which enemies stand: the upper one, or the lower one while gravity is reversed
                (Direction.Vertical)(int)gravity,
                box,
                upSign: 1 // has no effect, since the parcel's collision box has no offset
            )
        )
            enemy.Find<KorruActor>()?.KillImmediately();
    }
}
