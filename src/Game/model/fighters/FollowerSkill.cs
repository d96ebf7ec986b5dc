namespace EmberWilds;

/// <summary>A talent that acts by itself whenever its countdown ends.</summary>
public partial class FollowerSkill(GDETalentRootData talentBase)
{
    /// <summary>Seconds until it can be used again.</summary>
    public int curTimeCd = talentBase.cd;

    /// <summary>The talent that gives it.</summary>
    public GDETalentRootData talentBase = talentBase;
}
