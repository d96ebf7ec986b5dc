namespace EmberWilds;

public enum ClaimState
{
    /// <summary>The feature to which the reward belongs isn't open yet.</summary>
    Locked,

    /// <summary>The player hasn't done enough for the reward yet.</summary>
    Unearned,

    /// <summary>The reward can be taken.</summary>
    Ready,
    Claimed,
}

/// <summary>The rules of a reward that has to be earned and is paid once.</summary>
public static class Claim
{
    public static ClaimState StateOf(long progress, long goal, bool isClaimed, bool isOpen = true) =>
        isClaimed ? ClaimState.Claimed
        : !isOpen ? ClaimState.Locked
        : progress >= goal ? ClaimState.Ready
        : ClaimState.Unearned;

    /// <summary>The state of a reward that is either reached or not, without progress between.</summary>
    public static ClaimState StateOf(bool isReached, bool isClaimed, bool isOpen = true) =>
        StateOf(progress: isReached ? 1 : 0, goal: 1, isClaimed, isOpen);

    /// <summary>
    /// Marks the reward as claimed and pays it in one save. Pass the state of this very moment, because a hidden
    /// button doesn't prevent a second claim.
    /// </summary>
    /// <param name="mark">Notes and saves that the reward is claimed.</param>
    /// <param name="sourceInServerLog">Where the server's log says the rewards came from.</param>
    public static bool MarkAndGrant(
        ClaimState stateNow,
        Action mark,
        IEnumerable<CollectObj> rewards,
        string sourceInServerLog
    ) => MarkAndGrant(stateNow, mark, rewards.Select(reward => (sourceInServerLog, reward)));

    /// <summary>
    /// Marks and pays several rewards in one save. The server's log names a different source for each of them.
    /// </summary>
    public static bool MarkAndGrant(
        ClaimState stateNow,
        Action mark,
        IEnumerable<(string Source, CollectObj Item)> rewards
    ) =>
        MarkAndGrant(
            stateNow,
            () =>
            {
                mark();
                foreach (var (source, item) in rewards)
                    Registry.Player.Bag.Gain(item, source);
            }
        );

    /// <summary>Marks and pays in one save, for rewards that aren't plain items for the bag.</summary>
    public static bool MarkAndGrant(ClaimState stateNow, Action markAndPay)
    {
        if (stateNow != ClaimState.Ready)
            return false;
        SaveUtil.AllOrNothing(markAndPay);
        return true;
    }
}

/// <summary>
/// The buttons and marks for the states of a claim, of which one shows at a time. The layout part ClaimKeys draws
/// them.
/// </summary>
public readonly record struct ClaimKeys(SceneObject Get, SceneObject Stamp)
{
    /// <summary>
    /// Shown while the reward isn't earned yet: a button that leads to where the player earns it, or a text such as
    /// "in progress".
    /// </summary>
    public SceneObject? Go { get; init; }

    /// <summary>The mark of a locked claim. Without it, a locked claim looks like one that isn't earned yet.</summary>
    public SceneObject? Lock { get; init; }

    public void Show(ClaimState state)
    {
        Get.Active = state == ClaimState.Ready;
        Stamp.Active = state == ClaimState.Claimed;
        Go?.Active = state == ClaimState.Unearned || (state == ClaimState.Locked && Lock == null);
        Lock?.Active = state == ClaimState.Locked;
    }
}
