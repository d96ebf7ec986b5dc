/*
 * Turns a Ladder into a Milestone for the one step that was next at creation; Mark advances the
 * ladder, and a new object is needed for the following step.
 */
namespace EmberWilds;

/// <summary>The next reward of a ladder.</summary>
public sealed class LadderMilestone(Ladder track) : Milestone
{
    /// <summary>
    /// Kept fixed, so that after Mark the ladder's Next differs and IsReady turns false.
    /// </summary>
    private readonly int _step = track.Next;

    public override string Title => LangUtil.getStr(track.Title, $"{_step}");
    public override string Tip => LangUtil.getStr(track.Tip(_step), $"{_step}");
    public override List<CollectObj> Rewards { get; } = track.Rewards(track.Next);
    public override bool IsReady => track.Next == _step && _step <= track.Last && track.Progress() >= _step;
    public override bool GoesOn => track.Next <= track.Last;
    public override bool IsGuided => IsReady && _step == track.GuidedStep;
    public override string GoldLogName => track.GoldLogName;

    /// <summary>
    /// A stack of 3 becomes three entries of count 1.
    /// </summary>
    public override IEnumerable<CollectObj> Payment =>
        track.PaysInSinglePieces
            ? Rewards.SelectMany(reward =>
                Enumerable.Range(0, reward.count).Select(_ => new CollectObj(reward.Key, count: 1))
            )
            : Rewards;

    public override void Mark()
    {
        track.Claimed() += track.StepsBetweenRewards;
        track.Save();
    }

    public override void TellOwner() => Announce.To(track.TellOwner);
}
