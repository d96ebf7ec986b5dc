/*
 * Opens, fills and closes the shelter's skin window. openSkin works as a toggle: it closes a
 * window that is open, and otherwise goes on only if the door lets it open. showSkinList then
 * remembers the tab, fills its list and chooses a row. Closing drops the choice kept in
 * Registry.ChosenShelterSkin and clears the rows, and WireSkins ties the buttons to their
 * handlers.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject uiSkinMain;
    public SceneObject skinItemPb,
        skin_close_btn,
        skin_help_btn;

    // This window opens right after a facility's window has closed, so it mustn't wait for the pause after a
    // change of windows
    private WindowDoor SkinDoor =>
        new(uiSkinMain, skinCloseBtnClick, Door.OpensWhileNoneIsOpen & ~Door.NotRightAfterWindowChange);

    /// <param name="skinGroup">A <see cref="SkinGroup"/>.</param>
    public void openSkin(int skinGroup)
    {
        if (SkinDoor.IsOpen)
            skinCloseBtnClick();
        else if (SkinDoor.Open())
        {
            ShowGateOfGemBench();
            checkSkinTabAlertPoint();
            showSkinList(skinGroup);
        }
    }

    public void skinCloseBtnClick(SceneObject? btn = null)
    {
        // If the door refuses to close, the rows and the chosen skin must stay as they are,
        // because the window is still in use.
        if (!SkinDoor.Close(btn))
            return;
        RowList.ChooseNone(ref Registry.ChosenShelterSkin);
        SkinRows.Clear();
    }

    public void showSkinList(int skinGroup)
    {
        cur_open_skin_type = skinGroup;
        SkinTabs.Show(skinGroup);
        addSkinListView(skinGroup);
        updateSkinMoneyCount();
        // First can be null, and then no row is chosen here.
        SkinRows.First?.Choose();
        Announce.To(() => Registry.Hud?.GrowthQuestsWindow.MarkRewards(GoldQuestGroup.Skins));
        ShowSkinGift();
        Audio_Util.Play("ui_open_achieve");
    }

    public void skinHelpBtnClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.ShelterSkins);

    private void WireSkins()
    {
        SkinTabs.Bind(ChooseSkinTab);
        skin_close_btn.OnClick(skinCloseBtnClick);
        skin_help_btn.OnClick(skinHelpBtnClick);
        skin_gift_item_btn.OnClick(skin_gift_item_btn_click);
        skinBuyBtn.OnClick(skinBuyBtnClick);
        skinMakeBtn.OnClick(skinMakeBtnClick);
        skinLeftMakeBtn.OnClick(skinMakeBtnClick);
        // A key that is null is skipped.
        foreach (var (key, _, open) in SkinKeys)
            key?.OnClick(open);
    }
}
