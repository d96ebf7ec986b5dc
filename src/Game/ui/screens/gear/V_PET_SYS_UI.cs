/*
 * Sends the pet centre's opening, making, breaking, growing and drawing requests straight to
 * NotBuilt.Yet, without touching the two public scene objects.
 */
namespace EmberWilds;

/// <summary>Pet centre.</summary>
public partial class V_PET_SYS_UI : Component
{
    public SceneObject Pet_grow_up_main,
        Pet_break_main;

    public void readyOpenPet() => NotBuilt.Yet();

    public void openPetMake() => NotBuilt.Yet();

    public void openBreakPet() => NotBuilt.Yet();

    public void openPetGrowUp(SceneObject? button) => NotBuilt.Yet();

    public void gacha_one_now() => NotBuilt.Yet();

    public void gacha_ten_now() => NotBuilt.Yet();
}
