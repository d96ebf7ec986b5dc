namespace EmberWilds;

/// <summary>
/// The cores that all fighting followers share. They are loaded after the player's own cores, whose marks must stay.
/// </summary>
public partial class FollowerCoreListObj(string[] savedKeys) : CoreSlots(savedKeys, clearsFittedMarks: false)
{
    protected override string SaveKey => "cur_follower_core_list_key";

    /// <summary>The player gets a share of the followers' values, even while they rest.</summary>
    protected override void RefreshOwners() => Registry.Player.ComputeBonusesAndStats();
}
