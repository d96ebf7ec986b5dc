using System.Text;

namespace EmberWilds;

public partial class XLuaManager
{
    public void LoadScript(string scriptName) => SafeDoString($"require('{scriptName}')", Chunk);

    public void LoadOutsideFile(string filePath) => SafeDoString(File.ReadAllText(filePath), Chunk);

    /// <summary>
    /// Returns a module's text, and the name that errors show for the module; null when there is no such module.
    /// </summary>
    private static (string, string)? Module(string name)
    {
        string chunk = name;
        return CustomLoader(ref chunk) is { } bytes ? (Encoding.UTF8.GetString(bytes), chunk) : null;
    }

    /// <summary>Returns the text of a module such as "ui.login". <paramref name="filepath"/> becomes the name that errors show.</summary>
    public static byte[]? CustomLoader(ref string filepath)
    {
        string path = filepath.Replace('.', '/');
        if (AssetManager.ScriptsComeInBundles)
        {
            filepath = "lua/" + path;
            return AssetBundleManager.GetLuaFileBytes(filepath.ToLowerInvariant());
        }
        filepath = path + ".lua";
        return XLuaFramework.Util.GetFileBytes(PathUtils.GetRawStreamingPath("Lua/" + filepath));
    }
}
