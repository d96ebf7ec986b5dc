using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>An event on a day of the default server, whose window is used by hand.</summary>
public abstract class EventWindowGame : IDisposable
{
    private Session? _session;

    protected Session Game => _session!;

    public void Dispose() => _session?.Dispose();

    protected static int Held(string key) => Registry.Player.Bag.getItemCount(key);

    /// <summary>From the hub, as he comes back to it.</summary>
    protected abstract void Open();

    protected Session Begin(int day) => _session = new(new SessionSetup { Account = Account.Mid, Day = day });

    protected Session OpenOnDay(int day)
    {
        Begin(day);
        Open();
        return Game;
    }

    /// <summary>As fast as a finger can, whatever lies there by then.</summary>
    protected void TapTwice(string key)
    {
        var pixel = Front.PixelOf(Game.Find(key));
        Game.Tap(key);
        Game.TapAt(pixel);
        Game.Run(1);
    }
}
