/*
 * Holds whether the thing stands outside and where its attackers go.
 */
namespace EmberWilds;

public partial class V_Destroy
{
    public bool isRoomOuter;
    public SceneObject? way_point;
}
