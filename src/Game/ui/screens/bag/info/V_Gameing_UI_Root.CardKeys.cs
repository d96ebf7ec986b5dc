/*
 * Ties each CardKey to its button and to what a tap on it does, and sets the buttons up for the
 * item shown. The CardKeys table serves both jobs: WireCardKeys goes through it to connect the
 * taps, and ShowCardKeys to show the buttons that the ItemOffer holds. ShowCardKeys then hides
 * some of them again for reasons that the offer doesn't weigh, such as a stack of one, and writes
 * the texts, refusals and dots.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// Passed on by a tap on the button for ten, and also the upper bound of the number in its
    /// text.
    /// </summary>
    private const int MostOpenedAtOnce = 10;

    /// <summary><see cref="CardKeys"/> tells what each of these buttons does.</summary>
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

    /// <summary>
    /// Made on first use, when the button fields must already be set, and then kept. A new CardKey
    /// needs an entry here, or offering it shows nothing. Some entries share an action: Use with
    /// UseOne, FitCore with RemoveCore, and the two that raise a mech part.
    /// </summary>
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

    public static bool TakesItemKeys => !IsUnableToAct && !Registry.IsDriving && !Registry.IsMapChanging;

    private void WireCardKeys()
    {
        // Each round of the loop has its own click variable, so every button keeps the action of
        // its own entry.
        foreach (var (_, button, click) in CardKeys)
            button.OnClick(tapped =>
            {
                // Asked at the tap and not when the card is drawn, because the player may begin to
                // drive or change maps while the card is open.
                if (TakesItemKeys)
                    click(tapped);
            });
    }

    private void ShowCardKeys(CollectObj item, ItemView view, ItemOffer offer, string? quickKey)
    {
        // Sets each button on or off, so nothing is left over from the item shown before. The
        // lines below that hide a button must come after this loop, which would otherwise show it
        // again.
        foreach (var (key, button, _) in CardKeys)
            button.Object.Active = offer.Keys.Contains(key);
        // The button would be of no use for an item that is on a quick key already.
        if (quickKey is "Q" or "O" or "P" || IsOnQuickKey(item)) // the quick keys for medicine, food and water
            itemInfoSetQuickQBtn.Object.Active = false;
        // A stack of 4 reads 4, and a stack of 25 reads 10.
        itemInfoUseBtn_10.Text = LangUtil.getStr("开启{0}个", $"{Math.Min(item.count, MostOpenedAtOnce)}");
        // For a single item this button would do no more than the one that opens one.
        if (item.count < 2)
            itemInfoUseBtn_10.Object.Active = false;
        // Reads the state that the loop gave the dismantle button. If dismantling is the only key
        // offered, there is nothing to set it apart from and the line stays hidden.
        itemInfoDelLine.Active = itemInfoDelBtn.Object.Active && offer.Keys.Count > 1;
        itemInfoUseBtn.Text = LangUtil.getStr(offer.UseText);
        // Hands over a function and not an answer, so the refusal can be worked out when it is
        // needed and not only as the card is drawn.
        itemInfoUseBtn.RefusesFor(() => RefusalToUse(item), itemInfoSated);
        itemInfoSetQuickQBtn.Text = LangUtil.getStr(offer.QuickKeyText);
        ShowRebuildKey(item, offer);
        ShowDismantleKey(item);
        ShowPetShowKey(item);
        ShowGates();
        ShowRaiseKeys(item, view.Break);

        // Quick key 1 is for the blade, and 2 and 3 are for the guns
        itemUseTipLabel.Text = quickKey switch
        {
            "Q" => "按Q使用该药品",
            "1" => "鼠标左键攻击",
            "2" or "3" => "鼠标左键射击",
            _ => offer.Tip,
        };
        itemUseTipLabel.Tint = Colour.Parse(offer.IsTipGood ? "8DF06A" : "FF5C5C");
        // The tip takes the place of the use button. A healing item on Q gets its text above, but
        // the text stays hidden for as long as the use button is there.
        itemUseTip.Active = itemUseTipLabel.Text.Length > 0 && !itemInfoUseBtn.Object.Active;

        // Without a chosen cell the pattern fails, and only an unidentified item lights the dot.
        itemAlertPoint.Active = item.IsUnidentified || Registry.ChosenCell is { new_icon.Active: true };
        itemInfoLevelUpBodyToolBtnAlertPoint.Active =
            item.IsBodyToolFitted && Registry.CallsToRaiseTools && !FullGrowth.HasLastLevel(item);
        // A pet is passed on even when its slot upgrades aren't shown, with null for the slot, so
        // that its break dots go out. For other items ShowsStep must be true first; it implies
        // that view.Break isn't null, which is what the ! relies on.
        if (item.Record.type == ItemKind.Pet)
            ShowPetDots(item, offer.ShowsStep ? view.Break : null);
        else if (offer.ShowsStep)
            ShowBreakDot(item, view.Break!);
    }
}
