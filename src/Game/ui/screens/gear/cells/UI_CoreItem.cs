/*
 * Draws a core's cell, opens a card when it is tapped and fits the core on request. A tap first
 * records the cell in Registry.ChosenCore, then isUseInUI decides which card opens. useThisCore
 * relies on the core window for the slots, and after a successful fit refreshes its list and
 * removes this cell.
 */
namespace EmberWilds;

/// <summary>The cell of a core that the player owns.</summary>
public class UI_CoreItem : ItemCell
{
    public const int OpensItemInfo = 1,
        OpensCoreCard = 2;

    public UI_Loop_Anim item_rarity_8_anim_up;
    public SceneObject new_icon;
    public SceneObject[] star_arr;
    public int isUseInUI = OpensItemInfo;

    /// <summary>
    /// Refers to isUseInUI itself, so writing to either changes both.
    /// </summary>
    public ref int OnTap => ref isUseInUI;

    public int windowType = V_Core_Sys_UI.ForMerge;

    private static V_Core_Sys_UI Cores => Registry.Hud.CoreWindows;

    public override void updateInfo()
    {
        base.updateInfo();
        ItemSlot.Shine(item_rarity_8_anim_up, Item);
        ItemSlot.ShowFirst(star_arr, Item.StarsOfCore);
    }

    public void showNewIcon() => new_icon.Active = true;

    public void hideNewIcon() => new_icon.Active = false;

    public override void OnClick()
    {
        Audio_Util.Play("ui_click");
        RowList.Choose(ref Registry.ChosenCore, this);
        // Any other value of OnTap still chooses the core but opens no card.
        if (OnTap == OpensCoreCard)
            Cores.showCoreInfo(Item, windowType);
        else if (OnTap == OpensItemInfo)
            Registry.Hud.showItemInfo(Item);
    }

    /// <summary>Fits the core into the first free slot of the player or the followers, whichever the window shows.</summary>
    public bool useThisCore()
    {
        if (Registry.Hero.isFighting)
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("战斗中无法安装核心"), seconds: 1);
            return false;
        }
        // Without a successful fit, the method ends before any message, sound or change to the
        // list.
        if (!Cores.ShownSlots.FitIntoFreeSlot(Item))
            return false;
        Announce.Toast("核心安装成功", seconds: 1);
        Audio_Util.Play("change_equip");
        Cores.updateCoreListInfo();
        Cores.CheerFitted(Item);
        Cores.delItemFromCore(Item.Cell, this);
        Registry.Hud.closeItemInfo();
        return true;
    }
}
