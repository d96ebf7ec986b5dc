/*
 * Settles the ranking of each week when the server's reply with the player's place arrives. Both
 * methods leave early while the week still runs or once its flag is 1. Otherwise ServerWeek.Settle
 * gets the place and a callback that sets the flag and saves the status, which keeps later replies
 * from settling that week again.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class Day7QuestListObj
{
    /// <summary>The list that the player has now. It may have replaced this one.</summary>
    private Day7QuestListObj Current => Registry.Player.NewServerEvent ?? this;

    public void SettleFirstWeek(JsonElement reply)
    {
        // Read once, so that the flag checked here and the flag set in the callback belong to the
        // same list.
        var current = Current;
        if (Registry.ServerDay <= ServerWeek.First.LastDay || current.day7_rank_reward_has_get == 1)
            return;
        ServerWeek.First.Settle(
            RankRewards.PlaceIn(reply),
            () =>
            {
                current.day7_rank_reward_has_get = 1;
                current.SaveStatus();
            }
        );
        if (!ServerWeek.First.HadEndedBeforeHeCame)
            Announce.Toast("新服活动排名奖励已发送至邮箱", seconds: 5);
    }

    public void SettleSecondWeek(JsonElement reply) => getJiFen14RankSuccForMail(reply);

    public void getJiFen14RankSuccForMail(JsonElement reply)
    {
        var current = Current;
        if (Registry.ServerDay <= ServerWeek.Second.LastDay || current.day14_rank_reward_has_get == 1)
            return;
        ServerWeek.Second.Settle(
            RankRewards.PlaceIn(reply),
            () =>
            {
                // The second week also mails unclaimed rewards here; SavedQuests reloads the
                // quests if the list holds another week or none.
                ServerWeek.Second.MailForgotten(SavedScoreClaims(), current.SavedQuests(SecondWeek));
                current.day14_rank_reward_has_get = 1;
                current.SaveStatus();
            }
        );
    }
}
