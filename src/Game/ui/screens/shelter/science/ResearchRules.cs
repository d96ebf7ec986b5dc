using System.Globalization;

namespace EmberWilds;

/// <summary>Whether a science can be researched, or the first reason why not.</summary>
public enum ResearchState
{
    Ready,
    Running,
    Locked,
    Complete,
    ShelterTooLow,
}

/// <summary>What a research asks for, and what shortens and cheapens it.</summary>
public static class ResearchRules
{
    /// <summary>A science opens when the one above it has this level.</summary>
    public const int OpeningLevel = 4;
    public const int Rows = 6;

    // What a look of the research desk does
    private const int GivesOneSpeedUp = 1,
        SavesTime = 2,
        SavesMaterials = 3,
        SavesBoth = 4,
        GivesThreeSpeedUps = 5;

    /// <summary>The speed-ups that the worn look gives at each start.</summary>
    public static int SpeedUpsOfSkin =>
        SkinDoes(GivesOneSpeedUp) ? 1
        : SkinDoes(GivesThreeSpeedUps) ? 3
        : 0;

    private static SkinService Skins => MyGameGolbal.sysObj!.skinService;

    public static ResearchState StateOf(ScienceObj science, bool isRunning, bool isOpen, int shelterLevel) =>
        isRunning ? ResearchState.Running
        : !isOpen ? ResearchState.Locked
        : science.curLevel >= science.maxLevel ? ResearchState.Complete
        : shelterLevel < ShelterLevelFor(science) ? ResearchState.ShelterTooLow
        : ResearchState.Ready;

    public static int ShelterLevelFor(ScienceObj science) => science.baseData.must_city_level + science.curLevel;

    public static int FullSeconds(ScienceObj science) =>
        int.Parse(science.nextScienceCostRoot!.cd_time, CultureInfo.InvariantCulture);

    public static int Seconds(ScienceObj science) =>
        Shortened(FullSeconds(science), Saving(MyGameGolbal.playerObj!.curDownScienceWorkTimeRate, SavesTime));

    /// <summary>What is let off is rounded up.</summary>
    public static int Shortened(int seconds, float share) => Math.Max(0, seconds - (int)MathF.Ceiling(share * seconds));

    public static Materials MaterialsFor(ScienceObj science)
    {
        var cost = science.nextScienceCostRoot!;
        float saving = Saving(MyGameGolbal.playerObj!.curDownScienceWorkCostRate, SavesMaterials);
        return Materials.Of(
            [cost.key_1, cost.key_2, cost.key_3, cost.key_4, cost.key_5, cost.key_6],
            cost.need_str,
            saving
        );
    }

    private static float Saving(float byResearch, int effect) =>
        Math.Max(0, byResearch)
        + Skins.getCurSkinEffectValueByGroup(SkinGroup.Science, SkinDoes(effect) ? effect : SavesBoth);

    private static bool SkinDoes(int effect) => Skins.getCurSkinHasTypeByGroup(SkinGroup.Science, effect);
}
