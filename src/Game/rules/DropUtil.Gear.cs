/*
 * Chooses gear in three steps: a level near the player's, a family of items that exists at that
 * level, and a key built from both with the rarity. PlayerLevel comes first because it can lower
 * the rarity as well as the level. For most levels the last digit selects the families, so level
 * and family must be chosen together; Piece then picks one family and builds the key. The weapon,
 * equipment and special-weapon methods differ mainly in their level windows and family tables.
 */
namespace EmberWilds;

/// <summary>Decides which piece of gear drops, what a box holds, and what a merge of accessories or cores makes.</summary>
public static partial class DropUtil
{
    private const string BeginnersGuns = "usp1|ak1",
        BeginnersWeapons = "near1|" + BeginnersGuns;

    private const int FirstSpecialLevel = 10;

    /// <summary>
    /// Two markers in the tables by digit: NoSlot means that no equipment has this last digit, and
    /// EverySlot stands for the whole equipment list.
    /// </summary>
    private const string NoSlot = Noted.Null,
        EverySlot = "all";

    public static string dropOneEquip(int rarity, bool suitsDifficulty = false)
    {
        int level = PlayerLevel(ref rarity, suitsDifficulty, Consts.LastChapter);
        if (level >= Consts.TopLevel)
            return Piece(Consts.allEqKey, level, rarity);
        // Low levels use fixed lists, so a level 6 player can get a piece of level 5, 7 or 8. An
        // empty list means the window below is used.
        List<int> levels = level switch
        {
            < 5 => [1, 2, 3],
            < 10 => [5, 7, 8],
            _ => [],
        };
        if (levels.Count == 0)
        {
            // Level 23 offers 21 to 25, without the levels whose last digit has no equipment.
            for (int near = level - 2; near <= level + 2; near++)
                addEqToDropResult(levels, near);
        }
        level = World.Current.Chance.Pick(levels);
        return Piece(Consts.EquipmentByDigit[level % 10], level, rarity);
    }

    public static string dropOneWeapon(int rarity, bool suitsDifficulty)
    {
        // Passed by reference: when the level is capped, the rarity used below may have dropped
        // too.
        int level = PlayerLevel(
            ref rarity,
            suitsDifficulty,
            Util.ChaptersOn(Registry.Player.getCurDifficult())
        );
        // Levels below 12 have fixed results, so the window further down never starts below 10.
        switch (level)
        {
            case < 4:
                return Piece(BeginnersWeapons, level: 1, rarity);
            case < 10:
                return Piece(BeginnersGuns, level: 5, rarity);
            case < 12:
                return Piece(Consts.allWpKey, level: 10, rarity);
            case >= Consts.TopLevel:
                return Piece(Consts.allWpKey, level, rarity);
        }
        level = World.Current.Chance.Pick(LevelsAround(level, levelsAbove: 2));
        return Piece(Consts.WeaponsByDigit[level % 10], level, rarity);
    }

    /// <summary>
    /// Rolls 51 to 99 give a weapon, which is 49 of 100 values; the other 51 give equipment.
    /// </summary>
    public static string dropOneEqAllWp(int rarity, bool suitsDifficulty = false) =>
        Util.rndInt(0, 100) > 50
            ? dropOneWeapon(rarity, suitsDifficulty)
            : dropOneEquip(rarity, suitsDifficulty);

    public static string DropGear(int rarity, bool suitsDifficulty = false) =>
        dropOneEqAllWp(rarity, suitsDifficulty);

    public static string dropOneWeaponGuangJian(int rarity) => DropSpecial(Consts.LightSwordsByDigit, rarity);

    public static string dropOneWeaponRRR(int rarity) => DropSpecial(Consts.SpecialWeaponsByDigit, rarity);

    public static string DropSpecialWeapon(int rarity) => dropOneWeaponRRR(rarity);

    private static string DropSpecial(Dictionary<int, string> families, int rarity)
    {
        // The test for l > 0 must come first: a level 1 player's window starts at -1, and -1 % 10
        // is -1, which is no last digit to look up.
        var levels = LevelsAround(Registry.Player.curLevel, levelsAbove: 4)
            .FindAll(l => l > 0 && families[l % 10] != Noted.None);
        int level = World.Current.Chance.Pick(levels);
        // The family comes from the drawn level, but the piece is never below level 10: a draw of
        // 13 stays 13, while a draw of 3 gives the family of digit 3 at level 10.
        return Piece(families[level % 10], Math.Max(FirstSpecialLevel, level), rarity);
    }

    /// <summary>Returns the level for gear that drops: usually the player's own.</summary>
    private static int PlayerLevel(ref int rarity, bool suitsDifficulty, int lastChapter)
    {
        var player = Registry.Player;
        if (!suitsDifficulty || player.getCurMapId() > lastChapter)
            return player.curLevel;
        // A missing list or an entry outside it gives 0, which means no cap.
        int cap = Registry.HighestGearLevels?.ElementAtOrDefault(player.getCurDifficult() - 1) ?? 0;
        if (cap <= 0 || cap >= player.curLevel)
            return player.curLevel;
        // Gear held below the player's level can't stay better than gold. With a cap of 30, a
        // level 45 player's orange drop becomes purple at level 30, while a gold one stays gold.
        if (rarity > Rarity.Gold)
            rarity = Rarity.Purple;
        return cap;
    }

    /// <summary>
    /// Can return zero or negative levels for a low player level, so callers must rule them out.
    /// </summary>
    private static List<int> LevelsAround(int level, int levelsAbove)
    {
        var levels = new List<int>();
        for (int near = level - 2; near <= level + levelsAbove; near++)
            addToDropResult(levels, near);
        return levels;
    }

    /// <summary>
    /// Levels above the top are lowered, not dropped, so near the top the list holds the top level
    /// more than once and a pick favours it.
    /// </summary>
    public static void addToDropResult(List<int> resultList, int level) =>
        resultList.Add(Math.Min(level, Consts.TopLevel));

    public static void addEqToDropResult(List<int> resultList, int level)
    {
        level = Math.Min(level, Consts.TopLevel);
        if (Consts.EquipmentByDigit[level % 10] != NoSlot)
            resultList.Add(level);
    }

    private static string Piece(string families, int level, int rarity) =>
        GradedKey.OfLevel(
            World.Current.Chance.Pick((families == EverySlot ? Consts.allEqKey : families).Split('|')),
            level,
            rarity
        );
}
