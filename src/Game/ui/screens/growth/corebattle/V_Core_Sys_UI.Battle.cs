/*
 * Runs the window in which a mutant is fought or swept for cores. openCoreBattle opens the door
 * and has updateCoreBattleUI draw everything from Registry.Account, so code that changes the
 * mutant, the buffs or the tries has to call it again. Fight and sweep both ask DemandTry first
 * and spend with UseTry. The fight then changes the map, while the sweep pays coins, drops the
 * reward box and draws the next mutant and buffs. The buttons react only after WireBattle has run.
 */
namespace EmberWilds;

// A mutant is fought for cores. To sweep means to pay coins for the reward, without a fight
public partial class V_Core_Sys_UI
{
    public SceneObject core_battle_main,
        core_battle_close_btn,
        core_battle_AD_btn,
        core_battle_refresh_monster_btn,
        core_battle_refresh_buff_btn;
    public Button core_battle_go_btn,
        core_battle_rush_btn;
    public Label core_battle_monster_name,
        core_battle_dif_txt,
        core_battle_buff_1_txt,
        core_battle_buff_2_txt,
        core_battle_refresh_monster_price_txt,
        core_battle_refresh_buff_price_txt,
        core_battle_rush_price_txt,
        core_battle_last_count_txt,
        core_battle_coins_txt;

    private static Price SweepPrice => new(CoreBattleRules.SweepCoins, Currency.Coins);

    /// <summary>
    /// Built anew at each use, so nothing can be kept in the returned object between two calls.
    /// </summary>
    private WindowDoor BattleDoor =>
        new(
            core_battle_main,
            coreBattleCloseBtnClick,
            Door.ClosesOnBackKey,
            Sound: "ui_open_achieve",
            NewsDot: Registry.Hud.WorldMap.mapCoreBattleBtnAlertPoint
        );

    public void openCoreBattle()
    {
        BattleDoor.Open();
        updateCoreBattleUI();
    }

    public void coreBattleCloseBtnClick(SceneObject? btn = null) => BattleDoor.Close(btn);

    public void updateCoreBattleUI()
    {
        ShowMutant(Registry.Account.MutantKind, difficulty: Registry.Account.MutantRarity);
        ShowBuff(
            core_battle_buff_1_txt,
            "削弱敌人{0}%",
            Consts.coreBattleBuff1Arr,
            Registry.Account.MutantWeakeningStep
        );
        ShowBuff(
            core_battle_buff_2_txt,
            "奖励倍数x{0}",
            Consts.coreBattleBuff2Arr,
            Registry.Account.MutantRewardFactor
        );
        // MutantRewardFactor serves twice: above as the place, counted from 1, in
        // coreBattleBuff2Arr, and here as the number written on the boxes. The two texts agree
        // only while the array holds n at place n.
        ShowRewards(difficulty: Registry.Account.MutantRarity, times: Registry.Account.MutantRewardFactor);
        MonsterPrice.Show(core_battle_refresh_monster_price_txt);
        BuffPrice.Show(core_battle_refresh_buff_price_txt);
        SweepPrice.Show(core_battle_rush_price_txt);
        Purse.Show(core_battle_coins_txt, Currency.Coins);
        ShowTries();
    }

    public void ShowNewMutant()
    {
        // A closed window needs no redrawing, because openCoreBattle draws everything when it
        // opens.
        if (BattleDoor.IsOpen)
            updateCoreBattleUI();
    }

    public void goCoreBattleMap(SceneObject? btn)
    {
        // The level is checked first, so a player below it gets no toast about missing tries.
        if (Registry.Player.curLevel < Consts.CoresOpenAt || !DemandTry())
            return;
        coreBattleCloseBtnClick();
        // The try is spent on entering, not on winning, and is taken together with the counts for
        // the quests.
        SaveUtil.AllOrNothing(() =>
        {
            UseTry();
            Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.CoreBattle);
        });
        // Set ahead of goToMap, so that whatever runs during the change of map already finds the
        // flag.
        Registry.IsInMutantFight = true;
        Announce.To(() => Registry.Hud.WorldMap.mapCloseBtnClick());
        Registry.Hud.goToMap(MapId.CoreBattle, Player_in_area_id.area0);
    }

    public void core_battle_rush_btn_click(SceneObject? btn) =>
        SaveUtil.AllOrNothing(() =>
        {
            // The try is checked before the price, because Pay takes the coins: without a try, the
            // || stops before it.
            if (!DemandTry() || !SweepPrice.Pay(purpose: "快速探索"))
                return;
            UseTry();
            Util.dropItem(Registry.Hero.Object, new DropSerObj("core_battle_reward_box"), goesIntoBag: true);
            // Unlike the reroll buttons, the sweep raises neither MutantDrawsPaid nor
            // MutantBuffDrawsPaid here.
            Registry.Account.genCoreBattleMonsterInfo(isPaid: false);
            Registry.Account.genCoreBattleBuffInfo(isPaid: false);
            updateCoreBattleUI();
            Announce.Toast("快速探索完成！");
        });

    private void WireBattle()
    {
        core_battle_close_btn.OnClick(coreBattleCloseBtnClick);
        core_battle_go_btn.OnClick(goCoreBattleMap);
        core_battle_rush_btn.OnClick(core_battle_rush_btn_click);
        core_battle_refresh_monster_btn.OnClick(coreBattleRefreshMonster);
        core_battle_refresh_buff_btn.OnClick(coreBattleRefreshBuff);
        core_battle_AD_btn.OnClick(core_battle_AD_btn_click);
    }
}
