/*
 * Uses up food, drink and medicine. Consume checks the stock, lets BeginHealing or BeginEating
 * test the wait and the need, and only then takes one item off and applies it, so a refusal leaves
 * the item untouched. Both Begin methods also start the next wait in Registry, so they must run
 * just once per use. HealInSurvival goes through BeginHealing too, but spends no item.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float SipVolume = 0.55f;
    private const string NeedsNoHealing = "我无需治疗",
        IsFull = "我感觉很饱",
        IsNotThirsty = "我并不口渴";

    /// <summary>False when the player can't use the item.</summary>
    /// <param name="withoutBagsWait">Whether the bag's wait between two uses is ignored, as for the quick buttons.</param>
    public bool Consume(CollectObj item, bool withoutBagsWait)
    {
        if (item.count < 1)
        {
            showErrTxt(LangUtil.getStr("已无该物品"));
            return false;
        }
        bool heals = item.Record.type == ItemKind.Healing;
        bool drinks = item.Record.type == ItemKind.Water;
        // An item that is neither medicine nor water is treated as food.
        bool hasBegun = heals ? BeginHealing("使用物品冷却中，请等待{0}秒") : BeginEating(drinks);
        if (!hasBegun)
            return false;
        // Eating and drinking are counted in BeginEating, but healing is counted here, so a heal
        // in survival, which bypasses Consume, adds no deed.
        if (heals)
            Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.Heal);
        if (!withoutBagsWait)
            timeCanBagUseCdTip = Refreshment.WaitAfter(item.Record.type);
        item.count--;
        Registry.Player.ApplyAndSaveUseOf(item);
        if (Registry.IsInSurvival)
            return true;
        updateQBtn(Registry.Player.HealingItem);
        updateFoodKeyBtn(Registry.Player.ChosenFood);
        updateWaterKeyBtn(Registry.Player.ChosenDrink);
        return true;
    }

    /// <summary>
    /// Gives the reason without showing or playing anything, so GoOnRefreshing can ask again and
    /// again while a button is held. Null means no objection, also for kinds not listed.
    /// </summary>
    private static string? RefusalToConsume(int kind) =>
        kind switch
        {
            ItemKind.Healing when Registry.Player.Health >= Registry.Player.maxHp => NeedsNoHealing,
            ItemKind.Food when Registry.Player.curFood >= Registry.Player.maxFood => IsFull,
            ItemKind.Water when Registry.Player.curWater >= Registry.Player.maxWater => IsNotThirsty,
            _ => null,
        };

    private void HealInSurvival()
    {
        if (!BeginHealing("冷却中，请等待{0}秒"))
            return;
        World.Interface.Motions.ShowGain(Q_icon);
        Registry.Hero.HealShare(Refreshment.SurvivalShare);
    }

    private bool BeginHealing(string whileCooling)
    {
        float cooling = Consts.const_delay_eat_heal_cd;
        switch (
            Refreshment.Of(Clock.Now, Registry.HealsAgainAt, Registry.Player.Health, Registry.Player.maxHp)
        )
        {
            case Appetite.Waits:
                if (!Refreshment.IsSlip(Clock.Now, Registry.HealsAgainAt, cooling))
                    showErrTxt(LangUtil.getStr(whileCooling, $"{cooling}"));
                return false;
            case Appetite.Sated:
                ShowSpeech(LangUtil.getStr(NeedsNoHealing), seconds: 2);
                Audio_Util.Play("ui_error");
                return false;
        }
        // This game time decides when healing is allowed again; timeCanUseQCdTip counts down
        // separately for the shade on the button.
        Registry.HealsAgainAt = Clock.Now + cooling;
        timeCanUseQCdTip = cooling;
        Audio_Util.Play("player_heal", Registry.Hero.Object, SipVolume);
        Registry.Hero.ShowHealing();
        return true;
    }

    private bool BeginEating(bool drinks)
    {
        var (has, most) = drinks
            ? (Registry.Player.curWater, Registry.Player.maxWater)
            : (Registry.Player.curFood, Registry.Player.maxFood);
        // Food and water share EatsAgainAt, so a drink also delays the next meal. A press during
        // the wait ends here without a message, unlike healing.
        switch (Refreshment.Of(Clock.Now, Registry.EatsAgainAt, has, most))
        {
            case Appetite.Waits:
                return false;
            case Appetite.Sated:
                showAlertTxt(LangUtil.getStr(drinks ? IsNotThirsty : IsFull));
                Audio_Util.Play("ui_error");
                return false;
        }
        timeCanEatFoodWaterCdTip = Consts.const_delay_eat_food_water_cd;
        Registry.EatsAgainAt = Clock.Now + timeCanEatFoodWaterCdTip;
        Audio_Util.Play(drinks ? "player_drink_water" : "player_eat", Registry.Hero.Object, SipVolume);
        Registry.Account.SeasonQuests?.CountDeed(drinks ? PassQuestKind.Drink : PassQuestKind.Eat);
        return true;
    }
}
