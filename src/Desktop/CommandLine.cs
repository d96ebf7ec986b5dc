/*
 * Chooses between showing help, photographing maps, rehearsing and playing, and returns the exit
 * code of the program. A command line that can't be parsed gives 2.
 */
using EmberWilds.Wire;
using Engine;

namespace EmberWilds.Desktop;

/// <summary>Reads the command line and does what it asks for.</summary>
internal static class CommandLine
{
    public static int Run(string[] args)
    {
        // Until Open is called the log has no file and drops its lines.
        var log = new LogFile();
        LastingConsole.Use(log.Add);
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => log.Add($"{crash.ExceptionObject}");
        if (args is ["--help" or "-h"])
        {
            Console.WriteLine(Options.Help);
            return 0;
        }

        Options options;
        try
        {
            options = Options.Parse(args);
        }
        catch (FormatException error)
        {
            Console.Error.WriteLine($"{error.Message}\n{Options.Help}");
            // A wrong address also gets a window, as its player may see no console. Parsing has
            // failed, so the title comes from default options.
            if (error is WrongServerException && !BrokenProgram.IsTrial(args))
                Obstacle.Show(error, new Options().WindowSetup.Title, log: null);
            return 2;
        }

        if (options.Map != null)
        {
            using var album = new MapAlbum(options);
            return album.Run();
        }
        return Rehearsing.IsAskedFor(options)
            ? new Rehearsing(options).Run()
            : new Playing(options, log).Run();
    }
}
