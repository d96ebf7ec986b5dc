/*
 * Opening the machine's window leads straight to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>Parts-making machine.</summary>
public partial class V_M12_Build : Component
{
    public void open_m12_build() => NotBuilt.Yet();
}
