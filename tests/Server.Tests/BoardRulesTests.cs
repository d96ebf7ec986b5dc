using EmberWilds.Server.Social;

namespace EmberWilds.Server.Tests;

public class BoardRulesTests
{
    [Theory]
    [InlineData("ying_jiu_time", "ying_jiu_time@100", false, "ying_jiu_time@99")] // a ranking of the day, and today is day 100
    [InlineData("boss_damage", "boss_damage@100", false, "boss_damage@99")]
    [InlineData("power_rank_4", "power_rank_4", false, "power_rank_3")] // the number is a season, and the reply also tells the place in the season before
    [InlineData("power_rank_muli_server", "power_rank", true, null)]
    [InlineData("prayer_rank_7", "prayer_rank_7", true, null)] // the number is a round of the event, and the reply tells nothing of the round before
    [InlineData("chapter", "chapter", false, null)]
    public void The_name_of_a_ranking_tells_where_its_scores_are_kept(
        string asked,
        string board,
        bool isEverywhere,
        string? last
    )
    {
        Assert.Equal((board, isEverywhere), BoardRules.Find(asked, today: 100));
        Assert.Equal(last, BoardRules.LastOf(asked, today: 100));
    }
}
