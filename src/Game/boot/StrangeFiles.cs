using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>
/// Looks for what isn't the game's own work in the folder of a save that came from somewhere else. At a pipe the start
/// would wait for ever, and through a link that leads nowhere the game would write a new file in another folder.
/// </summary>
public static class StrangeFiles
{
    private static readonly string[] Databases = ["player.db", "server/server.db"],
        Companions = ["-wal", "-shm", "-journal"];

    /// <summary>What the title tells the player.</summary>
    public static string Notice(string folder, string name) =>
        $"存档文件夹中的{name}无法使用，请移走后重启游戏：\n{folder}";

    /// <summary>The first one, by its name; null when all is as the game leaves it.</summary>
    public static string? Find(string folder)
    {
        string[] files = [.. Databases, "server/server.db.copy", WireKeys.FileName, "server.json"],
            companions = [.. Databases.SelectMany(_ => Companions, (file, ending) => file + ending)];
        return Array.Find(files, name => IsStrange(Path.Combine(folder, name), mayLinkToFile: true))
            ?? Array.Find(companions, name => IsStrange(Path.Combine(folder, name), mayLinkToFile: false))
            ?? (IsNoFolder(Path.Combine(folder, "server")) ? "server" : null);
    }

    /// <param name="mayLinkToFile">A link to a file that holds something is no fault: a player may keep his save elsewhere.</param>
    private static bool IsStrange(string path, bool mayLinkToFile)
    {
        if (Directory.Exists(path))
            return true;
        var file = new FileInfo(path);
        if (file.LinkTarget != null)
            return !mayLinkToFile || !LeadsToFile(file);
        return file is { Exists: true, Length: 0 } && IsPipe(path);
    }

    private static bool LeadsToFile(FileInfo link)
    {
        try
        {
            return link.ResolveLinkTarget(returnFinalTarget: true) is FileInfo { Exists: true, Length: > 0 };
        }
        catch (IOException)
        {
            return false; // it leads to itself
        }
    }

    /// <summary>For reading and writing a pipe opens at once.</summary>
    private static bool IsPipe(string path)
    {
        try
        {
            using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
            return !file.CanSeek;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false; // whoever needs the file will say so
        }
    }

    private static bool IsNoFolder(string path) =>
        !Directory.Exists(path) && (File.Exists(path) || new FileInfo(path).LinkTarget != null);
}
