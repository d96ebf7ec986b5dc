namespace EmberWilds;

/// <summary>Rooms and building groups.</summary>
public partial class GroupBuildReset : Component;
