namespace EmberWilds;

/// <summary>Version-update activity window.</summary>
public partial class V_Activity_Update_UI : Component
{
    public void closeEnterBtn() => NotBuilt.Yet();

    public void openEnterBtn() => NotBuilt.Yet();
}
