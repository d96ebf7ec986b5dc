namespace EmberWilds;

/// <summary>Row of a list: archery challenge.</summary>
public partial class UI_SpeedChater : Component;
