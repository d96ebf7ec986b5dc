using System.Globalization;

namespace EmberWilds;

// Buffs, rage and used items
public partial class PlayerObj : IBuffTarget
{
    /// <summary>After a stun or ice nothing holds him for this long. Otherwise several who hit by turns would hold him until he falls.</summary>
    private const float FreeSeconds = 1.5f;

    private float _canBeHeldFrom;

    BuffListObj IBuffTarget.Buffs => Buffs;
    int IBuffTarget.OwnFighterId => FighterId.Player;

    bool IBuffTarget.IsImmune(int subType)
    {
        int immunity = subType switch
        {
            BuffKind.Poison or BuffKind.Burn => BuffKind.PoisonAndBurnProof,
            BuffKind.Slow or BuffKind.Web => BuffKind.SlowAndWebProof,
            // the defence kit also keeps off whatever would hold him
            BuffKind.Freeze or BuffKind.ShortFreeze or BuffKind.Stun => BuffKind.KitDefence,
            _ => 0,
        };
        return immunity != 0 && Buffs.getOneBuff(immunity) != null;
    }

    [SoundName]
    string? IBuffTarget.SoundOf(int buffKind) =>
        buffKind switch
        {
            BuffKind.MoveSpeedUp => "skill3",
            BuffKind.Curse => "black3_boom",
            _ => BuffLanding.HarmSound(buffKind),
        };

    private static V_Player_Follower_Normal? Body => Registry.Hero?.HitBody;

    void IBuffTarget.ShowBuff(int buffKind) => Body?.ShowStatus(buffKind);

    bool IBuffTarget.GlowsAsGain(int subType) =>
        BuffLanding.GlowsOnEverybody(subType) || subType is BuffKind.GiantAttackUp or BuffKind.GiantCriticalUp;

    void IBuffTarget.ShowGain() => Body?.openGetBuffNormalEffect();

    /// <summary><paramref name="alwaysLands"/> skips the chance to land; resistance still counts.</summary>
    public void addBuff(BuffObj buff, bool alwaysLands = false)
    {
        bool holds = buff.Record.sub_type is BuffKind.Freeze or BuffKind.ShortFreeze or BuffKind.Stun;
        if (holds && World.Current.Clock.Now < _canBeHeldFrom)
            return;
        BuffLanding.Land(this, buff, alwaysLands);
        if (holds && Buffs.buffList.Contains(buff))
            _canBeHeldFrom = World.Current.Clock.Now + buff.SecondsLeft + FreeSeconds;
    }

    public void delBuff(BuffObj buff) => BuffLanding.End(this, buff);

    public void updateBuffEffect()
    {
        foreach (var buff in Buffs.buffList)
            addOneBuffEffect(buff);
    }

    public override void addOneBuffEffect(BuffObj buffObj)
    {
        switch (buffObj.Record.sub_type)
        {
            case BuffKind.GiantAttackUp:
                AttackShareAdded += buffObj.ValueFromSource;
                break;
            case BuffKind.GiantCriticalUp:
                curCrticalRate += buffObj.ValueFromSource;
                break;
            default:
                base.addOneBuffEffect(buffObj);
                break;
        }
    }

    /// <summary>What rage adds while it lasts.</summary>
    public void updatePowerEffect()
    {
        if (!IsRaging)
            return;
        HitRate += Talents.HitBonusInRage;
        DodgeRate += Talents.DodgeBonusInRage;
    }

    /// <summary>After an item's count was lowered: applies its two effects, if it has any, takes an empty pile out of the bag, and saves.</summary>
    public void ApplyAndSaveUseOf(CollectObj collectObj, bool isSaveNow = true) =>
        useItemForBag(collectObj, isSaveNow);

    public void useItemForBag(CollectObj collectObj, bool isSaveNow = true)
    {
        const string origin = "背包使用";
        ApplyEffect(collectObj.Record.valueType1, collectObj.Record.value1, withoutHealBonus: false);
        ApplyEffect(collectObj.Record.valueType2, collectObj.Record.value2, withoutHealBonus: false);
        if (Registry.IsInSurvival && SurvivalBag.Items.Contains(collectObj))
        {
            SurvivalBag.SaveAfterUse(collectObj);
            return;
        }
        if (collectObj.count == 0)
        {
            Bag.delItem(collectObj, isSaveNow: true, showsNow: true, origin);
            return;
        }
        if (Registry.Hud is { BagWindow.ActiveInHierarchy: true } hud)
            hud.ShownBagCells.Find(cell => cell.Item == collectObj)?.updateInfo();
        if (isSaveNow)
            SaveUtil.SavePlayerItemList();
        MyHttpUtil.updateItemLog(collectObj, origin, ItemFlow.Used);
    }

    /// <summary>Applies an <see cref="ItemEffect"/>. <paramref name="withoutHealBonus"/>: no bonus on healing.</summary>
    public void ApplyEffect(int effectType, float effectValue, bool withoutHealBonus) =>
        castBaseAndEffect(effectType, effectValue, withoutHealBonus);

    public void castBaseAndEffect(int effectType, float effectValue, bool withoutHealBonus)
    {
        switch (effectType)
        {
            case ItemEffect.Heal:
                Heal(effectValue, withoutHealBonus);
                break;
            case ItemEffect.Food:
                changeFood((int)effectValue, showsLoss: true);
                ShowNumber(HitKind.Food, (int)effectValue);
                break;
            case ItemEffect.Water:
                changeWater((int)effectValue, showsLoss: true);
                ShowNumber(HitKind.Water, (int)effectValue);
                break;
            case ItemEffect.Buff:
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
        int heal = RoundUp.Share(percent * 0.01f, maxHp);
        if (!withoutBonus && heal > 0) // what harms him harms no more for it
            heal += RoundUp.Share(curHealUpRate, heal);
        changeHp(heal, isByItem: true);
        if (heal > 0)
            ShowNumber(HitKind.Heal, heal);
    }

    private static void ShowNumber(int kind, int amount) =>
        Announce.To(() => NumberUtil.showPlayerDamage(new DamageObj(kind, amount), FighterId.Player));
}
