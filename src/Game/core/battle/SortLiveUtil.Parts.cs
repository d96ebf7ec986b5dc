namespace EmberWilds;

// What hangs on the object
public partial class SortLiveUtil
{
    /// <summary>What breaks, if the object is such a thing.</summary>
    public V_Destroy? vDestroy;

    /// <summary>The monster, if the object is one.</summary>
    public V_Monster? vMonster;

    /// <summary>The follower, if the object is one.</summary>
    public V_FollowerFight? vFollowerFight;

    /// <summary>The other player's likeness, if the object is it.</summary>
    public V_OtherPlayer? vOtherPlayer;

    public Map_14_big_ship_boom? map_14_big_ship_boom;

    public Drawable? sp;

    /// <summary>The picture by which the object is sorted.</summary>
    public ref Drawable? Picture => ref sp;

    /// <summary>The strip behind it, if it is a building that has one.</summary>
    public V_BuildBackSort? vBuildBackSort;

    /// <summary>The pictures drawn right above it, if it has any.</summary>
    public M_SortChild? childSort;

    /// <summary>What the player can search, if it is such a thing.</summary>
    public V_Search? v_search;

    /// <summary>Where hits show.</summary>
    public SceneObject? blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject? Middle => ref blood;

    /// <summary>The feet.</summary>
    public SceneObject? box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject? Feet => ref box;
}
