namespace EmberWilds;

// What the places in which he stands ask of drops
public partial class V_Player
{
    /// <summary>What the places in which he stands say about drops.</summary>
    public List<DropControlInfo> dropControlInfoArr = [];

    /// <summary>He has come into a place that asks something of drops.</summary>
    public void addDropControlInfo(DropControlInfo info)
    {
        dropControlInfoArr.Add(info);
        updateCurDropInfo();
    }

    /// <summary>He has left that place.</summary>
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
