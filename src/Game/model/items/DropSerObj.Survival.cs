/*
 * Decides what falls on a survival island, where the constructor comes here instead of rolling the
 * drop table. From island 1 on, an elite or a sweep leaves one piece of gear, and anything else
 * has a one in ten chance of ammunition or fuel. The island number selects the level band in the
 * key of the gear.
 */
namespace EmberWilds;

public partial class DropSerObj
{
    private static readonly string[] LevelBands = ["_40_", "_80_", "_120_", "_160_"];

    private void DropInSurvival(string key)
    {
        bool isSweep = key == "rush_live_chapter";
        if (isSweep)
            IsElite = true;
        int island = isSweep ? difficult : Registry.SurvivalIsland; // for a sweep the difficulty is the island
        if (IsElite)
            DropSurvivalGear(island);
        else if (island >= 1 && Util.rndFloat(0, 1) < 0.1f)
            DropRounds();
    }

    private void DropRounds()
    {
        var (rounds, count) = Util.rndInt(0, 4) switch
        {
            0 => (ItemKey.HandgunBullets, 10),
            1 => (ItemKey.RifleBullets, 10),
            2 => (ItemKey.Arrows, 5),
            _ => (ItemKey.Fuel, 3),
        };
        AddLast(rounds, count);
    }

    /// <summary>Drops a piece of gear on a survival island.</summary>
    private void DropSurvivalGear(int island)
    {
        if (island < 1)
            return;
        // Two islands share a band: 3 and 4 both give index 1, "_80_", the odd one with a weapon
        // and the even one with equipment. Past island 8 chance decides between the two, and
        // "_200_" is used because the index would leave the array.
        bool isPastLast = island > 2 * LevelBands.Length;
        bool isWeapon = isPastLast ? Util.rndInt(0, 100) < 50 : island % 2 == 1;
        string name = isWeapon ? SurvivalWeapon() : SurvivalEquipment();
        string band = isPastLast ? "_200_" : LevelBands[(island - 1) / 2];
        AddLast(name + band + SurvivalRarity(isPastLast), 1);
    }

    private static string SurvivalWeapon() =>
        Util.rndInt(1, 4) switch
        {
            1 => "usp" + Util.rndInt(1, 4),
            2 => "ak" + Util.rndInt(1, 8),
            _ => "near" + Util.rndInt(1, 8),
        };

    private static string SurvivalEquipment() =>
        Util.rndInt(1, 6) switch
        {
            1 => "clothes",
            2 => "shose",
            3 => "pants",
            4 => "hat",
            _ => "armor",
        };

    private static int SurvivalRarity(bool isPastLast)
    {
        // The roll runs from 0 to 99. Past island 8 that makes 41 % gold, 30 % orange and 29 %
        // red; before, 41 % purple, 30 % gold, 20 % orange and 9 % red.
        int roll = Util.rndInt(0, 100);
        if (isPastLast)
            return roll < 41 ? Rarity.Gold
                : roll > 70 ? Rarity.Red
                : Rarity.Orange;
        return roll < 41 ? Rarity.Purple
            : roll < 71 ? Rarity.Gold
            : roll > 90 ? Rarity.Red
            : Rarity.Orange;
    }
}
