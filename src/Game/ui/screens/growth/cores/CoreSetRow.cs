/*
 * Draws one core set as a line with a bar, bright while the set is active and grey otherwise.
 */
namespace EmberWilds;

/// <summary>One line of the list of core sets.</summary>
public sealed class CoreSetRow : Component
{
    private static readonly Colour Woken = Colour.FromBytes(93, 255, 71),
        Asleep = Colour.FromBytes(146, 146, 146);

    public SceneObject lit;
    public Image frame;
    public Label text,
        count;
    public Bar progress;

    public void Show(CoreSet set)
    {
        lit.Active = set.IsActive;
        frame.Art = ItemPictures.PlainFrame(set.Rarity);
        count.Text = $"{set.Need}";
        text.Text = set.Text + (set.IsActive ? LangUtil.getStr("(已激活)") : "");
        text.Tint = set.IsActive ? Woken : Asleep;
        // 5 cores where 4 are needed would give 1.25, so the bar is capped at full.
        progress.Value = Math.Min(1, (float)set.Fitted / set.Need);
    }
}
