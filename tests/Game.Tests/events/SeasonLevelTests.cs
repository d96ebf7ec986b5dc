namespace EmberWilds.Tests;

public class SeasonLevelTests
{
    /// <summary>A level costs 100 points of experience, the large pack brings 400, and level 80 is the last.</summary>
    [Theory]
    [InlineData(10, 20, 79, 10, 99, false)]
    [InlineData(10, 80, 150, 11, 130, false)]
    [InlineData(10, 0, 250, 11, 150, false)]
    [InlineData(11, 150, 10, 12, 60, false)]
    [InlineData(79, 90, 30, 80, 0, true)]
    [InlineData(20, 30, 400, 24, 30, false)]
    [InlineData(76, 30, 400, 80, 30, false)]
    [InlineData(77, 30, 400, 80, 30, true)]
    [InlineData(80, 0, 400, 80, 0, false)]
    [InlineData(10, 80, -50, 10, 30, false)]
    [InlineData(10, 30, -50, 9, 80, false)]
    // A loss can take one level too many. For this level the player gets 100 points of experience back
    [InlineData(10, 80, -150, 8, 130, false)]
    // At level 1 no level can be lost, but 100 points are given back all the same
    [InlineData(1, 20, -300, 1, 120, false)]
    public void A_gain_raises_one_level_and_the_large_pack_four(
        int level,
        int exp,
        int gain,
        int levelAfter,
        int expAfter,
        bool tellsEveryone
    )
    {
        Assert.Equal(new(levelAfter, expAfter), new SeasonLevel(level, exp).Gain(gain, out bool told));
        Assert.Equal(tellsEveryone, told);
    }

    /// <summary>A missing point of experience costs a piece of gold.</summary>
    [Theory]
    [InlineData(30, 3, 270)]
    [InlineData(150, 1, 0)]
    [InlineData(150, 2, 50)]
    public void The_price_of_season_levels_covers_only_the_experience_that_is_missing(
        int exp,
        int levels,
        int gold
    ) => Assert.Equal(gold, new SeasonLevel(Level: 10, exp).PriceOf(levels));

    [Theory]
    [InlineData(1, 40, 17, 40, false)]
    [InlineData(64, 40, 80, 40, false)]
    [InlineData(70, 40, 80, 0, true)]
    [InlineData(80, 0, 80, 0, false)]
    public void A_pass_gains_no_levels_beyond_the_last(
        int level,
        int exp,
        int levelAfter,
        int expAfter,
        bool tellsEveryone
    )
    {
        Assert.Equal(new(levelAfter, expAfter), new SeasonLevel(level, exp).Rise(levels: 16, out bool told));
        Assert.Equal(tellsEveryone, told);
    }
}
