namespace EmberWilds;

/// <summary>Holiday event window.</summary>
public partial class V_Activity_Holiday_UI : Component
{
    public SceneObject? holiday_main;

    public void openEnterBtn() => NotBuilt.Yet();

    /// <summary>0: the paid rows have changed too.</summary>
    public void updatePanel(int index) => NotBuilt.Yet();

    public void closeEnterBtn() => NotBuilt.Yet();
}
