namespace EmberWilds;

/// <summary>A boss that the guild has found.</summary>
public partial class GuildOperateBoss
{
    public string bossCacheId = "";
    public float bossHP;
}
