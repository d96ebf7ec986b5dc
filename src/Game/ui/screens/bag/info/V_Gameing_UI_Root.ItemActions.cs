namespace EmberWilds;

// What the keys beside an item's card do. Most lead to the window that does the work
public partial class V_Gameing_UI_Root
{
    /// <summary>The kinds of the choosers for body tools and kits.</summary>
    public const int ViewSlots = 1,
        FitIntoSlot = 2;

    /// <summary>What a key says whose thing is at its last level.</summary>
    private const string FullyRaised = "已满级";

    public void itemInfoDelBtnClick(SceneObject? btn)
    {
        if (Registry.IsPlayerDead || Registry.ChosenCell is not { } cell)
            return;
        if (cell.Item.IsLocked)
            Announce.Toast("锁定道具无法分解，请先解锁", seconds: 3);
        else
            Confirm(ConfirmKind.Dismantle);
    }

    public void bagLockOneItem(SceneObject? btn) => LockShownItem(locks: true);

    public void bagUnLockOneItem(SceneObject? btn) => LockShownItem(locks: false);

    // ---- kits and body tools

    /// <summary>Opens the window that raises the kit on the card, once his level allows it.</summary>
    public void itemInfoLevelUpKitBtnClick(SceneObject? btn = null)
    {
        if (PassesGate(CardKey.RaiseKit, toastSeconds: 2))
            KitWindows.openKitLevelUp();
    }

    public void itemInfoUseKitBtnClick(SceneObject? btn)
    {
        if (PassesGate(CardKey.FitKit, toastSeconds: 3))
            openChooseAddKit(FitIntoSlot);
    }

    public void itemInfoUnUseKitBtnClick(SceneObject? btn)
    {
        Registry.Player.Kits.unUseKit(Registry.ItemOnCard!);
        closeItemInfo();
        openChooseAddKit(ViewSlots);
    }

    /// <summary>Opens the window that raises the body tool on the card.</summary>
    public void itemInfoLevelUpBodyToolBtnClick(SceneObject? btn = null)
    {
        itemInfoLevelUpBodyToolBtnAlertPoint.Active = false;
        RewardWindows.openBodyToolLevelUp();
    }

    /// <summary>While only one slot is open there is nothing to choose.</summary>
    public void itemInfoUseBodyToolBtnClick(SceneObject? btn)
    {
        if (!PassesGate(CardKey.FitBodyTool, toastSeconds: 3))
            return;
        if (Registry.Player.curLevel >= Consts.SecondToolOpensAt)
        {
            openChooseAddBodyTool(FitIntoSlot);
            return;
        }
        Registry.BodyToolSlotToFill = 0;
        Registry.ChosenCell?.useThisItem();
    }

    public void itemInfoUnUseBodyToolBtnClick(SceneObject? btn)
    {
        Registry.Player.BodyTools.unUseBodyTool(Registry.ItemOnCard!);
        closeItemInfo();
        openChooseAddBodyTool(ViewSlots);
    }

    // ---- cores

    public void itemInfoLevelUpCoreBtnClick(SceneObject? btn)
    {
        if (!PassesGate(CardKey.MergeCores, toastSeconds: 2))
            return;
        LeaveBag();
        CoreWindows.openCoreLevelUp();
    }

