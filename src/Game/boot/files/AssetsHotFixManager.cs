namespace EmberWilds;

/// <summary>Checks the downloaded files at every start, asks the server for a newer version, and installs its patch.</summary>
[NoScripts]
public partial class AssetsHotFixManager : Component
{
    public static AssetsHotFixManager? Instance;

    /// <summary>Under this key the preferences list the installed files of a patch with their sums.</summary>
    public const string LocalDownFileMd5Mock = "_LocalDownFileMd5Mock_";

    private const string VersionFile = UpdateArchive.VersionFile,
        _updateFileList = UpdateArchive.ListFile,
        SettingsFile = "BuildSet.txt";

    public VersionBackData? backData;

    private static Preferences Store => World.Current.Preferences;

    protected override void Awake() => Instance = this;

    public static void DebugLog(string text)
    {
        if (Build_Set.is_open_log)
            Log.Note(text);
    }

    // ---- the files on this machine

    /// <summary>Hears true once the server has said whether there is a patch, false when it can't be asked.</summary>
    public void CheckExtractResource(Action<bool> onAnswer)
    {
        DebugLog($"luaUpdateModel : {AssetManager.luaUpdateModel}");
        SignedPatches.AreVerified = false;
        if (AssetManager.UpdatesFromNet)
            CheckLocalFileModifiedOrNeedDeleteFolder(); // before anything of it is read
        if (FileUtils.ReadAllText(SettingsFile) is { Length: > 0 } settings)
            Build_Set.Init(settings);
        if (AssetManager.UpdatesFromNet)
            OnCheckResource(onAnswer);
        else
            onAnswer(true);
    }

    /// <summary>Throws away what was downloaded unless it is all signed and unchanged, and newer than the installed game.</summary>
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

    /// <summary>Also a file, or a link that leads nowhere.</summary>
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

    /// <summary>A file that can't be read is as good as a changed one.</summary>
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

    public void Wipe()
    {
        SignedPatches.AreVerified = false;
        ClearLocalFileList();
        m_fileList.Clear();
        string folder = PathUtils.PersistentDataPath;
        try
        {
            if (!Directory.Exists(folder) || new DirectoryInfo(folder).LinkTarget != null)
                File.Delete(folder); // never what a link leads to
            else if (GetDirectory(folder) == Listed)
                Directory.Delete(folder, recursive: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DebugLog("删除文件夹未成功");
            WipeOneByOne();
        }
    }

    private void WipeOneByOne()
    {
        try
        {
            m_fileList.ForEach(File.Delete);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DebugLog("依次删除文件未成功");
        }
    }
}
