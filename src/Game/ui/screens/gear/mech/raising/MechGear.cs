namespace EmberWilds;

/// <summary>The rules that mech parts and wings share.</summary>
public abstract partial class MechGear
{
    public const int HighestOfPurple = 80,
        HighestOfGold = 120;

    /// <summary>
    /// The materials come in portions of the sizes 1 to 4. The size rises by one every 100 levels.
    /// </summary>
    private const int LevelsOfPortion = 100,
        LargestPortion = 4;

    protected static readonly int[] AllStats = [StatKind.Attack, StatKind.Defence, StatKind.Health];

    public abstract MechGearWords Words { get; }

    /// <summary>An <see cref="EventQuestKind"/>.</summary>
    public abstract int QuestKind { get; }
    protected abstract int LastLevel { get; }

    public abstract int LevelOf(CollectObj gear);
    public abstract int ExpOf(CollectObj gear);

    public abstract int StepOf(CollectObj gear);

    public abstract string Picture(CollectObj gear, int step);

    public abstract IEnumerable<int> StatsOf(CollectObj gear);

    /// <param name="portionSize1To4">The number that <see cref="PortionSizeNumberAt"/> returns.</param>
    public abstract List<CollectObj> Portions(int portionSize1To4);

    /// <summary>Adds experience to the part or wing; true when it has risen to a new level.</summary>
    /// <param name="reachedLevel">The record of the reached level, from the table of body tools.</param>
    public abstract bool AddExp(CollectObj gear, int exp, GDEBodyToolRootData reachedLevel);

    protected abstract int Growth(CollectObj gear, int stat, int level);

    /// <summary>Returns why a wing can't rise before other wings have risen; null when it can.</summary>
    public virtual string? ReasonToWait(CollectObj gear) => null;

    public static int CapOf(int step) => Consts.MechLevelCaps[step];

    public static int PortionSizeNumberAt(int level) => Math.Min(level / LevelsOfPortion + 1, LargestPortion);

    public static int Experience(IEnumerable<CollectObj> fed) => fed.Sum(m => m.Record.point * m.count);

    /// <summary>Whether the next breakthrough gives the icon a ring in the colour of a higher rarity.</summary>
    public static bool BringsNewRing(int step) => Util.RarityOfStep(step + 1) > Util.RarityOfStep(step);

    public int HighestLevel(int rarity) =>
        rarity switch
        {
            < Rarity.Gold => HighestOfPurple,
            Rarity.Gold => HighestOfGold,
            _ => LastLevel,
        };

    /// <summary>Returns the level that the part or wing would reach.</summary>
    public FeedReach Climb(CollectObj gear, int offeredExp) =>
        Feed.Climb(
            LevelOf(gear),
            ExpOf(gear) + offeredExp,
            isRed: gear.Record.rarity == Rarity.Red,
            CollectObj.RecordOfMechLevel,
            LastLevel
        );

    public FeedVerdict Judge(CollectObj gear) =>
        LevelOf(gear) >= HighestLevel(gear.Record.rarity) ? FeedVerdict.AtTop
        : LevelOf(gear) >= CapOf(StepOf(gear)) ? FeedVerdict.NeedsBreak
        : FeedVerdict.Raises;

    public string? TopRefusal(CollectObj gear) =>
        Judge(gear) != FeedVerdict.AtTop
            ? null
            : gear.Record.rarity switch
            {
                Rarity.Purple => Words.PurpleTop,
                Rarity.Gold => Words.GoldTop,
                _ => "已满级",
            };

    /// <summary>Returns whether the gear can rise to a level, and tells the player if not. A wanted level of 0 asks whether the gear can rise at all.</summary>
    public bool DemandRoomToRise(CollectObj gear, int wantedLevel)
    {
        int rarity = gear.Record.rarity,
            highest = HighestLevel(rarity);
        if (wantedLevel <= highest && LevelOf(gear) < highest)
            return true;
        Announce.Toast(
            $"该{Util.QualityName(rarity)}{(wantedLevel > highest ? Words.Beyond : Words.Reached)}{highest}级",
            seconds: 1
        );
        return false;
    }

    /// <param name="stat">A <see cref="StatKind"/>.</param>
    public ValueChange Change(CollectObj gear, int stat, int gainedLevels)
    {
        string name = stat switch
        {
            StatKind.Attack => "基础攻击",
            StatKind.Defence => "基础防御",
            _ => "基础生命",
        };
        int level = LevelOf(gear);
        return new(LangUtil.getStr(name), At(level), gainedLevels > 0 ? At(level + gainedLevels) : null);

        string At(int reached) => $"{FirstValue(gear, stat) + Growth(gear, stat, reached)}";
    }

    /// <param name="stat">A <see cref="StatKind"/>.</param>
    protected static int FirstValue(CollectObj gear, int stat) =>
        stat switch
        {
            StatKind.Attack => gear.BareAttack,
            StatKind.Defence => gear.BareDefence,
            _ => gear.BareHealth,
        };
}

/// <summary>The texts that are worded differently for mech parts and for wings.</summary>
public sealed record MechGearWords(
    string Raise,
    string Advice,
    string PurpleTop,
    string GoldTop,
    string Beyond,
    string Reached,
    string TooLittle
);
