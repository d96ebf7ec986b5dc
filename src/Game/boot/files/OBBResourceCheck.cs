/*
 * Builds the paths of the game's large files on Android from the name and major version of the
 * entry assembly. The path methods call populateOBBData themselves, so no order of calls is
 * needed, and a null folder gives a null path.
 */
namespace EmberWilds;

/// <summary>Finds the folder in which a phone's store puts large files of the game.</summary>
public static class OBBResourceCheck
{
    public static string obb_package = "";
    /// <summary>
    /// 0 means that populateOBBData hasn't run yet.
    /// </summary>
    public static int obb_version;

    public static bool RunningOnAndroid() => OperatingSystem.IsAndroid();

    public static void populateOBBData()
    {
        if (obb_version != 0)
            return;
        // At least 1 is stored, even for major version 0, or the test above would take the data
        // for missing.
        var program = System.Reflection.Assembly.GetEntryAssembly()?.GetName();
        (obb_package, obb_version) = (program?.Name ?? "", Math.Max(1, program?.Version?.Major ?? 1));
    }

    /// <summary>Returns the folder of the large files; null unless this is a phone with external storage.</summary>
    public static string? GetExpansionFilePath()
    {
        populateOBBData();
        return
            RunningOnAndroid()
            && Environment.GetEnvironmentVariable("EXTERNAL_STORAGE") is { } storage
            && Directory.Exists(storage)
            ? $"{storage}/Android/obb/{obb_package}"
            : null;
    }

    public static string? GetMainOBBPath(string? expansionFilePath) =>
        IfThere(GetSaveMainPath(expansionFilePath));

    public static string? GetPatchOBBPath(string? expansionFilePath) =>
        IfThere(PathOf("patch", expansionFilePath));

    /// <summary>
    /// Gives the path whether or not the file exists, unlike GetMainOBBPath.
    /// </summary>
    public static string? GetSaveMainPath(string? expansionFilePath) => PathOf("main", expansionFilePath);

    private static string? PathOf(string kind, string? folder)
    {
        populateOBBData();
        // Folder "/x", kind "main", version 3 and package "Game" give "/x/main.3.Game.obb".
        return folder == null ? null : $"{folder}/{kind}.{obb_version}.{obb_package}.obb";
    }

    /// <summary>
    /// File.Exists is false for null, so a null path needs no test of its own.
    /// </summary>
    private static string? IfThere(string? path) => File.Exists(path) ? path : null;
}
