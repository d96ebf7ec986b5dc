/*
 * Looks through the shown widgets of a window for two faults: an image whose named art isn't among
 * the world's pictures, and a list that nothing fills. An image with an empty art name is passed
 * over.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Checks that no picture of a window is missing, and that a list without rows has a text that says so.</summary>
public static class PictureInspection
{
    public static IEnumerable<Flaw> Of(SceneObject window)
    {
        var seen = window.AllBelow<Widget>().Where(Reach.IsSeen).ToList();
        foreach (var image in seen.OfType<Image>())
            if (image.Art.Length > 0 && window.World.Pictures.Find(image.Art) == null)
                yield return Flaw.At(image.Object, rule: "picture", $"has no picture \"{image.Art}\"");
        foreach (var list in seen.Where(IsList))
            if (!seen.Exists(other => Fills(other, list)))
                yield return Flaw.At(list.Object, rule: "blank", "has no rows, and no text that says so");
    }

    /// <summary>
    /// A grid inside a scroll view isn't counted, so an empty list isn't reported twice.
    /// </summary>
    private static bool IsList(Widget widget) =>
        widget is ScrollView || (widget is Grid && widget.Object.FindInParents<ScrollView>() == null);

    private static bool Fills(Widget widget, Widget list)
    {
        // Any shown image or label below the list counts as a row. Failing that, a text whose
        // middle lies over the list will do, wherever it hangs in the tree.
        bool isRow = widget is Image or Label && Reach.Upwards(widget.Object).Contains(list.Object);
        return isRow
            || (
                widget is Label { Text.Length: > 0 }
                && Reach.BoxOf(list.Object).Contains(Reach.Middle(widget.Object))
            );
    }
}
