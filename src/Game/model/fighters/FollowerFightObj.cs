namespace EmberWilds;

/// <summary>Fighting follower record.</summary>
public partial class FollowerFightObj;
