namespace EmberWilds;

/// <summary>What the game knows of the player's guild.</summary>
public partial class GuildData
{
    /// <summary>Null until the guild is known.</summary>
    public List<GuildRecyclingData>? recyclingListToday;

    /// <summary>The day's ore-vein counts.</summary>
    public int chapter,
        chapterProgress;

    public GuildMineData guildMineData = new();

    public void addContribution(int val) => NotBuilt.Yet();
}
