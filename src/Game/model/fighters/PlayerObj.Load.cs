namespace EmberWilds;

// Loading at login
public partial class PlayerObj
{
    public void init() => NotBuilt.Yet();
    public void readLocalData() => NotBuilt.Yet();
    public void initEquip(int curWpNum) => NotBuilt.Yet();
    public void initView() => NotBuilt.Yet();
}
