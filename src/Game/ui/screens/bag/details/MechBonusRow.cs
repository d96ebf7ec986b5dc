/*
 * Draws one bonus of the mech as a mark and a text, and lets its active flag alone decide the
 * text's colour and the light.
 */
namespace EmberWilds;

/// <summary>A line in the lists of the mech's bonuses.</summary>
public sealed class MechBonusRow : Component
{
    private static readonly Colour Earned = Colour.FromBytes(93, 255, 71),
        Waiting = Colour.FromBytes(146, 146, 146);

    public Label mark,
        text;
    public SceneObject lit;

    public void Show(MechBonus bonus)
    {
        ItemSlot.Write(mark, bonus.Mark, bonus.MarkRarity);
        (text.Text, text.Tint) = (bonus.Text, bonus.IsActive ? Earned : Waiting);
        lit.Active = bonus.IsActive;
    }
}
