/*
 * Deletes the folder of downloaded files, along with the record of their hashes. Wipe has
 * GetDirectory collect paths in m_fileList and then deletes the folder as a whole; if that throws,
 * WipeOneByOne tries the collected files singly.
 */
namespace EmberWilds;

public partial class AssetsHotFixManager
{
    private const int Listed = 0,
        Unreadable = -1;

    public readonly List<string> m_fileList = [];

    public void Wipe()
    {
        // Comes before the deletion, so that files which survive it are not read: FileUtils passes
        // over downloaded files while this is false.
        SignedPatches.AreVerified = false;
        ClearLocalFileList();
        m_fileList.Clear();
        string folder = PathUtils.PersistentDataPath;
        try
        {
            // The first branch also covers a plain file at this path. A folder that GetDirectory
            // can't list is left as it is.
            if (!Directory.Exists(folder) || new DirectoryInfo(folder).LinkTarget != null)
                File.Delete(folder); // deletes a link, but never what it leads to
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

    /// <summary>
    /// Adds to m_fileList without clearing it, which Wipe does beforehand. Links are listed but not
    /// followed, and only folders whose path starts with that of AssetBundles are entered.
    /// </summary>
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
}
