namespace EmberWilds;

// What signing in costs, in coins ("Silver") or gold, and what the guild and the member gain by it
public static partial class GuildConst
{
    /// <summary>What signing in with coins costs.</summary>
    public static readonly int dailyGuildSignSilver = 2000;

    /// <summary>The experience that the guild gains when a member signs in with coins.</summary>
    public static readonly int addExpSignSilver = 100;

    /// <summary>The guild points that a member gets for signing in with coins.</summary>
    public static readonly int addContributionSignSilver = 50;

    /// <summary>What signing in with gold costs.</summary>
    public static readonly int dailyGuildSignGold = 15;

    /// <summary>The experience that the guild gains when a member signs in with gold.</summary>
    public static readonly int addExpSignGold = 300;

    /// <summary>The guild points that a member gets for signing in with gold.</summary>
    public static readonly int addContributionSignGold = 150;
}
