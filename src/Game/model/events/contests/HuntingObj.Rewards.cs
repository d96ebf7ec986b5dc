/*
 * Pays out a finished hunting contest: each of three rankings in the server's reply goes through
 * one helper, which reads the place, looks up its reward row and saves a mail. The base class
 * calls this while settling; the result only decides whether it shows its toast. Titles and reward
 * keys use the saved kind of the contest.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

public partial class HuntingObj
{
    protected override string Label =>
        ContestKind switch
        {
            HuntingStyle.Melee => "近战竞技-",
            HuntingStyle.Guns => "枪械竞技-",
            _ => "狩猎竞技-",
        };

    protected override bool MailRewards(JsonElement reply, int id)
    {
        var places = reply.GetProperty("hunting");
        bool isAnyPaid = Pay(
            places,
            member: "lastHuntingRankNo",
            HuntRanking.Hunters,
            title: "排名结算",
            $"恭喜你在[4DF8FF]{Label}总榜",
            id
        );
        // The non-short-circuit |= keeps the later rankings being paid after an earlier one has
        // succeeded.
        isAnyPaid |= Pay(
            places,
            member: "lastGuildHuntingRankNo",
            HuntRanking.Guilds,
            title: "联盟排名结算",
            $"恭喜你的联盟在[4DF8FF]{Label}联盟赛",
            id
        );
        isAnyPaid |= Pay(
            places,
            member: "lastGroupHuntingRankNo",
            HuntRanking.WithinGroup,
            title: "小组赛结算",
            $"恭喜你在[4DF8FF]{Label}小组赛",
            id
        );
        return isAnyPaid;
    }

    private bool Pay(JsonElement places, string member, int ranking, string title, string praise, int id)
    {
        // Text that isn't a whole number, or a place below 1, gives no mail for this ranking
        // alone.
        if (!int.TryParse(places.Text(member), CultureInfo.InvariantCulture, out int place) || place < 1)
            return false;
        // Kind 2 with ranking 3 gives the key prefix "hunting_type2_rank3_".
        var row = RankRewards.RowFor(
            place,
            $"hunting_type{ContestKind}_rank{ranking}_",
            HuntRanking.Bands(ranking)
        );
        var mail = RankRewards.Mail(
            $"[4DF8FF]{Label}{title}！[-]",
            $"{praise}[-]中获得:\n第{place}名\n请查收奖励。",
            row
        );
        mail.RankingPeriod = id;
        SaveUtil.saveOneMail(mail);
        return true;
    }
}
