/*
 * Its methods only call NotBuilt.Yet and hold no game logic of their own.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    public bool has_get_zu_zhou_ing;

    public void reset() => NotBuilt.Yet();

    public void CheckBuff() => NotBuilt.Yet();

    public void hurt(SceneObject? atkObj, int hurtType, DamageObj? damageObj) => NotBuilt.Yet();
}
