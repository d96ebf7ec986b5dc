namespace EmberWilds;

/// <summary>Row of a list: season pass reward track and quests.</summary>
public partial class UI_PassQuestTitle : Component;
