namespace EmberWilds;

/// <summary>Shows in the camp the followers who have joined and don't accompany the player.</summary>
public class Map_998_ShowFollowerFight : Component
{
    /// <summary>The figures of the followers.</summary>
    public SceneObject[] all_follower_fight_arr = [];

    public void checkShowFollowerIn998()
    {
        string[] onDuty = [SaveUtil.LoadFollowerKey(), SaveUtil.LoadSecondFollowerKey()];
        foreach (var figure in all_follower_fight_arr)
            figure.Active = !onDuty.Contains(figure.Name) && SaveUtil.HasUnlockedFollower(figure.Name);
    }

    public void ShowFollowersOffDuty() => checkShowFollowerIn998();

    protected override void Start()
    {
        if (Registry.Player != null)
            ShowFollowersOffDuty();
    }
}
