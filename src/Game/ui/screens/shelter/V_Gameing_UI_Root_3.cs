namespace EmberWilds;

/// <summary>Third UI root.</summary>
public partial class V_Gameing_UI_Root_3 : Component
{
    public void initCampAbout() => NotBuilt.Yet();

    public void openBaseCityAbout() => NotBuilt.Yet();
}
