/*
 * Shows one item that can be handed in, with its worth, the number owned and two buttons, for one
 * piece and for a batch. init must run first, as it sets the key and tab by which Need finds the
 * matching entry in SupplyNeed.Current. updateInfo then redraws everything that changes with the
 * save, and also sets supply_5_cur_count, which the batch button uses when clicked.
 */
namespace EmberWilds;

/// <summary>The row of an item that the player can hand in for the shelter's next level.</summary>
public partial class UI_SupplyItem : Component
{
    /// <summary>
    /// Divisors that turn the points of a need into a rough number of pieces for the batch button.
    /// </summary>
    private const int BandagePoints = 75,
        MealPoints = 50,
        BatchesInNeed = 5;

    public GDEItemRootData? itemBase;

    /// <summary>A <see cref="SupplyTab"/>.</summary>
    public int supplyType;

    public Image rairty_img,
        item_icon;
    public Label item_name,
        item_count,
        item_point,
        supply_1_Btn_text,
        supply_5_Btn_text;
    public SceneObject supply_1_Btn;

    public SceneObject supply_5_Btn;
    public SceneObject supply_5_Btn_Guide_Shine;

    private string _key = "";

    /// <summary>
    /// Valid only after init has set itemBase.
    /// </summary>
    private GDEItemRootData Item => itemBase!;

    /// <summary>The need for which the item counts.</summary>
    private SupplyNeed? Need =>
        SupplyNeed.Current.Find(need => need.Tab == supplyType && need.Keys.Contains(_key));

    public void init(string key, int supplyType)
    {
        (_key, this.supplyType) = (key, supplyType);
        itemBase = GdeRootUtil.Needed<GDEItemRootData>(key);
        supply_1_Btn.OnClick(clickSupplyBtn1);
        supply_5_Btn.OnClick(clickSupplyBtn5);
        supply_1_Btn.RefusesWhile(IsOfNoUse);
        supply_5_Btn.RefusesWhile(IsOfNoUse, redraw: updateInfo);
        ItemSlot.Show(rairty_img, item_icon, Item);
        ItemSlot.Name(item_name, Item);
    }

    public void updateInfo()
    {
        // An item that no present need asks for keeps what its row showed before.
        if (Need is not { } need)
            return;
        // The batch is reckoned from the points before the waiver, so the shelter's skin doesn't
        // change it. For 3000 points it is about 40 pieces of medicine, 60 of food or water, and
        // 600 of bullets or materials.
        var (worth, aboutInBatch) = Item.type switch
        {
            ItemKind.Healing => ("可补给药品{0}点", need.PointsBeforeWaiver / BandagePoints),
            ItemKind.Food => ("可补给食物{0}点", need.PointsBeforeWaiver / MealPoints),
            ItemKind.Water => ("可补给水资源{0}点", need.PointsBeforeWaiver / MealPoints),
            ItemKind.Bullets => ("可补给1件该弹药", need.PointsBeforeWaiver / BatchesInNeed),
            _ => ("可补给1件该材料", need.PointsBeforeWaiver / BatchesInNeed),
        };
        item_point.Text =
            ShelterUpgrade.IsAtTop ? LangUtil.getStr("避难所已满级，不用再交")
            : need.IsMet ? LangUtil.getStr("已经补满，不用再交")
            : LangUtil.getStr(worth, $"{Item.point}");
        // Must be set before BatchNow, which reads it. Batch rounds down to one leading digit, so
        // 47 becomes 40.
        supply_5_cur_count = SupplyNeed.Batch(aboutInBatch);
        supply_1_Btn_text.Text = LangUtil.getStr("上缴{0}个", "1");
        int owned = Purse.Held(_key);
        int batch = BatchNow(need, owned);
        supply_5_Btn_text.Text = LangUtil.getStr("上缴{0}个", $"{batch}");
        // When the batch is a single piece, both buttons would offer the same, so this one is
        // hidden, unless handing in is of no use at all.
        supply_1_Btn.Active = batch > 1 || IsOfNoUse();
        item_count.Text =
            $"{LangUtil.getStr("拥有数量:")} {(owned > 0 ? Purse.EnoughColour : Purse.NotEnoughColour)}{owned}[-]";
        supply_5_Btn_Guide_Shine.Active = ShelterUpgrade.IsGuided && _key == need.Keys[0] && !need.IsMet;
    }
}
