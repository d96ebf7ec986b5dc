namespace EmberWilds;

/// <summary>Window of the blessing draws.</summary>
public partial class V_Activity_Blessing_UI : Component
{
    public void openEnterBtn() => NotBuilt.Yet();

    public void closeEnterBtn() => NotBuilt.Yet();
}
