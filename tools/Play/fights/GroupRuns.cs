using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>What the ordinary groups of a chapter take from the usual player of its level, by how he fights.</summary>
internal static class GroupRuns
{
    private const float LongestFight = 70;

    /// <summary>He meets each group so often in each manner: hits are few and large.</summary>
    private const int Rounds = 3;

    /// <summary>A sprint wears off, and so does the grace of who has just got up after a death.</summary>
    private const float RestSeconds = 4,
        EntrySeconds = 1;

    /// <summary>What his skills have put up would fight on for him in the next manner.</summary>
    private const float SkillsLastSeconds = 30;

    /// <summary>Until then the player learns to move, and may win without.</summary>
    private const int LastThatTeaches = 2;

    /// <summary>Until then who runs about without looking may come through as cheaply as who dodges.</summary>
    private const int LastThatSparesBlindness = 5;

    /// <summary>The least that blindness costs as a share of what dodging costs. On average it is more than two, but few hits make up a chapter.</summary>
    private const double LeastForBlindness = 1;

    /// <summary>The share of a health that a group takes at least from who stands still.</summary>
    private const double LeastForStanding = 0.2;

    /// <summary>The share of that which it takes at most from who dodges.</summary>
    private const double MostForDodging = 0.5;

    /// <summary>The share of a health from which on a group that takes it from who dodges is named as hard.</summary>
    private const double HardFrom = 0.5;

    /// <summary>The share of a health that a blow takes at most unless it is critical, of an elite too.</summary>
    private const double HardestBlow = 0.25;

    private static readonly Manner Stands = new("stands and fires", Temper.KeepsFiring, UsesSkills: false),
        RunsBlindly = new("runs blindly", Temper.RunsBlindly, UsesSkills: false),
        Dodges = new("dodges", Temper.Fights, UsesSkills: false),
        UsesAll = new("dodges, with skills", Temper.Fights, UsesSkills: true);
    private static readonly Manner[] Manners = [Stands, RunsBlindly, Dodges, UsesAll];

    public static IEnumerable<Run> Of(IEnumerable<int> chapters, int difficulty) =>
        ChapterRuns
            .Of(chapters.Where(chapter => chapter != MapId.LastSubway), difficulty) // its groups ride trains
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
            foreach (var manner in Enumerable.Repeat(Manners, Rounds).SelectMany(round => round))
            {
                if (Registry.MapScene != scene) // he has stepped back into the way out, which ends the measure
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
        if (chapter > LastThatTeaches && Math.Max(blows.Heavy, elites.Heavy) > HardestBlow)
            throw trial.Player.Failure($"blows take too much: {blows}; of elites {elites}");
        if (chapter > LastThatTeaches && tallies[Stands].HealthsLost < LeastForStanding)
            throw trial.Player.Failure($"standing still costs too little: {tallies[Stands]}");
        if (
            chapter > LastThatSparesBlindness
            && tallies[RunsBlindly].HealthsLost < LeastForBlindness * tallies[Dodges].HealthsLost
        )
            throw trial.Player.Failure(
                $"looking helps nothing: {tallies[Dodges]} instead of {tallies[RunsBlindly]}"
            );
        if (
            chapter > LastThatTeaches
            && tallies[Dodges].HealthsLost > MostForDodging * tallies[Stands].HealthsLost
        )
            throw trial.Player.Failure(
                $"dodging helps too little: {tallies[Dodges]} instead of {tallies[Stands]}; {string.Join(", ", hard)}"
            );
    }

    private static string InWords(Dictionary<Manner, Tally> tallies) =>
        string.Concat(tallies.Select(tally => $"   {tally.Key.Name} {tally.Value}"));

    /// <summary>He stands still, so that each of their attacks hits.</summary>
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

    /// <summary>Those of rooms belong to their houses.</summary>
    private static IEnumerable<SpawnArea> Areas(bool ofElites) =>
        Registry
            .CurrentMap!.Object.AllBelow<SpawnArea>()
            .Where(area =>
                area is { IsSwitchedOn: true, spawnParent: null }
                && area.Object.Name.Contains("little_boss") == ofElites
            );

    /// <summary>He comes to it rested, and meets nobody else. Null when they don't get at each other, as from within a house.</summary>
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
        player.PlayFor(RestSeconds); // not there: ice may fly down its channel
        GoTo(trial, group);
        player.PlayFor(EntrySeconds); // a new area arms all of its groups, and somebody may have a word with him
        player.PlayUntil(() => Registry.InControl != Guide.Scene);
        SendMonstersAway();
        GoTo(trial, group);
        trial.Session.Player.GetBackOnFeet(); // ends the rage of the last fight, and its poison
        Registry.Hero.HitBody.clearAllDebuffBySkill(); // thaws him, which playDead leaves to the buff's end
        Provisions.Refill(trial.Session.Player);
        trial.Session.Player.TotalExperience = trial.Session.Player.LevelBeginsAt; // a new level would heal him in the midst of the fight
        Registry.Hero.EndSkillShield(); // it stays until blows have used it up

        (player.Temper, player.UsesSkills, player.Dodges) = (manner.Temper, manner.UsesSkills, true);
        var (healths, deaths, end) = (player.FullHealthsLost, player.Deaths, trial.Seconds + LongestFight);
        group.eventStart();
        player.PlayUntil(() =>
            !group.IsSwitchedOn || !group.IsBeingFought || player.Deaths > deaths || trial.Seconds > end
        );
        bool hasEnded = trial.Seconds <= end;
        var fight = (
            player.FullHealthsLost - healths,
            player.Deaths > deaths,
            trial.Seconds - end + LongestFight
        );
        player.Temper = Temper.Fights;
        if (manner.UsesSkills)
            player.PlayFor(SkillsLastSeconds);
        player.PlayUntil(() =>
            !Registry.IsPlayerDead
            && Registry.OpenChoice == ChooseKind.None
            && Entrance.HasArrived
            && Registry.InControl != Guide.Scene // else the next fight begins without him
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

    /// <summary>Who enters the next area leaves the groups of this one for good, and he isn't to do so by a step back.</summary>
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
        if (Registry.House is { } house) // he has run into it while he dodged, and nobody would follow
            house.Leave(house.leaveBoxOb.Object);
        hero.Position += world.Paths.Nearest(group.Object.Get<Collider>().Middle) - hero.getFootPos();
    }

    private sealed record Manner(string Name, Temper Temper, bool UsesSkills);

    private sealed class Tally
    {
        private int _beaten;
        private double _healths,
            _seconds;

        public int Fights { get; private set; }

        public void Add((double HealthsLost, bool IsBeaten, float Seconds) fight)
        {
            Fights++;
            _healths += fight.HealthsLost;
            _seconds += fight.Seconds;
            _beaten += fight.IsBeaten ? 1 : 0;
        }

        /// <summary>In one fight, on average.</summary>
        public double HealthsLost => _healths / Fights;

        public override string ToString() =>
            Fights == 0
                ? "never"
                : $"{100 * HealthsLost, 3:0} % in {_seconds / Fights, 2:0} s, beaten in {_beaten} of {Fights}";
    }
}
