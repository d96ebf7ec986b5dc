namespace EmberWilds;

/// <summary>Row of a list: daily quest window.</summary>
public partial class UI_QuestItem : Component;
