namespace EmberWilds;

/// <summary>Level rewards and exchange of the season pass.</summary>
public partial class PassRewardListObj
{
    public void checkRefreshChangeCountSkipDay(bool isSkipDay) => NotBuilt.Yet();
}
