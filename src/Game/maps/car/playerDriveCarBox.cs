namespace EmberWilds;

/// <summary>Marks the bumper. What it does to monsters and things is the work of its collider.</summary>
public class playerDriveCarBox : Component
{
    public SceneObject? blood,
        blood_1,
        blood_2,
        blood_3,
        blood_4;

    /// <summary>For scripts; the game itself has no use for them.</summary>
    public float hideTip = -999;
    public int killCount;
}
