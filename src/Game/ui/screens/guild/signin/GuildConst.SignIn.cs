namespace EmberWilds;

// What signing in costs, in coins ("Silver") or gold, and what the guild and the member gain by it
public static partial class GuildConst
{
    public static readonly int dailyGuildSignSilver = 2000;
    public static readonly int addExpSignSilver = 100;
    public static readonly int addContributionSignSilver = 50;
    public static readonly int dailyGuildSignGold = 15;
    public static readonly int addExpSignGold = 300;
    public static readonly int addContributionSignGold = 150;
}
