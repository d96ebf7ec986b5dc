namespace EmberWilds;

/// <summary>The list of all that there is to do today.</summary>
public partial class V_Func_Jump_UI : Component
{
    public void open_jump_List() => NotBuilt.Yet();
}
