namespace Engine;

/// <summary>A loaded scene, with the objects that are removed together with it.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;
    public List<SceneObject> Roots { get; } = [];
    public PathGround? Ground { get; internal set; }

    /// <summary>The pictures that only this scene uses: those of its ground and walls.</summary>
    internal PicturePack? Pictures { get; set; }
}
