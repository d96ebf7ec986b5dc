namespace EmberWilds;

// The day's mutant, which is fought or swept for cores
public partial class V_Core_Sys_UI
{
    public SceneObject core_battle_main,
        core_battle_close_btn,
        core_battle_AD_btn,
        core_battle_refresh_monster_btn,
        core_battle_refresh_buff_btn;
    public Button core_battle_go_btn,
        core_battle_rush_btn;
    public Puppet core_battle_monster_icon;
    public Image core_battle_glow;
    public Label core_battle_monster_name,
        core_battle_dif_txt,
        core_battle_buff_1_txt,
        core_battle_buff_2_txt,
        core_battle_refresh_monster_price_txt,
        core_battle_refresh_buff_price_txt,
        core_battle_rush_price_txt,
        core_battle_last_count_txt,
        core_battle_coins_txt;

    /// <summary>The left, the upper and the right third of each star. The whole stars tell the difficulty, and of the next one single thirds flicker.</summary>
    [Count(8)]
    public SceneObject[] star_arr_1,
        star_arr_2,
        star_arr_3;

    [Count(4)]
    public Image[] reward_rarity_arr,
        reward_icon_arr;

    [Count(4)]
    public Label[] reward_num_arr;
    private static Price MonsterPrice => CoreBattleRules.RerollPrice(Registry.Account.MutantDrawsPaid);
    private static Price BuffPrice => CoreBattleRules.RerollPrice(Registry.Account.MutantBuffDrawsPaid);
    private static Price SweepPrice => new(CoreBattleRules.SweepCoins, Currency.Coins);
    private static bool HasAllExtraTries =>
        Registry.Account.ExtraCoreBattlesToday >= CoreBattleRules.AdvertTriesADay;

    /// <summary>What would be drawn now is gone before he can fight it.</summary>
    private static bool IsOverForToday => Registry.Account.CoreBattlesLeft < 1 && HasAllExtraTries;

    private WindowDoor BattleDoor =>
        new(core_battle_main, coreBattleCloseBtnClick, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    /// <summary>Opens the window of the day's mutant.</summary>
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
        ShowRewards(difficulty: Registry.Account.MutantRarity, times: Registry.Account.MutantRewardFactor);
        MonsterPrice.Show(core_battle_refresh_monster_price_txt);
        BuffPrice.Show(core_battle_refresh_buff_price_txt);
        SweepPrice.Show(core_battle_rush_price_txt);
        Purse.Show(core_battle_coins_txt, Currency.Coins);
        ShowTries();
    }

    /// <summary>Midnight has sent another one while the player looks at the old.</summary>
    public void ShowNewMutant()
    {
        if (BattleDoor.IsOpen)
            updateCoreBattleUI();
    }

    public void goCoreBattleMap(SceneObject? btn)
    {
        if (Registry.Player.curLevel < Consts.CoresOpenAt || !HasTry())
            return;
        coreBattleCloseBtnClick();
        SaveUtil.AllOrNothing(() =>
        {
            UseTry();
            Registry.Player.GrowthQuests.CountDeed(GoldQuestKind.CoreBattle);
        });
        Registry.IsInMutantFight = true;
        Announce.To(() => Registry.Hud.WorldMap.mapCloseBtnClick());
        Registry.Hud.goToMap(MapId.CoreBattle, Player_in_area_id.area0);
    }

    public void core_battle_rush_btn_click(SceneObject? btn) =>
        SaveUtil.AllOrNothing(() =>
        {
            if (!HasTry() || !SweepPrice.Pay(purpose: "快速探索"))
                return;
            UseTry();
            Util.dropItem(Registry.Hero.Object, new DropSerObj("core_battle_reward_box"), goesIntoBag: true);
            Registry.Account.genCoreBattleMonsterInfo(isPaid: false);
            Registry.Account.genCoreBattleBuffInfo(isPaid: false);
            updateCoreBattleUI();
            Announce.Toast("快速探索完成！");
        });

    public void coreBattleRefreshMonster(SceneObject? btn) =>
        Reroll(
            MonsterPrice,
            () =>
            {
                Registry.Account.MutantDrawsPaid++;
                Registry.Account.genCoreBattleMonsterInfo(isPaid: true);
                Cheer.Flash(core_battle_monster_icon);
            }
        );

    public void coreBattleRefreshBuff(SceneObject? btn) =>
        Reroll(
            BuffPrice,
            () =>
            {
                Registry.Account.MutantBuffDrawsPaid++;
                Registry.Account.genCoreBattleBuffInfo(isPaid: true);
                Cheer.Bounce(core_battle_buff_1_txt);
                Cheer.Bounce(core_battle_buff_2_txt);
            }
        );

