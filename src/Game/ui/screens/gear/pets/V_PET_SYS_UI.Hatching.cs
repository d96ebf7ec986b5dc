/*
 * Shows the outcome of a merge: the parents' icons fly into the new pet's figure, the egg gives
 * way to it and the nests are emptied.
 */
namespace EmberWilds;

public partial class V_PET_SYS_UI
{
    public Puppet Pet_level_up_figure;

    private void Hatch(CollectObj offspring)
    {
        Audio_Util.Play("ui_talent_level_up");
        var parents = petNests.Select(nest => nest.icon);
        // Started before fillPetLevelUpM empties the nests. BreakShell, run on arrival, goes by
        // the figure's Kind, which is set below.
        Cheer.Absorb(parents, Pet_level_up_figure, Pet_level_up_burst, arrived: BreakShell);
        Result.Show(offspring);
        Cheer.Bounce(Pet_level_up_over_icon);
        Pet_level_up_figure.Kind = Doll.PetFigure(offspring.Record);
        Pet_level_up_m_list.Clear();
        fillPetLevelUpM();
    }

    /// <summary>Shows the new pet in place of the egg.</summary>
    private void BreakShell()
    {
        // An empty Kind means that there is no new pet, and the egg stays.
        bool isHatched = Pet_level_up_figure.Kind != "";
        Pet_level_up_egg.Object.Active = !isHatched;
        Pet_level_up_figure.Object.Active = isHatched;
    }
}
