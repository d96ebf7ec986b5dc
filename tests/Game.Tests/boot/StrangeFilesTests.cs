/*
 * Checks from two sides which entries StrangeFiles accepts in a save folder. One test builds a
 * single odd entry on the real disk and compares the path that Find returns; the other plays a
 * session and asks IsOurs about the paths it leaves behind. xUnit makes a new instance for each
 * row, so rows never share a folder, and Dispose removes it afterwards.
 */
using System.Diagnostics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class StrangeFilesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("strange-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private string In(string name) => Path.Combine(_folder, "save", name);

    /// <summary>
    /// The text in "what" picks a case of the switch, and a text without a case tests the plain
    /// save, as the first row does. "found" is the path relative to the save folder, with forward
    /// slashes, or null when nothing is strange.
    /// </summary>
    [Theory]
    [InlineData("as it should be", null)]
    [InlineData("a save that is kept elsewhere", null)]
    [InlineData("the player's own pictures", null)]
    [InlineData("a new file elsewhere", "player.db")]
    [InlineData("a link to itself", "server.json")]
    [InlineData("a log elsewhere", "server/server.db-wal")]
    [InlineData("a pipe", "player.db")]
    [InlineData("a folder", "server-keys.txt")]
    [InlineData("a file in place of a folder", "server")]
    [InlineData("a folder elsewhere in place of the copy", "before-leap")]
    [InlineData("a pipe in a folder", "before-leap/leap.txt")]
    public void Files_that_the_game_has_not_put_into_its_folder_are_found(string what, string? found)
    {
        if (OperatingSystem.IsWindows())
            return; // Windows has no pipes among its files, and makes links for administrators only
        Directory.CreateDirectory(In("server"));
        File.WriteAllText(In("server/server.db"), "");
        string elsewhere = Path.Combine(_folder, "elsewhere");
        switch (what)
        {
            // The target exists here, so the link is accepted; the same link without a target is
            // reported below.
            case "a save that is kept elsewhere":
                File.WriteAllText(elsewhere, "save");
                File.CreateSymbolicLink(In("player.db"), elsewhere);
                break;
            // Names such as server-old and player.db-bak begin like the game's own, so a check by
            // prefix would wrongly report them.
            case "the player's own pictures":
                Directory.CreateDirectory(elsewhere);
                Directory.CreateDirectory(In("album"));
                File.CreateSymbolicLink(In("pictures"), elsewhere);
                File.CreateSymbolicLink(In("album/summer"), elsewhere);
                File.CreateSymbolicLink(In("logs"), elsewhere);
                File.CreateSymbolicLink(In("server-old"), elsewhere);
                File.CreateSymbolicLink(In("player.db-bak"), elsewhere);
                break;
            case "a new file elsewhere":
                File.CreateSymbolicLink(In("player.db"), elsewhere);
                break;
            case "a link to itself":
                File.CreateSymbolicLink(In("server.json"), In("server.json"));
                break;
            // Unlike player.db, this file may not be a link even when its target exists.
            case "a log elsewhere":
                File.WriteAllText(elsewhere, "diary");
                File.CreateSymbolicLink(In("server/server.db-wal"), elsewhere);
                break;
            // Waiting for mkfifo to exit ensures that the pipe exists before Find looks.
            case "a pipe":
                Process.Start("mkfifo", In("player.db")).WaitForExit();
                break;
            case "a folder":
                Directory.CreateDirectory(In("server-keys.txt"));
                break;
            case "a folder elsewhere in place of the copy":
                Directory.CreateDirectory(elsewhere);
                File.CreateSymbolicLink(In("before-leap"), elsewhere);
                break;
            case "a pipe in a folder":
                Directory.CreateDirectory(In("before-leap"));
                Process.Start("mkfifo", In("before-leap/leap.txt")).WaitForExit();
                break;
            // The folder made above has to go first, as a file cannot be written over it.
            case "a file in place of a folder":
                Directory.Delete(In("server"), recursive: true);
                File.WriteAllText(In("server"), "");
                break;
        }
        Assert.Equal(found, StrangeFiles.Find(Path.Combine(_folder, "save")));
    }

    [Fact]
    public void Every_file_that_the_game_writes_is_known_to_the_check_for_strange_files()
    {
        using (var session = new Session(new SessionSetup { Account = Account.Mid, SaveFolder = In("") }))
            session.Restart(away: TimeSpan.FromDays(60));
        // The session is disposed before the listing. Folders are listed too, so IsOurs must know
        // their names as well.
        Assert.All(
            Directory.GetFileSystemEntries(In(""), "*", SearchOption.AllDirectories),
            path =>
                Assert.True(StrangeFiles.IsOurs(Path.GetRelativePath(In(""), path).Replace('\\', '/')), path)
        );
    }
}
