namespace EmberWilds;

/// <summary>The player's cores.</summary>
public partial class CoreListObj(string[] keyArr) : CoreSlots(keyArr, clearsFittedMarks: true)
{
    protected override string SaveKey => "cur_core_list_key";

    protected override void RefreshOwners() => Registry.Player!.ComputeBonusesAndStats();
}
