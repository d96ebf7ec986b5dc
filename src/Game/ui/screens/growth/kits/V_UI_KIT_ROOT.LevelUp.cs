/*
 * Raises a kit's level by feeding it the materials laid into a fixed number of slots.
 * initKitLevelUp, run from Awake, builds the slots and wires the buttons; openKitLevelUp then
 * takes the item on the card as _kit, which the list, the preview and the breakthrough go on
 * using. A click on the raise button works out the offered experience and the level it reaches,
 * and then refuses, turns to the breakthrough window, or feeds the kit inside
 * SaveUtil.AllOrNothing.
 */
namespace EmberWilds;

public partial class V_UI_KIT_ROOT
{
    public SceneObject kit_level_up_Main,
        kit_level_up_close_btn,
        kit_level_up_help_btn,
        kit_level_up_one_key_btn,
        kit_level_up_btn;

    /// <summary>
    /// This array and the ones below run in parallel: index i in each belongs to slot i, counted
    /// from 0.
    /// </summary>
    [Count(Feed.Slots)]
    public Image[] kit_level_up_rarity_arr,
        kit_level_up_icon_arr;

    [Count(Feed.Slots)]
    public Label[] kit_level_up_name_arr,
        kit_level_up_level_arr;

    [Count(Feed.Slots)]
    public SceneObject[] kit_level_up_close_btn_arr;

    [Count(Feed.Slots)]
    public SceneObject[] kit_level_up_add_arr,
        kit_cable_arr;

    private MaterialSlots _slots;

    private WindowDoor LevelUpDoor =>
        new(
            kit_level_up_Main,
            kitLevelUpCloseBtnClick,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    public void initKitLevelUp()
    {
        // The slots are handed the list that kit_level_up_m_list holds at this moment, and other
        // methods write to that field directly, so don't assign a new list to it later.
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

    public void openKitLevelUp()
    {
        // a double click doesn't close the window again
        if ((Registry.Hud.IsPastWindowChange && LevelUpDoor.Close()) || !LevelUpDoor.Open())
            return;
        // Set only once the door has opened, and before everything below, which reads _kit. An
        // item must be on the card by now.
        _kit = Registry.ItemOnCard!;
        // The lambdas read _kit and the bag when they are called, so the answer follows changes
        // made while the window is open.
        kit_level_up_one_key_btn.RefusesUnlessItFills(
            () => Kits.Rules.UpToCap(_kit, Registry.Player.Bag.PickForKit(_kit)),
            () => kit_level_up_m_list,
            nothing: "没有可放的材料",
            () => Kits.Rules.WhyNothingIsFed(_kit)
        );
        // Emptied before the preview is drawn; otherwise materials left from the last opening
        // would count as offered.
        resetKitLevelUp();
        updateOverKit();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.KitPacks);
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
    }

    public void kitLevelUpCloseBtnClick(SceneObject? btn = null) => LevelUpDoor.Close(btn);

    public void kitLevelUpHelpClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.Kits);

    public GDEBodyToolRootData getCurKitCanUpToBase(int giveExp) => Kits.Rules.Climb(_kit, giveExp).Row;

    public int getKitLvMaxByRarity(int rarity) => Kits.Rules.HighestLevel(rarity);

    /// <summary>Whether the kit can still be raised. The method's name says the opposite.</summary>
    public bool checkKitHasMaxLv(CollectObj curOpItem, int wantedLevel) =>
        Kits.Rules.DemandRoomToRise(curOpItem, wantedLevel);

    public void kitLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // Both values are worked out while the slots are still filled, and handed on, because
        // FeedKit spends the materials before it gives the experience.
        int offered = getCurKitGiveExp();
        var reached = getCurKitCanUpToBase(offered);
        if (!Kits.Rules.DemandRoomToRise(_kit, reached.level))
            return;
        // Nothing is spent on this path, as the method returns before FeedKit. _kit stays set, so
        // the breakthrough window works on the same kit.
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
        // If Spend returns false the kit gains nothing and nothing is saved.
        if (!_slots.Spend(kit_level_up_over_rarity, kit_level_up_burst))
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("没有任何材料，无法升级！"));
            return;
        }
        bool hasRisen = _kit.GainKitExperience(experience, reached);
        Registry.Player.Kits.updateKitP(); // this does nothing by itself, but scripts that come with patches can replace it
        SaveUtil.SavePlayerItemList();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.LevelKit);
        updateOverKit();
        Cheer.Bounce(kit_level_up_over_icon);
        // Comes after updateOverKit, so the new level is already written when it is cheered.
        if (hasRisen)
            Preview.CheerNewLevel();
        Announce.Toast("升级完成", seconds: 3);
        Audio_Util.Play("ui_talent_level_up");
        ShowChangedKit();
    }
}
