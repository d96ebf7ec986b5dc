/*
 * Draws one core set as a card from a CoreSet that already holds its texts, picture and counts.
 * Show writes both the active and the inactive look in full, so a card can be filled again.
 */
namespace EmberWilds;

/// <summary>The card of a core set.</summary>
public sealed class CoreSetCard : Component
{
    private const float Dimmed = 0.4f;

    public Image card,
        glow,
        icon;
    public Label bonus,
        condition,
        count;
    public SceneObject progressPanel;
    public Bar progress;

    public void Show(CoreSet set)
    {
        card.Art = ItemPictures.Card(set.Rarity);
        card.Object.Active = glow.Object.Active = set.IsActive;
        glow.Tint = Util.getColor32ByRarity(set.Rarity);
        icon.Art = ItemPictures.Icon(set.Picture);
        icon.Alpha = set.IsActive ? 1 : Dimmed;
        (bonus.Text, bonus.Tint) = (set.Bonus, SetColours.Of(set.IsActive));
        (condition.Text, condition.Tint) = (set.Condition, Util.getColor32ByRarity(set.Rarity));
        progressPanel.Active = !set.IsActive;
        // 3 of 4 cores give 0.75; without the cast, whole-number division would give 0. Above 1,
        // the set is active and progressPanel is off.
        progress.Value = (float)set.Fitted / set.Need;
        count.Text = set.IsActive ? LangUtil.getStr("（已激活）") : $"{set.Fitted}/{set.Need}";
    }
}
