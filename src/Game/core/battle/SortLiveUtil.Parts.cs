namespace EmberWilds;

// The parts of a sorted object, such as its monster or its building
public partial class SortLiveUtil
{
    /// <summary>The breakable thing, if the object is one.</summary>
    public V_Destroy? vDestroy;

    /// <summary>The monster, if the object is one.</summary>
    public V_Monster? vMonster;

    /// <summary>The follower, if the object is one.</summary>
    public V_FollowerFight? vFollowerFight;

    /// <summary>The avatar of another player, if the object is one.</summary>
    public V_OtherPlayer? vOtherPlayer;

    public Map_14_big_ship_boom? map_14_big_ship_boom;

    public Drawable? sp;

    /// <summary>The picture by which the object is sorted.</summary>
    public ref Drawable? Picture => ref sp;

    /// <summary>
    /// The strip of ground behind the object, if the object is a tall building. Whoever stands there is drawn
    /// behind it.
    /// </summary>
    public V_BuildBackSort? vBuildBackSort;

    /// <summary>The pictures drawn right above the object, if it has any.</summary>
    public M_SortChild? childSort;

    /// <summary>The place that the player can search, if the object is one.</summary>
    public V_Search? v_search;

    /// <summary>The object's middle, where hits show.</summary>
    public SceneObject? blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject? Middle => ref blood;

    /// <summary>The object's feet.</summary>
    public SceneObject? box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject? Feet => ref box;
}
