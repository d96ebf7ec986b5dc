namespace EmberWilds;

/// <summary>The player's talents in three columns.</summary>
public partial class TalentListObj
{
    /// <summary>By "row_" and the row's number from 0: one talent, or a pair.</summary>
    public Dictionary<string, List<TalentObj>> col_1_arr = [], col_2_arr = [], col_3_arr = [];
    public int freeTalentPoint;

    /// <summary>Hit rate and dodge during a rage burst.</summary>
    public float powerUpAddMingZhong, powerUpAddShanBi;

    public void getOnePoint()
    {
        freeTalentPoint++;
        SaveUtil.saveTalentFreePoint();
        Announce.To(() => MyGameGolbal.vGameingUIRoot3?.openMiniN());
        Announce.To(() => MyGameGolbal.vGameingUIRoot3?.openTalentNewIcon());
    }
}
