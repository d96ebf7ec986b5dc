namespace EmberWilds;

/// <summary>Search spots.</summary>
public partial class V_Search : Component
{
    public SceneObject dropPointStart,
        dropPointEnd;

    /// <summary>A glint until the spot was searched, and its picture.</summary>
    public SceneObject? shineAnim;
    public Sprite? searchSp;

    public List<Sprite> itemShowSpArr = [];

    /// <summary>The order last given by the depth sort.</summary>
    public int lastOrder;
}
