/*
 * Finds the shown buttons and lists below a scene object and gives them names to be counted by.
 * Shown walks the active part of the tree; Keys keeps the buttons that can be used and that
 * nothing obstructs, and Dotted picks from those. NameOf and MeaningOf leave out what differs
 * between copies, so that a long list of like rows counts as few things.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Finds what a finger can touch at this moment.</summary>
public static class Front
{
    /// <summary>Buttons that end the program or change the account.</summary>
    private static readonly string[] Harmful = ["gameExitOkBtn", "uiPauseSaveDownBtn"];

    public static List<SceneObject> Keys(SceneObject below) =>
        [
            .. Shown<Button>(below)
                .Where(key => key is { Usable: true, HasListener: true } && IsMet(key.Object))
                .Select(key => key.Object),
        ];

    /// <summary>The buttons with a red dot. The dot is a part of the button, or lies over its upper right corner.</summary>
    public static List<SceneObject> Dotted(SceneObject below)
    {
        // A dot on a button that can't be tapped now is left out, since KeyOf picks only from
        // these.
        var keys = Keys(below);
        return
        [
            .. Shown<Image>(below)
                .Where(image => image.Art.EndsWith("dot", StringComparison.Ordinal))
                .Select(dot => KeyOf(dot, keys))
                .OfType<SceneObject>()
                .Distinct(),
        ];
    }

    private static SceneObject? KeyOf(Image dot, List<SceneObject> keys)
    {
        const float Near = 30;
        // A button that contains the dot settles the matter: if it can't be tapped the answer is
        // null, and no neighbour is tried.
        if (Reach.Upwards(dot.Object).FirstOrDefault(o => o.Find<Button>() != null) is { } owner)
            return keys.Contains(owner) ? owner : null;
        var at = Reach.Middle(dot.Object);
        // Otherwise the button whose upper right corner is nearest gets the dot, if it is less
        // than 30 units away: 25 counts, 35 doesn't. MinBy gives null when there are no keys.
        var nearest = keys.MinBy(key => Vector2.Distance(at, Reach.TouchBoxOf(key).High));
        return nearest != null && Vector2.Distance(at, Reach.TouchBoxOf(nearest).High) < Near ? nearest : null;
    }

    public static List<ScrollView> Lists(SceneObject below) => [.. Shown<ScrollView>(below)];

    /// <summary>Copies of a row have the same name.</summary>
    public static string NameOf(SceneObject widget) =>
        $"{Reach.Upwards(widget).SkipLast(1).Last().Name}/{widget.Name.Replace("(Clone)", "")}";

    /// <summary>
    /// The first case that fits wins: the type of an item, a talent that may rise, the caption,
    /// then the bare name. A key changes its meaning when its talent may rise, so it counts as
    /// something new.
    /// </summary>
    public static string MeaningOf(SceneObject key) =>
        key.Find<ItemCell>() is { Item.Record: var thing }
            ? $"{NameOf(key)} {thing.type}{(thing.rarity > Rarity.Red ? " of the rarest" : "")}"
        : key.Find<UI_TalentItem>() is { Talent: { } talent }
        && TalentRules.MayRise(Registry.Player.Talents, talent)
            ? $"{NameOf(key)} that may rise"
        : key.Find<Button>() is { Caption: { } caption } ? $"{NameOf(key)} {WithoutNumbers(caption.Text)}"
        : NameOf(key);

    /// <summary>
    /// A harmful name may stand anywhere in the window and key name.
    /// </summary>
    public static bool IsHarmless(SceneObject key) => !Harmful.Any(NameOf(key).Contains);

    public static bool IsTab(SceneObject key) => key.Name.Contains("tab", StringComparison.OrdinalIgnoreCase);

    /// <summary>Each tab counts as a page of its own.</summary>
    public static string MeaningAndPage(SceneObject key) =>
        IsTab(key) ? $"{MeaningOf(key)} at {PixelOf(key)}" : MeaningOf(key);

    /// <summary>
    /// "Level 3" and "Level 4" thus mean the same key.
    /// </summary>
    private static string WithoutNumbers(string text) =>
        string.Concat(text.Where(letter => !char.IsDigit(letter)));

    public static Vector2 PixelOf(SceneObject key) => key.World.Interface.ToPixel(Reach.Middle(key));

    private static bool IsMet(SceneObject key) => Reach.Obstacle(key) == null;

    /// <summary>Hidden objects aren't searched.</summary>
    public static IEnumerable<T> Shown<T>(SceneObject top)
        where T : Component
    {
        // Children are pushed last to first, so they come off the stack in their own order, each
        // with its whole subtree before the next. The top itself is searched even if it isn't
        // active.
        var open = new Stack<SceneObject>([top]);
        while (open.TryPop(out var next))
        {
            if (next.Find<T>() is { Enabled: true } found)
                yield return found;
            for (int i = next.Children.Count - 1; i >= 0; i--)
                if (next.Children[i].Active)
                    open.Push(next.Children[i]);
        }
    }
}
