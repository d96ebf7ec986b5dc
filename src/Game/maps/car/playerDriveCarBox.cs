namespace EmberWilds;

/// <summary>Marks the bumper. What it does to monsters and things is the work of its collider; all fields are for scripts.</summary>
public class playerDriveCarBox : Component
{
    public SceneObject? blood,
        blood_1,
        blood_2,
        blood_3,
        blood_4;

    public float hideTip = -999;
    public int killCount;
}
