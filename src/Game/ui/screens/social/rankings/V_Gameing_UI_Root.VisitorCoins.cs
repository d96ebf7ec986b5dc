using System.Text;

namespace EmberWilds;

// The first guests of a day bring the player coins
public partial class V_Gameing_UI_Root
{
    private const int CoinsOfTrace = 100,
        StandInNames = 49,
        Visitors = 1,
        Invitations = 2;

    /// <summary>So many visitors of today still bring him coins.</summary>
    public int curTypeRankVisitByRewardCount;

    /// <summary>So many visitors of today still bring him coins.</summary>
    public ref int RewardedVisitorsLeft => ref curTypeRankVisitByRewardCount;

    /// <summary>So many players of today who ask him to fight beside them still bring him coins.</summary>
    public int curTypeRankInviteByRewardCount;

    /// <summary>So many players of today who ask him to fight beside them still bring him coins.</summary>
    public ref int RewardedInvitersLeft => ref curTypeRankInviteByRewardCount;

    /// <summary>A new day pays for them again.</summary>
    public void ReadPaidVisits()
    {
        RewardedVisitorsLeft = SaveUtil.loadDailyVisitByRewardNum();
        RewardedInvitersLeft = SaveUtil.loadDailyInviteByRewardNum();
    }

    /// <summary>A line for each; the first ones pay while the day's rewards last.</summary>
    private string Tell(
        string[] entries,
        Func<string, string> line,
        string thanks,
        ref int rewardsLeft,
        Action<int> saveLeft
    )
    {
        var text = new StringBuilder();
        int coins = 0;
        foreach (string entry in entries)
        {
            text.Append(line(entry));
            if (rewardsLeft > 0)
            {
                saveLeft(--rewardsLeft);
                text.Append(thanks);
                coins += CoinsOfTrace;
            }
            text.Append('\n');
        }
        if (coins > 0)
            LikeBoard.GiveCoins(coins);
        ShowThanks(coins);
        return text.ToString();
    }
}
