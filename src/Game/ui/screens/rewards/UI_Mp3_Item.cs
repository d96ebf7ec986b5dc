namespace EmberWilds;

/// <summary>Row of a list: music player window.</summary>
public partial class UI_Mp3_Item : Component;
