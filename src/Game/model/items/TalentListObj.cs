namespace EmberWilds;

/// <summary>The player's talents in three columns, the points for more talents, and what the learned talents add to fights.</summary>
public partial class TalentListObj
{
    /// <summary>
    /// The talents of each column, by "row_" and the row's number from 0. A row has one talent, or a pair of which the player chooses one.
    /// </summary>
    public Dictionary<string, List<TalentObj>> col_1_arr,
        col_2_arr,
        col_3_arr;

    public ref Dictionary<string, List<TalentObj>> FirstColumn => ref col_1_arr;

    public ref Dictionary<string, List<TalentObj>> SecondColumn => ref col_2_arr;

    public ref Dictionary<string, List<TalentObj>> ThirdColumn => ref col_3_arr;
    public int freeTalentPoint;

    public ref int FreePoints => ref freeTalentPoint;

    public TalentListObj()
    {
        FirstColumn = SaveUtil.LoadPlayerTalentList(col: 1, Consts.TalentRows);
        SecondColumn = SaveUtil.LoadPlayerTalentList(col: 2, Consts.TalentRows);
        ThirdColumn = SaveUtil.LoadPlayerTalentList(col: 3, Consts.TalentRows);
        FreePoints = SaveUtil.getTalentFreePoint();
        updateTalentSkill();
    }

    private IEnumerable<Dictionary<string, List<TalentObj>>> Columns =>
        [FirstColumn, SecondColumn, ThirdColumn];

    public bool HasLearnt =>
        Columns.SelectMany(column => column.Values).Any(row => row.Exists(talent => talent.curLevel > 0));

    public void EarnPoint() => getOnePoint();

    public void getOnePoint()
    {
        FreePoints++;
        Announce.To(() => Registry.ShelterWindows?.ShowTalentBadge(isShown: true));
        SaveUtil.saveTalentFreePoint();
        Announce.To(() => Registry.ShelterWindows?.openTalentNewIcon());
    }

    /// <summary>Spends a talent point. The caller checks before that there is one.</summary>
    public void useOnePoint()
    {
        FreePoints--;
        SaveUtil.saveTalentFreePoint();
    }

    /// <summary>
    /// Takes back all talents, and gives the player their points. The caller recomputes the player's stats.
    /// </summary>
    public void resetAllTalent()
    {
        int number = 0;
        foreach (var column in Columns)
        {
            foreach (var talent in column.Values.SelectMany(row => row))
            {
                FreePoints += Math.Max(0, talent.curLevel);
                talent.curLevel = 0;
            }
            SaveUtil.SavePlayerTalentList(column, ++number);
        }
        SaveUtil.saveTalentFreePoint();
        ClearBonuses();
    }

    /// <summary>Notes the bonuses of all talents.</summary>
    public void updateTalentSkill()
    {
        foreach (var talent in Columns.SelectMany(column => column.Values).SelectMany(row => row))
            addOneTalentSkill(talent);
    }
}
