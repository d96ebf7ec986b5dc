namespace EmberWilds;

/// <summary>Row of a list: follower talents.</summary>
public partial class UI_FollowerTalentItem : Component;
