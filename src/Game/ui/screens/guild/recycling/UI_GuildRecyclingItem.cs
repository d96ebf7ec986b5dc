namespace EmberWilds;

/// <summary>Row of a list: guild recycling.</summary>
public partial class UI_GuildRecyclingItem : Component;
