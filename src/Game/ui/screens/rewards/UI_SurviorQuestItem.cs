namespace EmberWilds;

/// <summary>Row of a list: special-quest, survivor-dispatch and reward-display rows.</summary>
public partial class UI_SurviorQuestItem : Component;
