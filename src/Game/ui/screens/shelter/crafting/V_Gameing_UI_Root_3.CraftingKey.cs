namespace EmberWilds;

// The way to the workbench: its button in the bar that folds out, which is marked while there are new recipes
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The workbench's button in the bar that folds out, which is shown and hidden with its parent.</summary>
    public SceneObject btnM;

    /// <inheritdoc cref="btnM"/>
    public ref SceneObject WorkbenchKey => ref btnM;

    /// <summary>Whether the player can open the workbench.</summary>
    public bool HasCraftingKey => WorkbenchKey.Parent!.Active;

    /// <summary>
    /// An invisible button. It lets the workbench's key on the keyboard work while the bar is folded. Where there is
    /// no bar, it does nothing.
    /// </summary>
    public Button benchKey;

    private WindowDoor MakeDoor =>
        new(
            uiMakeObj,
            makeCloseBtnClick,
            Door.OpensWhileNoneIsOpen & ~Door.OnlyWhenNoneIsOpen,
            Sound: "ui_open_make"
        );

    /// <summary>Marks the workbench's button, since there is a new recipe.</summary>
    public void openMakeNewIcon()
    {
        makePoint.Active = true;
        SaveUtil.NoteUnseen(Unseen.Recipe, isThere: true);
        if (HasCraftingKey)
            Registry.Hud.MarkMenuBarWhileFolded();
    }

    public void closeMakeNewIcon()
    {
        makePoint.Active = false;
        SaveUtil.NoteUnseen(Unseen.Recipe, isThere: false);
    }

    public void makeOpenBtnClick(SceneObject? btn = null) => checkOpenMake();

    /// <summary>
    /// Opens the workbench, if the player has one. Does nothing when <paramref name="isKeyClicked"/> is false.
    /// </summary>
    public void checkOpenMake(bool isKeyClicked = true)
    {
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
