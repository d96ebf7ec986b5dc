namespace EmberWilds;

// The keys beside the card of an owned item, and their dots
public partial class V_Gameing_UI_Root
{
    /// <summary>A guide leads to a weapon's first advance at this level, and with so many materials.</summary>
    private const int LevelOfBreakGuide = 24,
        MaterialsOfBreakGuide = 10;

    private const int MostOpenedAtOnce = 10;

    /// <summary>A key beside the card of an owned item: <see cref="CardKeys"/> tells what each does.</summary>
    public Button itemInfoUseBtn,
        itemInfoUseBtn_1,
        itemInfoUsePet,
        itemInfoChangeFollowerEqBtn,
        itemInfoUseBodyToolBtn,
        itemInfoUseKitBtn,
        itemInfoUseCoreBtn,
        itemInfoJumpCoreBtn,
        itemInfoJiJiaEquipBtn,
        itemInfoJiJiaLevelUpBtnBig,
        itemInfoWingEnhanceBtn,
        itemInfoWingListBtn,
        itemInfoPetLevelUpBtn,
        itemInfoBreakBtn,
        itemInfoStoneBreakBtn,
        itemInfoStoneLevelUpGoBtn,
        itemInfoRockLevelUpGoBtn,
        itemInfoUseBtn_10,
        itemInfoSetQuickQBtn,
        itemInfoEqMakeBtn,
        itemInfoPetBreakBtn,
        itemInfoPetStarUpBtn,
        itemInfoPetShowBtn,
        itemInfoPetChangeResetBtn,
        itemInfoLevelUpBodyToolBtn,
        itemInfoUnUseBodyToolBtn,
        itemInfoLevelUpKitBtn,
        itemInfoUnUseKitBtn,
        itemInfoLevelUpCoreBtn,
        itemInfoBreakCoreBtn,
        itemInfoUnUseCoreBtn,
        itemInfoJiJiaLevelUpBtn,
        itemInfoStoneBreakBtnMini,
        itemInfoStoneBreakBtnMini_2,
        itemInfoLockBtn,
        itemInfoUnLockBtn,
        itemInfoDelBtn;

    public Label itemUseTipLabel,
        itemInfoSated,
        itemInfoEqMakeBtnLastCount;

    /// <summary>Tells what the refused keys beside the card wait for.</summary>
    public Label itemInfoGate;

    public SceneObject itemUseTip,
        itemInfoDelLine,
        itemAlertPoint,
        itemInfoBreakBtnAlertPoint,
        itemInfoEqMakeBtnAlertPoint,
        itemInfoLevelUpBodyToolBtnAlertPoint,
        itemInfoPetLevelUpBtnAlertPoint,
        itemInfoPetBreakBtnAlertPoint,
        itemInfoPetBreakBtnAlertPoint2,
        itemInfoPetShowBtnAlertPoint,
        guide_for_eq_break_2;

