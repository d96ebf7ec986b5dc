namespace EmberWilds;

/// <summary>Row of a list: guild salary.</summary>
public partial class UI_GuildSalaryItem : Component;
