namespace EmberWilds;

/// <summary>The cell of an item in the bag, the store room and the lists of gear.</summary>
public partial class UI_BagItem : ItemCell
{
    public Label countLabel,
        levelLabel;

    /// <summary>The shine round the item's picture.</summary>
    public UI_Loop_Anim item_rarity_8_anim_up;

    /// <summary>The mark of gear that is better than the worn piece.</summary>
    public SceneObject new_icon;

    /// <summary>The dot of a box that has come since he last looked at one like it.</summary>
    public SceneObject unseenDot;

    public SceneObject lock_icon;

    /// <summary>The beginner's guide shines on the cell.</summary>
    public SceneObject guide_for_shine;

    /// <summary>The wait until the next thing can be used from the bag.</summary>
    public Bar UI_CD;

    /// <summary>Few items have stars, so a cell gets its own when it first needs them.</summary>
    private SceneObject? _stars;

    /// <summary>The item that was drawn last: cells are used again for others.</summary>
    private CollectObj? _drawn;

    /// <summary>Lights this cell in place of the chosen one; null leaves none chosen.</summary>
    public static void Choose(UI_BagItem? cell) => RowList.Choose(ref Registry.ChosenCell, cell);

    /// <summary>Becomes the cell that the item knows as its own.</summary>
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
        // a toolbox is a tool: nothing uses it up
        bool isCounted = !BagRules.ShowsLevel(Item) && Item.Key != ItemKey.Toolbox;
        countLabel.Text = isCounted ? BagRules.Count(Item.CountOutsideSockets) : "";
    }

    /// <summary>Gear that is better than what is worn in its place, and of use at once: no gun without rounds in place of one that has some.</summary>
    public bool IsBetter =>
        Wearer.InPlaceOf(Item) is var worn
        && Wearer.IsBetter(Item, worn)
        && MayBeWorn
        && (worn == null || !Wearer.LacksRounds(Item) || Wearer.LacksRounds(worn));

    /// <summary>Gear that would make him stronger than what he wears, whatever its colour.</summary>
    public bool IsStronger => Wearer.IsStronger(Item, Wearer.InPlaceOf(Item)) && MayBeWorn;

    /// <summary>Trial gear ends at some level for the hero, but not for the follower whose sheet is open.</summary>
    private bool MayBeWorn => Wearer.Follower != null || !V_Gameing_UI_Root.IsOutgrownTrial(Item);

    /// <summary>Marks gear that is better than the worn piece.</summary>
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

    /// <summary>Nothing that pointed to the cell for its last item may act on the next.</summary>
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
