/*
 * Adds the rates the player has learned through talents, research and guild skills. Each update
 * method walks its columns and hands single entries to an addOne method, which multiplies the
 * value per level by the level and passes it to AddLearnedRate. AddCollections calls the three in
 * turn.
 */
namespace EmberWilds;

public abstract partial class GrownStats
{
    public void updateTalentEffect()
    {
        AddTalents(Owner.Talents.FirstColumn);
        AddTalents(Owner.Talents.SecondColumn);
        AddTalents(Owner.Talents.ThirdColumn);
    }

    private void AddTalents(Dictionary<string, List<TalentObj>> column)
    {
        foreach (var row in column.Values)
        {
            foreach (var talent in row)
                addOneTalentEffect(talent);
        }
    }

    public void addOneTalentEffect(TalentObj talentObj)
    {
        // Talents not yet learned are skipped. At level 3, a value of 0.02 adds 0.06.
        if (talentObj.curLevel >= 1)
            AddLearnedRate(talentObj.Record.type, talentObj.Record.value1_float * talentObj.curLevel);
    }

    public virtual void updateScienceEffect()
    {
        foreach (var column in Owner.Research.Columns.Values)
        {
            foreach (var entry in column)
                addOneScienceEffect(entry);
        }
    }

    public void addOneScienceEffect(ScienceObj scienceObj)
    {
        if (scienceObj.curLevel >= 1)
            AddLearnedRate(scienceObj.Record.type, scienceObj.Record.value1 * scienceObj.curLevel);
    }

    public void updateGuildSkillEffect()
    {
        foreach (var column in Owner.GuildSkills.Columns.Values)
        {
            foreach (var skill in column)
                addOneGuildSkillEffect(skill);
        }
    }

    public void addOneGuildSkillEffect(GuildSkillObj skillObj)
    {
        // There is no level check, because level 0 makes the value 0 and adds nothing.
        float value = skillObj.Record.value1 * skillObj.curLevel;
        // Healing and damage to little bosses go straight to their fields; other types go through
        // AddLearnedRate.
        if (skillObj.Record.type == ScienceKind.Healing)
            curHealUpRate += value;
        else if (skillObj.Record.type == ScienceKind.AgainstLittleBosses)
            curUpToLittleBossDamageRate += value;
        else
            AddLearnedRate(skillObj.Record.type, value);
    }
}
