namespace EmberWilds;

/// <summary>A reward that is paid once, when the player has reached a goal.</summary>
public abstract class Milestone
{
    public abstract string Title { get; }

    /// <summary>What the reward is for.</summary>
    public virtual string Tip => "";
    public abstract List<CollectObj> Rewards { get; }

    /// <summary>The rewards as they come into the bag.</summary>
    public virtual IEnumerable<CollectObj> Payment => Rewards;

    /// <summary>True when the reward is earned, and not claimed yet.</summary>
    public abstract bool IsReady { get; }

    /// <summary>True when the reward was paid and is still shown, marked as taken. Only jewels and rankings have such rewards; the other tracks go on to their next one.</summary>
    public virtual bool IsClaimed => false;

    /// <summary>Why the reward has to wait though it is earned; null when it needn't.</summary>
    public virtual string? Refusal => null;

    /// <summary>True when another reward of the track follows.</summary>
    public virtual bool GoesOn => false;

    /// <summary>True when a newcomer is shown the key.</summary>
    public virtual bool IsGuided => false;

    /// <summary>The name under which the reward's gold is reported to the server; "" when it isn't.</summary>
    public virtual string GoldLogName => "";

    /// <summary>Notes and saves that the reward is claimed.</summary>
    public abstract void Mark();

    /// <summary>Updates the window from which the milestone was opened.</summary>
    public virtual void TellOwner() { }

    /// <param name="value">For the jewels, which of their rewards, from 1. The other tracks find their next reward by themselves.</param>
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
