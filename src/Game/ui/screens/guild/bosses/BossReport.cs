namespace EmberWilds;

/// <summary>
/// What a player has done to a guild boss. The report is kept until the server has said that it counts.
/// </summary>
/// <param name="Boss">The boss's id on the server.</param>
/// <param name="GoldForLastBlow">The player's extra gold if he has struck the last blow, otherwise 0.</param>
/// <param name="Damage">The damage in points of the boss's health.</param>
public sealed record BossReport(string Boss, float Damage, int GoldForLastBlow)
{
    private const int FirstLevel = 25;
    private const float DamagePerLevel = 0.02286f;

    public static float DamageAt(int playerLevel) => (playerLevel - FirstLevel) * DamagePerLevel + 1;
}
