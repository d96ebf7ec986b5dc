namespace EmberWilds;

// The window of a fighting follower, and the followers' health bars
public partial class V_Gameing_UI_Root_3
{
    public bool is_view_follower_info;

    /// <summary>The follower whose window is open: "f_1" or "f_2".</summary>
    public string curFollowerId = "f_1";

    public void updateFollowerFightBar(long addNum) => NotBuilt.Yet();

    public void updateFollowerFightBar2(long addNum) => NotBuilt.Yet();
}
