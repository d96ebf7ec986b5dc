namespace EmberWilds;

// Healing, eating and drinking, by a quick key or from the bag
public partial class V_Gameing_UI_Root
{
    private const float SurvivalHealShare = 0.18f,
        SipVolume = 0.55f;

    /// <summary>Uses up one potion, meal or drink; false, with the reason told, when the player can't.</summary>
    public bool Consume(CollectObj item, bool isNoBagUse)
    {
        if (item.count < 1)
        {
            showErrTxt(LangUtil.getStr("已无该物品"), 2);
            return false;
        }
        bool heals = item.baseData.type == ItemKind.Healing;
        bool drinks = item.baseData.type == ItemKind.Water;
        bool hasBegun = heals ? BeginHealing("使用物品冷却中，请等待{0}秒") : BeginEating(drinks);
        if (!hasBegun)
            return false;
        if (heals)
            Registry.sysObj!.passQuestListObj?.check_one_quest_progress(PassQuestKind.Heal);
        if (!isNoBagUse)
            timeCanBagUseCdTip = WaitAfter(item);
        item.count--;
        Player.useItemForBag(item);
        if (Registry.isInLivePlaying)
            return true; // no quick key serves what is found there
        updateQBtn(Player.Q_item);
        updateFoodKeyBtn(Player.FOOD_KEY_item);
        updateWaterKeyBtn(Player.WATER_KEY_item);
        return true;
    }

    private void HealInSurvival()
    {
        if (!BeginHealing("冷却中，请等待{0}秒"))
            return;
        World.Interface.Motions.Gain(Q_icon);
        HealShare(SurvivalHealShare);
    }

    private static void HealShare(float share)
    {
        long health = (long)Math.Ceiling(Player.maxHp * (double)share);
        Player.changeHp(health, isByItem: true);
        NumberUtil.showPlayerDamage(new DamageObj(HitKind.Heal, health, 0), FighterId.Player);
    }

    private bool BeginHealing(string whileCooling)
    {
        float cooling = Consts.const_delay_eat_heal_cd;
        if (Registry.canEatHealingCdTime > Clock.Now)
        {
            if (Clock.Now >= Registry.canEatHealingCdTime - cooling + SlipSeconds)
                showErrTxt(LangUtil.getStr(whileCooling, $"{cooling}"), 2);
            return false;
        }
        if (Player.curHNew >= Player.maxHp)
        {
            showStroyTxt(LangUtil.getStr("我无需治疗"), 2);
            Audio_Util.Play("ui_error");
            return false;
        }
        Registry.canEatHealingCdTime = Clock.Now + cooling;
        timeCanUseQCdTip = cooling;
        Audio_Util.Play("player_heal", Hero.Object, SipVolume);
        ShowHealing();
        return true;
    }

    private static void ShowHealing()
    {
        if (Hero.heal_effect.Active)
            return;
        Hero.heal_effect.Active = true;
        Timeline.Plan(1.5f, () => Hero.heal_effect.Active = false);
    }

    private bool BeginEating(bool drinks)
    {
        if (Registry.canEatItemCdTime > Clock.Now)
            return false;
        if (drinks ? Player.curWater >= Player.maxWater : Player.curFood >= Player.maxFood)
        {
            showAlertTxt(LangUtil.getStr(drinks ? "我并不口渴" : "我感觉很饱"), times: 2);
            Audio_Util.Play("ui_error");
            return false;
        }
        timeCanEatFoodWaterCdTip = Consts.const_delay_eat_food_water_cd;
        Registry.canEatItemCdTime = Clock.Now + timeCanEatFoodWaterCdTip;
        Audio_Util.Play(drinks ? "player_drink_water" : "player_eat", Hero.Object, SipVolume);
        Registry.sysObj!.passQuestListObj?.check_one_quest_progress(drinks ? PassQuestKind.Drink : PassQuestKind.Eat);
        return true;
    }
}
