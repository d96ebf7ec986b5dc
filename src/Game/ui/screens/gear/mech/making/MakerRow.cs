namespace EmberWilds;

/// <summary>A row that makes one thing at a time from some pieces of one material.</summary>
public abstract class MakerRow : ItemCell
{
    public Label itemName,
        priceLabel;
    public SceneObject buyBtn;

    [ItemKey]
    public string needKey = "";

    /// <summary>How many pieces of the material are needed for the thing.</summary>
    public int price;

    public Action? callback;

    /// <summary>Only a sample: each thing that is made gets random values of its own.</summary>
    public CollectObj changeItem => Item;

    protected abstract string Source { get; }

    private bool IsPayable => Purse.HeldOutsideSockets(needKey) >= price;

    private Materials Cost => new([new Need(needKey, price)]);

    public void init([ItemKey] string itemKey, [ItemKey] string needKey, int price)
    {
        (this.needKey, this.price) = (needKey, price);
        buyBtn.OnClick(clickBuyItem);
        buyBtn.RefusesWhile(() => !IsPayable, redraw: updateInfo);
        init(new CollectObj(itemKey, 1));
    }

    public void setCallBack(Action callback) => this.callback = callback;

    public override void updateInfo()
    {
        base.updateInfo();
        ItemSlot.Name(itemName, Item);
        priceLabel.Text = LangUtil.getStr(
            "需要: {0}",
            IsPayable ? $"{price}" : $"{Purse.NotEnoughColour}{price}[-]"
        );
    }

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose();
    }

    public void Choose()
    {
        Mark();
        Registry.Hud.showBaseItemInfo(Item, PreviewKind.Offer);
        ShowOnStage();
    }

    public void clickBuyItem(SceneObject? button)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        OnClick();
        if (!IsPayable)
        {
            Announce.Toast("材料不足");
            return;
        }
        SaveUtil.AllOrNothing(Make);
        Audio_Util.Play("ui_talent_level_up");
        World.Interface.Motions.ShowGain(item_icon);
        ShowMade();
        callback?.Invoke();
    }

    /// <summary>Calls <see cref="RowList.Choose"/> for this row.</summary>
    protected abstract void Mark();

    protected abstract void ShowOnStage();

    protected abstract void ShowMade();

    private void Make()
    {
        if (!Cost.Take())
            return;
        var made = new CollectObj(Item.Key, Item.count);

        Registry.Player.Bag.Gain(made, Source, goesToFrontOfBag: true);
    }
}
