/*
 * Fills the card of a skin from its row. showSkinInfo draws the picture, name and effects, then
 * finds the next form, the tickets and the materials in this order, since each depends on the one
 * before. ShowSkinKeys gets the form and tickets to set up the buttons. The skin itself isn't
 * changed, so the card can be redrawn after any change.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Image skinInfoImg,
        skinMakeTicketIcon,
        skinLeftMakeTicketIcon;
    public Widget skinBurst;
    public Label skinInfoName,
        skinInfoEffect,
        skinPriceTxt,
        skinTipTxt,
        skinNoteTxt;

    [Count(6)]
    public Image[] skinMaterialRarityArr,
        skinMaterialIconArr;

    [Count(6)]
    public Label[] skinMaterialNumArr;

    public SceneObject skinMaterialNote;

    private MaterialCells SkinMaterials => new(skinMaterialRarityArr, skinMaterialIconArr, skinMaterialNumArr);

    public void showSkinInfo(UI_SkinItem row)
    {
        var skin = row.skinItemObj;
        ShelterLooks.Stand(skinInfoImg, ShelterLooks.Of(skin.group, skin.Record.no));
        SkinTexts.Name(skinInfoName, skin);
        ShowSkinEffects(row);

        var step = SkinRules.NextStep(skin);
        var tickets = step == null ? null : row.checkHasFreeQuan();
        // Stays null when no form is left, when tickets pay instead, or while the skin is locked.
        var materials = step != null && tickets == null && !row.IsLocked ? SkinRules.MaterialsFor(step) : null;
        SkinMaterials.Show(materials);
        skinMaterialNote.Active = materials != null;
        // Without a next form the skin is owned, so it is either in use or not.
        skinTipTxt.Text = step != null ? "" : LangUtil.getStr(skin.IsWorn ? "使用中" : "未使用");
        skinTipTxt.Tint = skin.IsWorn ? SkinTexts.Green : SkinTexts.Blue;
        // Tickets come before the lock: a locked skin with enough of them shows the ticket note,
        // not its condition.
        skinNoteTxt.Text =
            tickets != null ? LangUtil.getStr("使用{0}制作，不消耗材料", Util.getItemNameTxt2(tickets.Record))
            : row.IsLocked ? SkinTexts.Condition(skin.Record)
            : "";
        ShowSkinKeys(row, step, tickets);
        skinMakeBtn.Usable = skinLeftMakeBtn.Usable = row.CanBeMade;
    }

    public void CelebrateSkin() => Cheer.Flash(skinInfoImg, skinBurst);
}
