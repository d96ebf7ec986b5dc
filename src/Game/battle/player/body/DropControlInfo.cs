namespace EmberWilds;

/// <summary>The rules for blood and loot that fall while the player stands in a certain place.</summary>
public sealed class DropControlInfo(bool is_no_drop_blood, bool is_drop_item_in_place)
{
    /// <summary>Whether the place asks for no blood on its floor.</summary>
    public bool is_no_drop_blood = is_no_drop_blood;

    /// <summary>Whether a monster's loot falls right at its feet.</summary>
    public bool is_drop_item_in_place = is_drop_item_in_place;
}
