namespace EmberWilds;

/// <summary>A talent that a follower uses by himself whenever its countdown ends.</summary>
public partial class FollowerSkill(GDETalentRootData talentBase)
{
    public int curTimeCd = talentBase.cd;

    public GDETalentRootData talentBase = talentBase;
}
