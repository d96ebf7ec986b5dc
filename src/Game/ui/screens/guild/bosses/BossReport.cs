namespace EmberWilds;

/// <summary>What a player has done to a guild boss, until the server has said that it counts.</summary>
/// <param name="Boss">What the server calls it.</param>
public sealed record BossReport(string Boss, float Damage, bool IsLastBlow);
