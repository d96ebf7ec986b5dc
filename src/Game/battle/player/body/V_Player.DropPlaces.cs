/*
 * Keeps the list of drop zones that apply to the player and recomputes two floor flags in Registry
 * from the whole list after each change, so overlapping zones combine.
 */
namespace EmberWilds;

public partial class V_Player
{
    public List<DropControlInfo> dropControlInfoArr = [];

    public void addDropControlInfo(DropControlInfo info)
    {
        dropControlInfoArr.Add(info);
        updateCurDropInfo();
    }

    public void delDropControlInfo(DropControlInfo info)
    {
        dropControlInfoArr.Remove(info);
        updateCurDropInfo();
    }

    public void updateCurDropInfo()
    {
        // One zone without blood is enough to turn it off; an empty list leaves blood on and the
        // floor wide.
        Registry.ShowsBloodOnFloor = !dropControlInfoArr.Exists(info => info.is_no_drop_blood);
        Registry.IsFloorNarrow = dropControlInfoArr.Exists(info => info.is_drop_item_in_place);
    }
}
