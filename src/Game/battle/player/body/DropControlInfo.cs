namespace EmberWilds;

/// <summary>What a place asks of drops while the player stands in it: on a train or a lift nothing may fly far.</summary>
public sealed class DropControlInfo(bool is_no_drop_blood, bool is_drop_item_in_place)
{
    public bool is_no_drop_blood = is_no_drop_blood;
    public bool is_drop_item_in_place = is_drop_item_in_place;
}
