namespace EmberWilds;

/// <summary>The rules that hold for wings but not for mech parts.</summary>
public sealed class WingRules : MechGear
{
    public static readonly WingRules Rules = new();

    /// <summary>How many levels a wing may be above the lowest worn one when a level-up begins.</summary>
    private const int MostLead = 60;

    public override MechGearWords Words { get; } =
        new(
            Raise: "翅膀升级",
            Advice: "用“一键放入”装上材料。\n比穿戴中最低的翅膀高出60级，就得等等它。",
            PurpleTop: "已满级，紫色品质翅膀最高80级",
            GoldTop: "已满级，金色品质翅膀最高120级",
            Beyond: "翅膀不能超过满级",
            Reached: "翅膀已达满级",
            TooLittle: "翅膀突破材料不足"
        );

    public override string BreakMaterial => ItemKey.WingBreak;
    public override int QuestKind => EventQuestKind.EnhanceWing;
    public override IReadOnlyList<int> Copies => Consts.WingBreakCopies;
    protected override int LastLevel => Consts.const_wing_max_level;

    public override int LevelOf(CollectObj gear) => gear.wing_level;

    public override int ExpOf(CollectObj gear) => gear.WingExperience;

    public override int StepOf(CollectObj gear) => gear.wing_step;

    public override bool IsFitted(CollectObj gear) => gear.IsWingFitted;

    public override string Picture(CollectObj gear, int step) => ItemPictures.Icon(gear);

    /// <summary>Returns the values that the window shows: attack and the value that the wing is made for, or attack and defence.</summary>
    public override IEnumerable<int> StatsOf(CollectObj gear)
    {
        int own = gear.Record.subType,
            other = own == StatKind.Attack ? StatKind.Defence : StatKind.Attack;
        return AllStats.Where(stat => (stat == own || stat == other) && FirstValue(gear, stat) != 0);
    }

    public override List<CollectObj> Portions(int portionSize1To4) =>
        Registry.Player.Bag.PickForWing(portionSize1To4);

    public override bool AddExp(CollectObj gear, int exp, GDEBodyToolRootData reachedLevel) =>
        gear.GainWingExperience(exp, reachedLevel);

    public override string? ReasonToWait(CollectObj gear) =>
        Registry.Player.Wings.WingArr.Any(worn => gear.wing_level - worn?.wing_level > MostLead)
            ? "不能超过已穿戴等级最低的翅膀60级"
            : null;

    protected override void AddStep(CollectObj gear) => gear.wing_step++;

    protected override int Growth(CollectObj gear, int stat, int level) =>
        StatGrowth.Of(stat).OfWing(level, gear.Record.rarity, isItsStat: gear.Record.subType == stat);
}
