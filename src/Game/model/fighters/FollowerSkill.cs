namespace EmberWilds;

/// <summary>A talent that a follower uses whenever its countdown ends.</summary>
public partial class FollowerSkill(GDETalentRootData talentBase)
{
    public int curTimeCd = talentBase.cd;

    public GDETalentRootData talentBase = talentBase;
}
