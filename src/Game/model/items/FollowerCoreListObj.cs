namespace EmberWilds;

/// <summary>The cores that all fighting followers share. The player's own cores are loaded first, and that has cleared all marks of fitted cores.</summary>
public partial class FollowerCoreListObj(string[] savedKeys) : CoreSlots(savedKeys, clearsFittedMarks: false)
{
    protected override string SaveKey => "cur_follower_core_list_key";

    /// <summary>Followers give the player a share of their values, even while they rest.</summary>
    protected override void RefreshOwners() => Registry.Player.ComputeBonusesAndStats();
}
