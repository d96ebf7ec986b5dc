namespace EmberWilds;

/// <summary>Floating numbers and health bars.</summary>
public static partial class NumberUtil
{
    /// <summary><paramref name="isFollowFight"/>: 1 player, 2 and 22 followers, 3 another player.</summary>
    public static void showPlayerDamage(DamageObj damage, int isFollowFight) => NotBuilt.Yet();
}
