namespace EmberWilds;

/// <summary>Something that the guild asks for, and what the guild and the giver gain by it.</summary>
public sealed record GuildDonateItem(string key, int count, int exp, int contribution);
