namespace EmberWilds;

/// <summary>
/// Places the window that shows an item's card: floating above the open windows, or docked into one of them.
/// </summary>
public static class CardPlace
{
    private const int DepthOverHost = 5;

    public static void Float(Panel window, SceneObject veil, int depth, float darkness)
    {
        (window.Depth, window.VeilDarkness) = (depth, darkness);
        veil.Active = darkness > 0;
    }

    /// <summary>
    /// Places the card halfway up the screen, <paramref name="x"/> to the right of the screen's middle.
    /// </summary>
    public static void Stand(Widget content, float x, float height) => Put(content, new(x, 0), height);

    public static void Dock(Panel window, SceneObject veil, Widget content, float height, Widget dock)
    {
        Float(window, veil, (dock.Object.FindInParents<Panel>()?.Depth ?? 0) + DepthOverHost, darkness: 0);
        var middle = new Vector2(dock.Area.Middle.X, dock.Area.High.Y - height / 2);
        var at = window.Object.ToLocal(Vector2.Transform(middle, dock.Object.ToWorld));
        // A card that would reach below the screen moves up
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
