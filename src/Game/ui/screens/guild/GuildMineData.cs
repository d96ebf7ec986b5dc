namespace EmberWilds;

/// <summary>The player's day at the guild's ore vein.</summary>
public partial class GuildMineData
{
    public int getRewardCount,
        commitMineralCount,
        commitBuffCount,
        commitDebuffCount;
}
