namespace EmberWilds;

/// <summary>The player's day at the guild's ore vein.</summary>
public partial class GuildMineData
{
    public int getRewardCount,
        commitMineralCount,
        commitBuffCount,
        commitDebuffCount;

    /// <summary>The guild's ore of the day, and its place by that; below 1 = none.</summary>
    public int mineral,
        rank;
}
