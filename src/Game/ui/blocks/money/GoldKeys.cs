/*
 * Searches a button's pictures, or a question's text, for signs of gold. CostsGold walks down from
 * the button and stops at the first match.
 */
namespace EmberWilds;

/// <summary>Finds out which buttons spend gold. Enter never presses such a button.</summary>
public static class GoldKeys
{
    private const string Glyph = "cur_gold",
        Name = "金币";

    public static bool CostsGold(Button key) => ShowsGold(key.Object);

    public static void KeepFromEnter(Button yes, string question) =>
        yes.Keys = question.Contains(Name, StringComparison.Ordinal) ? [] : [Key.Enter];

    private static bool ShowsGold(SceneObject o)
    {
        if (
            o.Find<Image>() is { Art: var art }
            && (art.EndsWith(Glyph, StringComparison.Ordinal) || art == Purse.Icon(Currency.Gold))
        )
            return true;
        // Inactive children are skipped with all below them, so a hidden gold icon doesn't count.
        for (int i = 0; i < o.Children.Count; i++)
            if (o.Children[i].Active && ShowsGold(o.Children[i]))
                return true;
        return false;
    }
}
