namespace EmberWilds;

/// <summary>Where a window with an item's card stands: over all else behind a veil, or as a part of another window.</summary>
public static class CardPlace
{
    /// <summary>In front of the host's own widgets, behind whatever the host opens.</summary>
    private const int DepthOverHost = 5;

    /// <summary>The window lies at that depth, before a veil that darkens what is behind it.</summary>
    public static void Float(Panel window, SceneObject veil, int depth, float darkness)
    {
        (window.Depth, window.VeilDarkness) = (depth, darkness);
        veil.Active = darkness > 0;
    }

    /// <summary>The card stands halfway up the screen, x to the right of its middle.</summary>
    public static void Stand(Widget content, float x, float height) => Put(content, new(x, 0), height);

    /// <summary>The card stands on the dock of another window, as a part of it.</summary>
    public static void Dock(Panel window, SceneObject veil, Widget content, float height, Widget dock)
    {
        Float(window, veil, (dock.Object.FindInParents<Panel>()?.Depth ?? 0) + DepthOverHost, darkness: 0);
        var middle = new Vector2(dock.Area.Middle.X, dock.Area.High.Y - height / 2);
        var at = window.Object.ToLocal(Vector2.Transform(middle, dock.Object.ToWorld));
        // A card that is higher than its dock grows upwards before it leaves the screen
        float lowest = (height - Interface.DesignSize.Y) / 2;
        Put(content, at with { Y = Math.Max(at.Y, lowest) }, height);
        dock.Object.Get<ItemCardDock>().Hold(content);
    }

    private static void Put(Widget content, Vector2 at, float height)
    {
        content.Place = content.Place! with { At = at, Height = height };
        content.Arrange();
    }
}
