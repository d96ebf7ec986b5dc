/*
 * Walks through several survival islands in rising order, dresses the hero in gear of the level
 * given for each, and checks that a fight with a boss there is neither too short nor hopeless.
 * Both sides are measured in blows, worked out from health, attack and defence, so nothing is
 * really fought.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class SurvivalStrengthTests
{
    private static readonly string[] Clothes = ["clothes", "pants", "hat", "shose", "armor"];

    [Fact]
    public void Each_island_can_be_won_with_the_gear_from_the_islands_before_it()
    {
        using var session = new Session(Account.Mid);
        var player = session.Player;
        Registry.IsInSurvival = true;
        (int Island, int Level, int Gear)[] islands =
        [
            (3, 45, 40),
            (5, 85, 80),
            (7, 125, 120),
            (9, 165, 160),
            (10, 175, 200),
        ];
        foreach (var (island, level, gear) in islands)
        {
            player.SurvivalWeapons.changeOneWeapon(Find("near1", gear));
            // Pieces from the previous island still fill the slots, so each call must be allowed
            // to replace them.
            foreach (string cloth in Clothes)
                player.SurvivalGear.changeOneEquip(Find(cloth, gear), onlyIntoEmptySlot: false);
            Registry.SurvivalIsland = island;
            var foe = new MonsterObj($"lv_{level}", MonsterType.LittleBoss, bossKey: "null", dropKey: "null");
            // A defence above the enemy's attack makes the quotient negative, so gear that is too
            // strong fails here too.
            Assert.InRange(player.maxHp / (foe.curAtk - player.Defence), 8, 30); // the number of blows until the hero dies
            Assert.InRange(foe.maxHp / player.Attack, 10, 60); // the number of blows until the enemy dies
        }
        Registry.IsInSurvival = false;

        CollectObj Find(string sort, int gear)
        {
            var item = new CollectObj($"{sort}_{gear}_{Rarity.Gold}", 1);
            player.SurvivalBag.addItem(item, isSaveNow: false);
            return item;
        }
    }
}
