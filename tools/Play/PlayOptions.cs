using System.Numerics;
using EmberWilds.Rehearsal;

namespace Play;

public sealed record PlayOptions(params string[] Words)
{
    public const string Help = """
        Play monsters | bosses | weapons | allies [NAME …]     all of them, or those whose names begin so
        Play hand [N] --shots FOLDER [--account mid]            somebody plays by moves, and sees nine pictures of what came of them
                  [--pipe]                                      says them to the named pipe FOLDER/moves, and reads FOLDER/outcome
                  [--screen 1920x1080]                          on a screen of that size
                  [--keep FOLDER --from 12]                     on that morning of a life that was kept there
        Play start                                            a new account, from the title into the shelter
        Play life [--days 30]                                 a new account, an hour and a half a day by input alone, without buying anything
                  [--keep FOLDER] [--from 12]                 keeps each morning's account there, and goes on from one of them;
                                                              if that one wasn't kept, it goes on from the planned account of that morning
        Play chapter N … | all [--difficulty D]                 by the usual player of its level; the lowest difficulty that has it
        Play tale N … | start [--difficulty D]                  the same, or a newcomer's way home, with all that is said; tells which lines are cut off or covered
                        [--talks]                              he turns aside to everybody who has something to tell
        Play groups N … | all [--difficulty D]                  each ordinary group of these chapters, against who stands, who dodges, and who has skills too
        Play mode [NAME …] [--level 80]                       a mode, from its window to its reward and home again, on each of its maps
                  [--still]                                   he only fires and uses skills: what does he get for it?
        Play endings [NAME …]                                 a mode, broken off in all ways
                    [--at WORDS]                              at the first moment that is called so
        Play map N … [--account mid] [--level 35]             the map of a mode, entered by travel, until it has led home
        Play nooks [N …]                                       looks on these maps, or on all, for places from which nobody comes back
        Play month [WINDOW …]                                  a new server's first four weeks, with all that they bring
        Play arcade [2048] [jewels] [space]                   the games of the arcade, each to its end
        Play adventure [N …]                                  the levels of the adventure, on both difficulties by the runs that were found
        Play prove [N …] [simple | difficult] [stale]         finds these runs anew, or only those that don't win any more; with --shots a picture of each level and its run
        Play traps [N …]                                      looks for places in a level from which duzu can neither go on nor die
        Play rush [N …] [--times 100]                         holds right and taps the jump at random: after level 10 that must win nothing
        Play together                                         two games on one server, whose players meet
        Play kills [--times 100]                                kills the program in the midst of things, and looks what it has kept
        Play damage [--times 100] [--account late]              starts the game with saves that are damaged at random
        Play breaks [chapter_5 … start …] [--by death]           chapters and a newcomer's hour with interruptions at every new moment, compared with calm runs
                    [--at WORDS]                              only at moments that are called so
        Play answers [WINDOW …]                                opens windows while the server's answers are lost, refused or late
        Play windows [NAME …]                                  opens and closes every window, to be filmed
        Play dots [NAME …]                                     follows the red dots of every window, and lists those that lead to nothing
        Play refusals [NAME …]                                 presses the lit keys of every window, and lists those that only say no
        Play reasons [NAME …]                                  lists the grey main keys whose window doesn't say what they wait for
                      [--account mid]                            these three as somebody else finds the windows, to whom less is open
        Play colours [NAME …]                                  lists the colours of the texts in every window
        Play monkey [arcade] [--steps 30000] [--account late]   taps through all windows at random
        Play crawl [STAGE …] [--steps 600]                      presses every key at each stage of a player's life, and asks what must hold there
             [--seed N] [--shots FOLDER]
             [--sound FOLDER]                                    records what is heard, and lists what begins and ends
             [--film FOLDER]                                     looks at every frame, and saves strips of those where something blinks or jumps
             [--frames 20]                                       draws every frame, and lists those that take longer than so many milliseconds
        """;

    public int Seed { get; init; } = 1;

    /// <summary>If a chapter doesn't exist on this difficulty, it is played on the lowest one that has it.</summary>
    public int Difficulty { get; init; } = EmberWilds.Difficulty.Normal;

    /// <summary>
    /// For the command "monkey", how many taps to make; for the command "crawl", how many buttons to press at each stage; null = the usual
    /// number.
    /// </summary>
    public int? Steps { get; init; }

