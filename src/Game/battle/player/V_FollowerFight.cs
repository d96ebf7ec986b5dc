namespace EmberWilds;

/// <summary>Fighting followers.</summary>
public partial class V_FollowerFight : Component;
