/*
 * Decides whom a power-up reaches and keeps track of them until its effect ends. An actor is
 * entered both in affectedObjects and with the actor itself, and RemoveAffectedActor undoes both.
 * When the last actor is gone, the object may destroy itself.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

public partial class Powerup
{
    public enum AffectType
    {
        CollidingActor,
        OnscreenEnemies,
        AllEnemies,
    }

    public AffectType affect;

    /// <summary>
    /// Despite the name, this is about the end of the effect: false = the object is destroyed once no actor is affected
    /// any more.
    /// </summary>
    public bool willDestroyOnCollision = true;

    public List<KorruActor> affectedObjects = [];

    /// <summary>
    /// For the two enemy kinds the collecting actor counts only if it matches the filter too. The
    /// query is lazy and looks at the level when it is enumerated.
    /// </summary>
    public IEnumerable<KorruActor> GetActorsToAffect(KorruActor collidingActor) =>
        affect == AffectType.CollidingActor
            ? [collidingActor]
            : KorruSceneManager
                .Instance.InLevel<KorruActor>()
                .Where(enemy =>
                    enemy.Object.Tag == Tag_Name.Enemy
                    && (
                        affect == AffectType.AllEnemies
                        || CameraHelper.Instance.CameraContainsPoint(enemy.Position, margin: 0)
                    )
                );

    public void AddToAffectedActors(KorruActor actor)
    {
        if (affectedObjects.Contains(actor))
            return;
        affectedObjects.Add(actor);
        actor.AddToActivePowerups(this);
    }

    public void RemoveAffectedActor(KorruActor actor)
    {
        if (affectedObjects.Contains(actor))
        {
            actor.activePowerups.Remove(this);
            AnimateOutForActor(actor);
            affectedObjects.Remove(actor);
        }
        // Actors that no longer exist are dropped here as well, or they would keep the list from
        // becoming empty.
        affectedObjects.RemoveAll(static affected => !affected.Exists);
        if (affectedObjects.Count == 0 && !willDestroyOnCollision)
            Object.Destroy();
    }

    public void RemoveFromAllAffected()
    {
        // Removes vanished actors first, so that RemoveEffect is not called for them. The loop
        // runs backwards because RemoveEffect normally takes the actor out of this same list.
        affectedObjects.RemoveAll(static actor => !actor.Exists);
        for (int i = affectedObjects.Count - 1; i >= 0; i--)
            RemoveEffect(affectedObjects[i]);
        Object.Destroy();
    }
}
