namespace EmberWilds;

/// <summary>The rules of the player's sheet: the values that it shows, and when it marks a piece as outgrown.</summary>
public static class SheetRules
{
    /// <summary>The slots for tools, kits and wings appear this many levels before the first of their kind opens.</summary>
    public const int LevelsSeenAhead = 2;

    private const int LastLevelThatOutgrows = 79,
        LevelsUntilOutgrown = 10;

    /// <summary>The trial sword is the torch sword of this level.</summary>
    public const int TrialSwordLevel = 5;

    private const int TrialSwordOutgrownAt = 10;

    /// <summary>Whether the player should look for a better piece.</summary>
    /// <param name="weaponSubType">A <see cref="WeaponFamily"/>; 0 for equipment.</param>
    public static bool IsOutgrown(int playerLevel, int pieceLevel, int weaponSubType = 0)
    {
        bool isTrialSword = weaponSubType == WeaponFamily.TorchLightSword && pieceLevel == TrialSwordLevel;
        int outgrownAt = isTrialSword ? TrialSwordOutgrownAt : pieceLevel + LevelsUntilOutgrown;
        return playerLevel >= outgrownAt && playerLevel <= LastLevelThatOutgrows;
    }

    /// <summary>Returns the titles and values in the order of the sheet's labels.</summary>
    public static (string Title, string Value)[] Values(PlayerObj player) =>
        [
            ("战力:", $"{player.PowerRating}"),
            ("防御:", $"{player.Defence}"),
            ("闪避:", Rate(player.DodgeRate)),
            ("命中:", "+" + Rate(player.HitRate)),
            ("攻击:", $"{player.Attack}"),
            ("生命:", $"{player.maxHp}"),
            ("暴击率:", Rate(player.curCrticalRate)),
            ("暴击伤害:", Rate(player.curCrticalDamageRate)),
        ];

    public static string Rate(float share) => ClacUtil.PercentOf(share);

    public static string Step(BreakRecord? record) => record is { curLevel: > 0 } ? $"+{record.curLevel}" : "";
}
