namespace EmberWilds;

/// <summary>The rules for blood and loot that fall while the player stands in a certain place.</summary>
public sealed class DropControlInfo(bool is_no_drop_blood, bool is_drop_item_in_place)
{
    public bool is_no_drop_blood = is_no_drop_blood;
    public bool is_drop_item_in_place = is_drop_item_in_place;
}
