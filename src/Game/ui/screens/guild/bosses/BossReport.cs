namespace EmberWilds;

/// <summary>What a player has done to a guild boss, until the server has said that it counts.</summary>
/// <param name="Boss">What the server calls it.</param>
/// <param name="GoldForLastBlow">A member's share in the beaten boss, as <see cref="HubMails.ShareOf"/> counts it: 2 to 4 pieces of gold, and what goes with them. Set for the last blow: who strikes it has his share with his reward, the others by mail; else 0. As it looked when he went in; the server's answer says how it was.</param>
/// <param name="Damage">In units of a boss's health: the blow of a player of level 25 is 1.</param>
public sealed record BossReport(string Boss, float Damage, int GoldForLastBlow)
{
    private const int FirstLevel = 25;
    private const float DamagePerLevel = 0.02286f;

    /// <summary>What one blow of a player of this level takes, in units of a boss's health.</summary>
    public static float DamageAt(int playerLevel) => (playerLevel - FirstLevel) * DamagePerLevel + 1;
}
