namespace EmberWilds;

// The bench, at which the player makes things himself
public partial class V_Gameing_UI_Root_3
{
    private const float MakeBarSeconds = 0.3f;
    private const int AllRecipes = 1,
        MedicineRecipes = 2,
        MealRecipes = 3,
        GearRecipes = 4,
        MaterialRecipes = 5;

    /// <summary>Its key in the bar that folds out, which is shown and hidden with its parent.</summary>
    public SceneObject btnM;

    /// <summary>The player can open the bench.</summary>
    public bool HasCraftingKey => WorkbenchKey.Parent!.Active;

    /// <summary>Out of sight: lets the letter of that key work while the bar is folded. Where there is no bar, it does nothing.</summary>
    public Button benchKey;
    public SceneObject uiMakeObj,
        makeItemPb,
        makePoint,
        makeNothing,
        makeKeys;
    public Grid makeGrid;
    public RecipeCard makeCard;
    public Label makeLack;
    public Button make_close_btn;

    /// <summary>Makes what can only be made one at a time.</summary>
    public Button makeUseBtn;

    /// <summary>Makes one of what can be made several at a time.</summary>
    public Button makeUseBtn_1;

    /// <summary>Makes as many as the materials allow.</summary>
    public Button makeUseBtn_10;

    [Count(5)]
    public SceneObject[] MAKE_TAB_ARR,
        MAKE_TAB_CHOOSE_ARR;

    /// <summary>The recipes of the bench.</summary>
    public List<UI_MakeItem> uiMakeItemJsList = [];

    /// <summary>Seconds between two makes.</summary>
    public float makeCd = 0.5f;

    /// <summary>Seconds until the next make; below 0 the bench is free.</summary>
    public float timeCanMakeCdTip = -1;
    public UI_MakeItem? curMakeItemJs;

    /// <summary>How many the materials allow.</summary>
    public int curCanMakeCount;

    private WindowDoor MakeDoor =>
        new(
            uiMakeObj,
            makeCloseBtnClick,
            Door.OpensWhileNoneIsOpen & ~Door.OnlyWhenNoneIsOpen,
            Sound: "ui_open_make"
        );
    private TabBar MakeTabs => new(MAKE_TAB_ARR, MAKE_TAB_CHOOSE_ARR) { List = makeGrid };
    private RowList<UI_MakeItem> MakeRows =>
        field ??= new(makeItemPb, makeGrid, uiMakeItemJsList) { Empty = makeNothing };

    /// <summary>Whatever a level has added before the bench was open is among the player's recipes too.</summary>
    public void initMake()
    {
        MakeRows.Fill(Registry.Player.WorkbenchRecipes, (row, recipe) => row.init(recipe, isNew: false));
        WorkbenchKey.Parent!.Active = true;
        WorkbenchKey.Parent.Parent!.Get<Grid>().Reposition();
    }

    /// <summary>Adds a recipe to the bench.</summary>
    public void addMakePrefabToGrid(GDEMakeItemRootData rootData, bool isNew = true) =>
        MakeRows.Add().init(rootData, isNew);

    /// <summary>Marks the bench's key: there is a new recipe.</summary>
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

    /// <summary>Opens the bench, if the player has one; only when its key was clicked.</summary>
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

    public void makeTabClick(int tab)
    {
        MakeTabs.Show(tab);
        MakeRows.Filter(row =>
            tab switch
            {
                MedicineRecipes => row.ItemRecord.type == ItemKind.Healing,
                MealRecipes => row.ItemRecord.type is ItemKind.Food or ItemKind.Water,
                GearRecipes => row.IsGear,
                MaterialRecipes => row.ItemRecord.type == ItemKind.Material,
                _ => true,
            }
        );
    }

    /// <summary>Shows the card of a recipe, and how many he can make.</summary>
    public void showMakeInfo(UI_MakeItem row)
    {
        makeCard.Object.Active = makeKeys.Active = true;
        makeCard.Show(row, InfoType.Recipe);
        uiMakeItemJsList.ForEach(each => each.ShowWhetherReady());
        curCanMakeCount = row.Materials.TimesAffordable(Purse.HeldOutsideSockets);
        bool makesOneOnly = Registry.Player.curLevel < SeveralAtOnceLevel || row.IsGear;
        makeUseBtn.Object.Active = makesOneOnly;
        makeUseBtn_1.Object.Active = !makesOneOnly;
        makeUseBtn_10.Object.Active = !makesOneOnly && curCanMakeCount > 1; // else both would say the same
        makeUseBtn.Usable = makeUseBtn_1.Usable = makeUseBtn_10.Usable = curCanMakeCount > 0;
        KeyRefusals.Tell(row.Materials.Lack, makeLack);
        makeUseBtn_1.Text = LangUtil.getStr("制作{0}件", $"{Math.Min(curCanMakeCount, 1)}");
        makeUseBtn_10.Text = LangUtil.getStr("制作{0}件", $"{curCanMakeCount}");
    }

    public void makeUseBtnClick(SceneObject? btn) => MakeChosen(count: 1);

    public void makeUseBtnClick_10(SceneObject? btn) => MakeChosen(curCanMakeCount);

    /// <summary>Counts down until the next thing can be made.</summary>
    public void checkMakeCd()
    {
        if (timeCanMakeCdTip < 0)
            return;
        timeCanMakeCdTip -= Clock.RealDelta;
        curMakeItemJs!.UI_CD.Value = timeCanMakeCdTip / MakeBarSeconds;
    }

    /// <summary>The card never shows a recipe that the list doesn't.</summary>
    private void ShowRecipeOfTab()
    {
        if (Registry.ChosenRecipe is { Object.Active: true })
            return;
        RowList.ChooseNone(ref Registry.ChosenRecipe);
        makeCard.Object.Active = makeKeys.Active = false;
        MakeRows.First?.Choose();
    }

    private void MakeChosen(int count)
    {
        if (timeCanMakeCdTip >= 0 || count == 0 || Registry.ChosenRecipe is not { } row)
            return;
        (curMakeItemJs, timeCanMakeCdTip) = (row, makeCd);
        if (row.makeThisItem(count))
            makeCard.Celebrate();
        showMakeInfo(row);
    }

    private void WireCrafting()
    {
        WorkbenchKey.OnClick(makeOpenBtnClick);
        benchKey.OnClick(_ =>
        {
            if (Registry.Hud.KeyBarOpener.Active)
                makeOpenBtnClick();
        });
        make_close_btn.OnClick(makeCloseBtnClick);
        makeUseBtn.OnClick(makeUseBtnClick);
        makeUseBtn_1.OnClick(makeUseBtnClick);
        makeUseBtn_10.OnClick(makeUseBtnClick_10);
        MakeTabs.Bind(tab =>
        {
            makeTabClick(tab);
            ShowRecipeOfTab();
            Audio_Util.Play("ui_click");
        });
    }
}
