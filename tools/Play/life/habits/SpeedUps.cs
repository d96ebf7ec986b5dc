using Engine;

namespace Play;

/// <summary>Shortens a wait without money.</summary>
internal sealed class SpeedUps(Hands hands)
{
    private const int MostItems = 60;

    /// <param name="key">Opens the list of speed-ups, or ends the wait when little is left.</param>
    public void Use(SceneObject key, Func<bool> isWaiting)
    {
        if (!isWaiting() || !hands.Tap(key))
            return;
        while (isWaiting() && Registry.Hud.SpeedUpRows.Find(row => row.Item is { count: > 0 }) is { } item)
            if (!hands.TapWhileItHelps(item.useOneBtn, MostItems))
                break;
        hands.Tap(Registry.Hud.timer_item_use_main_close_btn);
        if (isWaiting())
            hands.Tap(key); // the last minutes are free
        hands.Tap(Registry.Hud.timer_item_use_main_close_btn);
    }
}
