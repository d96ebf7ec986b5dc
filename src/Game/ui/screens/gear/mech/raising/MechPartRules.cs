/*
 * Tells the shared raising logic how a mech part differs from other gear: where its level,
 * experience and step are kept, which stat it shows, what it costs and how it grows. It keeps no
 * data about any part; methods read or change the CollectObj they are given, so the one instance
 * in Rules serves all parts.
 */
namespace EmberWilds;

/// <summary>The rules that hold for mech parts but not for wings.</summary>
public sealed class MechPartRules : MechGear
{
    public static readonly MechPartRules Rules = new();

    public override MechGearWords Words { get; } =
        new(
            Raise: "机甲升级",
            Advice: "点空槽放入材料，征战太空能带回更多。\n每次突破，等级上限提高20级。",
            PurpleTop: "已满级，紫色品质机甲最高80级",
            GoldTop: "已满级，金色品质机甲最高120级",
            Beyond: "机甲不能超过满级",
            Reached: "机甲已达满级",
            TooLittle: "机甲突破材料不足"
        );

    public override string BreakMaterial => ItemKey.MechBreak;
    public override int QuestKind => EventQuestKind.EnhanceMech;
    public override IReadOnlyList<int> Copies => Consts.MechBreakCopies;
    protected override int LastLevel => Consts.const_ji_jia_max_level;

    public override int LevelOf(CollectObj gear) => gear.MechPartLevel;

    public override int ExpOf(CollectObj gear) => gear.MechPartExperience;

    public override int StepOf(CollectObj gear) => gear.MechPartStep;

    public override bool IsFitted(CollectObj gear) => gear.IsInMech;

    /// <summary>
    /// The step is a parameter, so the breakthrough window can ask for the look of a step that the
    /// part hasn't reached.
    /// </summary>
    public override string Picture(CollectObj gear, int step) => Util.getJiJiaImgStr(gear, step);

    /// <summary>
    /// Yields one stat at most, the first that fits. A part with attack 12 and health 300 shows
    /// attack alone; health is reached when attack and defence are both below 1. With none of them
    /// the list is empty and the window has no row to fill.
    /// </summary>
    public override IEnumerable<int> StatsOf(CollectObj gear) =>
        gear.Attack >= 1 ? [StatKind.Attack]
        : gear.Defence >= 1 ? [StatKind.Defence]
        : gear.Health > 0 ? [StatKind.Health]
        : [];

    public override List<CollectObj> Portions(int portionSize1To4) =>
        Registry.Player.Bag.PickForMech(portionSize1To4);

    /// <summary>
    /// The result tells SpendSlots whether a level was gained.
    /// </summary>
    public override bool AddExp(CollectObj gear, int exp, GDEBodyToolRootData reachedLevel) =>
        gear.GainMechPartExperience(exp, reachedLevel);

    /// <summary>
    /// Checks neither costs nor limits, so the caller has to do that first.
    /// </summary>
    protected override void AddStep(CollectObj gear) => gear.MechPartStep++;

    /// <summary>
    /// Growth rests on stat, level and rarity; unlike with wings, a part has no favoured stat.
    /// </summary>
    protected override int Growth(CollectObj gear, int stat, int level) =>
        StatGrowth.Of(stat).OfMech(level, gear.Record.rarity);
}
