/*
 * Fills the wing-making window with a row per recipe and shows the three kinds side by side as
 * pictures. Opening adds the rows, refreshes the material count and chooses the first row;
 * choosing a row calls LightUp, and a finished making calls Flash and then
 * updateWingMakeMoneyCount. Both picture methods find their column from the wing's subType.
 * Closing clears the choice and rows and refreshes the wardrobe.
 */
namespace EmberWilds;

/// <summary>The window in which wings are made: three kinds in four rarities.</summary>
public class V_Wing_Make_UI : Component
{
    /// <summary>
    /// Sets the number of recipes per rarity as well as the length of the three picture arrays;
    /// WingKey's range of kinds has to match it.
    /// </summary>
    private const int Kinds = 3;

    private static readonly Colour InShade = Colour.FromBytes(150, 142, 180);

    private static readonly (string Key, int Price)[] Recipes =
    [
        .. Wings(Rarity.Purple, price: 10),
        .. Wings(Rarity.Gold, price: 30),
        .. Wings(Rarity.Orange, price: 50),
        .. Wings(Rarity.Red, price: 100),
    ];

    public SceneObject wing_maker_open_btn;
    public SceneObject uiWingMakeMain,
        wing_maker_close_btn,
        wingMakeItemPb;
    public Grid wingMakeGrid;
    public Label wingMakeCountLbl;

    [Count(Kinds)]
    public Image[] wing_maker_picture_arr,
        wing_maker_glow_arr,
        wing_maker_burst_arr;

    /// <summary>
    /// Paired by index with shopPriceList: 12 entries, three kinds for each of four rarities.
    /// </summary>
    public List<string> shopStrList = [.. Recipes.Select(recipe => recipe.Key)];
    public List<int> shopPriceList = [.. Recipes.Select(recipe => recipe.Price)];
    public List<UI_WingMakeItem> uiWingMakeItemJsList = [];

    private WindowDoor MakerDoor =>
        new(
            uiWingMakeMain,
            wingMakeCloseBtnClick,
            Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_shop"
        );
    /// <summary>
    /// Created on first use around uiWingMakeItemJsList, which updateWingMakeMoneyCount loops over.
    /// </summary>
    private RowList<UI_WingMakeItem> Rows => field ??= new(wingMakeItemPb, wingMakeGrid, uiWingMakeItemJsList);

    public void wingMakeOpenBtnClick(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        // A false result from Open sends the click down the closing path, wardrobe refresh
        // included.
        if (!MakerDoor.Open())
        {
            wingMakeCloseBtnClick(btn);
            return;
        }
        // The rows come first, since both the refresh and the first choice work on them.
        addWingMakeListView();
        updateWingMakeMoneyCount();
        Rows.First?.Choose();
        Announce.To(() => Registry.Hud.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Wings));
    }

    public void wingMakeCloseBtnClick(SceneObject? btn)
    {
        MakerDoor.Close(btn);
        Registry.ChosenWingRecipe = null;
        Rows.Clear();

        // Wings may have been made while the window was open, so the wardrobe's list is brought up
        // to date here.
        Registry.Hud.Wardrobe.updatePlayerWingList();
    }

    public void addWingMakeListView()
    {
        // Zip stops at the shorter list, so a key without a price would get no row.
        foreach (var (key, price) in shopStrList.Zip(shopPriceList))
            addWingMakeItemPrefabToGrid(key, price);
        Rows.LayOut();
    }

    public void addWingMakeItemPrefabToGrid(string strKey, int price)
    {
        var row = Rows.Add();
        row.init(strKey, price);
        row.setCallBack(updateWingMakeMoneyCount);
    }

    /// <summary>
    /// Also passed to each row as its callback, so after a making all prices are redrawn against
    /// the material that is left.
    /// </summary>
    public void updateWingMakeMoneyCount()
    {
        Purse.Show(wingMakeCountLbl, ItemKey.WingCraft);
        uiWingMakeItemJsList.ForEach(row => row.updateInfo());
    }

    /// <summary>
    /// Lights one column and shades the others. A wing of subType 2 lights index 1; all glows take
    /// the wing's rarity colour, but only the chosen one is active.
    /// </summary>
    public void LightUp(CollectObj wing)
    {
        for (int i = 0; i < Kinds; i++)
        {
            bool isChosen = i == ColumnOf(wing);
            wing_maker_picture_arr[i].Tint = isChosen ? Colour.White : InShade;
            wing_maker_glow_arr[i].Object.Active = isChosen;
            wing_maker_glow_arr[i].Tint = Util.getColor32ByRarity(wing.Record.rarity);
        }
    }

    public void Flash(CollectObj wing) =>
        Cheer.Flash(wing_maker_picture_arr[ColumnOf(wing)], wing_maker_burst_arr[ColumnOf(wing)]);

    protected override void Awake()
    {
        wing_maker_open_btn.OnClick(wingMakeOpenBtnClick);
        wing_maker_close_btn.OnClick(wingMakeCloseBtnClick);
    }

    /// <summary>
    /// Turns a subType from 1 to 3 into an index from 0 to 2. Outside that range LightUp would
    /// light nothing and Flash would fail on the array index.
    /// </summary>
    private static int ColumnOf(CollectObj wing) => wing.Record.subType - 1;

    private static IEnumerable<(string, int)> Wings(int rarity, int price) =>
        Enumerable.Range(1, Kinds).Select(kind => (WingKey(kind, rarity), price));

    /// <summary>
    /// Kind 2 with rarity 6 gives "wing_2_6".
    /// </summary>
    [ItemKey]
    private static string WingKey([CheckedWith("1..3")] int kind, [CheckedWith("4..7")] int rarity) =>
        $"wing_{kind}_{rarity}";
}
