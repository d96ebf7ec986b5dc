namespace EmberWilds;

// Bonuses that last for one run of a game mode
public partial class PlayerObj
{
    public float curJiXian_atk_Rate,
        curJiXian_def_Rate,
        curJiXian_hp_Rate,
        curJiXian_Crtical_Rate,
        curJiXian_CrticalDamage_Rate,
        curJiXian_Mingzhong_Rate,
        curJiXian_ShanBi_Rate,
        curJiXian_AtkSpeed_Rate,
        curJiXian_MoveSpeed_Rate;

    /// <summary>How the buffs of the guild's ore vein change the monsters there.</summary>
    public float curGuildMine_atk_Rate,
        curGuildMine_def_Rate,
        curGuildMine_hp_Rate;

    /// <summary>How much faster the player digs and walks at the guild's ore vein, as a share; negative if he is slower.</summary>
    public float curGuildMine_waKuangSpeed_Rate,
        curGuildMine_MoveSpeed_Rate;

    /// <summary>
    /// Ends the bonuses of a run. The player's values change only at the next <see cref="ComputeStats"/>.
    /// </summary>
    public void ResetRunRates() => resetJiXianTmpBuff();

    public void resetJiXianTmpBuff()
    {
        curJiXian_atk_Rate = curJiXian_def_Rate = curJiXian_hp_Rate = 0;
        curJiXian_Crtical_Rate =
            curJiXian_CrticalDamage_Rate =
            curJiXian_Mingzhong_Rate =
            curJiXian_ShanBi_Rate =
                0;
        curJiXian_AtkSpeed_Rate = curJiXian_MoveSpeed_Rate = 0;
    }

    public void addOneJiXianBuffRoot(GDEJiXianBuffRootData oneRoot)
    {
        float value = oneRoot.value_float;
        switch (oneRoot.type)
        {
            case RunBuffKind.Attack:
                curJiXian_atk_Rate += value;
                break;
            case RunBuffKind.Defence:
                curJiXian_def_Rate += value;
                break;
            case RunBuffKind.Health:
                curJiXian_hp_Rate += value;
                break;
            case RunBuffKind.Critical:
                curJiXian_Crtical_Rate += value;
                break;
            case RunBuffKind.CriticalDamage:
                curJiXian_CrticalDamage_Rate += value;
                break;
            case RunBuffKind.Hit:
                curJiXian_Mingzhong_Rate += value;
                break;
            case RunBuffKind.Dodge:
                curJiXian_ShanBi_Rate += value;
                break;
            case RunBuffKind.AttackSpeed:
                curJiXian_AtkSpeed_Rate += value;
                break;
            case RunBuffKind.MoveSpeed:
                curJiXian_MoveSpeed_Rate += value;
                break;
        }
        ComputeStats();
    }

    /// <summary>Adds the run buffs to the sums that <see cref="ComputeStats"/> has just reset. A second call would count them twice.</summary>
    public void updateJiXianTmpBuff()
    {
        AttackShareAdded += curJiXian_atk_Rate;
        DefenceShareAdded += curJiXian_def_Rate;
        HealthShareAdded += curJiXian_hp_Rate;
        curCrticalRate += curJiXian_Crtical_Rate;
        curCrticalDamageRate += curJiXian_CrticalDamage_Rate;
        HitRate += curJiXian_Mingzhong_Rate;
        DodgeRate += curJiXian_ShanBi_Rate;
        curAtkSpeedRateAdd += curJiXian_AtkSpeed_Rate;
        curMoveSpeedUpRate += curJiXian_MoveSpeed_Rate;
    }

    public void resetGuildMineTmpBuff() =>
        curGuildMine_atk_Rate =
            curGuildMine_def_Rate =
            curGuildMine_hp_Rate =
            curGuildMine_waKuangSpeed_Rate =
            curGuildMine_MoveSpeed_Rate =
                0;

    /// <summary>Adds a buff of the guild's ore vein.</summary>
    public void addOneGuildMineBuffRoot(GuildMineBuff oneRoot)
    {
        switch (oneRoot.type)
        {
            case RunBuffKind.Attack:
                curGuildMine_atk_Rate += oneRoot.value;
                break;
            case RunBuffKind.Defence:
                curGuildMine_def_Rate += oneRoot.value;
                break;
            case RunBuffKind.Health:
                curGuildMine_hp_Rate += oneRoot.value;
                break;
            case RunBuffKind.Digging:
                curGuildMine_waKuangSpeed_Rate += oneRoot.value;
                break;
            case RunBuffKind.MoveSpeed:
                curGuildMine_MoveSpeed_Rate += oneRoot.value;
                ComputeStats();
                break;
        }
    }

    public void updateGuildMineTmpBuff() => curMoveSpeedUpRate += curGuildMine_MoveSpeed_Rate;
}

public sealed record GuildMineBuff(int type, float value);
