namespace EmberWilds;

/// <summary>The cores that all fighting followers share. The player's own are loaded before, and have cleared the marks of what is fitted.</summary>
public partial class FollowerCoreListObj(string[] savedKeys) : CoreSlots(savedKeys, clearsFittedMarks: false)
{
    protected override string SaveKey => "cur_follower_core_list_key";

    /// <summary>Followers hand a share of what they gain on to the player, also while they rest.</summary>
    protected override void RefreshOwners() => Registry.Player.ComputeBonusesAndStats();
}
