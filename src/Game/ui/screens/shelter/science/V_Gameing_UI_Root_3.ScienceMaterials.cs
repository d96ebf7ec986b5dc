/*
 * Shows what the chosen research costs and lets the start button be used only when all of it is
 * held; null materials hide the note and block the button.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject science_cost_note;

    /// <summary>
    /// Parallel arrays: one index stands for the same material in all three.
    /// </summary>
    [Count(6)]
    public Image[] scienceLevelUpMateriaRarityArr,
        sciencelevelUpMateriaIconArr;

    [Count(6)]
    public Label[] sciencelevelUpMateriaNumArr;

    private void ShowScienceMaterials(Materials? materials)
    {
        MaterialCells cells = new(
            scienceLevelUpMateriaRarityArr,
            sciencelevelUpMateriaIconArr,
            sciencelevelUpMateriaNumArr
        );
        cells.Show(materials);
        science_cost_note.Active = materials != null;
        science_up_btn.Usable = materials is { AreHeld: true };
    }
}
