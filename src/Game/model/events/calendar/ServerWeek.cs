using System.Globalization;

namespace EmberWilds;

/// <summary>Settles the ranking of a new server's first or second week.</summary>
/// <param name="LastDay">The server's day on which the week ends.</param>
/// <param name="Rewards">The beginning of the keys of the rewards for places in the ranking.</param>
/// <param name="ScoreRewards">The beginning of the keys of the rewards for the score.</param>
/// <param name="Score">The item that counts as the week's score.</param>
/// <param name="MailKind">The ranking whose rewards the mails bring: see <see cref="MailRanking"/>.</param>
public sealed record ServerWeek(int LastDay, string Rewards, string ScoreRewards, string Score, int MailKind)
{
    private const int LastRow = 11,
        NotRanked = 5000,
        CoinsOfPoint = 2;

    public static readonly ServerWeek First = new(
        LastDay: Day7QuestListObj.DaysOfWeek,
        Rewards: "day7_rank_reward_",
        ScoreRewards: "day7_score_",
        ItemKey.FirstWeekScore,
        MailRanking.FirstWeek
    )
    {
        Name = "新服活动",
        Subject = "[72EEFF]新服活动排名结算！[-]",
        Conversion = "新服积分转化获得",
    };

    public static readonly ServerWeek Second = new(
        LastDay: 2 * Day7QuestListObj.DaysOfWeek,
        Rewards: "day14_rank_reward_",
        ScoreRewards: "day14_score_",
        ItemKey.HalfMonthScore,
        MailRanking.HalfMonth
    )
    {
        Name = "半月活动",
        Subject = "[72EEFF]半月活动排名结算！[-]",
        Conversion = "半月积分转化获得",
    };

    private string Subject { get; init; } = "";
    private string Name { get; init; } = "";
    private string Conversion { get; init; } = "";

    public bool HadEndedBeforeHeCame =>
        RankRewards.HadEndedBeforeHeCame(Registry.ServerFirstDay.AddDays(LastDay));

    /// <summary>
    /// Mails the week's rewards that the player hasn't claimed. Call this while the score is still in the bag.
    /// </summary>
    /// <param name="taken">For each reward of the score, 1 if it was taken.</param>
    public void MailForgotten(List<int> taken, IEnumerable<Day7QuestObj> quests)
    {
        var ofQuests = ForgottenRewards.TakeFrom(quests);
        int score =
            Registry.Player.Bag.getItemCount(Score)
            + ofQuests.Where(thing => thing.Key == Score).Sum(thing => thing.count);
        ForgottenRewards.Mail(
            "活动奖励补发",
            $"{Name}中还有积分奖励没有领取，现补发给你，请查收。",
            ForgottenOfScore(taken, score)
        );
        ForgottenRewards.Mail(
            "任务奖励补发",
            $"{Name}中还有任务奖励没有领取，现补发给你，请查收。",
            ofQuests.Where(thing => thing.Key != Score)
        );
    }

    private IEnumerable<CollectObj> ForgottenOfScore(List<int> taken, int score) =>
        GdeRootUtil
            .Series<GDESellRootData>(ScoreRewards, taken.Count)
            // sell_info holds the score that a reward needs
            .Where(
                (row, place) =>
                    taken[place] != 1 && int.Parse(row.sell_info, CultureInfo.InvariantCulture) <= score
            )
            .Select(row => EventRewards.Item(row.item_key, row.item_str));

    public void Settle(int? place, Action note)
    {
        int reached = place ?? NotRanked;
        var row = RankRewards.RowFor(reached, Rewards, LastRow);
        var player = Registry.Player;
        int score = player.Bag.getItemCount(Score);
        var mail = HadEndedBeforeHeCame
            ? RankRewards.MailToLatecomer(Name, row)
            : RankRewards.Mail(Subject, Letter(reached, row.item_key, score), row);
        if (score > 0)
            mail.rewardList.Add(new CollectObj(ItemKey.Coins, CoinsOfPoint * score));
        if (!HadEndedBeforeHeCame)
            (mail.rank_type, mail.RankingPeriod) = (MailKind, MailRanking.HeldOnce);
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.saveOneMail(mail);
            note();
            if (player.Bag.getItem(Score) is { } points)
                player.Bag.delItem(points);
        });
        if (ContestTitle.Of(row.item_key) is { } title)
            player.Titles?.Win(title.Kind);
    }

    private string Letter(int place, string reward, int score)
    {
        string text = $"恭喜你在{Name}中获得:\n[72EEFF]第{place}名[-]\n请查收奖励。";
        if (ContestTitle.Of(reward) is { } title)
            text += $"\n你获得的{Util.getColorByRarity(title.Rarity)}{title.Name}称号[-]已激活";
        if (score > 0)
            text += $"\n\n你的{score}{Conversion}:\n[72EEFF]{CoinsOfPoint * score}硬币[-]。";
        return text + "\n\n祝你游戏愉快！";
    }
}
