/*
 * Checks the rules for skill strength, potions and meals, stamina and combo experience against
 * worked numbers. No fight is played: the tests call the rule classes directly and, for skills,
 * change the player's gear, talents and cores in between.
 */
namespace EmberWilds.Tests;

public sealed class FightRuleTests : FighterGame
{
    [Fact]
    public void Gear_talents_and_cores_make_the_four_skills_stronger()
    {
        var (gear, talents, cores) = (Player.Equipment, Player.Talents, Player.Cores);
        // Without bonuses the plain values come back unchanged, the sprint gives no buff and the
        // shield heals nothing.
        Assert.Equal(2, SkillStrength.ShareOfAttackOfMine(plain: 2, gear));
        Assert.Equal(8, SkillStrength.SecondsOfSprint(plain: 8, cores));
        Assert.Null(SkillStrength.GiftOfSprint(talents));
        Assert.Equal(0, SkillStrength.HealedByShield(gear));

        gear.LandMineSetStep = gear.BladeAndShieldSetStep = SetStep.TwoPieces;
        (talents.SprintDodgeSeconds, talents.SprintWaitCut, cores.SprintTimeBonus) = (4, 0.25f, 0.5f);
        Assert.Equal(2 * 1.5f, SkillStrength.ShareOfAttackOfMine(plain: 2, gear));
        Assert.Equal(8 * (1 + 0.5f), SkillStrength.SecondsOfSprint(plain: 8, cores));
        Assert.Equal((BuffKey.GreatDodgeUp, 4f), SkillStrength.GiftOfSprint(talents));
        Assert.Equal(0.2f, SkillStrength.HealedByShield(gear));
        Assert.Equal(20 * (1 - 0.25f), SkillStrength.WaitOf(HeroSkill.Sprint, plain: 20, talents));
        // The cut belongs to the sprint alone: its wait falls from 20 to 15, while the land mine's
        // stays at 20.
        Assert.Equal(20, SkillStrength.WaitOf(HeroSkill.LandMine, plain: 20, talents));
    }

    /// <summary>
    /// The moment readyAt itself already counts as ready. Full health gives Sated even though the
    /// wait is over.
    /// </summary>
    [Theory]
    [InlineData(9.9f, 50, Appetite.Waits)]
    [InlineData(10, 50, Appetite.Ready)]
    [InlineData(10, 100, Appetite.Sated)]
    public void After_the_wait_a_hero_can_take_the_next_potion_or_meal_unless_he_is_full(
        float now,
        long has,
        Appetite appetite
    ) => Assert.Equal(appetite, Refreshment.Of(now, readyAt: 10, has, most: 100));

    /// <summary>
    /// Every half hour the player gets back three points of stamina, up to 200. <c>overdue</c> is how many seconds ago
    /// three points were due.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 13, 1800)]
    [InlineData(10, 1805, 16, 1795)]
    [InlineData(199, 100_000, 200, 800)]
    public void Stamina_comes_back_step_by_step(int held, long overdue, int then, long secondsToNext) =>
        Assert.Equal((then, secondsToNext), Stamina.Regrown(held, overdue));

    /// <summary>
    /// A kill worth nothing still adds 1. A tenth of 5000 would be 500, but the gain stops at 20.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(11, 2)]
    [InlineData(5000, 20)]
    public void A_kill_adds_a_tenth_of_its_experience_to_the_reward_of_its_combo(int ofKill, int added) =>
        Assert.Equal(added, ExperienceGain.OfCombo(ofKill));
}
