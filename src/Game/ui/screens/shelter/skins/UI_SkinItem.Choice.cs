/*
 * Chooses a row and puts its skin to use. A click goes through selectThis, which adds the sound
 * and closes the preview; Choose alone moves the choice and redraws the card, so other code can
 * use it silently. useThisNow wears and saves the skin before it refreshes the shelter and the
 * window.
 */
namespace EmberWilds;

public partial class UI_SkinItem
{
    public void OnClick() => selectThis();

    public void selectThis()
    {
        Audio_Util.Play("ui_click");
        Choose();
        ItemSlot.ClosePreview();
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenShelterSkin, this);
        Registry.ShelterWindows.showSkinInfo(this);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void useBtnClick(SceneObject? btn) => useThisNow();

    public void useThisNow()
    {
        var skins = Registry.Account.Skins;
        skins.Wear(skinItemObj);
        skins.saveAllSkinInfo();
        Map_999_skin_main.Here?.updateSkinNow(Record.group);
        selectThis();
        // Redraws all rows, since the mark of the worn skin can move here from another row.
        Registry.ShelterWindows.refreshSkinListView();
        Cheer.Bounce(Registry.ShelterWindows.skinInfoImg);
        Announce.Toast("使用成功");
        // A skin of the ranking board can make the player's name red or let it glow, which other players see
        if (Record.group == SkinGroup.Ranking && isSuper > 0)
            MyHttpUtil.updatePlayerTitle();
    }
}
