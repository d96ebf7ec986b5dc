using System.Text.Json;

namespace EmberWilds;

// The end of the second week's ranking
public partial class Day7QuestListObj
{
    private const int LastRow = 11,
        NotRanked = 5000,
        SecondWeekMail = 102;
    private const string LastScore = ItemKey.HalfMonthScore;

    /// <summary>The best bear a title from then on: its rarity, its name, and what the list of titles calls it.</summary>
    private static readonly Dictionary<string, (int Rarity, string Name, int Kind)> Titles = new()
    {
        ["title_4"] = (7, "最强王者", 987),
        ["title_5"] = (6, "至尊星耀", 986),
        ["title_6"] = (5, "永恒钻石", 985),
    };

    /// <summary>Mails the reward once, and coins for the score that is left.</summary>
    public void getJiFen14RankSuccForMail(JsonElement jsonData)
    {
        // The player may have been loaded again while the server was asked
        var current = MyGameGolbal.playerObj!.day7QuestListObj ?? this;
        if (MyGameGolbal.server_open_days <= 2 * DaysOfWeek || current.day14_rank_reward_has_get == 1)
            return;

        int place = RankRewards.PlaceIn(jsonData) ?? NotRanked;
        var row = RankRewards.RowFor(place, "day14_rank_reward_", LastRow);
        var bag = MyGameGolbal.playerObj.itemListObj;
        var score = bag.getItem(LastScore);

        var mail = RankRewards.Mail(
            "[72EEFF]半月活动排名结算![-]",
            Letter(place, row.item_key, score?.count ?? 0),
            row
        );
        if (score != null)
            mail.rewardList.Add(new CollectObj(ItemKey.Coins, 2 * score.count, null, false));
        (mail.rank_type, mail.rank_id) = (SecondWeekMail, 1);
        SaveUtil.Together(() =>
        {
            SaveUtil.saveOneMail(mail);
            current.day14_rank_reward_has_get = 1;
            current.SaveStatus();
            if (score != null)
                bag.delItem(score, true, true, "no_log");
        });
        if (Titles.TryGetValue(row.item_key, out var title))
            MyGameGolbal.playerObj.titleListObj?.check_one_title_progress(title.Kind, 1);
    }

    private static string Letter(int place, string reward, int score)
    {
        string text = $"恭喜你在半月活动中获得:\n[72EEFF]第{place}名[-]\n请查收奖励。";
        if (Titles.TryGetValue(reward, out var title))
            text += $"\n你获得的{Util.getColorByRarity(title.Rarity)}{title.Name}称号[-]已激活";
        if (score > 0)
            text += $"\n\n你的{score}半月积分转化获得:\n[72EEFF]{2 * score}硬币[-]。";
        return text + "\n\n祝你游戏愉快！";
    }
}
