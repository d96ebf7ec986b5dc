namespace EmberWilds;

/// <summary>Row of a list: guild skills.</summary>
public partial class UI_GuildSkillItem : Component;
