/*
 * Fills the forge window with one row per recipe and keeps the held materials on show. Opening
 * builds the rows from three parallel lists, refreshes totals and prices, and chooses the first
 * row, which puts its thing on the stand. Each row does its own making and then calls back to
 * updatejiJiaMakeMoneyCount. Closing drops the choice and the rows, so each opening starts from an
 * empty list.
 */
namespace EmberWilds;

/// <summary>The window of the forge, where three materials become mech parts, or the next better material.</summary>
public class V_JiJia_Make_UI : Component
{
    private const string Low = ItemKey.LowMechCraft,
        Middle = ItemKey.MiddleMechCraft,
        High = ItemKey.HighMechCraft;

    /// <summary>The purple head can't be made: a mech quest gives it.</summary>
    private static readonly (string Key, string Need, int Price)[] Recipes =
    [
        .. Parts(Rarity.Purple, Low, price: 18).Skip(1),
        (Middle, Low, 50),
        .. Parts(Rarity.Gold, Middle, price: 18),
        (High, Middle, 20),
        .. Parts(Rarity.Orange, High, price: 18),
        .. Parts(Rarity.Red, High, price: 36),
    ];

    public SceneObject jijia_maker_open_btn;
    public SceneObject uiJiJiaMakeMain,
        jijia_maker_close_btn,
        jiJiaMakeItemPb;
    public Grid jiJiaMakeGrid;
    public MechStand jijia_maker_stand;

    public Label generalMechaCountLbl,
        intermediateMechaCountLbl,
        advancedMechaCountLbl;

    /// <summary>
    /// This list, needStrList and shopPriceList are matched by index and must keep equal length and
    /// order. Recipes yields 25 entries: 5 purple parts, 6 each of gold, orange and red, and 2
    /// materials.
    /// </summary>
    public List<string> shopStrList = [.. Recipes.Select(recipe => recipe.Key)];

    public List<string> needStrList = [.. Recipes.Select(recipe => recipe.Need)];

    public List<int> shopPriceList = [.. Recipes.Select(recipe => recipe.Price)];
    public List<UI_JiJiaMakeItem> uiJiJiaMakeItemJsList = [];

    private WindowDoor MakerDoor =>
        new(
            uiJiJiaMakeMain,
            jiJiaMakeCloseBtnClick,
            Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_shop"
        );
    /// <summary>
    /// Built on first use over uiJiJiaMakeItemJsList, the same list that updatejiJiaMakeMoneyCount
    /// walks to refresh the rows.
    /// </summary>
    private RowList<UI_JiJiaMakeItem> Rows =>
        field ??= new(jiJiaMakeItemPb, jiJiaMakeGrid, uiJiJiaMakeItemJsList);

    public void jiJiaMakeOpenBtnClick(SceneObject? button)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // When Open returns false, the click takes the closing path instead, and no rows are
        // added.
        if (!MakerDoor.Open())
        {
            jiJiaMakeCloseBtnClick(button);
            return;
        }
        // Rows must exist before they can be refreshed or the first one chosen.
        addjiJiaMakeListView();
        updatejiJiaMakeMoneyCount();
        Rows.First?.Choose();
        Announce.To(() => Registry.Hud.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Kits));
    }

    public void jiJiaMakeCloseBtnClick(SceneObject? button)
    {
        MakerDoor.Close(button);
        // The chosen row is forgotten along with the rows, so Registry doesn't keep pointing at a
        // cleared one.
        Registry.ChosenMechRecipe = null;
        Rows.Clear();
    }

    public void addjiJiaMakeListView()
    {
        for (int i = 0; i < shopStrList.Count; i++)
            addjiJiaMakeItemPrefabToGrid(shopStrList[i], needStrList[i], shopPriceList[i]);
        Rows.LayOut();
    }

    public void addjiJiaMakeItemPrefabToGrid(string key, string needKey, int price)
    {
        var row = Rows.Add();
        row.init(key, needKey, price);
        row.setCallBack(updatejiJiaMakeMoneyCount);
    }

    /// <summary>
    /// Refreshes every row, not just the one used, because spending a material can make other
    /// recipes unaffordable, and making one can make others affordable.
    /// </summary>
    public void updatejiJiaMakeMoneyCount()
    {
        Purse.Show(generalMechaCountLbl, Low);
        Purse.Show(intermediateMechaCountLbl, Middle);
        Purse.Show(advancedMechaCountLbl, High);
        uiJiJiaMakeItemJsList.ForEach(row => row.updateInfo());
    }

    protected override void Awake()
    {
        jijia_maker_open_btn.OnClick(jiJiaMakeOpenBtnClick);
        jijia_maker_close_btn.OnClick(jiJiaMakeCloseBtnClick);
    }

    /// <summary>
    /// Gives one recipe for each part number from 1 to 6 in order, which is why Skip(1) in Recipes
    /// leaves out the head.
    /// </summary>
    private static IEnumerable<(string, string, int)> Parts(int rarity, string need, int price) =>
        Enumerable.Range(1, MechStand.PartsOfMech).Select(number => (PartKey(number, rarity), need, price));

    /// <summary>
    /// Number 3 with rarity 5 gives "jijia1_3_5".
    /// </summary>
    [ItemKey]
    private static string PartKey([CheckedWith("1..6")] int number, [CheckedWith("4..7")] int rarity) =>
        $"jijia1_{number}_{rarity}";
}
