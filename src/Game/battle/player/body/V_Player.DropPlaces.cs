namespace EmberWilds;

// How loot and blood fall in the places where the player stands
public partial class V_Player
{
    /// <summary>The rules for drops of all places in which the player stands.</summary>
    public List<DropControlInfo> dropControlInfoArr = [];

    /// <summary>Adds the rules for drops of a place that the player has entered.</summary>
    public void addDropControlInfo(DropControlInfo info)
    {
        dropControlInfoArr.Add(info);
        updateCurDropInfo();
    }

    /// <summary>Removes the rules for drops of a place that the player has left.</summary>
    public void delDropControlInfo(DropControlInfo info)
    {
        dropControlInfoArr.Remove(info);
        updateCurDropInfo();
    }

    public void updateCurDropInfo()
    {
        Registry.ShowsBloodOnFloor = !dropControlInfoArr.Exists(info => info.is_no_drop_blood);
        Registry.IsFloorNarrow = dropControlInfoArr.Exists(info => info.is_drop_item_in_place);
    }
}