    public void core_battle_AD_btn_click(SceneObject? btn)
    {
        if (HasAllExtraTries)
            Announce.Toast("每日只可增加2次");
        else
            Registry.Hud.openChoose(ChooseKind.ExtraCoreBattle);
    }

    /// <summary>An advert for one more fight has ended; who left it early has earned nothing.</summary>
    public void TvAdViewOver(bool isEarned)
    {
        try
        {
            if (AdOrTicket.ReturnFromAdvert(isEarned))
                getAdReward();
        }
        catch (Exception error)
        {
            Log.Error(" 广告回调异常 = " + error);
        }
    }

    /// <summary>Gives one more fight with the day's mutant.</summary>
    public void getAdReward()
    {
        if (HasAllExtraTries)
            return;
        Registry.Account.CoreBattlesLeft++;
        Registry.Account.ExtraCoreBattlesToday++;
        SaveUtil.saveCoreBattleInfo();
        Announce.Toast("成功增加1次挑战次数", seconds: 3);
        ShowTries();
    }

    private static bool HasTry()
    {
        if (Registry.Account.CoreBattlesLeft <= 0)
            Announce.Toast("次数不足，请等待明日恢复");
        return Registry.Account.CoreBattlesLeft > 0;
    }

    private static void UseTry()
    {
        Registry.Account.CoreBattlesLeft--;
        SaveUtil.saveCoreBattleInfo();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.CoreBattle);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.CoreBattle);
    }

    /// <param name="level">From 1.</param>
    private static void ShowBuff(Label label, string text, int[] values, int level) =>
        ItemSlot.Write(label, LangUtil.getStr(text, $"{values[level - 1]}"), level + Rarity.Green);

    /// <param name="roll">Saves what it has drawn, and with it the day's count.</param>
    private void Reroll(Price price, Action roll) =>
        SaveUtil.AllOrNothing(() =>
        {
            if ((IsOverForToday && !HasTry()) || !price.Pay(purpose: "刷新"))
                return;
            roll();
            updateCoreBattleUI();
        });

    private void ShowMutant(int kind, int difficulty)
    {
        ItemSlot.Write(core_battle_monster_name, LangUtil.getStr(CoreBattleRules.Name(kind)), difficulty);
        core_battle_monster_icon.Kind = CoreBattleRules.Figure(kind);
        core_battle_glow.Tint = Util.getColor32ByRarity(difficulty);
        core_battle_dif_txt.Text = CoreBattleRules.DifficultyText(difficulty);

        SceneObject[][] thirds = [star_arr_1, star_arr_2, star_arr_3];
        bool[] isThirdShown = CoreBattleRules.FlickeringThirds();
        foreach (var (third, stars) in thirds.Index())
            ItemSlot.ShowFirst(stars, difficulty + (isThirdShown[third] ? 1 : 0));
    }

    private void ShowRewards(int difficulty, int times)
    {
        const int PlainBox = 8031,
            BetterBox = 8032;
        foreach (var (index, frame) in reward_rarity_arr.Index())
        {
            frame.Object.Active = CoreBattleRules.HasReward(index, difficulty);
            reward_num_arr[index].Text = ItemSlot.Times(times);
            // The first box is never better, and keeps the layout's picture
            if (index == 0)
                continue;
            bool isBetter = CoreBattleRules.IsBetterReward(index, difficulty);
            frame.Art = ItemPictures.PlainFrame(isBetter ? Rarity.Green : Rarity.White);
            reward_icon_arr[index].Art = ItemPictures.Icon(isBetter ? BetterBox : PlainBox);
        }
    }

    private void ShowTries()
    {
        core_battle_last_count_txt.Text = LangUtil.getStr(
            "今日剩余次数: {0}",
            $"{Registry.Account.CoreBattlesLeft}"
        );
        core_battle_go_btn.Refuses = Registry.Account.CoreBattlesLeft < 1;
        core_battle_rush_btn.Refuses = core_battle_go_btn.Refuses || !SweepPrice.IsAffordable;
        AdOrTicket.OfferTry(core_battle_AD_btn, isAnotherLeft: !HasAllExtraTries);
        core_battle_refresh_monster_btn.Get<Button>().Refuses = !MonsterPrice.IsAffordable;
        core_battle_refresh_buff_btn.Get<Button>().Refuses = !BuffPrice.IsAffordable;
        core_battle_refresh_monster_btn.Active = core_battle_refresh_buff_btn.Active = !IsOverForToday;
    }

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
