/*
 * Opens, fills and closes the card of the player's own shelter, and wires its buttons. Opening
 * goes through a door that guards the window; once it has opened, the card is filled with records,
 * yard, milestone and building works. Closing also shuts the windows that belong to the card and
 * resets what another player's card may have changed.
 */
namespace EmberWilds;

// The shelter's card, which also shows the shelters of other players
public partial class V_Gameing_UI_Root_3
{
    public SceneObject baseCityInfoMain;

    public ref SceneObject ShelterCard => ref baseCityInfoMain;

    public SceneObject baseCityInfoCloseBtn,
        baseCityInfoHelpBtn,
        baseCityInfoRenameBtn;

    public Image baseCityInfoHouse;
    public SceneObject[] baseCityInfoResidents;

    /// <summary>
    /// Built anew at each read, so it takes the value that _cardDoor has at that moment. That is
    /// why _cardDoor must be set before the card opens.
    /// </summary>
    private WindowDoor ShelterCardDoor =>
        new(ShelterCard, closeMyBaseCityInfo, _cardDoor, Sound: "ui_open_achieve");

    /// <param name="evenRightAfterAnother">Whether to skip the short wait that follows the opening or closing of a
    /// window.</param>
    public void openMyBaseCityInfo(bool evenRightAfterAnother)
    {
        var hud = Registry.Hud;
        if (!evenRightAfterAnother && !hud.IsPastWindowChange)
            return;
        // A second call while the card is open closes it.
        if (ShelterCardDoor.IsOpen)
        {
            closeMyBaseCityInfo();
            return;
        }
        _cardDoor = OwnCard;
        // A player without a name is sent to the naming window in place of the card, unless the
        // HUD is aside for a window.
        if (!hud.IsAsideForWindow && PlayerName.IsMissing(Registry.Player.playerName))
            hud.openRename();
        else if (ShelterCardDoor.Open())
        {
            ShowCardParts(isOwn: true);
            // From Saturday to Monday, shows the button that leads to the packs of the weekend
            hud.WeekendSupplies.showBtnSer();
            hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.ShelterPacks);
            // Filling comes after Open, because the countdown reached through ShowShelterWorks is
            // drawn only while the card is active.
            ShowShelterRecords();
            ShowShelterYard();
            ShowShelterMilestone();
            ShowShelterWorks();
        }
    }

    public void closeMyBaseCityInfo(SceneObject? btn = null)
    {
        if (!ShelterCardDoor.Close(btn))
            return;
        ShelterMoreDoor.Close();
        ShelterLevelUpDoor.Close();
        (baseCityInfoMainPanel.Depth, baseCityInfoMainPanel.VeilDarkness) = (
            CardDepth,
            WindowLayer.Veil(isOverWindow: false)
        );
        IsCardAboveOtherWindows = false;
        curOtherPlayerData = null;
    }

    public void baseCityInfoHelpBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        Registry.RewardWindows.ShowHelp(HelpTopic.ShelterLevel);
    }

    private void WireShelterCard()
    {
        baseCityInfoCloseBtn.OnClick(closeMyBaseCityInfo);
        baseCityInfoHelpBtn.OnClick(baseCityInfoHelpBtnClick);
        baseCityMoreInfoBtn.OnClick(openBaseCityMorInfo);
        baseCityInfoMoreCloseBtn.OnClick(baseCityInfoMoreCloseClick);
        baseCityInfoRewardBtn.OnClick(baseCityInfoRewardBtnClick);
        WireShelterLevelUp();
    }

    private void ShowShelterYard()
    {
        ShelterLooks.ShowWornLook(baseCityInfoHouse, SkinGroup.Shelter);
        // With 3 survivors the figures 0, 1 and 2 appear. Survivors beyond the length of the array
        // have no figure.
        foreach (var (i, resident) in baseCityInfoResidents.Index())
            resident.Active = i < Registry.Account.Survivors;
    }
}
