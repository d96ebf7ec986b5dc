namespace EmberWilds;

/// <summary>An item that can be handed in, one at a time or in a batch.</summary>
public class UI_SupplyItem : Component
{
    private const int BandagePoints = 75,
        MealPoints = 50,
        BatchesInNeed = 5;

    public GDEItemRootData? itemBase;

    /// <summary>A <see cref="SupplyTab"/>.</summary>
    public int supplyType;

    /// <summary>How many the second key hands in at once.</summary>
    public int supply_5_cur_count;

    public Image rairty_img,
        item_icon;
    public Label item_name,
        item_count,
        item_point,
        supply_1_Btn_text,
        supply_5_Btn_text;
    public SceneObject supply_1_Btn;

    /// <summary>Hands in several at once.</summary>
    public SceneObject supply_5_Btn;
    public SceneObject supply_1_Btn_Guide_Shine,
        supply_5_Btn_Guide_Shine;

    private string _key = "";

    private GDEItemRootData Item => itemBase!;

    /// <summary>Is looked up anew, since science and the shelter's look change it.</summary>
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
        if (Need is not { } need)
            return;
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
        supply_5_cur_count = SupplyNeed.Batch(aboutInBatch);
        supply_1_Btn_text.Text = LangUtil.getStr("上缴{0}个", "1");
        int owned = Purse.Held(_key);
        int batch = BatchNow(need, owned);
        supply_5_Btn_text.Text = LangUtil.getStr("上缴{0}个", $"{batch}");
        // two keys that do the same would only puzzle
        supply_1_Btn.Active = batch > 1 || IsOfNoUse();
        item_count.Text =
            $"{LangUtil.getStr("拥有数量:")} {(owned > 0 ? Purse.EnoughColour : Purse.NotEnoughColour)}{owned}[-]";
        bool isHinted = ShelterUpgrade.IsGuided && _key == need.Keys[0] && !need.IsMet;
        bool hintsBatch =
            !supply_1_Btn.Active || Item.type == ItemKind.Bullets || Registry.Account.ShelterLevel > 1;
        supply_1_Btn_Guide_Shine.Active = isHinted && !hintsBatch;
        supply_5_Btn_Guide_Shine.Active = isHinted && hintsBatch;
    }

    /// <summary>What the second key hands in now: no more than he has, or than is still lacking.</summary>
    private int BatchNow(SupplyNeed need, int owned)
    {
        int left = need.PointsNeeded - need.HandedIn,
            lacking = left > 0 ? Math.Max(1, left / Item.point) : 0; // one that is needed only in part stays with him
        int most = Math.Min(owned, lacking);
        return most < 1 ? supply_5_cur_count : Math.Min(most, supply_5_cur_count);
    }

    public void clickSupplyBtn1(SceneObject? btn) => clickSupply(count: 1);

    public void clickSupplyBtn5(SceneObject? btn) => clickSupply(supply_5_cur_count);

    public void clickSupply(int count)
    {
        Audio_Util.Play("ui_click");
        if (HasNone())
            ErrorLine.Show("物品数量不足", seconds: 2);
        else if (Need is { } need)
            SaveUtil.AllOrNothing(() =>
            {
                HandIn(need, Math.Min(Purse.Held(_key), count));
                Registry.Account.SeasonQuests.CountDeed(PassQuestKind.SupplyShelter);
            });
    }

    private bool HasNone() => Purse.Held(_key) < 1;

    private bool IsOfNoUse() => HasNone() || ShelterUpgrade.IsAtTop || Need is not { IsMet: false };

    /// <summary>The last item, of which only a part was needed, stays with the player. At the highest level nothing is needed any more.</summary>
    private void HandIn(SupplyNeed need, int count)
    {
        int added = ShelterUpgrade.IsAtTop
            ? 0
            : SaveUtil.AddSupplyPoints(need.Group, need.Slot, count * Item.point, need.PointsNeeded);
        if (added == 0)
        {
            ErrorLine.Show("物资充足，不需要再补给", seconds: 2);
            return;
        }
        int taken = added / Item.point;
        Registry.Player.Bag.Spend(_key, taken);
        Announce.Toast(LangUtil.getStr("补给完成，实际消耗") + Item.name + ItemSlot.Times(taken), seconds: 1);
        Registry.ShelterWindows.ShowHandIn(need, item_icon);
    }
}
