/*
 * Holds the avatar's death and status flags as plain fields, beside methods that only call
 * NotBuilt.Yet and neither read nor set those flags.
 */
namespace EmberWilds;

public partial class V_OtherPlayer
{
    public void targetHurtNowByFollowerFight(Vector2 pos, V_Monster? vMonsterJs) => NotBuilt.Yet();

    public bool isDead;

    public bool is_move_slowing;

    public bool is_freeze_ing;

    public bool is_dizzy_ing;

    public bool is_web_ing;

    public void updateAnimForStatus() => NotBuilt.Yet();

    public void clearAllDebuff(bool isDebuff) => NotBuilt.Yet();

    public void playDead() => NotBuilt.Yet();

    public void updateHpBar() => NotBuilt.Yet();

    public void destroyNow() => NotBuilt.Yet();
}
