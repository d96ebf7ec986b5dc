using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>
/// Finds links and pipes that the game hasn't made, in the folder of a save that came from somewhere else. Through a link the game
/// would write into another folder, and at a pipe it would wait for ever.
/// </summary>
public static class StrangeFiles
{
    private const string ServerFolder = "server";

    /// <summary>The files that may be links, since a player may keep them in another folder.</summary>
    private static readonly string[] MayBeLinks =
    [
        "player.db",
        "account.txt",
        WireKeys.FileName,
        "server.json",
        ServerFolder + "/server.db",
        ServerFolder + "/server.db.copy",
    ];

    private static readonly string[] Databases = ["player.db", ServerFolder + "/server.db"];

    /// <summary>What follows the name of a database in the names of the files that belong to it.</summary>
    private static readonly string[] EndingsOfDatabases =
    [
        "",
        "-wal",
        "-shm",
        "-journal",
        "-wal.left",
        ".opening",
        ".copy",
        ".copy.new",
        ".copy.new-journal",
        ".new",
        "-wal.new",
        ".repaired",
        ".repaired-wal",
        ".repaired-shm",
        ".repaired-journal",
    ];

    /// <summary>
    /// The names of all files and folders that the game opens in the save's folder. Everything else there is the player's
    /// own, and the game never touches it.
    /// </summary>
    private static readonly HashSet<string> Ours = new(StringComparer.OrdinalIgnoreCase)
    {
        ServerFolder,
        "server.json",
        WireKeys.FileName,
        WireKeys.FileName + ".damaged",
        "account.txt",
        "log.txt",
        "log-last.txt",
        "before-leap",
        "before-leap/leap.txt",
        "before-leap/server",
        "after-leap",
        "after-leap/server",
        "update",
        "update.new",
        "onMobileSavedScreen.png",
        "onMobileSavedScreen2.png",
    };

    /// <summary>The beginnings of names to which the game adds a date, an id or the name of a patch's file.</summary>
    private static readonly string[] OurBeginnings =
    [
        .. Databases.Select(database => database + ".damaged-"),
        "account.txt.",
        "update/",
        "update.new/",
    ];

    static StrangeFiles()
    {
        foreach (string folder in new[] { "", "before-leap/", "after-leap/" })
        foreach (string database in Databases)
            Ours.UnionWith(EndingsOfDatabases.Select(ending => folder + database + ending));
    }

    private static readonly EnumerationOptions All = new() { AttributesToSkip = 0 };

    public static string Notice(string folder, string name) =>
        $"存档文件夹中的{name}无法使用，请移走后重启游戏：\n{folder}";

    public static bool IsSaveLinked(string? folder) =>
        folder != null && new FileInfo(Path.Combine(folder, "player.db")).LinkTarget != null;

    /// <summary>Returns the path of the first link, pipe or folder that mustn't be there; null when there is none.</summary>
    public static string? Find(string folder)
    {
        if (!Directory.Exists(folder))
            return null;
        var folders = new Stack<string>([""]);
        while (folders.TryPop(out string? inside))
            foreach (
                var entry in new DirectoryInfo(Path.Combine(folder, inside)).EnumerateFileSystemInfos("*", All)
            )
            {
                string name = inside + entry.Name;
                if (!IsOurs(name))
                    continue;
                if (IsStrange(entry, name))
                    return name;
                if (entry is DirectoryInfo)
                    folders.Push(name + "/");
            }
        return null;
    }

    public static bool IsOurs(string name) =>
        Ours.Contains(name)
        || OurBeginnings.Any(beginning => name.StartsWith(beginning, StringComparison.OrdinalIgnoreCase));

    private static bool IsStrange(FileSystemInfo entry, string name) =>
        entry switch
        {
            DirectoryInfo => MayBeLinks.Contains(name) || (entry.LinkTarget != null && name != ServerFolder),
            { LinkTarget: not null } => !MayBeLinks.Contains(name) || !LeadsToFile(entry),
            _ => name == ServerFolder
                || (entry is FileInfo { Exists: true, Length: 0 } && IsPipe(entry.FullName)),
        };

    private static bool LeadsToFile(FileSystemInfo link)
    {
        try
        {
            return link.ResolveLinkTarget(returnFinalTarget: true) is FileInfo { Exists: true, Length: > 0 };
        }
        catch (IOException)
        {
            return false; // the link leads to itself
        }
    }

    /// <summary>Whether the file is a pipe. It is opened for reading and writing, because then a pipe doesn't wait for its other end.</summary>
    private static bool IsPipe(string path)
    {
        try
        {
            using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
            return !file.CanSeek;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false; // the code that needs the file reports it
        }
    }
}
