/*
 * Checks the buffs that a player picks during a run: what addBuff changes at once, what it keeps
 * in Picked, and what genJiXianChooseBuff may offer next. Pick builds a buff from a bare record,
 * so the numbers in those tests are their own. The tests of the offers use the game's records
 * instead, and repeat the draw because it is random.
 */
namespace EmberWilds.Tests;

public sealed class RunBuffTests : FighterGame
{
    private MapBuffListObj Run => Player.RunBuffs;

    private static MapBuffObj Pick(int type, float value = 0, int most = 3) =>
        new(
            new GDEJiXianBuffRootData
            {
                type = type,
                rarity = Rarity.White,
                value_float = value,
                max_floor = most,
            }
        );

    [Fact]
    public void A_health_buff_acts_at_once_and_a_second_one_adds_to_it()
    {
        Player.Health = 400;
        // The maximum starts at 1000, so 0.5 adds 500 both to it and to the health: 400 becomes
        // 900.
        Run.addBuff(Pick(RunBuffKind.Health, value: 0.5f, most: 1));
        Assert.Equal((1500L, 900L), (Player.maxHp, Player.Health));
        Run.addBuff(Pick(RunBuffKind.Health, value: 0.5f, most: 1));
        // StackCount stays 1, but the second buff still adds its health
        Assert.Equal((2000L, 1), (Player.maxHp, Assert.Single(Run.Picked).StackCount));
        // Healing counts from the raised maximum: 1400 and a quarter of 2000 make 1900.
        Run.addBuff(Pick(RunBuffKind.Healing, value: 0.25f));
        Assert.Equal((1900L, 1), (Player.Health, Run.Picked.Count)); // healing acts once, and isn't kept
    }

    [Fact]
    public void Picked_buffs_change_the_shots_until_all_buffs_are_cleared()
    {
        Run.addBuff(Pick(RunBuffKind.ShotsAslant));
        Run.addBuff(Pick(RunBuffKind.ShotsAslant));
        Run.addBuff(Pick(RunBuffKind.Ricochets));
        Assert.Equal((2, true), (Run.arrow_more_slash, Run.wall_flip));
        Run.clearAllBuff();
        Assert.Equal((0, false, 0), (Run.arrow_more_slash, Run.wall_flip, Run.Picked.Count));
    }

    [Fact]
    public void Only_buffs_that_the_player_can_still_use_are_offered()
    {
        Player.curLevel = 40;
        var full = Run.allBuffList.First(r => r.type == RunBuffKind.ShotsAhead);
        // A buff at its max_floor is used up, and the rest of its group with it; group 0 means
        // that a buff belongs to none.
        Run.Picked.Add(new MapBuffObj(full) { StackCount = full.max_floor });
        Registry.IsInArchery = true; // in the archery no shot kills at once, and double fire is for testers alone
        for (int i = 0; i < 100; i++)
        {
            var offers = Run.genJiXianChooseBuff();
            Assert.Equal(3, offers.Distinct().Count());
            Assert.DoesNotContain(
                offers,
                o =>
                    o == full
                    || o.type is RunBuffKind.DoubleFire or RunBuffKind.ShotsThatKill
                    || (o.group > 0 && o.group == full.group)
            );
        }
    }

    [Fact]
    public void A_player_of_a_low_level_is_always_offered_ricochets()
    {
        Player.curLevel = 30;
        for (int i = 0; i < 20; i++)
            Assert.Contains(Run.genJiXianChooseBuff(), o => o.type == RunBuffKind.Ricochets);
    }
}
