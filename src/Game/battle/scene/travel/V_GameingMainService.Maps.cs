using Engine;

namespace EmberWilds;

// From one map to the next
public partial class V_GameingMainService
{
    /// <summary>The one way to change maps.</summary>
    public void loadMainMap(int goMapId_) => NotBuilt.Yet();

    /// <summary>Shows the hub's top buttons.</summary>
    public void updateTopBtnFor999(int mapId) => NotBuilt.Yet();
}
