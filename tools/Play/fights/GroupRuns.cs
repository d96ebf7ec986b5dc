using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Measures how much health the ordinary groups of a chapter take from the usual player of its level, depending on how he fights.</summary>
internal static class GroupRuns
{
    private const float LongestFight = 70;

    /// <summary>
    /// How long the player rests before a fight, so that a sprint or the protection after a revival ends, and how long he then waits beside
    /// the group.
    /// </summary>
    private const float RestSeconds = 4,
        EntrySeconds = 1;

    /// <summary>
    /// How long the effects of skills last. The runs wait for their end, since the effects would help the player in the next fight.
    /// </summary>
    private const float SkillsLastSeconds = 30;

    /// <summary>Up to this chapter the player still learns to move, so he may also win while he stands still.</summary>
    private const int LastThatTeaches = 2;

    /// <summary>The least share of full health that a group must take from a player who stands still.</summary>
    private const double LeastForStanding = 0.2;

    /// <summary>The least and the greatest share of full health that a group may take on average from a player who dodges.</summary>
    private const double LeastForDodging = 0.1,
        MostForDodging = 0.3;

    /// <summary>
    /// The greatest share of full health that a group may take on average from a player who dodges half the time. He may lose some
    /// fights, but not one after the other.
    /// </summary>
    private const double MostForHalfDodging = 0.7;

    /// <summary>For how long such a player dodges, and then for how long he doesn't.</summary>
    private const float DodgesForSeconds = 2;

    /// <summary>How much running blindly must cost at least, as a multiple of what dodging costs.</summary>
    private const double LeastForBlindness = 2;

    /// <summary>
    /// How many standard errors an average may lie outside its limit. Hits are few and large, so chance alone moves each average by
    /// several per cent of the player's health.
    /// </summary>
    private const double Leeway = 2;

    /// <summary>The share of full health that a player who dodges must lose before the group is reported as hard.</summary>
    private const double HardFrom = 0.5;

    /// <summary>The largest share of the player's full health that a blow may take unless it is critical. This also holds for elites.</summary>
    private const double HardestBlow = 0.25;

    private static readonly Manner Stands =
            new("stands and fires", Temper.KeepsFiring, UsesSkills: false, Rounds: 2),
        RunsBlindly = new("runs blindly", Temper.RunsBlindly, UsesSkills: false, Rounds: 4),
        Dodges = new("dodges", Temper.Fights, UsesSkills: false, Rounds: 4),
        DodgesHalf = new("dodges half the time", Temper.Fights, UsesSkills: false, Rounds: 2),
        UsesAll = new("dodges, with skills", Temper.Fights, UsesSkills: true, Rounds: 2);
    private static readonly Manner[] Manners = [Stands, RunsBlindly, Dodges, DodgesHalf, UsesAll];

    /// <summary>The manners in which the player meets each group, one after the other.</summary>
    private static readonly Manner[] Meetings =
    [
        .. Enumerable
            .Range(1, Manners.Max(manner => manner.Rounds))
            .SelectMany(round => Manners.Where(manner => round <= manner.Rounds)),
    ];

    public static IEnumerable<Run> Of(IEnumerable<int> chapters, int difficulty) =>
        ChapterRuns
            .Of(chapters.Where(chapter => chapter != MapId.LastSubway), difficulty) // in the last subway, the monsters come on trains
            .Select(run => run with { Name = run.Name.Replace("chapter", "groups"), Play = Measure });

