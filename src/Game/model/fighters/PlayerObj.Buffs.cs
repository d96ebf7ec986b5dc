using System.Globalization;

namespace EmberWilds;

// Buffs, rage and used items
public partial class PlayerObj : IBuffTarget
{
    private const int NumbersOverPlayer = 1;

    BuffListObj IBuffTarget.Buffs => buffListObj;
    int IBuffTarget.NumberTarget => NumbersOverPlayer;

    bool IBuffTarget.IsImmune(int subType)
    {
        int immunity = subType switch
        {
            9101 or 9102 => 9135,
            9103 or 9106 => 9136,
            9104 or 91042 or 9105 => 9133,
            _ => 0,
        };
        return immunity != 0 && buffListObj.getOneBuff(immunity) != null;
    }

    string? IBuffTarget.SoundOf(int subType) =>
        subType switch
        {
            9114 => "skill3",
            9119 => "black3_boom",
            _ => BuffLanding.HarmSound(subType),
        };

    private static V_Player_Follower_Normal? Body => MyGameGolbal.playerViewJs?.v_Player_Follower_Normal;

    void IBuffTarget.ShowBuff(int subType)
    {
        if (subType == 9119)
            Body?.openZuZhouEffect();
        else
            BuffLanding.Show(Body, subType);
    }

    bool IBuffTarget.IsGain(int subType) =>
        subType is 9109 or 9110 or 9111 or 9112 or 9114 or 9115 or 9116 or 9118 or 9120 or 9128 or 9129 or 9131 or 9132;

    void IBuffTarget.ShowGain() => Body?.openGetBuffNormalEffect();

    /// <summary><paramref name="isMustCast"/> skips the chance to land; resistance still counts.</summary>
    public void addBuff(BuffObj buff, bool isMustCast) => BuffLanding.Land(this, buff, isMustCast);

    public void delBuff(BuffObj buff) => BuffLanding.End(this, buff);

    public void updateBuffEffect()
    {
        foreach (var buff in buffListObj.buffList)
            addOneBuffEffect(buff);
    }

    public override void addOneBuffEffect(BuffObj buffObj)
    {
        switch (buffObj.baseData.sub_type)
        {
            case 9131:
                tmpAtkUpRate += buffObj.refVal;
                break;
            case 9132:
                curCrticalRate += buffObj.refVal;
                break;
            default:
                base.addOneBuffEffect(buffObj);
                break;
        }
    }

    /// <summary>What rage adds while it lasts.</summary>
    public void updatePowerEffect()
    {
        if (!isPowering)
            return;
        curMingzhongRate += talentListObj.powerUpAddMingZhong;
        curShanbiRate += talentListObj.powerUpAddShanBi;
    }

    /// <summary>Applies an item's two effects; its count has been lowered already.</summary>
    public void useItemForBag(CollectObj collectObj, bool isSaveNow)
    {
        const string origin = "背包使用";
        const int used = 2;
        castBaseAndEffect(collectObj.baseData.valueType1, collectObj.baseData.value1, false);
        castBaseAndEffect(collectObj.baseData.valueType2, collectObj.baseData.value2, false);
        if (collectObj.count == 0)
        {
            itemListObj.delItem(collectObj, true, true, origin);
            return;
        }
        if (MyGameGolbal.vGameingUIRoot is { uiBagObj.ActiveInHierarchy: true } hud)
            hud.uiBagItemList.Find(cell => cell.collectObj == collectObj)?.updateInfo();
        if (isSaveNow)
            SaveUtil.SavePlayerItemList();
        MyHttpUtil.updateItemLog(collectObj, origin, used);
    }

    /// <summary>1 heals by per cent of the maximum, 2 and 3 feed and water, 4 gives a buff, 11 gives stamina. <paramref name="isFix"/>: no bonus on healing.</summary>
    public void castBaseAndEffect(int effectType, float effectValue, bool isFix)
    {
        switch (effectType)
        {
            case 1:
                Heal(effectValue, isFix);
                break;
            case 2:
                changeFood((int)effectValue, true);
                ShowNumber(31, (int)effectValue);
                break;
            case 3:
                changeWater((int)effectValue, true);
                ShowNumber(32, (int)effectValue);
                break;
            case 4:
                addBuff(
                    new BuffObj("buff" + effectValue.ToString(CultureInfo.InvariantCulture), BuffObj.RecordTimes, 0),
                    false
                );
                break;
            case 11:
                MyGameGolbal.cur_player_heal += (int)effectValue;
                SaveUtil.savePlayerHeal();
                MyGameGolbal.vGameingUIRoot?.showAlertTxt(
                    LangUtil.getStr("恢复体力{0}点", $"{(int)effectValue}"),
                    2,
                    false
                );
                break;
        }
    }

    private void Heal(float percent, bool isFix)
    {
        int heal = RoundUp.Share(percent * 0.01f, maxHp);
        if (!isFix && curHealUpRate != 0)
            heal += RoundUp.Share(curHealUpRate, heal);
        changeHp(heal, true);
        if (heal > 0)
            ShowNumber(9, heal);
    }

    private static void ShowNumber(int kind, int amount) =>
        Announce.To(() => NumberUtil.showPlayerDamage(new DamageObj(kind, amount, 0), NumbersOverPlayer));
}
