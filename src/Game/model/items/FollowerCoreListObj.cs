namespace EmberWilds;

/// <summary>The cores that all fighting followers share.</summary>
public partial class FollowerCoreListObj(string[] keyArr) : CoreSlots(keyArr, isFirst: false)
{
    protected override string SaveKey => "cur_follower_core_list_key";

    protected override void RefreshOwners()
    {
        MyGameGolbal.curFollowerFightObj?.updateAllCur();
        MyGameGolbal.curFollowerFightObj_2?.updateAllCur();
    }
}
