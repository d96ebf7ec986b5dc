namespace EmberWilds;

/// <summary>Checks the downloaded files at every start, asks the server for a newer version, and installs its patch.</summary>
[NoScripts]
public partial class AssetsHotFixManager : Component
{
    public static AssetsHotFixManager? Instance;

    private const string VersionFile = UpdateArchive.VersionFile,
        SettingsFile = "BuildSet.txt";

    public VersionBackData? backData;

    private static Preferences Store => World.Current.Preferences;

    protected override void Awake() => Instance = this;

    public static void DebugLog(string text)
    {
        if (Build_Set.is_open_log)
            Log.Note(text);
    }

    /// <summary>Looks for a patch. <paramref name="onAnswer"/> gets false when the server can't be asked.</summary>
    public void CheckExtractResource(Action<bool> onAnswer)
    {
        DebugLog($"luaUpdateModel : {AssetManager.luaUpdateModel}");
        SignedPatches.AreVerified = false;
        if (AssetManager.UpdatesFromNet)
            CheckLocalFileModifiedOrNeedDeleteFolder(); // before any of these files is read
        if (FileUtils.ReadAllText(SettingsFile) is { Length: > 0 } settings)
            Build_Set.Init(settings);
        if (AssetManager.UpdatesFromNet)
            OnCheckResource(onAnswer);
        else
            onAnswer(true);
    }

    /// <summary>Deletes what was downloaded, unless it is all signed and unchanged, and newer than the installed game.</summary>
    public void CheckLocalFileModifiedOrNeedDeleteFolder()
    {
        LookWhetherSigned();
        bool isUseless =
            !SignedPatches.AreVerified && IsSomethingThere(PathUtils.PersistentDataPath)
            || CheckLocalFileChange()
            || IsInstalledAsNew();
        DebugLog($"是否需要删除外部文件夹 ： {isUseless}");
        if (isUseless)
            Wipe();
        DebugLog($"外部文件是否被修改 或者 需要删除？{isUseless}");
    }

    private static void LookWhetherSigned() =>
        SignedPatches.AreVerified = SignedPatches.AccountFor(PathUtils.PersistentDataPath, PublishersKey);

    private static string? PublishersKey => FileUtils.ReadAllTextFromStreamingPath(UpdateArchive.KeyFile);

    private static bool IsSomethingThere(string path) =>
        Path.Exists(path) || new FileInfo(path).LinkTarget != null;

    public static bool CheckLocalFileChange()
    {
        foreach (var (path, hash) in GetFilePathAndMD5(Store.Get(LocalDownFileMd5Mock)))
        {
            string file = PathUtils.GetRawPersistentDataPath(path);
            if (!UpdateArchive.IsInside(path) || !File.Exists(file) || HashOf(file) != hash)
                return true;
        }
        return false;
    }

    /// <summary>A file that can't be read counts as changed.</summary>
    private static string HashOf(string file)
    {
        try
        {
            return Md5.GetMd5(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return error.Message;
        }
    }

    private static bool IsInstalledAsNew()
    {
        if (SignedPatches.AreVerified)
            return !(
                UpdateArchive.Version(FileUtils.ReadAllTextFromStreamingPath(VersionFile))
                < UpdateArchive.Version(FileUtils.ReadAllTextFromPersistentDataPath(VersionFile))
            );
        DebugLog("0.不需要删除");
        return false;
    }
}