    private static void Measure(Trial trial)
    {
        trial.Player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        trial.Player.WalksOn = false;
        var (level, chapter) = (trial.Session.Player.curLevel, trial.Session.Player.getCurMapId());
        string scene = Registry.MapScene;
        var names = Groups().Select(group => group.Object.Name).ToList();
        var tallies = Manners.ToDictionary(manner => manner, _ => new Tally());
        var shapes = Manners.ToDictionary(manner => manner, _ => new AttackTally(trial.Session));
        var blows = new BlowTally();
        List<string> hard = [];
        foreach (string name in names)
        {
            var ofGroup = Manners.ToDictionary(manner => manner, _ => new Tally());
            foreach (var manner in Meetings)
            {
                if (Registry.MapScene != scene) // the player has stepped back into the way out, which ends the measurement
                    break;
                if (Groups().All(group => group.Object.Name != name))
                {
                    trial.Remarks.Add($"{name} can't be met: he has left its area");
                    break;
                }
                void Look(Work _)
                {
                    shapes[manner].Look(trial.Player.FramesHurt);
                    blows.Look(trial.Player.FullHealthsLost);
                }
                trial.Session.FrameTook += Look;
                var outcome = Fight(trial, name, manner);
                trial.Session.FrameTook -= Look;
                if (outcome is not { } fight)
                {
                    trial.Remarks.Add($"{name}: no end when he {manner.Name}, not counted");
                    continue;
                }
                ofGroup[manner].Add(fight);
                tallies[manner].Add(fight);
            }
            if (ofGroup[Dodges] is { Fights: > 0, HealthsLost: > HardFrom })
                hard.Add(name);
            trial.Tell($"chapter {chapter, 2} {name, -20}{InWords(ofGroup)}");
        }
        trial.Remarks.Add($"level {level, 3}, {names.Count, 2} groups:{InWords(tallies)}");
        foreach (var (manner, tally) in shapes)
            trial.Tell($"chapter {chapter, 2} {manner.Name}: {tally}");
        var elites = MeetElites(trial);
        trial.Remarks.Add($"blows of groups {blows}; of elites {elites}");
        if (chapter <= LastThatTeaches)
            return;
        if (WhatIsWrong(tallies, Math.Max(blows.Heavy, elites.Heavy)) is { } fault)
            throw trial.Player.Failure($"{fault}:{InWords(tallies)}   hard groups: {string.Join(", ", hard)}");
    }

    /// <summary>Returns what is wrong with the groups of a chapter; null if nothing is.</summary>
    /// <param name="heavyBlow">The share of full health that a heavy blow takes.</param>
    private static string? WhatIsWrong(Dictionary<Manner, Tally> tallies, double heavyBlow)
    {
        var (dodging, halfDodging, blindness) = (tallies[Dodges], tallies[DodgesHalf], tallies[RunsBlindly]);
        double error = Leeway * dodging.StandardError,
            errorOfBoth =
                Leeway * double.Hypot(blindness.StandardError, LeastForBlindness * dodging.StandardError);
        return heavyBlow > HardestBlow ? "blows take too much"
            : tallies[Stands].HealthsLost < LeastForStanding ? "standing still costs too little"
            : dodging.HealthsLost < LeastForDodging - error ? "dodging costs too little"
            : dodging.HealthsLost > MostForDodging + error ? "dodging costs too much"
            : halfDodging.HealthsLost > MostForHalfDodging + Leeway * halfDodging.StandardError
                ? "dodging half the time costs too much"
            : blindness.HealthsLost < LeastForBlindness * dodging.HealthsLost - errorOfBoth
                ? "dodging helps too little"
            : null;
    }

    private static string InWords(Dictionary<Manner, Tally> tallies) =>
        string.Concat(tallies.Select(tally => $"   {tally.Key.Name} {tally.Value}"));

    /// <summary>Meets the elites of the chapter. The player stands still, so that each of their attacks hits.</summary>
    private static BlowTally MeetElites(Trial trial)
    {
        var blows = new BlowTally();
        void Look(Work _) => blows.Look(trial.Player.FullHealthsLost);
        string scene = Registry.MapScene;
        foreach (string name in Areas(ofElites: true).Select(area => area.Object.Name).ToList())
        {
            if (Registry.MapScene != scene || Areas(ofElites: true).All(area => area.Object.Name != name))
                continue;
            trial.Session.FrameTook += Look;
            Fight(trial, name, Stands);
            trial.Session.FrameTook -= Look;
        }
        return blows;
    }

    private static IEnumerable<SpawnArea> Groups() => Areas(ofElites: false);

    /// <summary>The areas of rooms belong to their houses and are left out.</summary>
    private static IEnumerable<SpawnArea> Areas(bool ofElites) =>
        Registry
            .CurrentMap!.Object.AllBelow<SpawnArea>()
            .Where(area =>
                area is { IsSwitchedOn: true, spawnParent: null }
                && area.Object.Name.Contains("little_boss") == ofElites
            );

