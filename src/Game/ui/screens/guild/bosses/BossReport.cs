namespace EmberWilds;

/// <summary>
/// What a player has done to a guild boss. The report is kept until the server has said that it counts.
/// </summary>
/// <param name="Boss">The boss's id on the server.</param>
/// <param name="GoldForLastBlow">
/// The extra gold for the player if he has struck the last blow, as <see cref="HubMails.ShareOf"/> counts it;
/// otherwise 0. The game guesses this from the health that the boss had before the fight. The guess is only used when
/// the server's answer was lost.
/// </param>
/// <param name="Damage">The damage in points of the boss's health: one blow by a player of level 25 takes 1 point.</param>
public sealed record BossReport(string Boss, float Damage, int GoldForLastBlow)
{
    private const int FirstLevel = 25;
    private const float DamagePerLevel = 0.02286f;

    /// <summary>Returns how many points of a boss's health one blow by a player of this level takes.</summary>
    public static float DamageAt(int playerLevel) => (playerLevel - FirstLevel) * DamagePerLevel + 1;
}
