namespace EmberWilds;

/// <summary>How often one skill has hurt a fighter lately, and the game time at which that is forgotten.</summary>
public class SkillHurtInfo(int skill_id, int count, float forgottenAt)
{
    /// <summary>A <see cref="HurtType"/>.</summary>
    public int skill_id = skill_id;
    public int curHurtCount = count;
    public float delTime = forgottenAt;
}
