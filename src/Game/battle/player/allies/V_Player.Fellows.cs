namespace EmberWilds;

// How the player's followers are made, shown and hidden
public partial class V_Player
{
    /// <summary>Whether at least one follower is with the player.</summary>
    public bool isHasFollowerFight() =>
        Registry.FollowerObject is { Exists: true } || Registry.SecondFollowerObject is { Exists: true };

    /// <summary>Lets the followers come along, where the place allows it.</summary>
    public void ShowFollowers() => showFollowerFight();

    public void showFollowerFight()
    {
        if (AllowsCompany)
            ShowFollowers(true);
    }

    /// <summary>Hides the followers.</summary>
    public void HideFollowers() => hideFollowerFight();

    public void hideFollowerFight() => ShowFollowers(false);

    /// <summary>Makes the first follower, and puts him at the player's side.</summary>
    public void createFollowerFight(string followerKey)
    {
        Remove(Registry.FollowerObject);
        Registry.FollowerActor = MakeFollower(followerKey, Registry.Follower!, isSecond: false);
        Registry.FollowerObject = Registry.FollowerActor.Object;
        PlaceFollower();
    }

    /// <summary>Makes the second follower, and puts him at the player's side.</summary>
    public void createFollowerFight2(string followerKey)
    {
        Remove(Registry.SecondFollowerObject);
        Registry.SecondFollowerActor = MakeFollower(followerKey, Registry.SecondFollower!, isSecond: true);
        Registry.SecondFollowerObject = Registry.SecondFollowerActor.Object;
        PlaceSecondFollower();
    }

    private V_FollowerFight MakeFollower(string key, FollowerFightObj stats, bool isSecond)
    {
        string template = FollowerTemplate(Enum.Parse<FollowerFight_All_Pb>(key));
        var follower = World.Templates.Make(template, CompanyParent)!.Get<V_FollowerFight>();
        (follower.Fighter, follower.isFollower2) = (stats, isSecond);
        follower.Appear();
        return follower;
    }

    [TemplateName]
    private static string FollowerTemplate(FollowerFight_All_Pb kind) => $"LoadPrefab/FollowerFight/{kind}";

    private static void ShowFollowers(bool isShown)
    {
        Fighters.Follower(FighterId.Follower)?.Object.Active = isShown;
        Fighters.Follower(FighterId.SecondFollower)?.Object.Active = isShown;
    }
}