    private (CardKey Key, Button Button, Action<SceneObject?> Click)[] CardKeys =>
        field ??= [
            (CardKey.Use, itemInfoUseBtn, _ => UseShownItem(times: 1)),
            (CardKey.UseOne, itemInfoUseBtn_1, _ => UseShownItem(times: 1)),
            (CardKey.DeployPet, itemInfoUsePet, _ => DeployShownPet()),
            (CardKey.ChangeFollowerGear, itemInfoChangeFollowerEqBtn, openEquipListClickByFollorerChangeBtn),
            (CardKey.FitBodyTool, itemInfoUseBodyToolBtn, itemInfoUseBodyToolBtnClick),
            (CardKey.FitKit, itemInfoUseKitBtn, itemInfoUseKitBtnClick),
            (CardKey.FitCore, itemInfoUseCoreBtn, itemInfoUseCoreBtnClick),
            (CardKey.GoToCores, itemInfoJumpCoreBtn, itemInfoJumpCoreBtnClick),
            (CardKey.FitMechPart, itemInfoJiJiaEquipBtn, itemInfoJiJiaEquipBtnClick),
            (CardKey.RaiseFittedMechPart, itemInfoJiJiaLevelUpBtnBig, itemInfoJiJiaEnhanceBtnClick),
            (CardKey.RaiseWing, itemInfoWingEnhanceBtn, itemInfoWingEnhanceBtnClick),
            (CardKey.GoToWings, itemInfoWingListBtn, itemInfoWingListBtnClick),
            (CardKey.RaisePet, itemInfoPetLevelUpBtn, itemInfoPetLevelUpBtnClick),
            (CardKey.BreakGear, itemInfoBreakBtn, itemInfoBreakBtnClick),
            (CardKey.BreakStone, itemInfoStoneBreakBtn, itemInfoStoneBreakBtnClick),
            (CardKey.MergeStones, itemInfoStoneLevelUpGoBtn, itemInfoStoneLevelUpGoBtnClick),
            (CardKey.MergeGems, itemInfoRockLevelUpGoBtn, itemInfoRockLevelUpGoBtnClick),
            (CardKey.UseTen, itemInfoUseBtn_10, _ => UseShownItem(MostOpenedAtOnce)),
            (CardKey.QuickKey, itemInfoSetQuickQBtn, _ => PutOnQuickKey()),
            (CardKey.Rebuild, itemInfoEqMakeBtn, itemInfoEqMakeBtnClick),
            (CardKey.BreakPet, itemInfoPetBreakBtn, itemInfoPetBreakBtnClick),
            (CardKey.StarPet, itemInfoPetStarUpBtn, itemInfoPetStarUpBtnClick),
            (CardKey.ShowPetInShelter, itemInfoPetShowBtn, itemInfoPetShowBtnClick),
            (CardKey.UndoPetLook, itemInfoPetChangeResetBtn, itemInfoPetChangeResetBtnClick),
            (CardKey.RaiseBodyTool, itemInfoLevelUpBodyToolBtn, itemInfoLevelUpBodyToolBtnClick),
            (CardKey.RemoveBodyTool, itemInfoUnUseBodyToolBtn, itemInfoUnUseBodyToolBtnClick),
            (CardKey.RaiseKit, itemInfoLevelUpKitBtn, itemInfoLevelUpKitBtnClick),
            (CardKey.RemoveKit, itemInfoUnUseKitBtn, itemInfoUnUseKitBtnClick),
            (CardKey.MergeCores, itemInfoLevelUpCoreBtn, itemInfoLevelUpCoreBtnClick),
            (CardKey.BreakCore, itemInfoBreakCoreBtn, itemInfoBreakCoreBtnClick),
            (CardKey.RemoveCore, itemInfoUnUseCoreBtn, itemInfoUseCoreBtnClick),
            (CardKey.RaiseMechPart, itemInfoJiJiaLevelUpBtn, itemInfoJiJiaEnhanceBtnClick),
            (CardKey.BreakFirstStone, itemInfoStoneBreakBtnMini, itemInfoStoneBreakBtnMiniClick),
            (CardKey.BreakSecondStone, itemInfoStoneBreakBtnMini_2, itemInfoStoneBreakBtnMiniClick_2),
            (CardKey.Lock, itemInfoLockBtn, bagLockOneItem),
            (CardKey.Unlock, itemInfoUnLockBtn, bagUnLockOneItem),
            (CardKey.Dismantle, itemInfoDelBtn, itemInfoDelBtnClick),
        ];

    /// <summary>Nothing is done with an item at the wheel, under a guide, after death or on the way to another map.</summary>
    public static bool TakesItemKeys => !IsUnableToAct && !Registry.IsDriving && !Registry.IsMapChanging;

    private void WireCardKeys()
    {
        foreach (var (_, button, click) in CardKeys)
            button.OnClick(tapped =>
            {
                if (TakesItemKeys)
                    click(tapped);
            });
    }

    private void ShowCardKeys(CollectObj item, ItemView view, ItemOffer offer, string? quickKey)
    {
        foreach (var (key, button, _) in CardKeys)
            button.Object.Active = offer.Keys.Contains(key);
        if (quickKey is "Q" or "O" or "P" || IsOnQuickKey(item)) // of medicine, food or water
            itemInfoSetQuickQBtn.Object.Active = false;
        itemInfoUseBtn_10.Text = LangUtil.getStr("开启{0}个", $"{Math.Min(item.count, MostOpenedAtOnce)}");
        if (item.count < 2) // the key for one does the same
            itemInfoUseBtn_10.Object.Active = false;
        itemInfoDelLine.Active = itemInfoDelBtn.Object.Active && offer.Keys.Count > 1;
        itemInfoUseBtn.Text = LangUtil.getStr(offer.UseText);
        itemInfoUseBtn.RefusesFor(() => RefusalToUse(item), itemInfoSated);
        itemInfoSetQuickQBtn.Text = LangUtil.getStr(offer.QuickKeyText);
        ShowRebuildKey(item, offer);
        ShowDismantleKey(item);
        ShowPetShowKey(item);
        ShowGates();
        ShowRaiseKeys(item, view.Break);

        // The blade lies on 1, the guns on 2 and 3
        itemUseTipLabel.Text = quickKey switch
        {
            "Q" => "按Q使用该药品",
            "1" => "鼠标左键攻击",
            "2" or "3" => "鼠标左键射击",
            _ => offer.Tip,
        };
        itemUseTipLabel.Tint = Colour.Parse(offer.IsTipGood ? "8DF06A" : "FF5C5C");
        itemUseTip.Active = itemUseTipLabel.Text.Length > 0 && !itemInfoUseBtn.Object.Active;

        itemAlertPoint.Active = item.IsUnidentified || Registry.ChosenCell is { new_icon.Active: true };
        itemInfoLevelUpBodyToolBtnAlertPoint.Active =
            item.IsBodyToolFitted && Registry.CallsToRaiseTools && !FullGrowth.HasLastLevel(item);
        if (item.Record.type == ItemKind.Pet)
            ShowPetDots(item, offer.ShowsStep ? view.Break : null);
        else if (offer.ShowsStep)
            ShowBreakDot(item, view.Break!);
    }

