/*
 * Passes its one method on to NotBuilt.Yet, using neither argument.
 */
namespace EmberWilds;

public partial class V_FollowerFight
{
    public void targetHurtNowByFollowerFight(Vector2 pos, V_Monster? vMonsterJs) => NotBuilt.Yet();
}
