/*
 * Hands the call to NotBuilt.Yet and drops its three arguments.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    public void setLandBoom(float damage_rate, bool isByStone, V_Monster? v_Monster) => NotBuilt.Yet();
}
