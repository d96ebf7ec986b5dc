using System.Globalization;

namespace EmberWilds;

/// <summary>The first reason why a science can't be researched, if any.</summary>
public enum ResearchState
{
    Ready,
    Running,

    /// <summary>The science above this one isn't researched far enough.</summary>
    Locked,

    Complete,

    /// <summary>The science's next level needs a higher level of the shelter.</summary>
    ShelterTooLow,
}

/// <summary>The rules of research.</summary>
public static class ResearchRules
{
    /// <summary>The level that a science needs to open the science below it.</summary>
    public const int OpeningLevel = 4;
    public const int SciencesOfColumn = 6;

    public static WorksLook DeskLook => new(SkinGroup.Science);

    public static ResearchState StateOf(ScienceObj science, bool isRunning, bool isOpen, int shelterLevel) =>
        isRunning ? ResearchState.Running
        : !isOpen ? ResearchState.Locked
        : science.curLevel >= science.maxLevel ? ResearchState.Complete
        : shelterLevel < ShelterLevelFor(science) ? ResearchState.ShelterTooLow
        : ResearchState.Ready;

    public static int ShelterLevelFor(ScienceObj science) => science.Record.must_city_level + science.curLevel;

    /// <summary>Returns how long the next level takes if nothing shortens it.</summary>
    public static int FullSeconds(ScienceObj science) =>
        int.Parse(science.nextScienceCostRoot!.cd_time, CultureInfo.InvariantCulture);

    public static int Seconds(ScienceObj science) =>
        WorksLook.Shortened(
            FullSeconds(science),
            Math.Max(0, Registry.Player.ResearchTimeCut) + DeskLook.SavedTimeShare
        );

    public static Materials MaterialsFor(ScienceObj science)
    {
        var cost = science.nextScienceCostRoot!;
        float saving = Math.Max(0, Registry.Player.ResearchCostCut) + DeskLook.SavedGoodsShare;
        return Materials.Of(
            [cost.key_1, cost.key_2, cost.key_3, cost.key_4, cost.key_5, cost.key_6],
            cost.need_str,
            saving
        );
    }
}