    public void itemInfoJumpCoreBtnClick(SceneObject? btn)
    {
        if (!PassesGate(CardKey.GoToCores, toastSeconds: 2))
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

    /// <summary>Fits the core of the chosen row, or takes off the one that was tapped in its slot.</summary>
    public void itemInfoUseCoreBtnClick(SceneObject? btn = null)
    {
        if (Registry.FittedCoreOnCard is { IsCoreFitted: true } fitted && fitted == Registry.ItemOnCard!)
            RemoveCore(fitted);
        else if (!Registry.ItemOnCard!.IsCoreFitted)
            Registry.ChosenCore?.useThisCore();
    }

    // ---- stones and gems

    public void itemInfoStoneBreakBtnClick(SceneObject? btn) => BreakStone(Registry.ItemOnCard!);

    public void itemInfoStoneBreakBtnMiniClick(SceneObject? btn) =>
        BreakStone(Registry.ItemOnCard!.FirstStone);

    public void itemInfoStoneBreakBtnMiniClick_2(SceneObject? btn) =>
        BreakStone(Registry.ItemOnCard!.SecondStone);

    public void itemInfoStoneLevelUpGoBtnClick(SceneObject? btn) => WalkToBench(FeatureKind.StoneMerge);

    public void itemInfoRockLevelUpGoBtnClick(SceneObject? btn) => WalkToBench(FeatureKind.GemMerge);

    /// <summary>Shows the bonuses for the gems of the item on the card.</summary>
    public void itemInfoRockEpicBtnClick(SceneObject? btn)
    {
        CloseSocketLists();
        GemWindows.openRockEpic(Registry.ItemOnCard!);
    }

    // ---- gear

    public void itemInfoBreakBtnClick(SceneObject? btn)
    {
        if (!PassesGate(CardKey.BreakGear, toastSeconds: 2))
            return;
        CloseSocketLists();
        GearUpgradeWindows.openBreakEq();
    }

    /// <summary>Shows what the advances of the item's slot have brought.</summary>
    public void itemInfoBreakEpicBtnClick(SceneObject? btn)
    {
        CloseSocketLists();
        GearUpgradeWindows.openEqBreakEpic();
    }

    public void itemInfoEqMakeBtnClick(SceneObject? btn)
    {
        if (RebuildRefusal(Registry.ItemOnCard!) is { } refusal)
        {
            Announce.Toast(refusal.Reason, seconds: 3);
            return;
        }
        CloseSocketLists();
        GearUpgradeWindows.openEqMake();
    }

    /// <summary>Why such a piece is never rebuilt, and the same in the few words that the key has room for.</summary>
    private static (string Reason, string OnKey)? RebuildRefusal(CollectObj gear)
    {
        int tooHigh = Consts.TopLevel - GearRebuild.LevelsGained;
        // 0 is a perfect piece, and below 0 is one whose quality the player hasn't been told yet
        if (gear is { Record.rarity: Rarity.Orange, OrangeQuality: > 0 and < Consts.GoodOrangeFrom })
            return ("残次品无法进行改造", "残次品不能改造");
        if (gear.EquipRecord!.level >= tooHigh)
            return (LangUtil.getStr("{0}级及以上装备暂未开放改造", $"{tooHigh}"), $"{tooHigh}级起未开放");
        return GearRebuild.Of(gear).Target == null ? (GearRebuild.NothingHigher, "不能改造") : null;
    }

    /// <summary>Shows the gear set of the item on the card.</summary>
    public void itemInfoEqGroupClick(SceneObject? btn) =>
        GearUpgradeWindows.openEqGroup(Registry.ItemOnCard!, ItemView.Own);

    // ---- mech and wings

    public void itemInfoJiJiaEnhanceBtnClick(SceneObject? btn)
    {
        if (PassesGate(CardKey.RaiseMechPart, toastSeconds: 2))
            RaiseShownItem(MechPartWindows.openJiJiaELevelUp);
    }

    public void itemInfoWingEnhanceBtnClick(SceneObject? btn)
    {
        if (PassesGate(CardKey.RaiseWing, toastSeconds: 2))
            RaiseShownItem(WingWindows.openWingLevelUp);
    }

    public void itemInfoWingListBtnClick(SceneObject? btn)
    {
        if (!PassesGate(CardKey.GoToWings, toastSeconds: 2))
            return;
        LeaveBag();
        Wardrobe.openPlayerWingList();
    }

    public void itemInfoJiJiaEquipBtnClick(SceneObject? btn)
    {
        var part = Registry.ItemOnCard!;
        if (!PassesGate(CardKey.FitMechPart, toastSeconds: 1) || part.IsUnidentified)
            return;
        if (
            RefusesInFight("战斗中无法更换装备")
            || !Registry.Player.Mech.changeOneJiJia(part, Registry.ChosenCell)
        )
            return;
        // the gear page is shown: turns to the mech
        if (IsGearPageShown)
            TurnSheet();
        ShowPutOn(part, Registry.ChosenCell, news: "装备成功！", seconds: 1);
        closeItemInfo();
    }

    /// <summary>False, and the player is told, while that key is off for his level.</summary>
    private static bool PassesGate(CardKey key, float toastSeconds)
    {
        if (CardGates.Refusal(key, Registry.Player.curLevel) is not { } refusal)
            return true;
        Announce.Toast(refusal, toastSeconds);
        return false;
    }

    /// <summary>False, and the player is told, below that level.</summary>
    private static bool PassesGate(int level, float toastSeconds, string refusal = "{0}级开启")
    {
        if (Registry.Player.curLevel < level)
            Announce.Toast(LangUtil.getStr(refusal, $"{level}"), toastSeconds);
        return Registry.Player.curLevel >= level;
    }

    /// <summary>True, and he reads the refusal, while he fights.</summary>
    private bool RefusesInFight(string refusal)
    {
        if (Registry.Hero.isFighting)
            showErrTxt(LangUtil.getStr(refusal), seconds: 1);
        return Registry.Hero.isFighting;
    }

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

    private void RemoveCore(CollectObj core)
    {
        if (RefusesInFight("战斗中无法卸下核心") || !CoreWindows.ShownSlots.TakeOut(core))
            return;
        Announce.Toast("核心卸下成功", seconds: 1);
        Audio_Util.Play("change_equip");
        CoreWindows.updateCoreListInfo();
        closeItemInfo();
    }

    private void BreakStone(CollectObj? stone)
    {
        CloseSocketLists();
        Registry.ItemInWork = stone;
        AccessoryCentre.openBreakStone();
    }

    /// <summary>Why such a key is of no use here and now, whatever the player's level; null when it is.</summary>
    private string? Obstacle(CardKey key) =>
        key switch
        {
            CardKey.MergeStones => Util.ObstacleTo(FeatureKind.StoneMerge),
            CardKey.MergeGems => Util.ObstacleTo(FeatureKind.GemMerge),
            CardKey.DeployPet => UI_PetItem.RefusalToDeploy,
            CardKey.FitCore => CoreWindows.ShownSlots.RefusalToFit(Registry.ItemOnCard!),
            _ => null,
        };

    private void WalkToBench(int jump)
    {
        if (Util.ObstacleTo(jump) is { } obstacle)
        {
            Announce.Toast(obstacle);
            return;
        }
        LeaveBag();
        Util.GoToFeature(jump);
    }

    /// <summary>A mech part or a wing at its last level.</summary>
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
        CloseSocketLists();
        open();
    }

    /// <summary>Closes the lists of stones and gems that stand beside the card.</summary>
    private void CloseSocketLists()
    {
        Registry.ShelterWindows?.stoneListCloseClick();
        GemWindows.RockListCloseClick();
    }

    /// <summary>The next window opens at once.</summary>
    public void LeaveBag()
    {
        closeBag();
        LetNextWindowOpen();
    }
}
