namespace EmberWilds;

// The list of what is installed, with the sum of each file
public partial class AssetsHotFixManager
{
    public readonly List<string> m_fileList = [];

    private const int Listed = 0,
        Unreadable = -1;

    /// <summary>Lists the files that a patch can have brought.</summary>
    /// <returns><see cref="Listed"/>, or <see cref="Unreadable"/> when the folder can't be read.</returns>
    public int GetDirectory(string path)
    {
        try
        {
            string bundles = PathUtils.GetRawPersistentDataPath("AssetBundles");
            foreach (string entry in Directory.EnumerateFileSystemEntries(path))
            {
                if (!Directory.Exists(entry) || new DirectoryInfo(entry).LinkTarget != null)
                    m_fileList.Add(entry);
                else if (entry.Replace('\\', '/').StartsWith(bundles, StringComparison.Ordinal))
                    GetDirectory(entry);
            }
            return Listed;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"the files of the game can't be listed: {error.Message}");
            return Unreadable;
        }
    }

    // ---- the list of downloaded files

    public static OrderedDictionary<string, string> GetFilePathAndMD5(string? text) => FileList.Read(text);

    public static void SaveLocalFileMD5(OrderedDictionary<string, string> files) =>
        Store.Set(LocalDownFileMd5Mock, FileList.Write(files));

    public static void ClearLocalFileList() => Store.Set(LocalDownFileMd5Mock, "");

    public static void WriteLatestUpdateList() => UpdateFileList(FileUtils.ReadAllText(_updateFileList));

    public static void UpdateFileList(string? newList) =>
        SaveLocalFileMD5(
            FileList.Merge(UpdateArchive.FilesIn(newList), GetFilePathAndMD5(Store.Get(LocalDownFileMd5Mock)))
        );
}
