using System.Runtime.CompilerServices;

namespace EmberWilds;

/// <summary>Hands out copies of templates and takes them back, so that a fight makes few new ones.</summary>
/// <remarks>
/// A copy is free while it is switched off. Its components have to reset themselves in <c>OnEnable</c> or
/// <c>OnSpawned</c>.
/// </remarks>
public static class UltimatePool
{
    public static readonly PoolManager poolManager = new();

    /// <param name="asker">The name of the caller, for the log.</param>
    /// <param name="isNewCopy">Whether to make a new copy even when an old one is free.</param>
    public static SceneObject? spawn(
        SceneObject? template,
        [CallerMemberName] string asker = "",
        bool isNewCopy = false
    )
    {
        if (template != null)
            return poolManager.findPool(template).spawn(isNewCopy);
        Log.Error(" 生成pb失败，调用位置: " + asker);
        return null;
    }

    public static SceneObject? spawn(SceneObject? template, SceneObject parent)
    {
        var made = spawn(template, parent.Name);
        made?.SetParent(parent);
        return made;
    }

    /// <summary>Takes a copy back. Set <paramref name="leavesParent"/> if the copy's parent may be destroyed.</summary>
    public static void despawn(SceneObject? instance, bool leavesParent = false)
    {
        if (instance == null)
            return;
        if (leavesParent)
            instance.SetParent(poolManager.findPool(instance).Object);
        instance.World.Tweens.KillBelow(instance); // otherwise a tween that ends later would act on a copy that isn't in use
        instance.Active = false;
    }
}
