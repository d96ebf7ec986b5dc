namespace EmberWilds;

/// <summary>A friend's row.</summary>
public partial class UI_FriendItem : Component
{
    /// <summary>The friend's user id.</summary>
    public string player_id = "";
}
