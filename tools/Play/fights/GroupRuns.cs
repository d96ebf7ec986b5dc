using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>What the ordinary groups of a chapter take from the usual player of its level, by how he fights.</summary>
internal static class GroupRuns
{
    private const float LongestFight = 70;

    /// <summary>A sprint wears off, and so does the grace of who has just got up after a death.</summary>
    private const float RestSeconds = 4,
        EntrySeconds = 1;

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
        List<string> hard = [];
        foreach (string name in names)
        {
            string tolls = "";
            // He may step back into the way out, which ends the measure
            foreach (var manner in Manners.TakeWhile(_ => Registry.MapScene == scene))
            {
                if (Groups().All(group => group.Object.Name != name))
                {
                    trial.Remarks.Add($"{name} can't be met: he has left its area");
                    continue;
                }
                void Look(Work _) => shapes[manner].Look(trial.Player.FramesHurt);
                trial.Session.FrameTook += Look;
                var outcome = Fight(trial, name, manner);
                trial.Session.FrameTook -= Look;
                if (outcome is not { } fight)
                {
                    trial.Remarks.Add($"{name}: no end when he {manner.Name}, not counted");
                    continue;
                }
                tallies[manner].Add(fight);
                tolls +=
                    $"   {manner.Name} {100 * fight.HealthsLost, 3:0} %{(fight.IsBeaten ? ", beaten" : "")}";
                if (manner == Dodges && fight.HealthsLost > HardFrom)
                    hard.Add(name);
            }
            trial.Tell($"chapter {chapter, 2} {name, -20}{tolls}");
        }
        trial.Remarks.Add(
            $"level {level, 3}, {names.Count, 2} groups: "
                + string.Join("   ", tallies.Select(tally => $"{tally.Key.Name} {tally.Value}"))
        );
        foreach (var (manner, tally) in shapes)
            trial.Tell($"chapter {chapter, 2} {manner.Name}: {tally}");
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

    /// <summary>Those of rooms belong to their houses.</summary>
    private static IEnumerable<SpawnArea> Groups() =>
        Registry
            .CurrentMap!.Object.AllBelow<SpawnArea>()
            .Where(area =>
                area is { IsSwitchedOn: true, spawnParent: null } && !area.Object.Name.Contains("little_boss")
            );

    /// <summary>He comes to it rested, and meets nobody else. Null when they don't get at each other, as from within a house.</summary>
    private static (double HealthsLost, bool IsBeaten, float Seconds)? Fight(
        Trial trial,
        string name,
        Manner manner
    )
    {
        var player = trial.Player;
        var group = Groups().First(area => area.Object.Name == name);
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
        private int _fights,
            _beaten;
        private double _healths,
            _seconds;

        public void Add((double HealthsLost, bool IsBeaten, float Seconds) fight)
        {
            _fights++;
            _healths += fight.HealthsLost;
            _seconds += fight.Seconds;
            _beaten += fight.IsBeaten ? 1 : 0;
        }

        /// <summary>To one group, on average.</summary>
        public double HealthsLost => _healths / _fights;

        public override string ToString() =>
            $"{100 * HealthsLost, 3:0} % in {_seconds / _fights, 2:0} s, beaten in {_beaten} of {_fights}";
    }
}
