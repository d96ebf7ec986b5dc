/*
 * Installs a properly signed patch, lets one entry of Tricks tamper with the files, and then
 * starts the game. The start has to fall back to the installed version and remove the folder,
 * without running a line of the intruding script. The last test is the counterpart: two signed
 * patches installed in turn, of which the later one holds. Tampering must come before RunUntil,
 * because the game reads the folder while its frames run.
 */
using Engine;

namespace EmberWilds.Tests;

// Tests the start in a folder of saves that came from somebody else
public sealed partial class StartTests
{
    private const string Script = "AssetBundles/Android/lua/main";

    private static string Update => PathUtils.PersistentDataPath;
    private static string Elsewhere => Update + "-elsewhere";

    /// <summary>
    /// The file "taken" is written as soon as the chunk is loaded, so it betrays the script even if
    /// neither Init nor Main is called. Main lets the login go on, so a game that took the script
    /// could still reach the title.
    /// </summary>
    private string Intruder =>
        $"io.open('{_folder}/taken', 'w'):close() function Init() end function Main() XLuaManager.Instance:OnLoginOk() end";

    private static void Put(string file, string text)
    {
        string path = Path.Combine(Update, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private static void PutScript(string text, string file = Script) =>
        AssetBundle.Save(Path.Combine(Update, file), [TextAsset.From("main.lua", text)]);

    private void Install(string version, string script)
    {
        byte[] archive = Patch(version, script);
        UpdateArchive.Install(archive, Signature(archive), Update);
    }

    /// <summary>
    /// A theory row carries just the name of a trick, and the test looks up the action here.
    /// </summary>
    private static readonly Dictionary<string, Action<StartTests>> Tricks = new()
    {
        ["no archive at all"] = test => Directory.Delete(Path.Combine(Update, "signed"), recursive: true),
        ["another script"] = test => PutScript(test.Intruder),
        ["another script that is listed"] = test =>
        {
            PutScript(test.Intruder);
            // Both the list and the remembered sums are made to match the intruder's script, so a
            // comparison of checksums alone would accept it.
            string sum = Md5.GetMd5(Path.Combine(Update, Script));
            Put(UpdateArchive.ListFile, $"{Script}@{sum}\n");
            test._game.World.Preferences.Set(AssetsHotFixManager.LocalDownFileMd5Mock, $"{Script}@{sum}\n");
        },
        ["a newer archive with a wrong signature"] = test =>
        {
            byte[] archive = Patch(version: "1.3", test.Intruder);
            // The signature comes from the right key but covers the single byte 1, not this
            // archive.
            UpdateArchive.Install(archive, test.Signature([1]), Update);
        },
        ["a script that leads elsewhere"] = test =>
        {
            PutScript(test.Intruder, Elsewhere);
            File.Delete(Path.Combine(Update, Script));
            File.CreateSymbolicLink(Path.Combine(Update, Script), Elsewhere);
        },
        ["a folder that leads elsewhere"] = test =>
        {
            PutScript(test.Intruder);
            Directory.Move(Update, Elsewhere);
            Directory.CreateSymbolicLink(Update, Elsewhere);
        },
        ["a window"] = test => Put("ui/title.xml", "<Window/>"),
        ["a server"] = test => Put("BuildSet.txt", $"PLAY_SERVER_ADDRESS={TestGame.NobodyListens}"),
        ["a hidden table"] = test =>
        {
            // A listing that leaves out hidden files would overlook this addition.
            Put("data/.Item.csv", text: "");
            File.SetAttributes(Path.Combine(Update, "data/.Item.csv"), FileAttributes.Hidden);
        },
        ["a list that leads elsewhere"] = test =>
            test._game.World.Preferences.Set(AssetsHotFixManager.LocalDownFileMd5Mock, "/dev/zero@00\n"),
        ["leftovers of an older patch"] = test => File.Delete(Path.Combine(Update, "Version.txt")),
        ["a game without a key"] = test =>
            File.Delete(Path.Combine(test._folder, "content", UpdateArchive.KeyFile)),
    };

    public static TheoryData<string> TrickNames => [.. Tricks.Keys];

    [Theory, MemberData(nameof(TrickNames))]
    public void Files_that_a_stranger_has_put_into_the_folder_of_saves_are_never_used(string trick)
    {
        Install(version: "1.2", "mark = 7 " + DoubleExperience);
        Tricks[trick](this);
        RunUntil(IsTitleReady);
        Assert.Equal(("v1.001", false), (Title.versionTxt.Text, Path.Exists(Update)));
        Assert.False(File.Exists(Path.Combine(_folder, "taken")));
        Assert.Null(XLuaManager.Instance!.luaEnv!.Run("return mark")[0]);
        // Removing a link mustn't empty what it points to, which is a file in one trick and a
        // folder in another.
        if (Path.Exists(Elsewhere))
            Assert.NotEmpty(
                File.Exists(Elsewhere) ? File.ReadAllBytes(Elsewhere) : Directory.GetFiles(Elsewhere)
            );
    }

    [Fact]
    public void Signed_patches_stay_in_force_from_start_to_start()
    {
        Install(version: "1.2", "mark = 7 " + DoubleExperience);
        Install(version: "1.3", "mark = 8 " + DoubleExperience);
        RunUntil(IsTitleReady);
        Assert.Equal([8L], XLuaManager.Instance!.luaEnv!.Run("return mark"));
    }
}