    /// <summary>For the command "tale": whether the player listens to everybody, and not only to people whom he can't avoid.</summary>
    public bool TalksToAll { get; init; }

    /// <summary>For the command "breaks": the name of the only interruption to try.</summary>
    public string? OnlyInterruption { get; init; }

    /// <summary>For the commands "breaks" and "endings": only moments whose name contains this text.</summary>
    public string AtMoment { get; init; } = "";

    /// <summary>For the command "hand": whether the moves come through a named pipe and not from the standard input.</summary>
    public bool HasPipe { get; init; }

    /// <summary>For the command "hand": the size of the screen in pixels.</summary>
    public Vector2 Screen { get; init; } = new SessionSetup().Screen;

    /// <summary>For the commands "kills", "damage" and "rush": how often to try.</summary>
    public int Times { get; init; } = 100;

    /// <summary>For the command "life": the last day to play. The day <see cref="From"/> is always played.</summary>
    public int Days { get; init; } = 30;

    /// <summary>
    /// The day on which the commands "life" and "hand" begin. They take that morning's account from the <see
    /// cref="KeepFolder"/>; if it isn't there, "life" begins with the account that the plan expects by then.
    /// </summary>
    public int From { get; init; } = 1;

    /// <summary>The folder in which the command "life" keeps the account of each morning.</summary>
    public string? KeepFolder { get; init; }

    /// <summary>The account for random taps, damaged saves, moves, journeys to a map, and runs through the windows.</summary>
    public Account Account { get; init; } = Account.Late;

    /// <summary>The player's level for moves, modes and journeys to a map; null = that of the account.</summary>
    public int? Level { get; init; }

    public Account AccountAtLevel => Account with { Level = Level ?? Account.Level };

    /// <summary>For the command "mode": whether the player stands still, and only fires and uses skills.</summary>
    public bool StandsStill { get; init; }

    /// <summary>A folder; null = no pictures are taken.</summary>
    public string? Shots { get; init; }

    public string? Sound { get; init; }

    public string? Film { get; init; }

    /// <summary>A frame is listed when its work takes at least this many milliseconds; null = frames aren't measured.</summary>
    public double? SlowFrameMilliseconds { get; init; }

    /// <summary>For the second of two games that play together: the folder that the first one has made for both.</summary>
    public string? Joins { get; init; }

    public static PlayOptions Parse(string[] args)
    {
        var options = new PlayOptions();
        for (int i = 0; i < args.Length; i++)
        {
            string Value() =>
                ++i < args.Length ? args[i] : throw new FormatException($"{args[i - 1]} needs a value");
            options = args[i] switch
            {
                "--seed" => options with { Seed = int.Parse(Value()) },
                "--difficulty" => options with { Difficulty = int.Parse(Value()) },
                "--days" => options with { Days = int.Parse(Value()) },
                "--by" => options with { OnlyInterruption = Value() },
                "--at" => options with { AtMoment = Value() },
                "--times" => options with { Times = int.Parse(Value()) },
                "--pipe" => options with { HasPipe = true },
                "--screen" => options with { Screen = ScreenOf(Value()) },
                "--still" => options with { StandsStill = true },
                "--talks" => options with { TalksToAll = true },
                "--steps" => options with { Steps = int.Parse(Value()) },
                "--from" => options with { From = int.Parse(Value()) },
                "--keep" => options with { KeepFolder = Value() },
                "--account" => options with { Account = Account.Named(Value()) },
                "--film" => options with { Film = Value() },
                "--frames" => options with { SlowFrameMilliseconds = double.Parse(Value()) },
                "--joins" => options with { Joins = Value() },
                "--level" => options with { Level = int.Parse(Value()) },
                "--shots" => options with { Shots = Value() },
                "--sound" => options with { Sound = Value() },
                ['-', ..] => throw new FormatException($"no option {args[i]}"),
                var word => options with { Words = [.. options.Words, word] },
            };
        }
        return options;
    }

    private static Vector2 ScreenOf(string text) =>
        text.Split('x') is [var width, var height]
            ? new(int.Parse(width), int.Parse(height))
            : throw new FormatException($"\"{text}\" is no size such as 1920x1080");
}
