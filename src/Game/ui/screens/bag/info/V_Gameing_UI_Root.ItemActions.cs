/*
 * Holds the dismantle and lock buttons, and the checks that the card's other buttons share. A
 * handler asks PassGate or RefusesInFight first and stops on a refusal, which the check has
 * already shown to the player. Handlers that open another window then call CloseSocketLists or
 * LeaveBag.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>What the choosers for body tools and kits are open for.</summary>
    public const int ViewSlots = 1,
        FitIntoSlot = 2;

    private const string FullyRaised = "已满级";

    public void itemInfoDelBtnClick(SceneObject? btn)
    {
        if (Registry.IsPlayerDead || Registry.ChosenCell is not { } cell)
            return;
        // Dismantling works on the chosen cell rather than on Registry.ItemOnCard, and only asks
        // for confirmation here.
        if (cell.Item.IsLocked)
            Announce.Toast("锁定道具无法分解，请先解锁", seconds: 3);
        else
            Confirm(ConfirmKind.Dismantle, about: cell);
    }

    public void bagLockOneItem(SceneObject? btn) => LockShownItem(locks: true);

    public void bagUnLockOneItem(SceneObject? btn) => LockShownItem(locks: false);

    private static bool PassGate(CardKey key, float toastSeconds)
    {
        if (CardGates.Refusal(key, Registry.Player.curLevel) is not { } refusal)
            return true;
        Announce.Toast(refusal, toastSeconds);
        return false;
    }

    /// <summary>
    /// The level itself passes: a gate at 30 lets a level 30 player through and stops one at 29.
    /// </summary>
    private static bool PassGate(int level, float toastSeconds, string refusal = "{0}级开启")
    {
        if (Registry.Player.curLevel < level)
            Announce.Toast(LangUtil.getStr(refusal, $"{level}"), toastSeconds);
        return Registry.Player.curLevel >= level;
    }

    private bool RefusesInFight(string refusal)
    {
        if (Registry.Hero.isFighting)
            showErrTxt(LangUtil.getStr(refusal), seconds: 1);
        return Registry.Hero.isFighting;
    }

    /// <summary>
    /// Locking swaps the two lock buttons and sets the mark. The dismantle button and the bag cell
    /// are refreshed after the item's state has changed, because they depend on it.
    /// </summary>
    private void LockShownItem(bool locks)
    {
        Audio_Util.Play("ui_click");
        if (locks)
            Registry.ItemOnCard!.lockItem();
        else
            Registry.ItemOnCard!.unLockItem();
        itemInfoLockBtn.Object.Active = !locks;
        itemInfoUnLockBtn.Object.Active = itemCard.lockMark.Active = locks;
        ShowDismantleKey(Registry.ItemOnCard!);
        Registry.ChosenCell?.updateInfo();
        Announce.Toast(locks ? "已锁定。" : "已解锁。", seconds: 1);
    }

    /// <summary>
    /// Names what bars a button apart from the level; null means nothing does. ShowGates reads it.
    /// </summary>
    private string? Obstacle(CardKey key) =>
        key switch
        {
            CardKey.MergeStones => Util.ObstacleTo(FeatureKind.StoneMerge),
            CardKey.MergeGems => Util.ObstacleTo(FeatureKind.GemMerge),
            CardKey.DeployPet => UI_PetItem.RefusalToDeploy,
            CardKey.FitCore => CoreWindows.ShownSlots.RefusalToFit(Registry.ItemOnCard!),
            _ => null,
        };

    /// <summary>
    /// Kinds without a top level here count as never fully raised.
    /// </summary>
    private static bool IsFullyRaised(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.MechPart => item.MechPartLevel >= Consts.const_ji_jia_max_level,
            ItemKind.Wing => item.wing_level >= Consts.const_wing_max_level,
            _ => false,
        };

    private void RaiseShownItem(Action open)
    {
        if (IsFullyRaised(Registry.ItemOnCard!))
        {
            Announce.Toast(FullyRaised, seconds: 1);
            return;
        }
        // Reached only below the top level, so a refused raise leaves the socket lists open.
        CloseSocketLists();
        open();
    }

    private void CloseSocketLists()
    {
        // Without shelter windows, only the gem list is closed.
        Registry.ShelterWindows?.stoneListCloseClick();
        GemWindows.RockListCloseClick();
    }

    public void LeaveBag()
    {
        closeBag();
        LetNextWindowOpen();
    }
}
