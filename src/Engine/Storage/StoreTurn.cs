using System.Diagnostics;

namespace Engine;

/// <summary>
/// Lets two copies of the game that start at once open the same file one after the other. Otherwise one copy could take
/// a file that the other is just making or repairing for a damaged one, and move it away. Both would go on, and what the
/// player does in one of them would be lost.
/// </summary>
internal static class StoreTurn
{
    private const int MostSeconds = 5;

    /// <summary>The turn ends when the result is disposed. Returns null when the disk refuses, or the wait is too long.</summary>
    public static FileStream? Take(string path)
    {
        string turn = path + ".opening";
        for (var wait = Stopwatch.StartNew(); ; Thread.Sleep(millisecondsTimeout: 5))
            try
            {
                return new(
                    turn,
                    FileMode.OpenOrCreate,
                    FileAccess.ReadWrite,
                    FileShare.None,
                    bufferSize: 0,
                    FileOptions.DeleteOnClose
                );
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (!File.Exists(turn) || wait.Elapsed.TotalSeconds > MostSeconds)
                    return null;
            }
    }
}
