/*
 * Checks how buffs join, run out and protect, first on a bare BuffListObj and then on the player.
 * Buffs come from the Buff helper, and a test changes only the values it needs. Time passes
 * through Game.World.Frame, or through Tick for a single buff. A second buff of the same kind
 * doesn't get its own entry but changes the first one, so the tests keep hold of the first object
 * and read the outcome there.
 */
namespace EmberWilds.Tests;

public sealed class BuffTests : FighterGame
{
    private const float Seconds = 10;

    /// <summary>
    /// Row by row: a higher level replaces the first buff; an equal level adds a stack; a lower
    /// level adds a stack too but leaves the level at 1. Without room for stacks, an equal level
    /// only restarts the time, and a lower one changes nothing.
    /// </summary>
    [Theory]
    // The first buff has level 1
    [InlineData(2, 3, 1, 2, true)]
    [InlineData(1, 3, 2, 1, true)]
    [InlineData(0, 3, 2, 1, true)]
    [InlineData(1, 1, 1, 1, true)]
    [InlineData(0, 1, 1, 1, false)]
    public void A_second_buff_of_a_kind_joins_the_first(
        int level,
        int mostStacks,
        int stack,
        int levelAfter,
        bool isRestarted
    )
    {
        var list = new BuffListObj(isOfPlayer: false);
        Assert.True(
            list.addBuff(Buff(BuffKind.AttackUp, mostStacks: mostStacks, seconds: Seconds, valueFromSource: 5))
        );
        // Without this step a restarted buff and an untouched one would both have 10 seconds left.
        // Now the untouched one has 9.9.
        Game.World.Frame(0.1f);
        // addBuff returns true only for a new entry; a buff that joins another gives false, even
        // if it changes the level or the time.
        Assert.False(
            list.addBuff(
                Buff(
                    BuffKind.AttackUp,
                    level: level,
                    mostStacks: mostStacks,
                    seconds: Seconds,
                    valueFromSource: 7
                )
            )
        );
        var buff = Assert.Single(list.buffList);
        Assert.Equal((stack, levelAfter), (buff.StackCount, buff.Record.type_sub_level));
        Assert.Equal(isRestarted ? Seconds : Seconds - 0.1f, buff.SecondsLeft, 3);
        // The value of the second buff counts only if both have the same level and can't stack.
        Assert.Equal(level == 1 && mostStacks == 1 ? 7 : 5, buff.ValueFromSource);
    }

    [Fact]
    public void A_weaker_buff_goes_on_when_the_stronger_one_is_over()
    {
        var list = new BuffListObj(isOfPlayer: false);
        var buff = Buff(BuffKind.AttackUp, level: 1, seconds: 30);
        list.addBuff(buff);
        list.addBuff(Buff(BuffKind.AttackUp, level: 3, seconds: 1));
        list.addBuff(Buff(BuffKind.AttackUp, level: 2, seconds: 0.5f));
        // In these 1.5 seconds both stronger buffs run out, so the fall goes from level 3 straight
        // to level 1. The time of the weakest ran on while it was covered: 28.5 of its 30 seconds
        // are left.
        for (int i = 0; i < 15; i++)
            Game.World.Frame(0.1f);
        Assert.Equal((true, 1), (buff.TurnIntoWeakerOne(), buff.Record.type_sub_level));
        Assert.Equal(30 - 1.5f, buff.SecondsLeft, 3);

        list.addBuff(Buff(BuffKind.AttackUp, level: 3, seconds: 1));
        // Ending the kind also drops the weaker buffs that wait beneath, so nothing is left to
        // return to.
        list.delBuffByType(BuffKind.AttackUp);
        Assert.False(buff.TurnIntoWeakerOne());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_longer_sprint_prolongs_the_one_that_already_runs(int rankOfSprint)
    {
        var list = new BuffListObj(isOfPlayer: false);
        var buff = Buff(BuffKind.MoveSpeedUp, seconds: 2);
        list.addBuff(buff);
        var sprint = Buff(BuffKind.MoveSpeedUp, level: rankOfSprint, seconds: 4);
        // The time that counts is this 5 and not the 4 given above. It replaces the 2 seconds of
        // the first buff, whether the sprint has the same level or a higher one.
        sprint.Seconds = 5;
        list.addBuff(sprint);
        Assert.Equal(5, buff.SecondsLeft, 3);
    }

    [Fact]
    public void Poison_acts_once_a_second()
    {
        var list = new BuffListObj(isOfPlayer: false);
        var poison = Buff(BuffKind.Poison, mainType: BuffNature.Hindrance, seconds: 4);
        (poison.Record.cast_skip, poison.castSkipTime) = (1, 1); // the poison acts every second, for the first time after one second
        list.addBuff(poison);
        Assert.Equal(4 + 1, poison.SecondsLeft);
        // After 0.6 seconds the poison still has to wait. The long step of 5 seconds makes it act
        // once, not five times, and the wait begins anew, so the next 0.9 seconds are too short.
        Assert.Equal(
            [false, true, false],
            new[] { poison.Tick(seconds: 0.6f), poison.Tick(seconds: 5), poison.Tick(seconds: 0.9f) }
        );
        // An item with a weaker poison than the running one can't be used.
        Assert.False(list.checkUseBuffItem(Buff(BuffKind.Poison, level: 0).Record));
        // A buff that is ended stays in the list, but has no time left
        list.delBuffByType(BuffKind.Poison);
        Assert.True(poison.SecondsLeft <= 0);
        Assert.Single(list.buffList);
    }

    [Fact]
    public void A_player_can_be_immune_even_to_a_buff_that_never_misses()
    {
        Player.addBuff(Buff(BuffKind.Freeze));
        Assert.Null(Player.Buffs.getOneBuff(BuffKind.Freeze));
        // A rate of 1 is full immunity, which must win over alwaysLands. The same holds for the
        // protection from webs below.
        Player.curMissFreezeRate = 1;
        Player.addBuff(Buff(BuffKind.Freeze, value: 1), alwaysLands: true);
        Assert.Null(Player.Buffs.getOneBuff(BuffKind.Freeze));
        Player.addBuff(Buff(BuffKind.SlowAndWebProof));
        Player.addBuff(Buff(BuffKind.Web, value: 1), alwaysLands: true);
        Assert.Null(Player.Buffs.getOneBuff(BuffKind.Web));
        // Neither protection covers a stun, so this one lands. It also shows that a buff with
        // value 1 gets through when nothing stands against it.
        Player.addBuff(Buff(BuffKind.Stun, value: 1));
        Assert.NotNull(Player.Buffs.getOneBuff(BuffKind.Stun));
    }

    [Fact]
    public void More_health_from_a_buff_is_lost_when_the_buff_ends()
    {
        var buff = Buff(BuffKind.HealthUp, value: 0.5f);
        Player.addBuff(buff);
        // The 5000 points are cut at the raised maximum of 1500. When the buff ends, health has to
        // fall with the maximum to 1000, or it would stay above it.
        Player.changeHp(5000);
        Assert.Equal(1000 + 500, Player.Health);
        Player.delBuff(buff);
        Assert.Equal((1000L, 1000L), (Player.Health, Player.maxHp));
        // For an effect of the type Buff, the value is the kind of the buff that the player
        // receives.
        Player.ApplyEffect(
            effectType: ItemEffect.Buff,
            effectValue: BuffKind.DoubleExperience,
            withoutHealBonus: false
        );
        Assert.NotNull(Player.Buffs.getOneBuff(BuffKind.DoubleExperience));
    }
}
