namespace EmberWilds;

/// <summary>A reward that is paid once, when the player has reached a goal.</summary>
public abstract class Milestone
{
    public abstract string Title { get; }

    public virtual string Tip => "";
    public abstract List<CollectObj> Rewards { get; }

    /// <summary>The rewards as they come into the bag.</summary>
    public virtual IEnumerable<CollectObj> Payment => Rewards;

    public abstract bool IsReady { get; }

    /// <summary>True when the reward was paid and is still shown, marked as taken.</summary>
    public virtual bool IsClaimed => false;

    public virtual string? Refusal => null;

    /// <summary>True when another reward of the same kind follows.</summary>
    public virtual bool GoesOn => false;

    public virtual bool IsGuided => false;

    /// <summary>
    /// The name under which the reward's gold is reported to the server; empty when it isn't reported.
    /// </summary>
    public virtual string GoldLogName => "";

    public abstract void Mark();

    public virtual void TellOwner() { }

    /// <param name="value">Which reward of the jewel game is meant, from 1.</param>
    public static Milestone? Next(int kind, int value = 0) =>
        kind switch
        {
            MilestoneKind.WorldBossRank or MilestoneKind.RescueRank => new RankMilestone(kind),
            MilestoneKind.GuildChapter => new GuildChapterMilestone(),
            MilestoneKind.OreVeinRank => new OreVeinMilestone(),
            MilestoneKind.JewelGamePoints => new JewelMilestone(value),
            _ => Ladders.Of(kind) is { } track ? new LadderMilestone(track) : null,
        };

    public static List<CollectObj> RewardsOf(GDENormalRewardRootData? row) =>
        row == null ? [] : RewardSlots.Read(row.reward1, row.reward2, row.reward3);
}
