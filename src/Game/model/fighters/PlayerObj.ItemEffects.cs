/*
 * Applies the effect of a used item to the player. The effect type decides what the value means: a
 * percentage of full health for healing, points for food, water and stamina, or the number of a
 * buff record. Unknown types do nothing.
 */
using System.Globalization;

namespace EmberWilds;

public partial class PlayerObj
{
    public void ApplyEffect(int effectType, float effectValue, bool withoutHealBonus) =>
        castBaseAndEffect(effectType, effectValue, withoutHealBonus);

    /// <summary>
    /// withoutHealBonus matters only for healing.
    /// </summary>
    public void castBaseAndEffect(int effectType, float effectValue, bool withoutHealBonus)
    {
        switch (effectType)
        {
            case ItemEffect.Heal:
                Heal(effectValue, withoutHealBonus);
                break;
            case ItemEffect.Food:
                // The cast cuts off the fraction, so 2.9 feeds 2 points.
                changeFood((int)effectValue, showsLoss: true);
                ShowNumber(HitKind.Food, (int)effectValue);
                break;
            case ItemEffect.Water:
                changeWater((int)effectValue, showsLoss: true);
                ShowNumber(HitKind.Water, (int)effectValue);
                break;
            case ItemEffect.Buff:
                // A value of 12 gives the key "buff12". The invariant culture keeps the key the
                // same in every system language. The buff may still miss, as alwaysLands isn't
                // set.
                addBuff(
                    new BuffObj(
                        "buff" + effectValue.ToString(CultureInfo.InvariantCulture),
                        BuffObj.SecondsOfRecord
                    )
                );
                break;
            case ItemEffect.Stamina:
                Registry.Stamina += (int)effectValue;
                SaveUtil.SaveStamina();
                Registry.Hud?.showAlertTxt(LangUtil.getStr("恢复体力{0}点", $"{(int)effectValue}"));
                break;
        }
    }

    private void Heal(float percent, bool withoutBonus)
    {
        // With 400 full health, 25 percent heals 100, and a curHealUpRate of 0.5 makes that 150.
        int heal = RoundUp.Share(percent * 0.01f, maxHp);
        if (!withoutBonus && heal > 0) // the bonus on healing doesn't make harmful items worse
            heal += RoundUp.Share(curHealUpRate, heal);
        changeHp(heal, isByItem: true);
        // A harmful item has a negative amount: it goes through changeHp, but no heal number
        // appears.
        if (heal > 0)
            ShowNumber(HitKind.Heal, heal);
    }

    private static void ShowNumber(int kind, int amount) =>
        Announce.To(() => NumberUtil.showPlayerDamage(new DamageObj(kind, amount), FighterId.Player));
}
