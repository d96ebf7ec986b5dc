/*
 * Declares fields for several boss skills with their starting values, and entry points that each
 * only call NotBuilt.Yet() and leave those fields alone.
 */
namespace EmberWilds;

public partial class V_Monster
{
    public string skill_113_spawn_monster_pb = "";
    public string skill_129_use_skill_id = "";
    public float skill_129_val;
    public bool is_boss_skill_115_cast;
    /// <summary>
    /// Empty rather than null, so a loop over it is valid before points are assigned.
    /// </summary>
    public SceneObject[] skill_115_tar_pointArr = [];
    public SceneObject? skill_16_box;

    /// <summary>
    /// The order isn't read, so each value leads to the same call.
    /// </summary>
    public void useSkillNow(string bossOrderType) => NotBuilt.Yet();

    public void openBlockEffect() => NotBuilt.Yet();

    public void playBossSkill_flyBall_cast() => NotBuilt.Yet();

    public void playBossSkill_placeBall_cast() => NotBuilt.Yet();

    public void playBossSkill_lineBall_cast() => NotBuilt.Yet();

    public void playSkill_7_cast() => NotBuilt.Yet();

    public void playSkill_9_cast() => NotBuilt.Yet();

    public void playBossSkill_113_cast() => NotBuilt.Yet();

    public void playSkill_105_cast() => NotBuilt.Yet();

    public void playSkill_107_cast() => NotBuilt.Yet();

    public void playSkill_130_cast() => NotBuilt.Yet();

    public void suck_blood_now() => NotBuilt.Yet();
}
