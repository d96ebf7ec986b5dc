using System.Text.Json;

namespace EmberWilds;

/// <summary>The hunting contest of two days.</summary>
public partial class HuntingObj
{
    public bool isOpen;

    /// <summary>1 hunting, 2 melee, 3 guns; -1 without a contest.</summary>
    public int activity_type = -1;

    /// <summary>First or second day.</summary>
    public int openDayIdx;

    /// <summary>Entries left, free and bought.</summary>
    public int day1LastCount, day1BuyLastCount, day2LastCount, day2BuyLastCount;
    public int cur_id, last_activity_type;
    public int day_1_score, day_2_score;

    /// <summary>Contests that were settled.</summary>
    public List<string> has_get_list = [];

    public void checkRefresh() => NotBuilt.Yet();
    public void sendReward(int id) => NotBuilt.Yet();
    public void sendRewardNow(JsonElement data1, int sendId) => NotBuilt.Yet();
    public void errorCallback() { }
    public int getNextType() => NotBuilt.Yet<int>();
    public string getNextTypeStr() => NotBuilt.Yet<string>();
}
