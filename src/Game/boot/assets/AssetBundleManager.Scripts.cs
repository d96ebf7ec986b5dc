/*
 * Reads the listed scripts into memory in one go, so that GetLuaFileBytes can later answer by
 * bundle name without opening a bundle; it gives null for a script that was not found.
 */
namespace EmberWilds;

public partial class AssetBundleManager
{
    private const string ScriptFolder = "lua/";

    private static readonly Dictionary<string, byte[]> m_LoadedLuaBytes = [];

    public static void InitializeLua(Action? whenDone = null)
    {
        if (Build_Set.is_open_log)
            Log.Note($"luaFormBundle ... {AssetManager.luaFormBundle}");
        if (AssetManager.ScriptsComeInBundles)
        {
            // The manifest must come first, since the names in the loop are taken from it.
            AssetBundleManifestObject = AssetBundleUtils.LoadAssetBundleManifest();
            m_LoadedLuaBytes.Clear();
            foreach (string name in m_AssetBundleManifest?.AllNames ?? [])
                if (name.StartsWith(ScriptFolder, StringComparison.Ordinal))
                    ReadScript(name);
        }
        whenDone?.Invoke();
    }

    /// <summary>Reads a script from its bundle.</summary>
    private static void ReadScript(string name)
    {
        using var bundle = AssetBundleUtils.LoadAssetBundle(name);
        // The bundle lua/ui/main is searched for the asset ui.main.lua, but the bytes are kept
        // under the bundle's name.
        if (bundle?.Find(name[ScriptFolder.Length..].Replace('/', '.') + ".lua") is { } text)
            m_LoadedLuaBytes[name] = text.Bytes;
    }

    public static byte[]? GetLuaFileBytes(string bundleName) => m_LoadedLuaBytes.GetValueOrDefault(bundleName);
}
