/*
 * Supplies event tests with a session, which a derived class starts with Begin or OpenOnDay; Game
 * is null before that, and Open defines how the window is reached.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public abstract class EventWindowGame : IDisposable
{
    private Session? _session;

    protected Session Game => _session!;

    public void Dispose() => _session?.Dispose();

    protected static int Held(string key) => Registry.Player.Bag.getItemCount(key);

    protected abstract void Open();

    protected Session Begin(int day) => _session = new(new SessionSetup { Account = Account.Mid, Day = day });

    protected Session OpenOnDay(int day)
    {
        Begin(day);
        Open();
        return Game;
    }

    /// <summary>The second tap falls on whatever lies there by then.</summary>
    protected void TapTwice(string key)
    {
        // Taken before the first tap, which may hide the widget.
        var pixel = Front.PixelOf(Game.Find(key));
        Game.Tap(key);
        Game.TapAt(pixel);
        Game.Run(1);
    }
}
