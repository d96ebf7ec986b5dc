/*
 * Checks two rules of progress without playing a fight: where a won chapter sends the player, and
 * how much health the world boss has at a given hour.
 */
namespace EmberWilds.Tests;

public sealed class BossRuleTests : AccountGame
{
    /// <summary>
    /// Chapter 3 leads to the shelter only while the player does not own it; with a shelter he goes
    /// straight on to 4.
    /// </summary>
    [Theory]
    [InlineData(1, false, 2)]
    [InlineData(3, false, MapId.Shelter)]
    [InlineData(3, true, 4)]
    public void A_won_chapter_leads_to_the_next_or_to_the_shelter(int chapter, bool hasShelter, int nextMap)
    {
        var player = Registry.Player;
        player.OwnsShelter = hasShelter;
        player.setCurMapId(chapter);

        ChapterWin.Record(now: 100);

        Assert.Equal((nextMap, chapter), (player.getCurMapId(), Registry.LastWonChapter));
    }

    /// <summary>The world boss has 95 million points of health until three o'clock.</summary>
    [Theory]
    [InlineData(2, 95_000_000)]
    [InlineData(12, 55_000_000)]
    [InlineData(23, 9_166_668)]
    public void The_world_bosss_health_falls_through_the_day(int hour, long health) =>
        Assert.Equal(health, Normal_Boss_Service.WorldBossHealth(hour));
}
