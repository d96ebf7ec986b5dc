/*
 * Lists the monsters that touch the cloud, and lowers a monster's SmokeClouds by one when it
 * leaves or the cloud is disabled.
 */
namespace EmberWilds;

/// <summary>A cloud of smoke.</summary>
public class yan_wu_dan : Component
{
    private readonly List<V_Monster> _inside = [];

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.FindInParents<V_Monster>() is { } monster)
            _inside.Add(monster);
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        // Remove takes out one entry, so a monster that is not listed is not released.
        if (other.Object.FindInParents<V_Monster>() is { } monster && _inside.Remove(monster))
            Release(monster);
    }

    protected override void OnDisable()
    {
        _inside.ForEach(Release);
        _inside.Clear();
    }

    private static void Release(V_Monster monster) =>
        monster.SmokeClouds = Math.Max(0, monster.SmokeClouds - 1);
}
