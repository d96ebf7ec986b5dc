using System.Runtime.CompilerServices;

namespace EmberWilds;

/// <summary>Hands out copies of templates and takes them back, so that a fight makes few new ones.</summary>
/// <remarks>A copy is free while it is switched off. Nothing else of it is reset: it does that itself when it hears <c>OnSpawned</c>.</remarks>
public static class UltimatePool
{
    public static readonly PoolManager poolManager = new();

    /// <param name="asker">Who asks, for the log.</param>
    /// <param name="isNewCopy">A new copy, even when an old one is free.</param>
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

    /// <summary>Makes the copy a part of <paramref name="parent"/>, without moving it.</summary>
    public static SceneObject? spawn(SceneObject? template, SceneObject parent)
    {
        var made = spawn(template, parent.Name);
        made?.SetParent(parent);
        return made;
    }

    /// <summary><paramref name="leavesParent"/>: hangs the copy back under its pool, for a parent that won't last.</summary>
    public static void despawn(SceneObject? instance, bool leavesParent = false)
    {
        if (instance == null)
            return;
        if (leavesParent)
            instance.SetParent(poolManager.findPool(instance).Object);
        instance.World.Tweens.KillBelow(instance); // or what follows them would happen to a thing that is gone
        instance.Active = false;
    }
}
