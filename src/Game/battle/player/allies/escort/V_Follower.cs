namespace EmberWilds;

/// <summary>Escort follower.</summary>
public partial class V_Follower : Component;
