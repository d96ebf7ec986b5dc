/*
 * Passes each JoyMoveing call to NotBuilt.Yet, whatever x and y are.
 */
namespace EmberWilds;

public partial class playerDriveCar
{
    public void JoyMoveing(float x, float y) => NotBuilt.Yet();
}
