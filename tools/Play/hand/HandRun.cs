/*
 * Runs a dialogue in turns: a partner at the console or behind pipes sends moves, Moves makes
 * them, and the answer lists the sheet of pictures, the happenings, the trouble and the session's
 * errors. Of picks the setup and demands a folder for the pictures; Play loops until the partner
 * sends the farewell or has no more to say.
 */
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Lets somebody play by writing <see cref="Moves"/>, and shows him pictures of what happened.</summary>
internal static class HandRun
{
    private const string Farewell = "end";

    public static Run Of(PlayOptions options)
    {
        string folder =
            options.Shots ?? throw new FormatException("--shots FOLDER says where the pictures go");
        // The first match wins, so a kept folder goes before a chapter, and without either the
        // game starts with an account at the level from the options.
        var setup = options switch
        {
            { KeepFolder: not null } => LifeRun.MorningKept(options),
            { Words: [_, var chapter] } => ChapterRuns.Of([int.Parse(chapter)], options.Difficulty)[0].Setup,
            _ => new SessionSetup { Account = options.AccountAtLevel },
        };
        return new Run(
            "hand",
            setup with
            {
                Screen = options.Screen,
            },
            trial => Play(trial, folder, options.HasPipe)
        )
        {
            AsksForPictures = true,
        };
    }

    private static void Play(Trial trial, string folder, bool hasPipe)
    {
        using IPartner partner = hasPipe ? new PipePartner(folder) : new ConsolePartner(trial.Tell);
        var player = trial.Player;
        (player.Dodges, player.WearsFinds, player.DeathsBeforeRevival) = (true, true, 2);
        var moves = new Moves(trial);
        for (int turn = 1; partner.Hear() is { } said && said.Trim() != Farewell; turn++)
        {
            string sheet = Path.Combine(folder, $"hand-{turn:000}.png");
            // Both watchers must exist before the moves are made, or they would miss them.
            using var glimpses = new Glimpses(trial.Session);
            using var happenings = new Happenings(trial.Session);
            string trouble = moves.Make(said);
            glimpses.Save(sheet);
            partner.Tell(
                string.Join('\n', [sheet, .. happenings.Lines(), trouble, .. trial.Session.TakeErrors()])
                    .TrimEnd()
            );
        }
    }
}
