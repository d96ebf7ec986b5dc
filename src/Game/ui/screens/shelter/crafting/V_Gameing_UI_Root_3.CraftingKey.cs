/*
 * Opens and closes the workbench window and looks after the mark for new recipes. The buttons lead
 * to checkOpenMake, which lists all recipes and chooses the first. Closing drops the choice and
 * clears the mark, on screen and in the saved state.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject btnM;

    public ref SceneObject WorkbenchKey => ref btnM;

    public bool HasCraftingKey => WorkbenchKey.Parent!.Active;

    /// <summary>
    /// An invisible button that lets the workbench's key on the keyboard work while the bar is folded.
    /// </summary>
    public Button benchKey;

    /// <summary>
    /// The mask takes the OnlyWhenNoneIsOpen bit out of OpensWhileNoneIsOpen and keeps its other
    /// bits.
    /// </summary>
    private WindowDoor MakeDoor =>
        new(
            uiMakeObj,
            makeCloseBtnClick,
            Door.OpensWhileNoneIsOpen & ~Door.OnlyWhenNoneIsOpen,
            Sound: "ui_open_make"
        );

    public void openMakeNewIcon()
    {
        Registry.Hud.ShowNews(makePoint);
        SaveUtil.NoteUnseen(Unseen.Recipe, isThere: true);
    }

    public void closeMakeNewIcon()
    {
        makePoint.Active = false;
        SaveUtil.NoteUnseen(Unseen.Recipe, isThere: false);
    }

    public void makeOpenBtnClick(SceneObject? btn = null) => checkOpenMake();

    /// <summary>Does nothing when <paramref name="isKeyClicked"/> is false.</summary>
    public void checkOpenMake(bool isKeyClicked = true)
    {
        // Open stands last because it acts as well as answers: the window must not open when an
        // earlier check fails.
        if (!isKeyClicked || !SaveUtil.IsFacilityOpen(System_Name_All.make) || !MakeDoor.Open())
            return;
        makeTabClick(AllRecipes);
        MakeRows.First?.Choose();
    }

    public void makeCloseBtnClick(SceneObject? btn = null)
    {
        if (!MakeDoor.Close(btn))
            return;
        Registry.Hud.closeItemInfo();
        closeMakeNewIcon();
        RowList.ChooseNone(ref Registry.ChosenRecipe);
    }
}
