namespace EmberWilds;

// Ways to other maps
public partial class V_Gameing_UI_Root
{
    /// <summary>Lets go of all touches and stops the player.</summary>
    public void hideTen(bool isHideJoy) => NotBuilt.Yet();

    public void showTen() => NotBuilt.Yet();

    /// <summary><paramref name="type"/>: 2 the camp, any other the shelter.</summary>
    public void goToBaseCity(int type, bool isMust) => NotBuilt.Yet();

    public void goToMap(int go_map_id, Player_in_area_id area_Id) => NotBuilt.Yet();
}
