/*
 * Keeps the paths and hashes of downloaded files as one text in the preferences, against which
 * CheckLocalFileChange compares the files.
 */
namespace EmberWilds;

public partial class AssetsHotFixManager
{
    public const string LocalDownFileMd5Mock = "_LocalDownFileMd5Mock_";

    private const string _updateFileList = UpdateArchive.ListFile;

    public static OrderedDictionary<string, string> GetFilePathAndMD5(string? text) => FileList.Read(text);

    public static void SaveLocalFileMD5(OrderedDictionary<string, string> files) =>
        Store.Set(LocalDownFileMd5Mock, FileList.Write(files));

    public static void ClearLocalFileList() => Store.Set(LocalDownFileMd5Mock, "");

    /// <summary>
    /// Must run after patches are verified, as in Install; until then ReadAllText passes over the
    /// downloaded list.
    /// </summary>
    public static void WriteLatestUpdateList() => UpdateFileList(FileUtils.ReadAllText(_updateFileList));

    public static void UpdateFileList(string? newList) =>
        SaveLocalFileMD5(
            FileList.Merge(UpdateArchive.FilesIn(newList), GetFilePathAndMD5(Store.Get(LocalDownFileMd5Mock)))
        );
}
