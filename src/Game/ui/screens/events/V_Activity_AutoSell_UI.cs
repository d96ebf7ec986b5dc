namespace EmberWilds;

/// <summary>Vending-machine window.</summary>
public partial class V_Activity_AutoSell_UI : Component
{
    public SceneObject? autoSell_main;

    public void openEnterBtn() => NotBuilt.Yet();

    /// <summary>0: the paid rows have changed too.</summary>
    public void updatePanel(int index) => NotBuilt.Yet();

    public void closeEnterBtn() => NotBuilt.Yet();
}
