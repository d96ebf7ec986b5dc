namespace EmberWilds;

/// <summary>What a player has done to a guild boss. The report is kept until the server has said that it counts.</summary>
/// <param name="Boss">The boss's name on the server.</param>
/// <param name="GoldForLastBlow">Set for the last blow, else 0: how much gold a member's share in the beaten boss holds, as <see cref="HubMails.ShareOf"/> counts it. That is 2 to 4 pieces, and other things go with them. The player who strikes the last blow has his share with his reward, the others by mail. The number is that of when he went in; the server's answer says how it was.</param>
/// <param name="Damage">The damage in units of a boss's health: the blow of a player of level 25 is 1.</param>
public sealed record BossReport(string Boss, float Damage, int GoldForLastBlow)
{
    private const int FirstLevel = 25;
    private const float DamagePerLevel = 0.02286f;

    /// <summary>Returns what one blow of a player of this level takes, in units of a boss's health.</summary>
    public static float DamageAt(int playerLevel) => (playerLevel - FirstLevel) * DamagePerLevel + 1;
}
