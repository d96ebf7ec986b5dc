/*
 * Credits each change in the player's experience, power, stamina, materials and time to what he is
 * doing at that moment. Before each frame of the session the tallies compare the current values
 * with the last ones, and book the difference under Doing. Whoever directs the player must
 * therefore set Doing before each activity. Apart from the tallies, Fruitful collects the
 * activities that have changed the player's ledger or raised one of the day's counters.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Notes where a day's experience and power have come from, and on what its stamina and time were spent.</summary>
internal sealed class Gains
{
    private readonly Tally _experience = new("experience"),
        _power = new("power"),
        _stamina = new("stamina spent"),
        _seconds = new("seconds");

    /// <summary>The materials that were gained.</summary>
    private readonly Tally[] _materials = [.. Holdings.Materials.Select(material => new Tally(material.Name))];

    private readonly Session _session;

    /// <summary>
    /// The ledger as it was when the current activity began.
    /// </summary>
    private Ledger? _before;

    public Gains(Session session)
    {
        _session = session;
        session.BeforeFrame += Note;
    }

    /// <summary>What the player is doing; null while the game starts.</summary>
    public string? Doing
    {
        get;
        set
        {
            // The activity that ends here is judged before its name is replaced, so its fruit
            // shows only once Doing is set again.
            if (_before != null && !Ledger.Of(_session.Player).Since(_before).IsEmpty)
                Fruitful.Add(field!);
            field = value;
            _before = value == null ? null : Ledger.Of(_session.Player);
        }
    } = "the first chapters";

    public HashSet<string> Fruitful { get; } = [];

    /// <summary>
    /// How often the player has drawn prizes from each machine today, and how many gifts he has given to his guild.
    /// </summary>
    private readonly int[] _ofToday = new int[OfToday.Length];

    /// <summary>
    /// These count as fruitful under the name given here, whatever Doing says at the time.
    /// </summary>
    private static readonly (string Doing, Func<SysObj, int> Count)[] OfToday =
    [
        (nameof(FeatureKind.PetDraw), account => account.PetDrawsToday),
        (nameof(FeatureKind.StoneDraw), account => account.StoneDrawsToday),
        (nameof(FeatureKind.CoreDraw), account => account.CoreDrawsToday),
        (
            nameof(GuildHouse),
            _ => Registry.GuildWindows.uidonateItemItem.Count(crate => crate.isAlreadyDonate)
        ),
    ];

    /// <summary>
    /// Each tally is emptied as its line is read, so the result can be read only once.
    /// </summary>
    public IEnumerable<string> Report() =>
        new[] { _experience, _power, _stamina, _seconds }.Concat(_materials).Select(tally => tally.TakeLine());

    private void Note()
    {
        if (Registry.Player is not { } player)
            return;
        _experience.Follow(player.TotalExperience, Doing);
        _power.Follow(player.PowerRating, Doing);
        // Stamina is negated so that spending is a rise: from 100 to 80 is -100 to -80, which
        // books 20. Refills are falls, and are left out.
        _stamina.Follow(-Registry.Stamina, Doing, onlyRises: true);
        foreach (var (tally, material) in _materials.Zip(Holdings.Materials))
            tally.Follow(player.Bag.getItemCount(material.Key), Doing, onlyRises: true);
        _seconds.Follow((long)_session.World.Clock.RealNow, Doing);
        NoteToday();
    }

    private void NoteToday()
    {
        foreach (var (i, (doing, count)) in OfToday.Index())
        {
            // While the game starts the count is set to 0, so that the new day is counted from the
            // beginning.
            int times = Doing == null ? 0 : count(Registry.Account);
            if (times > _ofToday[i])
                Fruitful.Add(doing);
            _ofToday[i] = times;
        }
    }

    private sealed class Tally(string name)
    {
        private readonly Dictionary<string, long> _changes = [];
        private long _value;

        public void Follow(long value, string? doing, bool onlyRises = false)
        {
            long change = value - _value;
            // The value moves on even if nothing is booked, so a jump while Doing is null is
            // credited to nobody.
            _value = value;
            if (doing != null && (onlyRises ? change > 0 : change != 0))
                _changes[doing] = _changes.GetValueOrDefault(doing) + change;
        }

        public string TakeLine()
        {
            var parts = _changes.OrderByDescending(one => one.Value).Select(one => $"{one.Key} {one.Value}");
            string line = $"  {name}: {string.Join(", ", parts)}";
            _changes.Clear();
            return line;
        }
    }
}
