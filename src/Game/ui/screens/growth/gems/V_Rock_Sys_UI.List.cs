/*
 * Shows the list of spare gems and the card of one gem, and serves two purposes: filling a socket
 * of the gear on the item card, and choosing material for the merge bench. openRockList receives
 * the purpose and fills the list, and showRockInfo turns it into Rock_btn_type, which decides what
 * RockInfoBtnClick does. The socket and the chosen gem live in Registry. WireList must run before
 * the rest, because it creates _list.
 */
namespace EmberWilds;

public partial class V_Rock_Sys_UI
{
    private const string BonusColour = "[8DF06A]";

    public SceneObject RockListMain,
        RockListCloseBtn,
        RockItemPb,
        uiRockNullTxt,
        gemRoom,
        RockCard,
        RockListHint,
        hasAdd;

    public SceneObject RockBtn;
    public Widget RockListMainTween;
    public Grid RockGrid;
    public Image RockRarityBg,
        RockIcon;
    public Label RockNameLabel,
        RockInfoLabel,
        RockBtnTxt;

    public Label RockIdleTxt;

    public List<UI_RockItem> uiRockItemJsList = [];
    public SocketAction Rock_btn_type;

    private SocketList<UI_RockItem> _list;

    /// <summary>
    /// The gem now in the socket to fill, or null if there is none or no item is on the card.
    /// </summary>
    private static CollectObj? InSocket => Registry.ItemOnCard?.getOneRockByIdx(Registry.GemSocketToFill);

    private WindowDoor ListDoor =>
        new(RockListMain, RockListCloseClick, Door.ClosesOnBackKey, Sound: "ui_open_bag");

    /// <param name="socket">The socket, from 0.</param>
    public void curBagItemRockClick(int socket)
    {
        // Must be stored before the list opens, because openRockList reads it through InSocket.
        Registry.GemSocketToFill = socket;
        openRockList(SocketCell.ForSocket);
    }

    /// <summary>Opens the list of gems.</summary>
    /// <param name="windowType">What the list is for, such as <see cref="SocketCell.ForMerge"/>.</param>
    public void openRockList(int windowType)
    {
        Registry.Hud.ShelterWindows.stoneListCloseClick();
        bool isForSocket = windowType == SocketCell.ForSocket;
        // The rows are filled only if the door opens; the card below is refreshed in either case.
        if (ListDoor.Open())
            _list.Show(Sockets.Spare(ItemKind.Gem).Where(gem => isForSocket || IsMaterial(gem)), windowType);
        closeRockInfo();
        // A filled socket first shows the gem it holds. Otherwise the first row is clicked, if
        // there is one.
        if (isForSocket && InSocket is { } inlaid)
            showRockInfo(inlaid, SocketCell.FittedCard);
        else
            _list.First?.OnClick();

        // Leaves out pink gems, and the stack on the bench if its spare gems number exactly
        // Feed.Slots; with one more, the stack stays in the list.
        bool IsMaterial(CollectObj gem) =>
            gem.Record.rarity != Rarity.Pink
            && !(gem == Rock_level_up_m && gem.CountOutsideSockets == Feed.Slots);
    }

    /// <param name="showType">Which card is shown, such as <see cref="SocketCell.FittedCard"/>.</param>
    public void showRockInfo(CollectObj item, int showType)
    {
        var (bonus, extra) = GemMerge.Effects(item.Record);
        // Decided before the texts below, which depend on it. Either the button or hasAdd is
        // visible, never both.
        Rock_btn_type = Sockets.ActionOf(showType, InSocket != null);
        ItemSlot.ShowOnCard(RockRarityBg, RockIcon, RockNameLabel, item);
        RockInfoLabel.Text = $"{BonusColour}{bonus}  {extra}[-]\n{item.Record.desc}";
        RockIdleTxt.Text = Sockets.Warning(Rock_btn_type, item);
        RockBtnTxt.Text = Sockets.Caption(Rock_btn_type, insert: "镶嵌");
        hasAdd.Active = Rock_btn_type == SocketAction.None;
        RockBtn.Active = !hasAdd.Active;
        _list.ShowCard(isShown: true);
    }

    /// <summary>
    /// Also forgets the chosen gem, so RockInfoBtnClick does nothing until another is chosen.
    /// </summary>
    public void closeRockInfo()
    {
        _list.ShowCard(isShown: false);
        RowList.ChooseNone(ref Registry.ChosenGem);
    }

    public void RockInfoBtnClick(SceneObject? btn)
    {
        if (!V_Gameing_UI_Root.TakesItemKeys || Registry.ChosenGem?.Item is not { } gem)
            return;
        if (Rock_btn_type == SocketAction.ChooseForMerge)
        {
            PutIn(gem);
            RockListCloseClick();
        }
        else if (Rock_btn_type != SocketAction.None)
            Inlay(Registry.ItemOnCard!, gem);
    }

    public void RockListCloseClick(SceneObject? btn = null)
    {
        // Lets other windows call this without checking whether the list is open.
        if (!ListDoor.Close(btn))
            return;
        closeRockInfo();
        _list.Clear();
        Registry.Hud.hideCurRockChoose();
    }

    /// <summary>
    /// Puts the gem into the chosen socket, then refreshes each place that shows the counts or the
    /// gear.
    /// </summary>
    private void Inlay(CollectObj gear, CollectObj gem)
    {
        int socket = Registry.GemSocketToFill;
        // Read before equipRock changes the socket; afterwards InSocket would no longer give the
        // replaced gem.
        var old = InSocket;
        old?.GemCountInSockets -= 1;
        gear.equipRock(gem, socket);
        Registry.Player.Titles.NoteChange(TitleKind.OrangeGems);
        Announce.Toast(old == null ? "镶嵌成功" : "更换成功", seconds: 1);

        closeRockInfo();
        // Both stacks need a recount; OfType drops old when the socket was empty.
        foreach (var stack in new[] { old, gem }.OfType<CollectObj>())
        {
            _list.Recount(stack);
            Sockets.RecountInBag(stack, goesToFrontOfBag: false);
        }
        Sockets.ShowChanged(gear);
        Registry.Hud.showCurRockChoose(socket);
        Cheer.Flash(Registry.Hud.itemCard.gems[socket].icon);
    }

    private void WireList()
    {
        _list = new(
            RockListMainTween,
            new(RockItemPb, RockGrid, uiRockItemJsList)
            {
                Empty = uiRockNullTxt,
                Filler = gemRoom,
                MostRowsAboveFiller = SocketCell.MostCellsAboveFiller,
            },
            RockCard,
            RockListHint
        );
        RockListCloseBtn.OnClick(RockListCloseClick);
        RockBtn.OnClick(RockInfoBtnClick);
    }
}
