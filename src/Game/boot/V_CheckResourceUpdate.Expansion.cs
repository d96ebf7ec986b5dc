/*
 * Fetches one large file to a given path and shows how far it has come. DownObbFile prepares the
 * folder and starts the routine IDownObbFile, which polls the download once a frame, writes the
 * bytes through Save and ends with the restart text. Errors of the folder or of writing reach the
 * error panel as well as the log.
 */
namespace EmberWilds;

// Large files that some stores deliver apart from the game; scripts ask for them
public partial class V_CheckResourceUpdate
{
    private const float Megabyte = 1024 * 1024;

    /// <summary>The length in bytes of the file that is being fetched; 1 until it is known.</summary>
    public long wwwLength = 1;

    /// <summary>The address of the folder that has the large files.</summary>
    public string httpHeader = Deployment.ExpansionFiles;
    public string downProgressStr = "";

    /// <summary>
    /// savePath must include a folder, because CreateDirectory throws an uncaught exception for an
    /// empty one. Its last part is also the name asked for on the server.
    /// </summary>
    public void DownObbFile(string savePath)
    {
        ShowObbDownBg();
        lblLoadInfo.Style = lblLoadInfo.Style with { OutlineWidth = 0 };
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(savePath)!);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{savePath}: {error.Message}");
            ShowErrorInfo(PermissionRemind, action: null);
            return;
        }
        World.Routines.Run(this, IDownObbFile(Path.GetFileName(savePath), savePath));
    }

    private IEnumerator<float> IDownObbFile(string obbName, string savePath)
    {
        ShowLoadInfo(CheckResourceLang);
        yield return 1;
        // The name is appended directly, so httpHeader must end with its separator.
        using var download = new Download(httpHeader + obbName);
        while (!download.IsDone)
        {
            GetFileLength(download);
            // Half of a 50 MB file, 0.5 * 52428800 / 1048576, gives 25.0MB/50.0MB.
            downProgressStr = $"{download.Progress * wwwLength / Megabyte:f1}MB/{wwwLength / Megabyte:f1}MB";
            ShowLoadSubInfo(DownResourceLang, leftOut: "%", downProgressStr);
            yield return Routines.NextFrame;
        }
        if (download.Error.Length > 0)
            Log.Error($"{obbName}: {download.Error}");
        else
            Save(savePath, download.Bytes);
        ShowLoadInfo(RestartAppLang);
    }

    /// <summary>
    /// A length of zero or less becomes 1, which the text shows as 0.0MB.
    /// </summary>
    private void GetFileLength(Download download) => wwwLength = Math.Max(1, download.Length);

    private void Save(string path, byte[] bytes)
    {
        try
        {
            File.WriteAllBytes(path, bytes);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path}: {error.Message}");
            ShowErrorInfo(NoRoom, action: null);
        }
    }
}
