/*
 * Builds the workbench's list of recipes and filters it by tab. initMake fills the list from the
 * player's recipes and reveals the key, while addMakePrefabToGrid adds a single recipe. A click on
 * a tab runs makeTabClick and then ShowRecipeOfTab, which moves the choice to a row in sight.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int AllRecipes = 1,
        MedicineRecipes = 2,
        MealRecipes = 3,
        GearRecipes = 4,
        MaterialRecipes = 5;

    [Count(5)]
    public SceneObject[] MAKE_TAB_ARR,
        MAKE_TAB_CHOOSE_ARR;

    public List<UI_MakeItem> uiMakeItemJsList = [];

    private TabBar MakeTabs => new(MAKE_TAB_ARR, MAKE_TAB_CHOOSE_ARR) { List = makeGrid };
    /// <summary>
    /// Created at first use and then kept, so that all callers work on the same rows.
    /// </summary>
    private RowList<UI_MakeItem> MakeRows =>
        field ??= new(makeItemPb, makeGrid, uiMakeItemJsList) { Empty = makeNothing };

    public void initMake()
    {
        MakeRows.Fill(Registry.Player.WorkbenchRecipes, (row, recipe) => row.init(recipe, isNew: false));
        WorkbenchKey.Parent!.Active = true;
        WorkbenchKey.Parent.Parent!.Get<Grid>().Reposition();
    }

    public void addMakePrefabToGrid(GDEMakeItemRootData rootData, bool isNew = true) =>
        MakeRows.Add().init(rootData, isNew);

    public void makeTabClick(int tab)
    {
        MakeTabs.Show(tab);
        // AllRecipes has no case of its own and falls to the default, which keeps each row;
        // bullets, for example, are listed only there.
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

    /// <summary>
    /// Chooses a recipe of the shown tab, so that the card never shows a recipe that isn't in the list.
    /// </summary>
    private void ShowRecipeOfTab()
    {
        if (Registry.ChosenRecipe is { Object.Active: true })
            return;
        RowList.ChooseNone(ref Registry.ChosenRecipe);
        // showMakeInfo turns both on again when a row is chosen; on a tab without rows nothing is
        // chosen and they stay hidden.
        makeCard.Object.Active = makeKeys.Active = false;
        MakeRows.First?.Choose();
    }
}
