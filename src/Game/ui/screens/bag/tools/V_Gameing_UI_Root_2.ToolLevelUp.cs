namespace EmberWilds;

// Feeding a body tool
public partial class V_Gameing_UI_Root_2
{
    public SceneObject bodyTool_level_up_Main,
        bodyTool_level_up_close_btn,
        bodyTool_level_up_help_btn,
        bodyTool_level_up_one_key_btn,
        bodyTool_level_up_btn;

    [Count(Feed.Slots)]
    public Image[] bodyTool_level_up_rarity_arr,
        bodyTool_level_up_icon_arr;

    [Count(Feed.Slots)]
    public Label[] bodyTool_level_up_name_arr,
        bodyTool_level_up_level_arr;

    [Count(Feed.Slots)]
    public SceneObject[] bodyTool_level_up_close_btn_arr,
        bodyTool_level_up_add_arr,
        bodyTool_cog_arr;
    public Image bodyTool_level_up_over_rarity,
        bodyTool_level_up_over_icon,
        bodyTool_level_up_burst;
    public Label bodyTool_level_up_btn_txt,
        bodyTool_level_up_over_name,
        bodyTool_level_up_over_level,
        bodyTool_level_up_over_exp,
        bodyTool_level_up_over_next_level,
        bodyTool_cap_txt,
        bodyTool_advice_txt,
        bodyTool_then_txt;
    public Bar bodyTool_level_up_over_pro;

    /// <summary>Its values alone.</summary>
    public SceneObject bodyTool_values_now;

    /// <summary>Its values beside what they would become once the materials are worth a level.</summary>
    public SceneObject bodyTool_values_then;
    public Label[] bodyTool_value_arr;

    /// <summary>Its three values, each as it is (1) and as it would become (2).</summary>
    public Label bodyTool_level_up_val_1_1,
        bodyTool_level_up_val_1_2,
        bodyTool_level_up_val_2_1,
        bodyTool_level_up_val_2_2,
        bodyTool_level_up_val_3_1,
        bodyTool_level_up_val_3_2;

    /// <summary>What is fed to the tool, by slot.</summary>
    public List<CollectObj?> bodyTool_level_up_m_list = Feed.EmptySlots();

    /// <summary>The slot that the list fills.</summary>
    public int bodyTool_level_up_m_cur_idx;

    /// <summary>The tool whose card was open when the window came up.</summary>
    private CollectObj _raisedTool;
    private MaterialSlots _toolSlots;

    private WindowDoor ToolLevelUpDoor =>
        new(
            bodyTool_level_up_Main,
            bodyToolLevelUpCloseBtnClick,
            Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    private FeedPreview ToolPreview =>
        new(
            bodyTool_level_up_over_level,
            bodyTool_level_up_over_exp,
            bodyTool_level_up_over_next_level,
            bodyTool_level_up_over_pro,
            bodyTool_level_up_btn_txt
        );

    /// <summary>Binds the keys of the windows in which body tools are raised.</summary>
    public void initBodyToolLevelUp()
    {
        _toolSlots = new(bodyTool_level_up_m_list, bodyTool_level_up_rarity_arr, bodyTool_level_up_icon_arr)
        {
            Names = bodyTool_level_up_name_arr,
            Counts = bodyTool_level_up_level_arr,
            RemoveKeys = bodyTool_level_up_close_btn_arr,
            PlusMarks = bodyTool_level_up_add_arr,
            Lights = bodyTool_cog_arr,
            Corner = BodyTools.Rules.CornerText,
        };
        _toolSlots.Bind(clickBodyToolLevelUpM, closeOneBodyToolM);
        bodyTool_level_up_btn.OnClick(bodyToolLevelUpClick);
        bodyTool_level_up_one_key_btn.OnClick(bodyToolOneKeyClick);
        bodyTool_level_up_close_btn.OnClick(bodyToolLevelUpCloseBtnClick);
        bodyTool_level_up_help_btn.OnClick(bodyToolLevelUpHelpClick);
        WireToolBreak();
    }

    /// <summary>For the tool whose card is open; asked again, it closes.</summary>
    public void openBodyToolLevelUp()
    {
        if (ToolLevelUpDoor.Close() || !ToolLevelUpDoor.Open())
            return;
        _raisedTool = Registry.ItemOnCard!;
        bodyTool_level_up_one_key_btn.RefusesUnlessItFills(
            () => BodyTools.Rules.UpToCap(_raisedTool, Registry.Player.Bag.PickForBodyTool(_raisedTool)),
            () => bodyTool_level_up_m_list,
            nothing: "没有可放的装置",
            () => BodyTools.Rules.WhyNothingIsFed(_raisedTool)
        );
        resetBodyToolLevelUp();
        updateOverBodyTool();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.ToolPacks);
    }

    public void bodyToolLevelUpCloseBtnClick(SceneObject? btn = null) => ToolLevelUpDoor.Close(btn);

    public void bodyToolLevelUpHelpClick(SceneObject? btn) => ShowHelp(HelpTopic.BodyTools);

    public void resetBodyToolLevelUp() => _toolSlots.Clear();

    /// <summary>Shows in the slot what was chosen to be fed.</summary>
    /// <param name="slot">From 0.</param>
    public void fillOneBodyToolLevelUpM(int slot) => _toolSlots.Put(slot, bodyTool_level_up_m_list[slot]);

    public void closeOneBodyToolM(int slot)
    {
        _toolSlots.Put(slot, material: null);
        updateOverBodyTool();
    }

