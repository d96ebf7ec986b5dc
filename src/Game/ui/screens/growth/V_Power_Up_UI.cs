namespace EmberWilds;

/// <summary>The list of the ways to grow stronger.</summary>
public partial class V_Power_Up_UI : Component
{
    public void open_pwoer_up_List() => NotBuilt.Yet();
}
