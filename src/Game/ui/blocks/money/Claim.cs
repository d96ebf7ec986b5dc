namespace EmberWilds;

public enum ClaimState
{
    Locked,

    Unearned,

    Ready,
    Claimed,
}

public static class Claim
{
    public static ClaimState StateOf(long progress, long goal, bool isClaimed, bool isOpen = true) =>
        isClaimed ? ClaimState.Claimed
        : !isOpen ? ClaimState.Locked
        : progress >= goal ? ClaimState.Ready
        : ClaimState.Unearned;

    public static ClaimState StateOf(bool isReached, bool isClaimed, bool isOpen = true) =>
        StateOf(progress: isReached ? 1 : 0, goal: 1, isClaimed, isOpen);

    /// <summary>
    /// Marks the reward as taken and pays it, in one save. Pass the state of this very moment, because a hidden button
    /// doesn't prevent a second claim.
    /// </summary>
    public static bool MarkAndGrant(
        ClaimState stateNow,
        Action mark,
        IEnumerable<CollectObj> rewards,
        string sourceInServerLog
    ) => MarkAndGrant(stateNow, mark, rewards.Select(reward => (sourceInServerLog, reward)));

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

/// <summary>The buttons and marks for the states of a claim, of which one shows at a time.</summary>
public readonly record struct ClaimKeys(SceneObject Get, SceneObject Stamp)
{
    /// <summary>Leads to where the player earns the reward, or says "in progress".</summary>
    public SceneObject? Go { get; init; }

    /// <summary>Without this mark, a locked claim looks like one that isn't earned yet.</summary>
    public SceneObject? Lock { get; init; }

    public void Show(ClaimState state)
    {
        Get.Active = state == ClaimState.Ready;
        Stamp.Active = state == ClaimState.Claimed;
        Go?.Active = state == ClaimState.Unearned || (state == ClaimState.Locked && Lock == null);
        Lock?.Active = state == ClaimState.Locked;
    }
}
