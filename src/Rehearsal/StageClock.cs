using System.Diagnostics;

namespace EmberWilds.Rehearsal;

/// <summary>A clock that moves only by <see cref="Pass"/>, or with the machine's clock after <see cref="FollowMachine"/>.</summary>
internal sealed class StageClock(DateTime start) : TimeProvider
{
    internal static readonly TimeSpan GameZone = TimeSpan.FromHours(8);

    private readonly Stopwatch _machine = new();
    private long _passedTicks;

    public DateTime Now => start.AddTicks(Interlocked.Read(ref _passedTicks)) + _machine.Elapsed;

    public override DateTimeOffset GetUtcNow() => new DateTimeOffset(Now.Ticks, GameZone).ToUniversalTime();

    public void Pass(TimeSpan time) => Interlocked.Add(ref _passedTicks, time.Ticks);

    public void FollowMachine() => _machine.Start();
}
