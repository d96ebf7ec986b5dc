namespace EmberWilds;

/// <summary>The cell of an item in the bag, the store room and the lists of gear.</summary>
public partial class UI_BagItem : ItemCell
{
    public Label countLabel,
        levelLabel;

    public UI_Loop_Anim item_rarity_8_anim_up;

    /// <summary>The mark of gear that is better than the worn piece.</summary>
    public SceneObject new_icon;

    public SceneObject unseenDot;
    public SceneObject lock_icon;
    public SceneObject guide_for_shine;

    /// <summary>The bar that shows the wait until the next thing can be used from the bag.</summary>
    public Bar UI_CD;

    /// <summary>The stars on the cell; null until the cell holds an item with stars.</summary>
    private SceneObject? _stars;

    /// <summary>The item that the cell showed last.</summary>
    private CollectObj? _drawn;

    /// <summary>Marks a cell as the only chosen one; null marks none.</summary>
    public static void Choose(UI_BagItem? cell) => RowList.Choose(ref Registry.ChosenCell, cell);

    public void Hold(CollectObj item)
    {
        init(item);
        item.Cell = Object;
    }

    public override void updateInfo()
    {
        if (_drawn != Item)
            LetGo();
        base.updateInfo();
        var item = _drawn = Item;
        if (item.Record.type == ItemKind.MechPart)
            item_icon.Art = Util.getJiJiaImgStr(item);
        levelLabel.Text = BagRules.ShowsLevel(item) ? ItemTitles.Level(item) : "";
        updateCountNum();
        ShowStars(Math.Max(item.StarsOfAccessory, item.StarsOfCore));
        lock_icon.Active = item.IsLocked;
        checkShowNewIcon();
        ShowWhetherSeen();
        if (item.Record.rarity == Rarity.Pink)
            ItemSlot.Shine(item_rarity_8_anim_up, item);
        else
            ItemSlot.Ring(item_rarity_8_anim_up, BagRules.BreakRingRarity(item));
    }

    public void updateCountNum()
    {
        bool isCounted = !BagRules.ShowsLevel(Item) && Item.Key != ItemKey.Toolbox;
        countLabel.Text = isCounted ? BagRules.Count(Item.CountOutsideSockets) : "";
    }

    /// <summary>Whether the gear is better than the worn piece.</summary>
    public bool IsBetter =>
        Wearer.InPlaceOf(Item) is var worn
        && Wearer.IsBetter(Item, worn)
        && MayBeWorn
        && (worn == null || !Wearer.LacksRounds(Item) || Wearer.LacksRounds(worn));

    /// <summary>True when the gear would make its wearer stronger than the worn piece does, even if the gear is less rare.</summary>
    public bool IsStronger => Wearer.IsStronger(Item, Wearer.InPlaceOf(Item)) && MayBeWorn;

    /// <summary>False for trial gear that the hero has outgrown. Followers may wear anything.</summary>
    private bool MayBeWorn => Wearer.Follower != null || !V_Gameing_UI_Root.IsOutgrownTrial(Item);

    public void checkShowNewIcon()
    {
        if (Item.Record.type is ItemKind.Weapon or ItemKind.Equipment)
            new_icon.Active = IsBetter;
    }

    public void showNewIcon() => new_icon.Active = true;

    public void hideNewIcon() => new_icon.Active = false;

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        Choose(this);
        if (unseenDot.Active)
            SaveUtil.NoteUnseen(Unseen.BoxOf(Item.Key), isThere: false);
        ShowWhetherSeen();
        Registry.Hud.showItemInfo(Item, cell: this);
    }

    private void ShowWhetherSeen() =>
        unseenDot.Active = Item.Record.type == ItemKind.Box && SaveUtil.HasUnseen(Unseen.BoxOf(Item.Key));

    /// <summary>Breaks the link between the cell and its item.</summary>
    private void LetGo()
    {
        if (_drawn?.Cell == Object)
            _drawn.Cell = null;
        if (Registry.ChosenCell == this)
            Choose(cell: null);
        if (Registry.Hud.curBagUseItemJs == this)
            Registry.Hud.curBagUseItemJs = null;
        UI_CD.Value = 0;
        new_icon.Active = guide_for_shine.Active = false;
    }

    private void ShowStars(int number)
    {
        if (number > 0)
            _stars ??= Registry.Hud.bagStarsPb.Clone(Object);
        if (_stars == null)
            return;
        _stars.Active = number > 0;
        ItemSlot.ShowFirst(_stars.Children, number);
    }
}
