namespace EmberWilds;

// Feeding a kit
public partial class V_UI_KIT_ROOT
{
    public SceneObject kit_level_up_Main,
        kit_level_up_close_btn,
        kit_level_up_help_btn,
        kit_level_up_one_key_btn,
        kit_level_up_btn;

    [Count(Feed.Slots)]
    public Image[] kit_level_up_rarity_arr,
        kit_level_up_icon_arr;

    [Count(Feed.Slots)]
    public Label[] kit_level_up_name_arr,
        kit_level_up_level_arr;

    /// <summary>By slot: takes the material out again.</summary>
    [Count(Feed.Slots)]
    public SceneObject[] kit_level_up_close_btn_arr;

    [Count(Feed.Slots)]
    public SceneObject[] kit_level_up_add_arr,
        kit_cable_arr;

    public Image kit_level_up_over_rarity,
        kit_level_up_over_icon,
        kit_level_up_burst;
    public Label kit_level_up_btn_txt,
        kit_level_up_over_name,
        kit_level_up_over_level,
        kit_cap_txt,
        kit_advice_txt,
        kit_then_txt;

    /// <summary>The experience that the chosen materials give.</summary>
    public Label kit_level_up_over_exp;

    /// <summary>How many levels the chosen materials are worth.</summary>
    public Label kit_level_up_over_next_level;

    public Bar kit_level_up_over_pro;

    /// <summary>Its values alone.</summary>
    public SceneObject kit_values_now;

    /// <summary>Its values beside what they would become once the materials are worth a level.</summary>
    public SceneObject kit_values_then;
    public Label[] kit_value_arr;

    /// <summary>Its three values, each as it is (1) and as it would become (2).</summary>
    public Label kit_level_up_val_1_1,
        kit_level_up_val_1_2,
        kit_level_up_val_2_1,
        kit_level_up_val_2_2,
        kit_level_up_val_3_1,
        kit_level_up_val_3_2;

    /// <summary>What is fed to the kit, by slot.</summary>
    public List<CollectObj?> kit_level_up_m_list = Feed.EmptySlots();

    /// <summary>The slot that the list fills.</summary>
    public int kit_level_up_m_cur_idx;

    private MaterialSlots _slots;

    private WindowDoor LevelUpDoor =>
        new(
            kit_level_up_Main,
            kitLevelUpCloseBtnClick,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    private FeedPreview Preview =>
        new(
            kit_level_up_over_level,
            kit_level_up_over_exp,
            kit_level_up_over_next_level,
            kit_level_up_over_pro,
            kit_level_up_btn_txt
        );

    public void initKitLevelUp()
    {
        _slots = new(kit_level_up_m_list, kit_level_up_rarity_arr, kit_level_up_icon_arr)
        {
            Names = kit_level_up_name_arr,
            Counts = kit_level_up_level_arr,
            RemoveKeys = kit_level_up_close_btn_arr,
            PlusMarks = kit_level_up_add_arr,
            Lights = kit_cable_arr,
            Corner = Kits.Rules.CornerText,
        };
        _slots.Bind(clickKitLevelUpM, closeOneKitM);
        kit_level_up_btn.OnClick(kitLevelUpClick);
        kit_level_up_one_key_btn.OnClick(kitOneKeyClick);
        kit_level_up_close_btn.OnClick(kitLevelUpCloseBtnClick);
        kit_level_up_help_btn.OnClick(kitLevelUpHelpClick);
    }

    /// <summary>For the kit whose card is open; asked again, it closes.</summary>
    public void openKitLevelUp()
    {
        // a double click doesn't close it again
        if ((Registry.Hud.IsPastWindowChange && LevelUpDoor.Close()) || !LevelUpDoor.Open())
            return;
        _kit = Registry.ItemOnCard!;
        kit_level_up_one_key_btn.RefusesUnlessItFills(
            () => Kits.Rules.UpToCap(_kit, Registry.Player.Bag.PickForKit(_kit)),
            () => kit_level_up_m_list,
            nothing: "没有可放的材料",
            () => Kits.Rules.WhyNothingIsFed(_kit)
        );
        resetKitLevelUp();
        updateOverKit();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.KitPacks);
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
    }

    public void kitLevelUpCloseBtnClick(SceneObject? btn = null) => LevelUpDoor.Close(btn);

