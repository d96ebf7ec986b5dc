namespace EmberWilds;

/// <summary>
/// The place in a window where the card of a pet or of an offer stands as a part of that window, without veil or close key.
/// </summary>
public sealed class ItemCardDock : Component
{
    /// <summary>The place of the foremost window that shows one.</summary>
    public static Widget? Shown(World world) =>
        world
            .Interface.Root.Children.Where(window => window.Active)
            .SelectMany(window => window.AllBelow<ItemCardDock>())
            .Where(dock => dock.Object.ActiveInHierarchy)
            .MaxBy(dock => dock.Object.FindInParents<Panel>()?.Depth)
            ?.Object.Get<Widget>();
}