    /// <summary>
    /// Returns null if the fight doesn't end in time, for example because the player or a monster is inside a house.
    /// </summary>
    private static (double HealthsLost, bool IsBeaten, float Seconds)? Fight(
        Trial trial,
        string name,
        Manner manner
    )
    {
        var player = trial.Player;
        var group = Areas(ofElites: name.Contains("little_boss")).First(area => area.Object.Name == name);
        OpenOnlyAreaOf(group);
        SendMonstersAway();
        player.PlayFor(RestSeconds); // the player rests here and not beside the group, where pieces of ice may hit him
        GoTo(trial, group);
        player.PlayFor(EntrySeconds); // a new area switches on all of its groups, and somebody may talk to the player
        player.PlayUntil(() => Registry.InControl != Guide.Scene);
        SendMonstersAway();
        GoTo(trial, group);
        trial.Session.Player.GetBackOnFeet(); // ends the rage and the poison of the last fight
        Registry.Hero.HitBody.clearAllDebuffBySkill(); // thaws the player, which GetBackOnFeet doesn't
        Provisions.Refill(trial.Session.Player);
        trial.Session.Player.TotalExperience = trial.Session.Player.LevelBeginsAt; // a new level would heal the player during the fight
        Registry.Hero.EndSkillShield(); // the shield stays until blows have used it up

        (player.Temper, player.UsesSkills) = (manner.Temper, manner.UsesSkills);
        var (healths, deaths, end) = (player.FullHealthsLost, player.Deaths, trial.Seconds + LongestFight);
        group.eventStart();
        player.PlayUntil(() =>
        {
            player.Dodges = manner != DodgesHalf || (end - trial.Seconds) / DodgesForSeconds % 2 < 1;
            return !group.IsSwitchedOn
                || !group.IsBeingFought
                || player.Deaths > deaths
                || trial.Seconds > end;
        });
        bool hasEnded = trial.Seconds <= end;
        var fight = (
            player.FullHealthsLost - healths,
            player.Deaths > deaths,
            trial.Seconds - end + LongestFight
        );
        (player.Temper, player.Dodges) = (Temper.Fights, true);
        if (manner.UsesSkills)
            player.PlayFor(SkillsLastSeconds);
        player.PlayUntil(() =>
            !Registry.IsPlayerDead
            && Registry.OpenChoice == ChooseKind.None
            && Entrance.HasArrived
            && Registry.InControl != Guide.Scene // otherwise the next fight would begin without the player
        );
        return hasEnded ? fight : null;
    }

    private static void SendMonstersAway()
    {
        foreach (var area in Registry.CurrentMap.Object.AllBelow<SpawnArea>())
        {
            area.SwitchZone(isOn: false);
            area.reset();
        }
        foreach (var monster in TestPlayer.Living.ToList())
            monster.RemoveFromMap();
    }

    /// <summary>
    /// Switches off the other areas. Otherwise a player who steps into another area while he fights would lose the group
    /// for good.
    /// </summary>
    private static void OpenOnlyAreaOf(SpawnArea group)
    {
        var current = Registry.Player.getCurAreaId();
        foreach (var area in Registry.CurrentMap.Object.AllBelow<EnterAreaSetNormal>())
            if (area.myAreaId != current)
                area.SwitchZone(isOn: area.monsterAreaArr.Contains(group));
    }

    private static void GoTo(Trial trial, SpawnArea group)
    {
        var world = trial.Session.World;
        var hero = Registry.Hero;
        if (Registry.House is { } house) // the player has run into a house while he dodged, and nobody would follow
            house.Leave(house.leaveBoxOb.Object);
        hero.Position += world.Paths.Nearest(group.Object.Get<Collider>().Middle) - hero.getFootPos();
    }

    /// <param name="Rounds">How often the player meets each group in this manner.</param>
    private sealed record Manner(string Name, Temper Temper, bool UsesSkills, int Rounds);

    private sealed class Tally
    {
        private int _beaten;
        private double _healths,
            _squares,
            _seconds;

        public int Fights { get; private set; }

        public void Add((double HealthsLost, bool IsBeaten, float Seconds) fight)
        {
            Fights++;
            _healths += fight.HealthsLost;
            _squares += fight.HealthsLost * fight.HealthsLost;
            _seconds += fight.Seconds;
            _beaten += fight.IsBeaten ? 1 : 0;
        }

        public double HealthsLost => _healths / Fights;

        public double StandardError =>
            Math.Sqrt(Math.Max(0, _squares / Fights - HealthsLost * HealthsLost) / Fights);

        public override string ToString() =>
            Fights == 0
                ? "never"
                : $"{100 * HealthsLost, 3:0} % in {_seconds / Fights, 2:0} s, beaten in {_beaten} of {Fights}";
    }
}
