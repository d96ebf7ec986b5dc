namespace EmberWilds;

// What the places in which the player stands ask of drops
public partial class V_Player
{
    /// <summary>The wishes about drops of all places in which the player stands.</summary>
    public List<DropControlInfo> dropControlInfoArr = [];

    /// <summary>Adds the wishes about drops of a place that the player has entered.</summary>
    public void addDropControlInfo(DropControlInfo info)
    {
        dropControlInfoArr.Add(info);
        updateCurDropInfo();
    }

    /// <summary>Removes the wishes about drops of a place that the player has left.</summary>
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
