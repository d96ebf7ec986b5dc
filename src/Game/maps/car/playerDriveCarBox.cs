/*
 * Only keeps the bumper's objects and numbers, and does nothing with them itself.
 */
namespace EmberWilds;

/// <summary>Marks the car's bumper.</summary>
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
