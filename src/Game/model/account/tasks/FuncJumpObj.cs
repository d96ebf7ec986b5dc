/*
 * Holds one feature's task for the day: its goal, its progress and whether the reward was taken.
 * FuncJumpListObj creates it from saved values and raises curProgress, then calls EndIfDone, which
 * turns the progress into IsReached. The reward can be claimed only after that.
 */
namespace EmberWilds;

public partial class FuncJumpObj
{
    public int type;

    public CollectObj showItem;
    public bool isOver;

    public ref bool IsReached => ref isOver;

    public int curProgress,
        tarCount;

    /// <summary>
    /// 0 = not taken yet; with any other value, uses are no longer counted and the reward can't be
    /// claimed.
    /// </summary>
    public int hasGet;

    public ref int RewardTaken => ref hasGet;

    public int unLocakLevel;

    public ref int OpensAtLevel => ref unLocakLevel;

    public FuncJumpObj(int featureKind, string showKey, int wantedCount, int curProgress, int rewardTaken)
    {
        (this.type, this.tarCount, this.curProgress, this.RewardTaken) = (
            featureKind,
            wantedCount,
            curProgress,
            rewardTaken
        );
        showItem = new CollectObj(showKey, 1).AsPromised();
        OpensAtLevel = OpenLevel(featureKind);
        // Must follow the assignments above. IsReached isn't handed in, so a task loaded with 3 of
        // 3 becomes reached here.
        EndIfDone();
    }

    /// <summary>
    /// Only ever sets the mark: 2 of 3 leaves it as it was, 3 of 3 sets it, and lowering the
    /// progress later wouldn't clear it.
    /// </summary>
    public bool checkHasOver()
    {
        if (curProgress >= tarCount)
            IsReached = true;
        return IsReached;
    }

    public bool EndIfDone() => checkHasOver();

    /// <summary>
    /// Whether the reward can be claimed. It is experience, which a player with the top level doesn't need.
    /// </summary>
    public bool canGetReward() =>
        RewardTaken == 0 && IsReached && Registry.Player is not { IsAtTopLevel: true };

    /// <summary>
    /// Features without a case, such as archery and the shelter raid, get 0 and so are open at
    /// every level.
    /// </summary>
    private static int OpenLevel(int featureKind) =>
        featureKind switch
        {
            FeatureKind.SpecialQuests => Consts.SpecialQuestsOpenAt,
            FeatureKind.SecretRealm => Consts.RealmsOpenAt,
            FeatureKind.Abyss => Consts.AbyssOpensAt,
            FeatureKind.Visits => Consts.VisitsOpenAt,
            FeatureKind.LimitChallenge => Consts.LimitChallengeOpensAt,
            FeatureKind.Graveyard => Consts.GraveyardOpensAt,
            FeatureKind.WorldBoss => Consts.WorldBossOpensAt,
            FeatureKind.Mine => Consts.MineOpensAt,
            FeatureKind.Forest => Consts.LumberCampOpensAt,
            FeatureKind.Rescue => Consts.RescueOpensAt,
            FeatureKind.CoreBattle => Consts.CoresOpenAt,
            FeatureKind.MechBattle => Consts.MechOpensAt,
            FeatureKind.MapSupplies => Consts.SuppliesOpenAt,
            _ => 0,
        };
}