    /// <summary>The card tells what its keys wait for, each reason once.</summary>
    private void ShowGates()
    {
        var told = new List<string>();
        foreach (var (key, button, _) in CardKeys.Where(row => IsGated(row.Key)))
        {
            string? refusal = button.Object.Active
                ? CardGates.Refusal(key, Registry.Player.curLevel) ?? Obstacle(key)
                : null;
            button.Refuses = refusal != null;
            if (refusal != null && !told.Contains(refusal))
                told.Add(refusal);
        }
        KeyRefusals.Tell(told.Count > 0 ? string.Join('\n', told) : null, itemInfoGate);
    }

    private static bool IsGated(CardKey key) =>
        CardGates.Has(key)
        || key is CardKey.MergeStones or CardKey.MergeGems or CardKey.DeployPet or CardKey.FitCore;

    private void ShowRebuildKey(CollectObj item, ItemOffer offer)
    {
        var refusal = offer.Keys.Contains(CardKey.Rebuild) ? RebuildRefusal(item) : null;
        itemInfoEqMakeBtn.Refuses = refusal != null;
        itemInfoEqMakeBtnLastCount.Text = refusal?.OnKey ?? offer.RebuildsLeft;
        itemInfoEqMakeBtnAlertPoint.Active = refusal == null && offer.IsRebuildDue;
    }

    /// <summary>A key says when its work is done. It still leads to what has come of it.</summary>
    private void ShowRaiseKeys(CollectObj item, BreakRecord? slot)
    {
        bool isRaised = FullGrowth.HasLastLevel(item),
            hasLastStep = slot is { isMaxLevel: true },
            hasAllStars = FullGrowth.HasAllStars(item);
        foreach (var (key, button, _) in CardKeys)
        {
            (bool isDone, string caption)? shown = key switch
            {
                CardKey.RaiseMechPart
                or CardKey.RaiseFittedMechPart
                or CardKey.RaiseWing
                or CardKey.RaiseKit
                or CardKey.RaiseBodyTool
                or CardKey.RaisePet => (isRaised, isRaised ? FullyRaised : "升级"),
                CardKey.BreakGear or CardKey.BreakPet => (hasLastStep, hasLastStep ? "已满阶" : "进阶"),
                CardKey.StarPet or CardKey.BreakStone or CardKey.BreakCore => (
                    hasAllStars,
                    hasAllStars ? "已满星" : "升星"
                ),
                CardKey.BreakFirstStone => OfStone(item.FirstStone, "配件1"),
                CardKey.BreakSecondStone => OfStone(item.SecondStone, "配件2"),
                _ => null,
            };
            if (shown is not var (isDone, caption))
                continue;
            button.Refuses = isDone || CardGates.Refusal(key, Registry.Player.curLevel) != null;
            button.Text = LangUtil.getStr(caption);
        }

        static (bool, string) OfStone(CollectObj? stone, string place) =>
            FullGrowth.HasAllStars(stone) ? (true, place + "满星") : (false, place + "升星");
    }

    private void ShowDismantleKey(CollectObj item)
    {
        itemInfoDelBtn.Refuses = item.IsLocked;
        itemInfoDelBtn.Text = LangUtil.getStr(item.IsLocked ? "解锁后分解" : "分解");
    }

    private void ShowBreakDot(CollectObj gear, BreakRecord slot)
    {
        itemInfoBreakBtnAlertPoint.Active = BreakLadder.Gear.IsWorthADot(slot);
        guide_for_eq_break_2.Active =
            gear.Record.type == ItemKind.Weapon
            && Registry.Player.curLevel >= LevelOfBreakGuide
            && slot is { curExp: 0, curLevel: 0 }
            && Owned(ItemKey.GearAdvance) >= MaterialsOfBreakGuide;
    }

    private void ShowPetDots(CollectObj pet, BreakRecord? slot)
    {
        bool advances = slot != null && BreakLadder.Pets.IsWorthADot(slot);
        itemInfoPetBreakBtnAlertPoint.Active = advances && !slot!.NeedsBreak;
        itemInfoPetBreakBtnAlertPoint2.Active = advances && slot!.NeedsBreak;
        itemInfoPetLevelUpBtnAlertPoint.Active =
            Registry.CallsToRaisePets && Registry.Player.Pets.getPetLvByItem(pet) < PetRules.LastLevel;
        itemInfoPetShowBtnAlertPoint.Active =
            pet is { IsWorn: true, IsPetOnShow: false } && PetShowRefusal(pet) == null;
    }
}
