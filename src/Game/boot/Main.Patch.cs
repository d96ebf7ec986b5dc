namespace EmberWilds.XLuaFramework;

public partial class Main
{
    private int _failedUpdates;

    /// <summary>Fetches a new patch. When this fails a second time, the player comes in without it.</summary>
    private void FetchUpdate() =>
        AssetsHotFixManager.Instance!.UpdateResource(status =>
        {
            if (status == AssetsHotFixManager.NothingNew)
                GoOn(State.InitAssetBundle, percent: 10);
            else if (status == AssetsHotFixManager.Installed)
                JumpToState(State.CheckExtractResource);
            else if (_failedUpdates++ == 0)
                Ask(AssetsHotFixManager.Instance.Trouble, State.UpdateResourceFromNet);
            else
            {
                Log.Error("the patch can't be fetched, and the game goes on without it");
                GoOn(State.InitAssetBundle, percent: 10);
            }
        });

    /// <summary>Opens the patch's files, or the installed ones when the patch is damaged.</summary>
    private void OpenFiles()
    {
        try
        {
            if (SignedPatches.AreVerified)
                UsePatch(PathUtils.PersistentDataPath);
            AssetBundleManager.InitializeLua();
        }
        catch (Exception error) when (SignedPatches.AreVerified) // whatever the error is, the installed files still make a game
        {
            Log.Error($"the patch's files can't be used: {error.Message}");
            SetPatchAside();
            AssetBundleManager.InitializeLua();
        }
        GoOn(State.StartLogin, percent: 16);
    }

    /// <summary>From now on the game reads only the installed files.</summary>
    private void SetPatchAside()
    {
        SignedPatches.AreVerified = false;
        UsePatch(folder: null);
        AssetsHotFixManager.Instance!.ReadVersion();
    }

    /// <summary>Reads the files in <paramref name="folder"/> in place of the installed ones.</summary>
    private void UsePatch(string? folder)
    {
        _masterData.Wait();
        bool changesTables = HasTables(World.Content.PatchFolder) || HasTables(folder);
        World.UsePatch(folder);
        TextTable.ReadAnew();
        if (changesTables)
            GdeRootUtil.init();

        static bool HasTables(string? patch) =>
            patch != null && Directory.Exists(Path.Combine(patch, MasterData.FolderName));
    }
}
