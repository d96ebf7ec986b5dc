namespace EmberWilds;

/// <summary>Row of a list: server list and login news.</summary>
public partial class UI_ServerLeftItem : Component;
