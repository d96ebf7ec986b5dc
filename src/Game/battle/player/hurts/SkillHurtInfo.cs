namespace EmberWilds;

/// <summary>How often one skill has hurt a fighter lately, and the game time at which that is forgotten.</summary>
public class SkillHurtInfo(int skill_id, int count, float forgottenAt)
{
    /// <summary>A <see cref="HurtType"/>.</summary>
    public int skill_id = skill_id;

    /// <summary>How often it has hurt him.</summary>
    public int curHurtCount = count;

    /// <summary>Game time at which it is forgotten.</summary>
    public float delTime = forgottenAt;
}
