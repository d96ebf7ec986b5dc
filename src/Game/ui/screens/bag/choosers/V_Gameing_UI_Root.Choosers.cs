/*
 * Runs the two windows that show the player's fitted kits and body tools, either for viewing or
 * for picking a slot for the chosen item. Each opener stores its mode, redraws the bays from the
 * player's slots, marks the bays that clash with the item on the card, and then shows the window.
 * The stored mode later decides whether a tap on a slot opens details. WireChoosers connects taps
 * to the view, fit and raise actions, and closing a window also closes the item card.
 */
namespace EmberWilds;

// The choosers: a window with the slots for kits, and one for body tools
public partial class V_Gameing_UI_Root
{
    private const int DepthUnderCard = 1800;
    private const int DepthOverCard = 2100;

    public SceneObject uiBagChooseKitMain,
        uiBagChooseBodyToolMain;

    public Panel uiBagChooseKitMain_Panel,
        uiBagChooseBodyToolMain_Panel;

    public SceneObject uiBagChooseKitCloseBtn,
        uiBagChooseBodyToolCloseBtn;

    public SceneObject uiBagChooseKitVeil,
        uiBagChooseBodyToolVeil;

    [Count(3)]
    public GadgetBay[] kitBays;

    [Count(4)]
    public GadgetBay[] bodyToolBays;

    /// <summary>What the chooser is open for: <see cref="ViewSlots"/> or <see cref="FitIntoSlot"/>.</summary>
    public int kitChooseWinType,
        bodyToolChooseWinType;

    public void openChooseAddKit(int choice)
    {
        kitChooseWinType = choice;
        // Bays and fitted kits are paired by position, so a bay's index is also its slot number.
        // Zip ends with the shorter sequence, so a bay without a matching entry would keep its old
        // picture.
        foreach (var (bay, kit) in kitBays.Zip(Registry.Player.Kits.Fitted))
        {
            if (kit != null)
                bay.Show(Kits.Rules, kit, isFitting: choice == FitIntoSlot, hasDot: false);
            else
                bay.Empty(isFitting: choice == FitIntoSlot, lockedUntil: null);
        }
        TurnOffWhatClashes(kitBays, Registry.Player.Kits);
        ShowChooser(uiBagChooseKitMain_Panel, choice);
    }

    public void openChooseAddBodyTool(int choice)
    {
        bodyToolChooseWinType = choice;
        var tools = Registry.Player.BodyTools.Fitted;
        // The open level is matched to its slot by position too. If a slot opens at level 20, a
        // player at 19 passes 20 as the lock, while at 20 the lock is null.
        foreach (var (bay, tool, openLevel) in bodyToolBays.Zip(tools, Consts.const_body_tool_open_level_arr))
        {
            if (tool != null)
                bay.Show(BodyTools.Rules, tool, isFitting: choice == FitIntoSlot, Registry.CallsToRaiseTools);
            else
                bay.Empty(
                    isFitting: choice == FitIntoSlot,
                    lockedUntil: Registry.Player.curLevel < openLevel ? openLevel : null
                );
        }
        TurnOffWhatClashes(bodyToolBays, Registry.Player.BodyTools);
        ShowChooser(uiBagChooseBodyToolMain_Panel, choice);
    }

    public void viewChooseKitInfo(int slot)
    {
        // While an item is being fitted, a tap on the slot does nothing here; the fit key does
        // that work.
        if (kitChooseWinType != FitIntoSlot)
            ViewFitted(Registry.Player.Kits.Fitted[slot], "暂未安装套件");
    }

    public void viewChooseeBodyToolInfo(int slot)
    {
        // The order of the tests matters: ViewFitted shows a card or a tip, so it must not run
        // while fitting. An empty slot gives the tip and leaves the dots on.
        if (
            bodyToolChooseWinType == FitIntoSlot
            || !ViewFitted(Registry.Player.BodyTools.Fitted[slot], "暂未安装装置")
        )
            return;
        // Viewing one fitted tool clears the dots of every bay, not just the tapped one.
        foreach (var bay in bodyToolBays)
            bay.slot.alert.Active = false;
    }

    public void uiBagChooseKitBlankCloseBtnClick(SceneObject? btn) => CloseChooser(uiBagChooseKitMain);

    public void uiBagChooseBodyToolBlankCloseBtnClick(SceneObject? btn) =>
        CloseChooser(uiBagChooseBodyToolMain);

    private void WireChoosers()
    {
        uiBagChooseKitCloseBtn.OnClick(uiBagChooseKitBlankCloseBtnClick);
        ClosesOnBack.Bind(uiBagChooseKitMain, uiBagChooseKitBlankCloseBtnClick);
        uiBagChooseKitVeil.OnClick(uiBagChooseKitBlankCloseBtnClick);
        uiBagChooseBodyToolCloseBtn.OnClick(uiBagChooseBodyToolBlankCloseBtnClick);
        ClosesOnBack.Bind(uiBagChooseBodyToolMain, uiBagChooseBodyToolBlankCloseBtnClick);
        uiBagChooseBodyToolVeil.OnClick(uiBagChooseBodyToolBlankCloseBtnClick);
        WireBays(kitBays, viewChooseKitInfo, FitChosenKit, () => itemInfoLevelUpKitBtnClick());
        WireBays(
            bodyToolBays,
            viewChooseeBodyToolInfo,
            FitChosenTool,
            () => itemInfoLevelUpBodyToolBtnClick()
        );
    }

    private static void WireBays(GadgetBay[] bays, Action<int> view, Action<int> fit, Action raise)
    {
        // Each pass has its own index, so the handlers made in it keep their own slot number.
        foreach (var (index, bay) in bays.Index())
        {
            bay.slot.OnClick(_ => view(index));
            bay.fitKey.OnClick(_ => fit(index));
            bay.raiseKey.OnClick(_ =>
            {
                // The raise action gets no slot number, so the slot is viewed first.
                view(index);
                raise();
            });
        }
    }

    private static void ShowChooser(Panel chooser, int choice)
    {
        // Viewing puts the window at 1800, so that a card opened from a slot can lie over it.
        // Fitting puts it at 2100, above the card that the item came from.
        chooser.Depth = choice == ViewSlots ? DepthUnderCard : DepthOverCard;
        chooser.Object.Active = true;
        // The redraw after a successful fit uses ViewSlots, so it makes no alert sound.
        if (choice != ViewSlots)
            Audio_Util.Play("ui_alert");
    }

    private bool ViewFitted(CollectObj? gadget, string whenEmpty)
    {
        if (gadget == null)
            Announce.Toast(whenEmpty);
        else
            showItemInfo(gadget);
        return gadget != null;
    }

    private void CloseChooser(SceneObject chooser)
    {
        chooser.Active = false;
        closeItemInfo();
    }
}
