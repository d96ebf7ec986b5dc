namespace EmberWilds;

// Pets and store room get ready
public partial class V_Gameing_UI_Root_2
{
    public void initPet() => NotBuilt.Yet();

    public int openPetListType;

    public void petCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();

    private void WirePetButton() => NotBuilt.Yet();
}
