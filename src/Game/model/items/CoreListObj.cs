/*
 * Binds the slot logic of CoreSlots to its save key and the player's stat refresh.
 */
namespace EmberWilds;

public partial class CoreListObj(string[] savedKeys) : CoreSlots(savedKeys, clearsFittedMarks: true)
{
    protected override string SaveKey => "cur_core_list_key";

    protected override void RefreshOwners() => Registry.Player.ComputeBonusesAndStats();
}
