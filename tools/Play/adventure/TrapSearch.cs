/*
 * Looks for places in a level from which no way to an end was found. Walk plays holds and links
 * each Place where the hero stands to the one before it, building a graph of one-way steps. Find
 * first follows a saved run, then strays at random from seldom used places, and at last tries
 * again and again to get out of those that Traps still reports. Every Place carries a Rewind
 * moment, so a walk can start there at once. The search is random: a reported trap means that no
 * way out was found, not that none exists.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Searches for pits without a way out.</summary>
internal sealed class TrapSearch : IDisposable
{
    private const int Walks = 2500,
        HoldsOfWalk = 4,
        LeastHold = 3,
        MostHold = 30;

    /// <summary>How often the search tries to get out of a place, and how many keys it presses in each try.</summary>
    private const int Escapes = 400,
        HoldsOfEscape = 12;

    private sealed class Place(Vector2 cell, Rewind.Moment moment)
    {
        public Vector2 Cell => cell;
        public Rewind.Moment Moment => moment;
        public HashSet<Place> From { get; } = [];
        public int Walks { get; set; }

        /// <summary>
        /// True if a walk triggered an exit after this place, before standing anywhere else, or if
        /// the hero died or became inactive there. Death thus counts as a way out.
        /// </summary>
        public bool IsEnd { get; set; }
    }

    private readonly LevelStage _stage;
    private readonly Rewind _rewind;
    private readonly Chance _chance;
    private readonly string[] _keys;
    private readonly SceneLoader[] _exits;
    private readonly SwitchButton[] _switches;
    private readonly AbilityToggleButton[] _toggles;
    /// <summary>
    /// The keys are boxed tuples, which compare by value.
    /// </summary>
    private readonly Dictionary<object, Place> _places = [];

    private TrapSearch(int level, Game_Adventure_Type difficulty, int seed)
    {
        _chance = new(seed);
        _stage = new(level, difficulty);
        _rewind = new(_stage.World);
        _keys = [.. LevelSource.Of(level).Keys()];
        // Collected once: Return restores the same live objects, so these arrays stay valid.
        _exits = [.. _stage.AllOf<SceneLoader>()];
        _switches = [.. _stage.AllOf<SwitchButton>()];
        _toggles = [.. _stage.AllOf<AbilityToggleButton>()];
    }

    public void Dispose() => _stage.Dispose();

    /// <summary>True when there is a way out of every place.</summary>
    public static bool Try(string[] which, int seed, TextWriter results)
    {
        bool isFair = true;
        foreach (int level in which.Length > 0 ? which.Select(int.Parse) : LevelSource.All)
        foreach (var difficulty in Proof.Difficulties)
        {
            using var search = new TrapSearch(level, difficulty, seed);
            // Throws if no run is saved for the level, so Proof has to have found one before.
            var run = RunBook.Of(difficulty).First(run => run.Level == level);
            // One cell can stand for several places that differ in switches or abilities.
            Vector2[] traps = [.. search.Find(run.Holds).Select(place => place.Cell).Distinct()];
            string found =
                traps.Length == 0
                    ? "no trap"
                    : "no way out of " + string.Join(", ", traps.Select(cell => $"{cell.X:0} {cell.Y:0}"));
            results.WriteLine($"{level:00} {difficulty, -10} {search._places.Count, 5} places, {found}");
            isFair &= traps.Length == 0;
        }
        return isFair;
    }

    private List<Place> Find(IEnumerable<Hold> run)
    {
        Walk(PlaceHere(), run);
        // The random share of up to 2 mixes places with similar counts: one with 3 walks may lose
        // to one with 4, but one with 5 goes before one with 8.
        for (int walk = 0; walk < Walks; walk++)
            Stray(_places.Values.MinBy(place => place.Walks + _chance.Range(0, 2f))!, HoldsOfWalk);
        var traps = Traps();
        // Each round strays once from every trap, then works the traps out anew, because one new
        // link can free a whole chain of places. Places first found here may join the list.
        for (int escape = 0; escape < Escapes && traps.Count > 0; escape++)
        {
            foreach (var trap in traps)
                Stray(trap, HoldsOfEscape);
            traps = Traps();
        }
        return traps;
    }

    private void Stray(Place from, int holds)
    {
        from.Walks++;
        _rewind.Return(from.Moment);
        // The holds are drawn one by one while Walk plays them, so a walk that ends early draws no
        // more.
        Walk(
            from,
            Enumerable
                .Range(0, holds)
                .Select(_ => new Hold(
                    _keys[_chance.Range(0, _keys.Length)],
                    _chance.Range(LeastHold, MostHold)
                ))
        );
    }

    private void Walk(Place from, IEnumerable<Hold> holds)
    {
        var last = from;
        foreach (var hold in holds)
        {
            hold.PressKeys(_stage.World.Input);
            for (int step = 0; step < hold.Steps; step++)
            {
                _stage.Frame();
                if (
                    _exits.Any(static exit => exit.hasTriggeredLoad)
                    || _stage.Duzu.isDead
                    || !_stage.Duzu.Object.ActiveInHierarchy
                )
                {
                    last.IsEnd = true;
                    return;
                }
                // Moments in the air or in a fall make no place; the next place to stand is linked
                // straight to the last one.
                if (!Stands)
                    continue;
                var here = PlaceHere();
                if (here == last)
                    continue;
                // The link goes one way: a fall from a ledge into a pit puts the ledge into From
                // of the pit, and only a walk back up adds the reverse.
                here.From.Add(last);
                last = here;
            }
        }
    }

    /// <summary>duzu stands, swims, holds on to a ladder, or has wings with which he can go everywhere.</summary>
    private bool Stands => _stage.IsSafe || !_stage.Duzu.slots.physicsObject!.gravitySettings.usesGravity;

    private Place PlaceHere()
    {
        Vector2 cell = new(MathF.Floor(_stage.Belly.X), MathF.Floor(_stage.Belly.Y));
        // The same cell is another place when switches, jumping, gravity or flying differ, as the
        // way out may depend on them. Switches are only counted, so one pressed here or there
        // gives the same key, and the moment of the first visit stands for both.
        var key = (
            cell,
            _switches.Count(static one => one.hasActivated),
            _toggles.Any(static one => one.isJumpFixed),
            PhysicsManager.Instance.gravityScale > 0,
            DataManager.Instance.hasUnlockedFly
        );
        if (!_places.TryGetValue(key, out var place))
            _places[key] = place = new(cell, _rewind.Keep());
        return place;
    }

    /// <summary>
    /// Goes backwards from the ends along From; what is never reached is a trap. With links A to B
    /// and A to C, and an end at B, A and B are fair and C is a trap. A place already in the set
    /// isn't followed again, so circles come to an end.
    /// </summary>
    private List<Place> Traps()
    {
        HashSet<Place> fair = [];
        Stack<Place> toVisit = new(_places.Values.Where(static place => place.IsEnd));
        while (toVisit.TryPop(out var place))
            if (fair.Add(place))
                foreach (var before in place.From)
                    toVisit.Push(before);
        return [.. _places.Values.Where(place => !fair.Contains(place))];
    }
}
