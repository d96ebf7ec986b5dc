namespace EmberWilds;

public partial class SortLiveUtil
{
    public V_Destroy? vDestroy;

    public V_Monster? vMonster;

    public V_FollowerFight? vFollowerFight;

    public V_OtherPlayer? vOtherPlayer;

    public Map_14_big_ship_boom? map_14_big_ship_boom;

    public Drawable? sp;

    public ref Drawable? Picture => ref sp;

    /// <summary>The strip of ground behind the object, if the object is a tall building.</summary>
    public V_BuildBackSort? vBuildBackSort;

    public M_SortChild? childSort;

    public V_Search? v_search;

    public SceneObject? blood;

    public ref SceneObject? Middle => ref blood;

    public SceneObject? box;

    public ref SceneObject? Feet => ref box;
}
