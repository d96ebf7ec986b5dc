using System.Text.Json;

namespace EmberWilds;

/// <summary>The contest of one day in what one does anyway: picking up, combos, searching, defeating.</summary>
public partial class FunRankService
{
    public bool isOpen;

    /// <summary>1 picking up, 2 combo, 3 searching, 4 defeating; -1 without a contest.</summary>
    public int activity_type = -1;
    public int cur_id, last_activity_type;
    public int todayPickItemCount, todayHighComboCount, todayKillCount, todaySearchItemCount;

    /// <summary>Contests that were settled.</summary>
    public List<string> has_get_list = [];

    public void checkRefresh() => NotBuilt.Yet();
    public void sendReward(int id) => NotBuilt.Yet();
    public void sendRewardNow(JsonElement data1, int sendId) => NotBuilt.Yet();
    public int getNextType() => NotBuilt.Yet<int>();
    public string getNextTypeStr() => NotBuilt.Yet<string>();
}