    public void kitLevelUpHelpClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.Kits);

    public void resetKitLevelUp() => _slots.Clear();

    /// <summary>Shows in the slot what was chosen to be fed.</summary>
    /// <param name="slot">From 0.</param>
    public void fillOneKitLevelUpM(int slot) => _slots.Put(slot, kit_level_up_m_list[slot]);

    public void closeOneKitM(int slot)
    {
        _slots.Put(slot, material: null);
        updateOverKit();
    }

    public void clickKitLevelUpM(int slot)
    {
        if (!_slots.IsFree(slot))
            return;
        kit_level_up_m_cur_idx = slot;
        openKitList();
    }

    public void kitOneKeyClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var materials = Registry.Player.Bag.PickForKit(_kit);
        if (materials.Count == 0)
            Announce.Toast("无任何可添加的材料", seconds: 1);
        _slots.Fill(Kits.Rules.UpToCap(_kit, materials));
        updateOverKit();
    }

    public int getCurKitGiveExp() => Kits.Rules.Experience(_slots.Filled);

    public GDEBodyToolRootData getCurKitCanUpToBase(int giveExp) => Kits.Rules.Climb(_kit, giveExp).Row;

    public int getKitLvMaxByRarity(int rarity) => Kits.Rules.HighestLevel(rarity);

    /// <summary>True when it may rise to that level; otherwise the player is told why not.</summary>
    public bool checkKitHasMaxLv(CollectObj curOpItem, int wantedLevel) =>
        Kits.Rules.MayRise(curOpItem, wantedLevel);

    /// <summary>Shows what the chosen materials would make of the kit.</summary>
    public void updateOverKit()
    {
        int offered = getCurKitGiveExp(),
            level = _kit.KitRecord!.level,
            cap = Math.Min(Kits.Rules.Caps[_kit.kit_step], getKitLvMaxByRarity(_kit.Record.rarity));
        var reach = Kits.Rules.Climb(_kit, offered);
        ItemSlot.Show(kit_level_up_over_rarity, kit_level_up_over_icon, _kit);
        ItemSlot.Name(kit_level_up_over_name, _kit);
        _slots.Invite = !Kits.Rules.IsAtTop(_kit);
        kit_advice_txt.Text = Kits.Rules.Advice(_kit);
        kit_cap_txt.Text = LangUtil.getStr("等级上限{0}级", $"{cap}");
        var verdict = Kits.Rules.Judge(_kit, offered);
        Preview.Show(level, offered, reach, verdict, action: "套件升级");
        kit_then_txt.Text = FeedPreview.Promise(verdict);
        kit_values_then.Active = reach.Row.level > level;
        kit_values_now.Active = !kit_values_then.Active;
        FeedPreview.Write(Kits.Lines(_kit), kit_value_arr);
        FeedPreview.Write(Kits.Lines(_kit), kit_level_up_val_1_1, kit_level_up_val_2_1, kit_level_up_val_3_1);
        var then = Kits.AtLevel(_kit, reach.Row);
        FeedPreview.Write(Kits.Lines(then), kit_level_up_val_1_2, kit_level_up_val_2_2, kit_level_up_val_3_2);
    }

    public void kitLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        int offered = getCurKitGiveExp();
        var reached = getCurKitCanUpToBase(offered);
        if (!Kits.Rules.MayRise(_kit, reached.level))
            return;
        if (Kits.Rules.Judge(_kit, offered) == FeedVerdict.NeedsBreak)
        {
            openKitBreak();
            kitLevelUpCloseBtnClick();
            return;
        }
        SaveUtil.AllOrNothing(() => FeedKit(offered, reached));
    }

    private void FeedKit(int experience, GDEBodyToolRootData reached)
    {
        if (!_slots.Spend(kit_level_up_over_rarity, kit_level_up_burst))
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("没有任何材料，无法升级！"));
            return;
        }
        bool hasRisen = _kit.GainKitExperience(experience, reached);
        Registry.Player.Kits.updateKitP(); // does nothing by itself: scripts hook in here
        SaveUtil.SavePlayerItemList();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.LevelKit);
        updateOverKit();
        Cheer.Bounce(kit_level_up_over_icon);
        if (hasRisen)
            Preview.CheerNewLevel();
        Announce.Toast("升级完成", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        ShowChangedKit();
    }
}
