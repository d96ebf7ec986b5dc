namespace EmberWilds;

/// <summary>Chooses a buff of the guilds' ore vein.</summary>
public partial class V_Guild_Buff_UI : Component
{
    public void openBuffChoose(BuffType type) => NotBuilt.Yet();
}
