namespace EmberWilds;

/// <summary>What the guild asks for: a group of one thing, and what the guild and the giver gain by it.</summary>
public sealed record GuildDonateItem(string key, int count, int exp, int contribution);
