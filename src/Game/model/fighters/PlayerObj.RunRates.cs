namespace EmberWilds;

// Rates that last for one run of a mode; recomputing the stats leaves them as they are
public partial class PlayerObj
{
    public float curJiXian_atk_Rate, curJiXian_def_Rate, curJiXian_hp_Rate, curJiXian_Crtical_Rate, curJiXian_CrticalDamage_Rate,
        curJiXian_Mingzhong_Rate, curJiXian_ShanBi_Rate, curJiXian_AtkSpeed_Rate, curJiXian_MoveSpeed_Rate;

    /// <summary>Attack, defence and health go to the monsters of the guild mine, not to the player.</summary>
    public float curGuildMine_atk_Rate, curGuildMine_def_Rate, curGuildMine_hp_Rate, curGuildMine_waKuangSpeed_Rate, curGuildMine_MoveSpeed_Rate;

    public void resetJiXianTmpBuff() => NotBuilt.Yet();
    public void addOneJiXianBuffRoot(GDEJiXianBuffRootData oneRoot) => NotBuilt.Yet();
    public void updateJiXianTmpBuff() => NotBuilt.Yet();
    public void resetGuildMineTmpBuff() => NotBuilt.Yet();
    public void addOneGuildMineBuffRoot(GuildMineBuff oneRoot) => NotBuilt.Yet();
    public void updateGuildMineTmpBuff() => NotBuilt.Yet();
}

/// <summary>A buff that the guild has chosen for its mine fight.</summary>
public sealed record GuildMineBuff(int type, float value);
