namespace EmberWilds;

/// <summary>Hands out copies of templates and takes them back, so that a fight makes few new ones.</summary>
public static partial class UltimatePool
{
    /// <param name="come_from_str">Who asks, for the log.</param>
    /// <param name="isMust">A new copy, even when an old one is free.</param>
    public static SceneObject? spawn(SceneObject? template, string come_from_str, bool isMust) => NotBuilt.Yet<SceneObject>();
    public static SceneObject? spawn(SceneObject? template, SceneObject parent) => NotBuilt.Yet<SceneObject>();
    public static void despawn(SceneObject? instance, bool isChangeParent) => NotBuilt.Yet();
}
