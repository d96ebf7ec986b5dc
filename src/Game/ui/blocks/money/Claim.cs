namespace EmberWilds;

public enum ClaimState
{
    /// <summary>What it is for isn't open yet.</summary>
    Locked,

    /// <summary>There is still something to do for it.</summary>
    Unearned,

    /// <summary>It can be taken.</summary>
    Ready,
    Claimed,
}

/// <summary>A reward that is earned, and paid once.</summary>
public static class Claim
{
    public static ClaimState StateOf(long progress, long goal, bool isClaimed, bool isOpen = true) =>
        isClaimed ? ClaimState.Claimed
        : !isOpen ? ClaimState.Locked
        : progress >= goal ? ClaimState.Ready
        : ClaimState.Unearned;

    /// <summary>For a reward that is reached or not, never halfway.</summary>
    public static ClaimState StateOf(bool isReached, bool isClaimed, bool isOpen = true) =>
        StateOf(progress: isReached ? 1 : 0, goal: 1, isClaimed, isOpen);

    /// <summary>Marks and pays in one save. A hidden key is no guard, so the state is the one of this very moment.</summary>
    /// <param name="mark">Notes and saves that it is claimed.</param>
    /// <param name="sourceInServerLog">Where the server's log says the rewards came from.</param>
    public static bool MarkAndGrant(
        ClaimState stateNow,
        Action mark,
        IEnumerable<CollectObj> rewards,
        string sourceInServerLog
    ) => MarkAndGrant(stateNow, mark, rewards.Select(reward => (sourceInServerLog, reward)));

    /// <summary>Marks and pays in one save, where the server's log knows each reward by a source of its own.</summary>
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

    /// <summary>Marks and pays in one save, for rewards that come in a way of their own.</summary>
    public static bool MarkAndGrant(ClaimState stateNow, Action markAndPay)
    {
        if (stateNow != ClaimState.Ready)
            return false;
        SaveUtil.AllOrNothing(markAndPay);
        return true;
    }
}

/// <summary>The looks of a claim, of which one shows at a time: the part ClaimKeys.</summary>
public readonly record struct ClaimKeys(SceneObject Get, SceneObject Stamp)
{
    /// <summary>A key that leads to the work, or a text that says it is under way.</summary>
    public SceneObject? Go { get; init; }

    /// <summary>Without it, a locked claim looks like one under way.</summary>
    public SceneObject? Lock { get; init; }

    public void Show(ClaimState state)
    {
        Get.Active = state == ClaimState.Ready;
        Stamp.Active = state == ClaimState.Claimed;
        Go?.Active = state == ClaimState.Unearned || (state == ClaimState.Locked && Lock == null);
        Lock?.Active = state == ClaimState.Locked;
    }
}
