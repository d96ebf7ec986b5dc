using System.Text;

namespace EmberWilds;

// The coins that the first guests of each day bring the player
public partial class V_Gameing_UI_Root
{
    private const int CoinsOfTrace = 100,
        StandInNames = 49,
        Visitors = 1,
        Invitations = 2;

    /// <summary>The number of today's visitors who will still bring the player coins.</summary>
    public int curTypeRankVisitByRewardCount;

    /// <inheritdoc cref="curTypeRankVisitByRewardCount"/>
    public ref int RewardedVisitorsLeft => ref curTypeRankVisitByRewardCount;

    /// <summary>The number of today's invitations to a fight that will still bring the player coins.</summary>
    public int curTypeRankInviteByRewardCount;

    /// <inheritdoc cref="curTypeRankInviteByRewardCount"/>
    public ref int RewardedInvitersLeft => ref curTypeRankInviteByRewardCount;

    public void ReadPaidVisits()
    {
        RewardedVisitorsLeft = SaveUtil.loadDailyVisitByRewardNum();
        RewardedInvitersLeft = SaveUtil.loadDailyInviteByRewardNum();
    }

    /// <summary>
    /// Returns the entries as lines of text, and pays the coins for those that still bring any today.
    /// </summary>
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
