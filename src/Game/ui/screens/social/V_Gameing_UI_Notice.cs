namespace EmberWilds;

/// <summary>Broadcast notice ticker.</summary>
public partial class V_Gameing_UI_Notice : Component
{
    /// <summary>The next one shown.</summary>
    public void AddLocalOneNotice(VornNotice notice) => NotBuilt.Yet();
}
