namespace EmberWilds;

/// <summary>
/// The cores that all fighting followers share. Loading the player's own cores has already cleared the marks of all
/// fitted cores.
/// </summary>
public partial class FollowerCoreListObj(string[] savedKeys) : CoreSlots(savedKeys, clearsFittedMarks: false)
{
    protected override string SaveKey => "cur_follower_core_list_key";

    /// <summary>The player gets a share of the followers' values, even while they rest.</summary>
    protected override void RefreshOwners() => Registry.Player.ComputeBonusesAndStats();
}
