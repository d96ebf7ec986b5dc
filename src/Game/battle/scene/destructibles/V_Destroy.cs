namespace EmberWilds;

/// <summary>Destructibles.</summary>
public partial class V_Destroy : Component
{
    public Destroy_All_Pb prefab_Name;
    public bool isDead;

    /// <summary>Where hits show; things fall from here when no other point is set.</summary>
    public SceneObject blood;
    public SceneObject? dropPoint,
        dropPointStart,
        dropPointEnd;
}
