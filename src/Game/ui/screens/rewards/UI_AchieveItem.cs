namespace EmberWilds;

/// <summary>Row of a list: achievement, honour and diary rows.</summary>
public partial class UI_AchieveItem : Component;
