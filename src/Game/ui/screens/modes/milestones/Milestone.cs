namespace EmberWilds;

/// <summary>A reward paid once for having come so far in something.</summary>
public abstract class Milestone
{
    public abstract string Title { get; }

    /// <summary>What it is for.</summary>
    public virtual string Tip => "";
    public abstract List<CollectObj> Rewards { get; }

    /// <summary>The rewards as they come into the bag.</summary>
    public virtual IEnumerable<CollectObj> Payment => Rewards;

    /// <summary>Earned, and not claimed yet.</summary>
    public abstract bool IsReady { get; }

    /// <summary>It was paid and is still shown, with its rewards marked as taken. Only jewels and rankings have such; the other tracks go on to their next one.</summary>
    public virtual bool IsClaimed => false;

    /// <summary>Why it has to wait though it is earned.</summary>
    public virtual string? Refusal => null;

    /// <summary>Another one of the track follows.</summary>
    public virtual bool GoesOn => false;

    /// <summary>A newcomer is shown the key.</summary>
    public virtual bool IsGuided => false;

    /// <summary>Under this name its gold is reported to the server; "" = it isn't.</summary>
    public virtual string GoldLogName => "";

    /// <summary>Notes and saves that it is claimed.</summary>
    public abstract void Mark();

    /// <summary>The window that leads here shows what is left.</summary>
    public virtual void TellOwner() { }

    /// <param name="value">Which of the jewels' rewards, from 1; the other tracks know their next one.</param>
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
