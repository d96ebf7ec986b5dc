namespace EmberWilds;

/// <summary>The window of the forge, where three materials become mech parts, or the next better material. It lies over the bag.</summary>
public class V_JiJia_Make_UI : Component
{
    private const string Low = ItemKey.LowMechCraft,
        Middle = ItemKey.MiddleMechCraft,
        High = ItemKey.HighMechCraft;

    /// <summary>What can be made. The purple head can't: a mech quest gives it.</summary>
    private static readonly (string Key, string Need, int Price)[] Recipes =
    [
        .. Parts(Rarity.Purple, Low, price: 18).Skip(1),
        (Middle, Low, 50),
        .. Parts(Rarity.Gold, Middle, price: 18),
        (High, Middle, 20),
        .. Parts(Rarity.Orange, High, price: 18),
        .. Parts(Rarity.Red, High, price: 36),
    ];

    /// <summary>The forge's button on the mech page of the player's sheet.</summary>
    public SceneObject jijia_maker_open_btn;
    public SceneObject uiJiJiaMakeMain,
        jijia_maker_close_btn,
        jiJiaMakeItemPb;
    public Grid jiJiaMakeGrid;

    /// <summary>The picture of the player's mech with the chosen part in its place.</summary>
    public MechStand jijia_maker_stand;

    /// <summary>How much the player has of the low, middle and high material.</summary>
    public Label generalMechaCountLbl,
        intermediateMechaCountLbl,
        advancedMechaCountLbl;

    /// <summary>The keys of the things that can be made, row by row.</summary>
    public List<string> shopStrList = [.. Recipes.Select(recipe => recipe.Key)];

    /// <summary>The keys of the materials for these things, row by row.</summary>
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
    private RowList<UI_JiJiaMakeItem> Rows =>
        field ??= new(jiJiaMakeItemPb, jiJiaMakeGrid, uiJiJiaMakeItemJsList);

    public void jiJiaMakeOpenBtnClick(SceneObject? button)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        if (!MakerDoor.Open())
        {
            jiJiaMakeCloseBtnClick(button);
            return;
        }
        addjiJiaMakeListView();
        updatejiJiaMakeMoneyCount();
        Rows.First?.Choose();
        // This marks rewards of the quests for kits, not for mechs. The window of the mech battle has the button to the
        // quests for mechs, and marks their rewards
        Announce.To(() => Registry.Hud.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Kits));
    }

    public void jiJiaMakeCloseBtnClick(SceneObject? button)
    {
        MakerDoor.Close(button);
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

    /// <summary>Shows how much of each material the player has, and turns prices red that have become too high.</summary>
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

    private static IEnumerable<(string, string, int)> Parts(int rarity, string need, int price) =>
        Enumerable.Range(1, MechStand.PartsOfMech).Select(number => (PartKey(number, rarity), need, price));

    [ItemKey]
    private static string PartKey([CheckedWith("1..6")] int number, [CheckedWith("4..7")] int rarity) =>
        $"jijia1_{number}_{rarity}";
}
