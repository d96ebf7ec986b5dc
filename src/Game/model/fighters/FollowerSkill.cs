namespace EmberWilds;

/// <summary>A talent that acts by itself whenever its countdown ends.</summary>
public partial class FollowerSkill(GDETalentRootData talentBase)
{
    public int curTimeCd = talentBase.cd;
    public GDETalentRootData talentBase = talentBase;
}
