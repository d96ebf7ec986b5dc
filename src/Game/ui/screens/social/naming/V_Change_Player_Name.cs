/*
 * Carries a rename from the click on the title to the saved name. openChangeName sets the price,
 * renameBtnClick checks the request, and updateDisplayName sends it to the server. On acceptance
 * Take calls TryPay, which takes the gold and saves the name together. If the payment fails, the
 * server is asked for the former name again and the window stays as it was.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>
/// The window in which the player pays gold to change his name. The server has to accept the new name first; a refused
/// name costs nothing.
/// </summary>
public class V_Change_Player_Name : Component
{
    private const int UsualPrice = 200;
    private const string Closed = "功能调整中，数日后再次开放";

    /// <summary>The title on the shelter's card, which opens this window.</summary>
    public SceneObject renameOpenBtn;
    public Label titleLabel;

    public SceneObject renameMain,
        renameGoldIcon,
        renameCloseBtn;
    public Button renameOkBtn;
    public Label renameGoldPriceTxt,
        renameLabel,
        renameTitleLabel;
    public InputField renameInput;

    /// <summary>The price of this change, in gold. The first change is free.</summary>
    public int needGold;

    /// <summary>
    /// True from the request until its answer, so that repeated clicks on the button don't send a
    /// second one.
    /// </summary>
    private bool _isAsking;

    private WindowDoor RenameDoor => new(renameMain, closeRename, Door.ClosesOnBackKey);

    protected override void Start()
    {
        renameOpenBtn.OnClick(openChangeName);
        renameOkBtn.OnClick(renameBtnClick);
        renameOkBtn.RefusesWhile(
            () =>
                Registry.IsNamingClosed
                || Purse.Held(Currency.Gold) < needGold
                || PlayerName.Fault(renameInput.Value) != null,
            redraw: ShowPrice
        );
        renameCloseBtn.OnClick(closeRename);
    }

    public void openChangeName(SceneObject? btn)
    {
        if (!RenameDoor.Open())
            return;
        renameTitleLabel.Text = LangUtil.getStr("修改名称");
        // A count that can't be read is treated as no change yet, so the price is 0. The "1" that
        // TryPay saves makes the next change cost 200.
        bool hasChanged =
            int.TryParse(SaveUtil.loadChangeNameCount(), CultureInfo.InvariantCulture, out int n) && n > 0;
        needGold = hasChanged ? UsualPrice : 0;
        renameLabel.Text = ShownName.Of(Registry.Player.playerName, otherwise: "我");
        ShowPrice();
        World.Interface.Focus = renameInput;
    }

    /// <summary>
    /// Also serves as the button's redraw, so it only derives the display from needGold and
    /// IsNamingClosed and may run repeatedly.
    /// </summary>
    private void ShowPrice()
    {
        renameGoldIcon.Active = !Registry.IsNamingClosed;
        renameGoldPriceTxt.Text = Registry.IsNamingClosed
            ? Closed
            : LangUtil.getStr("{0}金币", new Price(needGold, Currency.Gold).Text);
    }

    /// <summary>
    /// Tests the same conditions as the button's RefusesWhile, but tells the player the first one
    /// that applies. While a request is running, a valid click does nothing.
    /// </summary>
    public void renameBtnClick(SceneObject? btn = null)
    {
        string name = renameInput.Value;
        if (Registry.IsNamingClosed)
            Announce.Toast(Closed);
        else if (PlayerName.Fault(name) is { } fault)
            Announce.Toast(fault);
        else if (Purse.Held(Currency.Gold) < needGold)
            Announce.Toast("金币不足", seconds: 1);
        else if (!_isAsking)
            updateDisplayName(name);
    }

    public void updateDisplayName(string name)
    {
        _isAsking = true;
        Registry.Hud.showUiLoadingAnim();
        // Both outcomes have to clear _isAsking, or no later click would send a name.
        MyHttpUtil.askForName(name, () => Take(name), () => _isAsking = false);
    }

    private void Take(string name)
    {
        _isAsking = false;
        // Has to be read before TryPay, which overwrites it.
        string former = Registry.Player.playerName;
        if (!TryPay(name))
        {
            // The gold was spent on something else meanwhile, so the server gets the old name back
            MyHttpUtil.askForName(former, accepted: () => { });
            return;
        }
        renameInput.Value = "";
        closeRename();
        Registry.IsPlayerNameless = false;
        if (Registry.ShelterWindows.baseCityInfoOwnPart.Active) // by now the card may show another player
            titleLabel.Text = LangUtil.getStr("{0}的避难所", ShownName.Of(name, otherwise: "我"));
    }

    private bool TryPay(string name)
    {
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            // Payment comes first: if it fails, the name and the count stay untouched. The result
            // leaves the lambda through isPaid.
            isPaid = Registry.Player.Bag.useMoney(needGold, Currency.Gold, purpose: "起名消耗");
            if (!isPaid)
                return;
            Registry.Player.playerName = name;
            SaveUtil.saveName();
            SaveUtil.saveChangeNameCount(hasChosenName: "1");
            SaveUtil.NoteServerKnowsName();
        });
        return isPaid;
    }

    public void closeRename(SceneObject? btn = null)
    {
        if (RenameDoor.Close(btn))
            Audio_Util.Play("ui_click");
    }
}
