/*
 * Hands both calls to NotBuilt.Yet and drops their arguments.
 */
namespace EmberWilds;

public partial class V_Player
{
    public void targetHurtNowByPlayer(Vector2 pos, V_Monster? v_Monster) => NotBuilt.Yet();

    public void closeSkillBlockEffect() => NotBuilt.Yet();
}
