/*
 * Builds, shows and hides the player's two fighting followers, whose actors and scene objects are
 * kept in Registry. Both create methods remove the old object, let MakeFollower build the new one,
 * register it and only then place it. Showing needs AllowsCompany; hiding does not.
 */
namespace EmberWilds;

public partial class V_Player
{
    public bool isHasFollowerFight() =>
        Registry.FollowerObject is { Exists: true } || Registry.SecondFollowerObject is { Exists: true };

    public void ShowFollowers() => showFollowerFight();

    public void showFollowerFight()
    {
        if (AllowsCompany)
            ShowFollowers(true);
    }

    public void HideFollowers() => hideFollowerFight();

    public void hideFollowerFight() => ShowFollowers(false);

    public void createFollowerFight(string followerKey)
    {
        Remove(Registry.FollowerObject);
        Registry.FollowerActor = MakeFollower(followerKey, Registry.Follower!, isSecond: false);
        Registry.FollowerObject = Registry.FollowerActor.Object;
        PlaceFollower();
    }

    public void createFollowerFight2(string followerKey)
    {
        Remove(Registry.SecondFollowerObject);
        Registry.SecondFollowerActor = MakeFollower(followerKey, Registry.SecondFollower!, isSecond: true);
        Registry.SecondFollowerObject = Registry.SecondFollowerActor.Object;
        PlaceSecondFollower();
    }

    /// <summary>
    /// The caller has removed the old follower by now, so a key that Enum.Parse rejects throws with
    /// none in its place. The stats must already be in Registry.
    /// </summary>
    private V_FollowerFight MakeFollower(string key, FollowerFightObj stats, bool isSecond)
    {
        string template = FollowerTemplate(Enum.Parse<FollowerFight_All_Pb>(key));
        var follower = World.Templates.Make(template, CompanyParent)!.Get<V_FollowerFight>();
        (follower.Fighter, follower.isFollower2) = (stats, isSecond);
        // Fades the figure in from transparent over 0.25 seconds.
        follower.Appear();
        return follower;
    }

    [TemplateName]
    private static string FollowerTemplate(FollowerFight_All_Pb kind) => $"LoadPrefab/FollowerFight/{kind}";

    private static void ShowFollowers(bool isShown)
    {
        // A follower that isn't there is skipped.
        Fighters.Follower(FighterId.Follower)?.Object.Active = isShown;
        Fighters.Follower(FighterId.SecondFollower)?.Object.Active = isShown;
    }
}
