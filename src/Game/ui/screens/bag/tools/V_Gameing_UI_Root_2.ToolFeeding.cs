/*
 * Feeds the chosen materials to the body tool being raised. bodyToolLevelUpClick works out the
 * gain and decides between refusing, sending the player to the break window, and feeding; FeedTool
 * then spends, raises, saves and redraws. ShowChangedTool is the last step of both feeding and
 * breaking.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void bodyToolLevelUpClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        // Both results are worked out while the materials are still in their slots, and handed on
        // to FeedTool.
        int offered = getCurBodyToolGiveExp();
        var reached = getCurBodyToolCanUpToBase(offered);
        if (!BodyTools.Rules.DemandRoomToRise(_raisedTool, reached.level))
            return;
        // A tool that must break first spends nothing here; its materials are not fed.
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
        // Spending comes first: with no materials in the slots, it ends here before the tool has
        // changed.
        if (!_toolSlots.Spend(bodyTool_level_up_over_rarity, bodyTool_level_up_burst))
        {
            hud.showErrTxt(LangUtil.getStr("没有任何材料，无法升级！"));
            return;
        }
        Registry.CallsToRaiseTools = false;
        bool hasRisen = _raisedTool.GainToolExperience(experience, reached);
        player.BodyTools.updateBodyToolP();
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

    private void ShowChangedTool()
    {
        var hud = Registry.Hud;
        Registry.ChosenCell?.updateInfo();
        // Only a fitted tool affects the player's stats and the sheet; for a spare one, refreshing
        // its cell and card is enough.
        if (_raisedTool.IsBodyToolFitted)
        {
            Registry.Player.ComputeBonusesAndStats();
            hud.updatePlayerInfo();
            hud.openChooseAddBodyTool(V_Gameing_UI_Root.ViewSlots);
        }
        hud.showItemInfo(_raisedTool);
    }
}
