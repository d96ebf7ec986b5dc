/*
 * Asks the server for a patch and fetches it. OnCheckResource sends the versions and keeps a
 * usable answer in backData. UpdateResource relies on that answer, so it comes second; it rules
 * out patches that can't be used and starts _OnUpdateResource, which downloads the archive and its
 * signature over several frames and gives both to Install. Results go to the onAnswer callbacks,
 * while Trouble holds the message that fits a failure.
 */
using System.Globalization;
using System.Net;
using EmberWilds.Wire;

namespace EmberWilds;

public partial class AssetsHotFixManager
{
    /// <summary>The outcomes of <see cref="UpdateResource"/>: there is no patch, a patch was installed, or its installation failed.</summary>
    internal const int NothingNew = 0,
        Installed = 1,
        Failed = 2;

    /// <summary>
    /// Set to the general network message in advance and replaced when a closer cause is known, so
    /// it means something only after a failure.
    /// </summary>
    public string Trouble { get; private set; } = V_CheckResourceUpdate.NetworErrorkLang;

    /// <summary>The version of the installed program, without any patches.</summary>
    public static string ProgramVersion => FileUtils.ReadAllTextFromStreamingPath(VersionFile)?.Trim() ?? "";

    /// <summary>
    /// Also passes the version on to Constant, the display and Build_Set. A downloaded version file
    /// counts only while patches are verified, so the check of the folder must come first. Without
    /// a file the version is empty.
    /// </summary>
    public string ReadVersion()
    {
        string version = FileUtils.ReadAllText(VersionFile) ?? "";
        Constant._version = version;
        V_CheckResourceUpdate.Instance?.ShowVersionInfo(version);
        Build_Set.SetLatestVersion(version);
        return version;
    }

    /// <summary>
    /// Asks the server for a patch. <paramref name="onAnswer"/> is told whether the server has answered.
    /// </summary>
    private void OnCheckResource(Action<bool> onAnswer)
    {
        // Forgets the previous answer, so that UpdateResource can't act on it when this request
        // fails.
        backData = null;
        Trouble = V_CheckResourceUpdate.NetworErrorkLang;
        string version = ReadVersion();
        DebugLog($"version .... {version}");
        const string Apple = "1",
            Others = "2";
        // The version includes verified patches, while the program is the installed game alone.
        var fields = new Dictionary<string, string>
        {
            ["version"] = version,
            ["platform"] = Constant._platform == "iOS" ? Apple : Others,
            ["server"] = "1", // no server is chosen yet, so this is always 1
            ["program"] = ProgramVersion,
        };
        ServerService
            .request("game.getVersion", fields)
            .Then(
                data =>
                {
                    // An answer without both fields, or whose update isn't a whole number, leaves
                    // backData null, and the caller hears false as if there had been no answer.
                    if (
                        data.Has("update")
                        && data.Has("url")
                        && int.TryParse(data.Text("update"), CultureInfo.InvariantCulture, out int update)
                    )
                        backData = new() { update = update, url = data.Text("url") };
                    else
                        Log.Error($"game.getVersion answers {data}");
                    onAnswer(backData != null);
                },
                error =>
                {
                    Log.Warn($"game.getVersion: {error.Message}");
                    // Only status 400 gets this message, which ends with the path of the save
                    // folder; other errors keep the network message.
                    if (error is HttpRequestException { StatusCode: HttpStatusCode.BadRequest })
                        Trouble = V_CheckResourceUpdate.ServerHasOtherKeys + World.Setup.SaveFolder;
                    onAnswer(false);
                }
            )
            .Unreached(() =>
            {
                // A server that was refused for lack of trust gets its own message; otherwise the
                // network message stays.
                if (Request.IsServerDistrusted)
                    Trouble = Request.IsServerOutOfDate
                        ? V_CheckResourceUpdate.OutOfDate(DateTime.Now)
                        : V_CheckResourceUpdate.Distrusted;
                onAnswer(false);
            });
    }

    /// <param name="onAnswer">Is called with <see cref="NothingNew"/>, <see cref="Installed"/> or <see cref="Failed"/>.</param>
    public void UpdateResource(Action<int> onAnswer)
    {
        if (!AssetManager.UpdatesFromNet || backData == null)
        {
            onAnswer(NothingNew);
            return;
        }
        DebugLog($"update .... {backData.update}");
        // 0 is the ordinary answer for no patch and isn't logged, unlike the other values that are
        // turned down below.
        if (backData.update == 0)
        {
            onAnswer(NothingNew);
            return;
        }
        string? key = PublishersKey;
        // The first obstacle ends the search. ClearFolder must stay last because it may delete
        // files, which a missing key, an unknown number or a bad address shouldn't cause.
        string? obstacle =
            key == null ? "this game has no key to check patches with"
            : backData.update != 1 ? "nobody knows what it means"
            : !WebPage.IsSafe(backData.url) ? $"{backData.url} is no address of a web server"
            : !ClearFolder() ? $"{PathUtils.PersistentDataPath} can't be deleted"
            : null;
        if (obstacle == null)
        {
            World.Routines.Run(this, _OnUpdateResource(backData.url, key!, onAnswer));
            return;
        }
        Log.Warn($"update {backData.update} is left out: {obstacle}");
        // A patch that is turned down counts as NothingNew, not as Failed.
        onAnswer(NothingNew);
    }

    /// <summary>Deletes an earlier patch that nobody has verified. Returns whether a new one can be put into the folder.</summary>
    private bool ClearFolder()
    {
        // Verified patches stay. Wipe leaves AreVerified false, so after it the result depends on
        // whether the folder is really gone.
        if (!SignedPatches.AreVerified)
            Wipe();
        return SignedPatches.AreVerified || !IsSomethingThere(PathUtils.PersistentDataPath);
    }

    private IEnumerator<float> _OnUpdateResource(string url, string key, Action<int> onAnswer)
    {
        using var archive = new Download(url, PatchSeal.LargestArchive);
        using var signature = new Download(PatchSeal.AddressOf(url), PatchSeal.LongestSignature);
        // Waits for both downloads, since Install reads the errors and bytes of both.
        while (!archive.IsDone || !signature.IsDone)
        {
            // Shows the archive's progress alone, cut to whole percent: 0.257 becomes 25.
            V_CheckResourceUpdate.Instance?.ShowLoadInfo(
                V_CheckResourceUpdate.DownResourceLang,
                (int)(archive.Progress * 100)
            );
            yield return Routines.NextFrame;
        }
        // Install has to finish before this routine ends, because both downloads are disposed
        // then.
        onAnswer(Install(archive, signature, key));
    }
}
