namespace EmberWilds;

/// <summary>How often one skill has hurt a fighter lately, and when that is forgotten.</summary>
public class SkillHurtInfo(int skill_id, int count, float forgottenAt)
{
    /// <summary>The <see cref="HurtType"/> of the skill.</summary>
    public int skill_id = skill_id;
    public int curHurtCount = count;
    public float delTime = forgottenAt;
}
