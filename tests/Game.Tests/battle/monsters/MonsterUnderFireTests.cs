/*
 * Fires real weapons at monsters and compares the health or shield each one loses. Mark posts a
 * monster that can't dodge, FireOnce lets a single trigger pull go, and Lost reads the damage
 * afterwards. Each test takes its weapon and places its targets before firing, then plays on long
 * enough for the bullet or blast to land.
 */
using System.Numerics;

namespace EmberWilds.Tests;

public sealed class MonsterUnderFireTests : HeroYard
{
    private static long Lost(V_Monster monster) => monster.Stats.maxHp - monster.Stats.curHp;

    private V_Monster Mark(float x, float y = 0)
    {
        var monster = Post(new Vector2(x, y));
        // A rate far below zero keeps a chance dodge from deciding the result.
        monster.Stats.DodgeRate = -10;
        return monster;
    }

    private void FireOnce()
    {
        HoldFireKey();
        Assert.True(RunUntil(() => Bullets().Count > 0, mostSeconds: 1));
        // The key is let go as soon as a bullet exists, so an automatic weapon doesn't keep firing
        // through the rest of the test.
        HoldFireKey(isHeld: false);
    }

    [Fact]
    public void A_pistol_bullet_hurts_only_the_first_monster_in_its_way()
    {
        Take("usp1");
        var (first, second) = (Mark(x: 1.6f), Mark(x: 2.4f));

        FireOnce();
        Play(0.3f);

        Assert.Equal((true, true, 0), (Lost(first) > 0, first.IsStaggering, Lost(second)));
        Assert.True(Player.Rage > 0);
    }

    [Fact]
    public void A_revolvers_blast_hurts_the_neighbour_but_not_the_monster_that_the_bullet_hit()
    {
        Assert.Equal(WeaponFamily.Revolver, Take("usp2").Record.sub_type);
        var (hit, neighbour) = (Mark(x: 2), Mark(x: 2.1f, y: 0.15f));
        // With its hurt box off, the neighbour can't be struck by the bullet itself; the box comes
        // back before the blast, so its loss must come from the blast.
        neighbour.hurtBox.Enabled = false;

        FireOnce();
        Assert.True(RunUntil(() => Lost(hit) > 0, mostSeconds: 1));
        long byBullet = Lost(hit);
        neighbour.hurtBox.Enabled = true;
        Play(0.5f);

        Assert.Equal((byBullet, true), (Lost(hit), Lost(neighbour) > 0));
    }

    [Theory]
    [InlineData("ak1", 2, false)]
    [InlineData("near1", 0.8f, true)]
    public void Only_blows_weaken_a_monsters_shield(string weapon, float distance, bool wears)
    {
        const long shield = 1_000_000;
        Take(weapon);
        var monster = Mark(distance);
        (monster.IsShieldUp, monster.Stats.ShieldLeft, monster.Stats.FullShield) = (true, shield, shield);

        HoldFireKey();
        Play(1.5f);

        Assert.Equal((wears, 0), (monster.Stats.ShieldLeft < shield, Lost(monster)));
    }

    [Theory]
    [InlineData(V_Monster.AnyBigBoss, true, 0, 0.1, 0.1)]
    [InlineData(V_Monster.AnyBigBoss, true, 0.5f, 0.15, 0.15)]
    [InlineData(V_Monster.AnyBigBoss, false, 0, 4, 8)]
    [InlineData(V_Monster.AnyLittleBoss, true, 0, 4, 8)]
    public void Of_each_salvo_of_the_mech_only_a_part_of_one_bullet_hurts_the_boss_of_a_chapter(
        string bossKey,
        bool isInChapter,
        float moreBullets,
        double least,
        double most
    )
    {
        Take("ak1");
        var monster = Mark(x: 2.6f); // his fists don't reach so far
        monster.BossKey = bossKey;
        Registry.IsInChapter = isInChapter;
        (Player.curCrticalRate, Player.Mech.BulletDamageBonus, Player.Mech.MoreBullets) = (
            -10,
            0,
            moreBullets
        );
        Hero.EnterMech();

        FireOnce();
        Play(0.8f);

        // The loss is measured in hero attacks, with a fifth of slack on both sides: 0.1 allows
        // 0.08 to 0.12.
        Assert.InRange(Lost(monster) / (double)Player.Attack, least * 0.8, most * 1.2);
    }
}
