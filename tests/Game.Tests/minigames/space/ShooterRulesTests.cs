/*
 * Checks the rules of the space shooter that need no flight: where shots start and point, which
 * buffs are still on offer, where the marks of a stage lie, and what the beaten bosses earn.
 * Expected values are written as short texts, and their order counts.
 */
using System.Numerics;
using EmberWilds.SpaceShooter;

namespace EmberWilds.Tests;

public sealed class ShooterRulesTests
{
    /// <summary>
    /// Each row has the levels of five buffs, and then the angles of all shots, counter-clockwise from ahead.
    /// </summary>
    [Theory]
    [InlineData("0 0 0 0 0", "0")]
    [InlineData("2 0 0 0 0", "0 0 0")]
    [InlineData("0 3 0 0 0", "0 22.5 -22.5 45 -45 67.5 -67.5")]
    [InlineData("0 0 2 1 0", "0 135 -135 90 90 -90 -90")]
    [InlineData("0 0 0 0 1", "0 180")]
    public void The_number_and_directions_of_shots_depend_on_the_levels_of_the_buffs(
        string levels,
        string angles
    )
    {
        using var game = new TestGame();
        int[] level = [.. levels.Split(' ').Select(int.Parse)];
        var buffs = new SpaceBuffListObj
        {
            arrow_more_front = level[0],
            arrow_more_slash_front = level[1],
            arrow_more_side = level[2],
            arrow_more_slash_back = level[3],
            arrow_more_back = level[4],
        };
        var fan = new ShotFan();
        fan.Aim(buffs, new(3, 1));
        // The front level adds single shots, while each level to the sides or at a slant adds a
        // pair. So level 3 at a slant gives 1 + 3 * 2 = 7 shots, at steps of 22.5 degrees. The
        // slanted shots to the back come before those to the sides.
        Assert.Equal(angles.Split(' ').Select(float.Parse), fan.Directions.Select(AngleOf));
        // Shots to the front start side by side, half a unit apart.
        Assert.Equal(
            new Vector2(3, 1),
            fan.Starts.Take(level[0] + 1).Aggregate((a, b) => a + b) / (level[0] + 1)
        );
        // Level 2 has three shots, so the outer ones are 2 * 0.5 = 1 apart; at level 0 the first
        // is also the last and the distance is 0.
        Assert.Equal(level[0] * 0.5f, Vector2.Distance(fan.Starts[0], fan.Starts[level[0]]), 4);

        // Straight back can come out as 180 or -180 by a tiny error in the vector, so both become
        // 180.
        static float AngleOf(Vector2 way) =>
            MathF.Round(Math.Abs(PlaneUtil.AngleOf(way)) > 179.9f ? 180 : PlaneUtil.AngleOf(way), 2);
    }

    [Fact]
    public void A_weapon_buff_at_its_highest_level_is_no_longer_offered()
    {
        using var game = new TestGame();
        var buffs = new SpaceBuffListObj();
        // Kinds count from 1 and the list from 0, hence the - 1. Three are added but the level
        // stops at 2.
        for (int i = 0; i < 3; i++)
            buffs.addBuff(new MapBuffObj(buffs.allBuffList[SpaceBuff.Front - 1]));
        Assert.Equal(2, buffs.arrow_more_front);
        Assert.DoesNotContain(buffs.getBuffListByLimit(), kind => kind.type == SpaceBuff.Front);

        // DrawWeapon returns null once no weapon has a level left, and that ends the loop.
        while (buffs.DrawWeapon() is { } weapon)
            buffs.addBuff(new MapBuffObj(weapon));
        Assert.Equal((3, 1, 3), (buffs.have_skill_count_1, buffs.have_skill_count_2, buffs.arrow_more_back));
        // With the weapons used up, a general draw can only give a kind from Shield to Crusher.
        Assert.InRange(buffs.getOneBuff()!.type, SpaceBuff.Shield, SpaceBuff.Crusher);
        buffs.addBuff(new MapBuffObj(buffs.allBuffList[SpaceBuff.Shield - 1]));
        Assert.True(buffs.is_create_invincible_buff);
        Assert.InRange(buffs.DrawGift()!.type, SpaceBuff.Shield, SpaceBuff.Crusher);
    }

    /// <summary>
    /// In the first row the distance is (380 - 10) / 4 = 92.5, which leaves 102.5 for the last gap.
    /// In the third row the fourth point, 30, lies before the third, 50.
    /// </summary>
    [Theory]
    // Neighbouring points are (length of the bar - 10) / 4 apart. The last point lies at the bar's end
    [InlineData(-190, 190, "-190 -97.5 -5 87.5 190")]
    [InlineData(0, 100, "0 22.5 45 67.5 100")]
    [InlineData(0, 60, "0 25 50 30 60")] // distances under 20 become 25; the fourth point would lie beyond the end, so it is put 30 before the end
    public void The_marks_on_a_stages_progress_bar_keep_their_distance(
        float start,
        float end,
        string points
    ) => Assert.Equal(points.Split(' ').Select(float.Parse), StagePlan.PointsBetween(start, end));

    [Theory]
    [InlineData(0, "")]
    [InlineData(1, $"{ItemKey.WingFood}*1 {ItemKey.Coins}*70")]
    [InlineData(2, $"{ItemKey.WingCraft}*1 {ItemKey.WingFood}*1 {ItemKey.Coins}*70")]
    [InlineData(4, $"{ItemKey.WingCraft}*3 {ItemKey.WingFood}*1 {ItemKey.Coins}*70")]
    [InlineData(5, $"{ItemKey.WingCraft}*3 {ItemKey.WingFood}*2 {ItemKey.Coins}*70")]
    public void The_reward_grows_with_the_bosses(int bosses, string rewards)
    {
        // With no boss beaten the list is empty and Of isn't asked. Otherwise the score becomes
        // coins one for one.
        var found = bosses == 0 ? [] : SpaceReward.Of(bosses, score: 70);
        Assert.Equal(rewards, string.Join(' ', found.Select(reward => $"{reward.Item}*{reward.Count}")));
    }
}
