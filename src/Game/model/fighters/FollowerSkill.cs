namespace EmberWilds;

/// <summary>A talent that a follower uses by himself whenever its countdown ends.</summary>
public partial class FollowerSkill(GDETalentRootData talentBase)
{
    /// <summary>Seconds until the skill can be used again.</summary>
    public int curTimeCd = talentBase.cd;

    /// <summary>The talent that gives the skill.</summary>
    public GDETalentRootData talentBase = talentBase;
}
