/*
 * Strikes objects that enter the trigger with rays and kills small enemies shortly afterwards. New
 * arrivals are queued in pending and move to Target in order of arrival while it has room. Update
 * first drops objects that no longer exist, then sends a ray to each target. Each removal refills
 * Target from the queue.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A vortex that strikes everything near it with lightning, at most five at once.</summary>
public sealed class VortexController : Component
{
    private const float Reach = 1,
        SecondsToKill = 0.5f;

    public int targetlimit = 5;

    public readonly List<SceneObject> Target = [];

    public readonly List<SceneObject> pending = [];

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        var found = other.Object;
        if (found.Name is "Enemybullet" or "Layer1" or "Layer2" or "Layer3" or "Layer4" or "RightCollider")
            return;
        // An arrival gets this first ray even when Target is full and it has to wait in pending.
        CreateRay(found);
        pending.Add(found);
        addifExists();
    }

    protected override void OnTriggerExit(Collider mine, Collider other) => CollisionRemove(other.Object);

    public void CollisionRemove(SceneObject gone)
    {
        pending.Remove(gone);
        Target.Remove(gone);
        addifExists();
    }

    protected override void Update()
    {
        // Done before the loop, so that CreateRay doesn't ask a vanished object for its position.
        Removenull();
        foreach (var target in Target)
            CreateRay(target);
    }

    public void Removenull()
    {
        Target.RemoveAll(static target => !target.Exists);
        pending.RemoveAll(static target => !target.Exists);
        addifExists();
    }

    public void addifExists()
    {
        while (Target.Count < targetlimit && pending.Count > 0)
        {
            Target.Add(pending[0]);
            pending.RemoveAt(0);
        }
    }

    public void CreateRay(SceneObject target)
    {
        if (Vector2.Distance(Position, target.Position) >= Reach)
            return;
        PlaneUtil.CreateParticleBetween(Position, target.Position);
        // Each ray plans its own Kill, and the distance isn't checked again: a target that leaves
        // within the half second is still killed. Rays come with every update, so several calls
        // may reach one target, and Kill checks that it still exists and is active.
        After(SecondsToKill, () => Kill(target));
    }

    private static void Kill(SceneObject target)
    {
        if (target is { Exists: true, Active: true })
            target.Find<SmallEnemyBase>()?.onDestroy();
    }
}
