namespace EmberWilds;

// Gained things and the pet button
public partial class V_Gameing_UI_Root_2
{
    public Button UI_PET_BTN;
    public SceneObject UI_PET_BTN_NEW_ICON;

    public void openPetNewIcon() => NotBuilt.Yet();
}
