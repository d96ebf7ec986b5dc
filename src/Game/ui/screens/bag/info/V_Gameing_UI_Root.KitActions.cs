/*
 * Answers the kit and body tool buttons of the item card. Fitting passes a level gate and then
 * opens a chooser in FitIntoSlot mode. Taking off changes the player's slots first, closes the
 * card and opens the chooser in ViewSlots mode, so it opens on the slots as they are after the
 * removal.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void itemInfoLevelUpKitBtnClick(SceneObject? btn = null)
    {
        if (PassGate(CardKey.RaiseKit, toastSeconds: 2))
            KitWindows.openKitLevelUp();
    }

    public void itemInfoUseKitBtnClick(SceneObject? btn)
    {
        if (PassGate(CardKey.FitKit, toastSeconds: 3))
            openChooseAddKit(FitIntoSlot);
    }

    public void itemInfoUnUseKitBtnClick(SceneObject? btn)
    {
        Registry.Player.Kits.unUseKit(Registry.ItemOnCard!);
        closeItemInfo();
        openChooseAddKit(ViewSlots);
    }

    public void itemInfoLevelUpBodyToolBtnClick(SceneObject? btn = null)
    {
        itemInfoLevelUpBodyToolBtnAlertPoint.Active = false;
        RewardWindows.openBodyToolLevelUp();
    }

    /// <summary>Asks into which slot the body tool goes, or fits it at once while only one slot is open.</summary>
    public void itemInfoUseBodyToolBtnClick(SceneObject? btn)
    {
        if (!PassGate(CardKey.FitBodyTool, toastSeconds: 3))
            return;
        // If the second slot opens at level 40, a level 39 player fits into slot 0 at once and a
        // level 40 player is asked.
        if (Registry.Player.curLevel >= Consts.SecondToolOpensAt)
        {
            openChooseAddBodyTool(FitIntoSlot);
            return;
        }
        // The slot has to be set before useThisItem runs.
        Registry.BodyToolSlotToFill = 0;
        Registry.ChosenCell?.useThisItem();
    }

    public void itemInfoUnUseBodyToolBtnClick(SceneObject? btn)
    {
        Registry.Player.BodyTools.unUseBodyTool(Registry.ItemOnCard!);
        closeItemInfo();
        openChooseAddBodyTool(ViewSlots);
    }
}
