/*
 * Keeps the day's tries at the core battle and decides which buttons of its window can be used.
 * CoreBattlesLeft holds the tries in hand, and ExtraCoreBattlesToday those gained by adverts. An
 * advert that earned its reward leads from TvAdViewOver to getAdReward, which adds one try.
 * DemandTry only checks and warns, while UseTry takes a try away.
 */
namespace EmberWilds;

public partial class V_Core_Sys_UI
{
    private static bool HasAllExtraTries =>
        Registry.Account.ExtraCoreBattlesToday >= CoreBattleRules.AdvertTriesADay;

    /// <summary>True when the player can't fight again today.</summary>
    private static bool IsOverForToday => Registry.Account.CoreBattlesLeft < 1 && HasAllExtraTries;

    public void core_battle_AD_btn_click(SceneObject? btn)
    {
        if (HasAllExtraTries)
            Announce.Toast("每日只可增加2次");
        else
            Registry.Hud.openChoose(ChooseKind.ExtraCoreBattle);
    }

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

    public void getAdReward()
    {
        // Checked here as well as at the button, since this is where the try is added: at 2 extra
        // tries, a further call changes nothing.
        if (HasAllExtraTries)
            return;
        Registry.Account.CoreBattlesLeft++;
        Registry.Account.ExtraCoreBattlesToday++;
        SaveUtil.saveCoreBattleInfo();
        Announce.Toast("成功增加1次挑战次数", seconds: 3);
        ShowTries();
    }

    private static bool DemandTry()
    {
        if (Registry.Account.CoreBattlesLeft <= 0)
            Announce.Toast("次数不足，请等待明日恢复");
        return Registry.Account.CoreBattlesLeft > 0;
    }

    /// <summary>
    /// Doesn't look whether a try is left: call DemandTry first, or a count of 0 becomes -1.
    /// </summary>
    private static void UseTry()
    {
        Registry.Account.CoreBattlesLeft--;
        SaveUtil.saveCoreBattleInfo();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.CoreBattle);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.CoreBattle);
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
        // With 0 tries left and 1 of 2 adverts used, both reroll buttons stay, because a try can
        // still be gained today.
        core_battle_refresh_monster_btn.Active = core_battle_refresh_buff_btn.Active = !IsOverForToday;
    }
}
