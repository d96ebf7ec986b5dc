/*
 * Gives a pet of gold rarity or above its skills, from a roll that SaveUtil supplies as ids joined
 * by underscores: "3_7" becomes p_s_3 and p_s_7.
 */
namespace EmberWilds;

public partial class CollectObj
{
    public void genPetSkill()
    {
        if (Record.type != ItemKind.Pet || Record.rarity < Rarity.Gold)
            return;
        AddPetSkills(
            SaveUtil.NextRolled(RolledAhead.PetSkills, Record.rarity).Split('_').Select(id => "p_s_" + id)
        );
    }

    private void AddPetSkills(IEnumerable<string> keys)
    {
        // Adds to the skills already there; a key without a record is logged and skipped.
        foreach (string key in keys.Where(k => k is not (Noted.None or "")))
        {
            if (GdeRootUtil.getRootData<GDEPetSkillRootData>(key) is { } skill)
                PetSkills.Add(skill);
            else
                Log.Warn($"{Key} {OwnKey}: no pet skill {key}");
        }
    }
}
