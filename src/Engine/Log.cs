namespace Engine;

/// <summary>The game's log: one line for each event, to the console and to all listeners.</summary>
public static class Log
{
    public enum Level
    {
        Note,
        Warning,
        Error,
    }

    /// <summary>Raised with every line.</summary>
    public static event Action<Level, string>? Written;

    public static void Note(string text) => Write(Level.Note, text);

    public static void Warn(string text) => Write(Level.Warning, text);

    public static void Error(string text) => Write(Level.Error, text);

    public static void Error(string where, Exception error) =>
        Write(Level.Error, $"{where}: {error.GetType().Name}: {error.Message}\n{error.StackTrace}");

    private static void Write(Level level, string text)
    {
        if (level == Level.Note)
            Console.WriteLine(text);
        else
            Console.Error.WriteLine($"{level}: {text}");
        Written?.Invoke(level, text);
    }
}
