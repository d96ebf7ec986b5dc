/*
 * Draws one rarity set of the mech: its condition, gain, progress and glyph, coloured by the set's
 * rarity and dimmed until enough parts are worn. ShowOne also serves the cards of the level
 * bonuses.
 */
namespace EmberWilds;

public sealed class MechSetCard : Component
{
    private const float Dimmed = 0.5f;

    public SceneObject lit;
    public Image glow;
    public Label condition,
        gain,
        state;

    [Count(5)]
    public Image[] kinds;

    [Count(6)]
    public Image[] parts;

    public void Show(MechSet set)
    {
        var colour = Util.getColor32ByRarity(set.Rarity);
        lit.Active = glow.Object.Active = set.IsActive;
        glow.Tint = colour;
        ShowOne(kinds, set.Kind - MechKind.FirstSet, alpha: set.IsActive ? 1 : Dimmed);
        (condition.Text, condition.Tint) = (set.Condition, colour);
        (gain.Text, gain.Tint) = (set.Gain, SetColours.Of(set.IsActive));
        // With 3 parts worn of 4 needed this reads 3/4; at 4 it says that the set is active.
        state.Text = set.IsActive ? LangUtil.getStr("（已激活）") : $"{set.Worn}/{set.Need}";
        state.Tint = gain.Tint;
        foreach (var part in parts)
            part.Tint = colour;
        Tally.ShowSteps(parts, set.Worn, set.Need);
    }

    public static void ShowOne(Image[] glyphs, int chosen, float alpha)
    {
        foreach (var (number, glyph) in glyphs.Index())
            glyph.Object.Active = number == chosen;
        // The index must lie within the array, or this line throws after all glyphs have been
        // hidden.
        glyphs[chosen].Alpha = alpha;
    }
}
