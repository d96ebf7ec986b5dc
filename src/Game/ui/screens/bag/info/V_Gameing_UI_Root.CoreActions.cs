/*
 * Answers the core buttons on the item card. Merging and jumping to the player's cores both pass
 * the level gate, then leave the bag before the core window opens. Breaking hands the shown item
 * over in Registry.ItemInWork and closes the core list first.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void itemInfoLevelUpCoreBtnClick(SceneObject? btn)
    {
        if (!PassGate(CardKey.MergeCores, toastSeconds: 2))
            return;
        LeaveBag();
        CoreWindows.openCoreLevelUp();
    }

    public void itemInfoJumpCoreBtnClick(SceneObject? btn)
    {
        if (!PassGate(CardKey.GoToCores, toastSeconds: 2))
            return;
        LeaveBag();
        CoreWindows.openCore(V_Core_Sys_UI.PlayersCores);
    }

    public void itemInfoBreakCoreBtnClick(SceneObject? btn)
    {
        Registry.ItemInWork = Registry.ItemOnCard!;
        CoreWindows.coreListCloseClick();
        CoreWindows.openBreakCore();
    }

    /// <summary>Fits the core of the chosen row, or takes off the fitted core whose card is open.</summary>
    public void itemInfoUseCoreBtnClick(SceneObject? btn = null)
    {
        // showItemInfo leaves FittedCoreOnCard as it was when another item opens, so only a match
        // with the card's item allows removal.
        if (Registry.FittedCoreOnCard is { IsCoreFitted: true } fitted && fitted == Registry.ItemOnCard!)
            RemoveCore(fitted);
        else if (!Registry.ItemOnCard!.IsCoreFitted)
            Registry.ChosenCore?.useThisCore();
    }

    private void RemoveCore(CollectObj core)
    {
        // The fight check comes first, so TakeOut isn't tried during a fight; if it fails, the
        // card stays open.
        if (RefusesInFight("战斗中无法卸下核心") || !CoreWindows.ShownSlots.TakeOut(core))
            return;
        Announce.Toast("核心卸下成功", seconds: 1);
        Audio_Util.Play("change_equip");
        CoreWindows.updateCoreListInfo();
        closeItemInfo();
    }
}
