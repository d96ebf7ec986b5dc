namespace EmberWilds;

/// <summary>
/// What a player has done to a guild boss. The report is kept until the server has said that it counts.
/// </summary>
/// <param name="Boss">The boss's name on the server.</param>
/// <param name="GoldForLastBlow">The gold in each member's share of the beaten boss, as
/// <see cref="HubMails.ShareOf"/> counts it: 2 to 4 pieces, beside other things. 0 when the player hasn't
/// struck the last blow. The player who strikes it gets his share with his reward, and the other members get theirs by mail. This number was known when the player entered the fight; the server's answer gives the final one.</param>
/// <param name="Damage">The damage in points of the boss's health: one blow by a player of level 25 takes 1 point.</param>
public sealed record BossReport(string Boss, float Damage, int GoldForLastBlow)
{
    private const int FirstLevel = 25;
    private const float DamagePerLevel = 0.02286f;

    /// <summary>Returns how many points of a boss's health one blow by a player of this level takes.</summary>
    public static float DamageAt(int playerLevel) => (playerLevel - FirstLevel) * DamagePerLevel + 1;
}
