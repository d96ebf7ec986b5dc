namespace EmberWilds.Rehearsal;

/// <summary>
/// Checks the buttons of a window: each has a listener, is on the screen, and can be tapped on its middle.
/// </summary>
public static class KeyInspection
{
    public static IEnumerable<Flaw> Of(SceneObject window)
    {
        // A part with a veil of its own is meant to cover the other buttons, so only the part's buttons are checked
        var front = Reach.FrontWindow(window) ?? window;
        foreach (var key in front.AllBelow<TouchArea>().Where(IsOffered))
        {
            if (key is Button { HasListener: false })
                yield return Flaw.At(key.Object, rule: "dead", "has no listener");
            if (IsBackdrop(key.Object))
                continue;
            if (!CarriesKeyInItsMiddle(key.Object) && Reach.Obstacle(key.Object) is { } obstacle)
                yield return Flaw.At(key.Object, rule: "unreached", obstacle);
        }
        foreach (var key in front.AllBelow<Button>().Where(LooksLit))
            yield return Flaw.At(key.Object, rule: "alive", "is off, and has no picture for that");
    }

    /// <summary>Whether the button can't be pressed now, but looks as if it could.</summary>
    private static bool LooksLit(Button key) =>
        key is { IsSwitchedOn: true, IsLit: false, HasListener: true, VeilOf: null, OffArt: "" }
        && key.Object.Find<Image>() is { Art.Length: > 0 }
        && IsSeen(key.Object);

    private static bool IsSeen(SceneObject o) => Reach.Opacity(o) > 0 && !Reach.IsScrolledAway(o);

    private static bool IsOffered(TouchArea key) =>
        key
            is { IsSwitchedOn: true, Touchable: true }
                and not (Button { Usable: false } or Bar { Handle: null })
        && IsSeen(key.Object);

    /// <summary>Whether the button is a veil, or a mask as large as the screen.</summary>
    private static bool IsBackdrop(SceneObject key) =>
        key.Find<Button>() is { VeilOf: not null } || Reach.BoxOf(key).Size.X >= Interface.DesignSize.X;

    private static bool CarriesKeyInItsMiddle(SceneObject plate) =>
        plate.World.Interface.Touches.TopmostAt(Reach.Middle(plate)) is { } met
        && Reach.Upwards(met).Skip(1).Contains(plate);
}
