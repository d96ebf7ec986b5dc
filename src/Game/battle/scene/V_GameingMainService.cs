namespace EmberWilds;

/// <summary>Battle scene root.</summary>
public partial class V_GameingMainService : Component
{
    /// <summary>Shows the hub's top buttons.</summary>
    public void updateTopBtnFor999(int mapId) => NotBuilt.Yet();
}
