namespace EmberWilds;

// What signing in costs, in coins ("Silver") or gold, and what the guild and the member gain by it
public static partial class GuildConst
{
    public static readonly int dailyGuildSignSilver = 2000,
        addExpSignSilver = 100,
        addContributionSignSilver = 50,
        dailyGuildSignGold = 15,
        addExpSignGold = 300,
        addContributionSignGold = 150;
}
