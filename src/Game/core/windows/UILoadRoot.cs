/*
 * Clones a screen from its template, places it under uiRootGameView, or under the interface root
 * if that is null, and returns the requested component of the copy. A path that yields no
 * SceneObject throws.
 */
namespace EmberWilds;

/// <summary>Holds the screens of the mini-games.</summary>
public class UILoadRoot : Component
{
    private static UILoadRoot? instance;
    public static UILoadRoot? Instance => instance;

    public SceneObject? uiRootGameView;

    protected override void Awake() => instance = this;

    protected override void OnDestroy()
    {
        // An older root that is destroyed late must not clear a newer one.
        if (instance == this)
            instance = null;
    }

    public T LoadUIView<T>(string uiPath)
        where T : Component
    {
        var template =
            AssetManager.LoadAsset(uiPath) as SceneObject
            ?? throw new FileNotFoundException($"no screen \"{uiPath}\"");
        var root = uiRootGameView ?? World.Interface.Root;
        var copy = template.Clone(root);
        copy.Name = template.Name;
        copy.Active = true;
        Utils.AddChildToParent(root, copy);
        copy.Find<Widget>()?.Arrange();
        return copy.Get<T>();
    }
}
