namespace EmberWilds;

/// <summary>Level rewards and exchange of the season pass.</summary>
public partial class PassRewardListObj
{
    public List<PassRewardObj> passRewardList = [];
    public List<PassChangeItemObj> passChangeItemList = [];

    public void refreshRewardAndChangeList(bool isMust) => NotBuilt.Yet();
    public void checkRefreshChangeCountSkipDay(bool isSkipDay) => NotBuilt.Yet();
}