    public void clickBodyToolLevelUpM(int slot)
    {
        if (!BodyTools.Rules.MayRise(_raisedTool, Gadgets.AnyLevel) || !_toolSlots.IsFree(slot))
            return;
        bodyTool_level_up_m_cur_idx = slot;
        openBodyToolList();
    }

    public void bodyToolOneKeyClick(SceneObject? btn)
    {
        if (!BodyTools.Rules.MayRise(_raisedTool, Gadgets.AnyLevel))
            return;
        Audio_Util.Play("ui_click");
        resetBodyToolLevelUp();
        var materials = Registry.Player.Bag.PickForBodyTool(_raisedTool);
        if (materials.Count == 0)
            Announce.Toast("无任何可添加的装置", seconds: 1);
        _toolSlots.Fill(BodyTools.Rules.UpToCap(_raisedTool, materials));
        updateOverBodyTool();
    }

    public int getCurBodyToolGiveExp() => BodyTools.Rules.Experience(_toolSlots.Filled);

    public GDEBodyToolRootData getCurBodyToolCanUpToBase(int giveExp) =>
        BodyTools.Rules.Climb(_raisedTool, giveExp).Row;

    public int getBodyToolLvMaxByRarity(int rarity) => BodyTools.Rules.HighestLevel(rarity);

    /// <summary>True when it may rise to that level, or with <see cref="Gadgets.AnyLevel"/> rise at all; otherwise the player is told why not.</summary>
    public bool checkBodyToolHasMaxLv(CollectObj curOpItem, int wantedLevel) =>
        BodyTools.Rules.MayRise(curOpItem, wantedLevel);

    /// <summary>Shows what the chosen materials would make of the tool.</summary>
    public void updateOverBodyTool()
    {
        var (rules, tool) = (BodyTools.Rules, _raisedTool);
        int offered = getCurBodyToolGiveExp(),
            level = tool.BodyToolRecord!.level,
            cap = Math.Min(rules.Caps[tool.body_tool_step], getBodyToolLvMaxByRarity(tool.Record.rarity));
        var reach = rules.Climb(tool, offered);
        ItemSlot.Show(bodyTool_level_up_over_rarity, bodyTool_level_up_over_icon, tool);
        ItemSlot.Name(bodyTool_level_up_over_name, tool, tool.body_tool_step);
        _toolSlots.Invite = !rules.IsAtTop(tool);
        bodyTool_advice_txt.Text = rules.Advice(tool);
        bodyTool_cap_txt.Text = LangUtil.getStr("等级上限{0}级", $"{cap}");
        var verdict = rules.Judge(tool, offered);
        ToolPreview.Show(level, offered, reach, verdict, action: "装置升级");
        bodyTool_then_txt.Text = FeedPreview.Promise(verdict);
        bodyTool_values_then.Active = reach.Row.level > level;
        bodyTool_values_now.Active = !bodyTool_values_then.Active;
        string[] now = BodyTools.Lines(tool),
            then = BodyTools.LinesAt(tool, reach.Row);
        FeedPreview.Write(now, bodyTool_value_arr);
        FeedPreview.Write(
            now,
            bodyTool_level_up_val_1_1,
            bodyTool_level_up_val_2_1,
            bodyTool_level_up_val_3_1
        );
        FeedPreview.Write(
            then,
            bodyTool_level_up_val_1_2,
            bodyTool_level_up_val_2_2,
            bodyTool_level_up_val_3_2
        );
    }

    public void bodyToolLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        int offered = getCurBodyToolGiveExp();
        var reached = getCurBodyToolCanUpToBase(offered);
        if (!BodyTools.Rules.MayRise(_raisedTool, reached.level))
            return;
        if (BodyTools.Rules.Judge(_raisedTool, offered) == FeedVerdict.NeedsBreak)
        {
            openBodyToolBreak();
            bodyToolLevelUpCloseBtnClick();
            return;
        }
        SaveUtil.AllOrNothing(() => FeedTool(offered, reached));
    }

    private void FeedTool(int experience, GDEBodyToolRootData reached)
    {
        var (player, hud) = (Registry.Player, Registry.Hud);
        if (!_toolSlots.Spend(bodyTool_level_up_over_rarity, bodyTool_level_up_burst))
        {
            hud.showErrTxt(LangUtil.getStr("没有任何材料，无法升级！"));
            return;
        }
        Registry.CallsToRaiseTools = false;
        bool hasRisen = _raisedTool.GainToolExperience(experience, reached);
        player.BodyTools.updateBodyToolP(); // what they protect him from in the headquarters
        SaveUtil.SavePlayerItemList();
        player.NewServerEvent.NoteBest(EventQuestKind.BodyToolReaches, reached.level);
        player.ThemeDays.CountDeed(EventQuestKind.LevelBodyTool);
        updateOverBodyTool();
        Cheer.Bounce(bodyTool_level_up_over_icon);
        if (hasRisen)
            ToolPreview.CheerNewLevel();
        Announce.Toast("升级完成", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        ShowChangedTool();
        if (Registry.IsInHeadquarters)
            hud.updateMiJingBEventTxt();
    }

    /// <summary>Brings all else that shows the tool up to date.</summary>
    private void ShowChangedTool()
    {
        var hud = Registry.Hud;
        Registry.ChosenCell?.updateInfo();
        if (_raisedTool.IsBodyToolFitted)
        {
            Registry.Player.ComputeBonusesAndStats();
            hud.updatePlayerInfo();
            hud.openChooseAddBodyTool(V_Gameing_UI_Root.ViewSlots);
        }
        hud.showItemInfo(_raisedTool);
    }
}
