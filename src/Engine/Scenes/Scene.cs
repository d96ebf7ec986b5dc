namespace Engine;

public sealed class Scene(string name)
{
    public string Name { get; } = name;
    public List<SceneObject> Roots { get; } = [];
    public PathGround? Ground { get; internal set; }

    /// <summary>The pictures that only this scene uses: those of its ground and walls.</summary>
    internal PicturePack? Pictures { get; set; }
}
