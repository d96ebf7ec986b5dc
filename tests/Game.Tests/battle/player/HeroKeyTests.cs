/*
 * Drives the hero through key presses in a whole game session and checks what the keys, a burn,
 * hunger and death do to him, his windows and the monsters around him. Each test gets a session of
 * its own: the constructor builds an arena on it, removes helpers and lets four seconds pass, and
 * Dispose ends it. Time moves only when a test runs the session, so the order of presses, runs and
 * assertions is the timing under test.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HeroKeyTests : IDisposable
{
    private readonly Session _session = new(Account.Late);
    private readonly Arena _arena;
    private static V_Player_Follower_Normal Body => Registry.Hero.HitBody;
    private PlayerObj Player => _session.Player;

    public HeroKeyTests()
    {
        _arena = new Arena(_session);
        Provisions.Refill(Player);
        // Without followers and a pet, a monster's loss of health can be put down to the hero.
        Registry.Hero.HideFollowers();
        Registry.Hero.hidePet();
        _session.Run(4); // in the first seconds on a map the pause menu can't be opened
    }

    public void Dispose() => _session.Dispose();

    [Fact]
    public void Each_attack_skill_hurts_a_monster_when_its_key_is_pressed()
    {
        _session.Run(Consts.jijia_change_cd_sec); // at first every skill has to wait, and the mech has the longest wait
        foreach (
            var (key, distance) in ((Key, float)[])[(Key.F, 0.1f), (Key.C, 1), (Key.D4, 1), (Key.D5, 0.1f)]
        )
        {
            // The monster has to be unhurt after a second beside the hero, or the loss after the
            // key press would prove nothing.
            var monster = Post(distance);
            _session.Run(1);
            Assert.Equal(0, SkillYard.Lost(monster));
            _session.Press(key);
            _session.RunUntil(() => SkillYard.Lost(monster) > 0, mostSeconds: 3, $"{key} hurts");
            monster.RemoveFromMap();
            _session.Run(30);
        }
    }

    [Fact]
    public void The_bag_opens_when_its_key_is_pressed_just_before_the_hero_stops()
    {
        // This key stays down until it is released below. The bag key comes while the hero still
        // walks, and 0.2 s later the bag is still shut; it opens only once he stops, so the press
        // has to be remembered.
        _session.World.Input.Press(Key.D);
        _session.Run(0.5f);
        _session.Press(Key.B);
        _session.Run(0.2f);
        Assert.False(Registry.Hud.BagWindow.Active);
        _session.World.Input.Release(Key.D);
        _session.Run(0.1f);
        Assert.True(Registry.Hud.BagWindow.Active);
    }

    [Fact]
    public void A_hero_whose_fire_key_is_held_goes_on_firing_in_the_mech_and_after_it()
    {
        _session.Run(Consts.jijia_change_cd_sec);
        _session.Press(Key.T);
        Assert.True(Registry.Hero.IsMech);
        var far = Post(distance: 2);
        // The key is not released again in this test, so the hit on the second monster shows that
        // firing survives the way out of the mech.
        _session.World.Input.Press(Key.Space);
        _session.RunUntil(() => SkillYard.Lost(far) > 0, mostSeconds: 2);
        _session.RunUntil(() => !Registry.Hero.IsMech, mostSeconds: 60);
        far.RemoveFromMap();
        _session.Run(2);
        var near = Post(distance: 0.6f);
        _session.RunUntil(() => SkillYard.Lost(near) > 0, mostSeconds: 2);
    }

    [Fact]
    public void A_burn_does_not_hurt_in_a_pause_and_its_flame_ends_with_the_burn()
    {
        Player.ChanceToResistPoisonAndBurn = 0;
        Body.addBuff(
            new BuffObj(BuffKey.Burn, BuffObj.SecondsOfRecord, valueFromSource: 5000),
            alwaysLands: true
        );
        // The burn ends within the ten seconds played below, so thirty seconds would have put out
        // the flame if it burned on in the pause.
        _session.Back();
        Assert.Equal(0, SkillYard.LostBy(() => _session.Run(30)));
        Assert.True(Body.burnDeBuffEffect.Active);
        _session.Back();
        Assert.True(SkillYard.LostBy(() => _session.Run(10)) > 0);
        Assert.False(Body.burnDeBuffEffect.Active);
    }

    [Fact]
    public void A_hero_without_food_or_water_loses_a_hundredth_of_his_health_again_and_again()
    {
        Player.curFood = Player.curWater = 0;
        Registry.Hero.resetAnyVer();
        // The cast drops the fraction: with 1250 health a tick is 12.
        long tick = (long)(0.01f * Player.maxHp);
        Assert.Equal(4 * tick, SkillYard.LostBy(() => _session.Run(21))); // thirst at 8 and 16 s, hunger at 10 and 20
    }

    [Fact]
    public void Without_stamina_the_hero_wakes_up_in_the_shelter_and_can_walk()
    {
        Registry.Stamina = 0;
        Blow.FellsHero();
        _session.Run(12);
        // An open window would keep the walking key from the hero, so it is closed first.
        if (Registry.Hud.IsAsideForWindow)
            _session.Back();
        var woke = Registry.Hero.Position;
        _session.Press(Key.A, seconds: 0.3f);
        Assert.Equal((MapId.Shelter, Player.maxHp), (Player.getCurMapId(), Player.Health));
        Assert.True(Registry.Hero.Position.X < woke.X - 1);
    }

    private V_Monster Post(float distance)
    {
        var monster = _arena.Release("peopleA", new Vector2(distance, 0));
        // With this much health the monster outlives the blows, and its loss can be measured.
        monster.Stats.curHp = monster.Stats.maxHp = 2_000_000_000;
        _session.Run(0.1f);
        monster.disableAi();
        return monster;
    }
}
