/*
 * Reads a whole file for XLuaManager.CustomLoader, with null for one that is missing or
 * unreadable.
 */
namespace EmberWilds.XLuaFramework;

public static class Util
{
    public static byte[]? GetFileBytes(string inFile)
    {
        if (!File.Exists(inFile))
            return null;
        try
        {
            // Stands inside the try because changing attributes can fail just as reading can.
            File.SetAttributes(inFile, FileAttributes.Normal);
            return File.ReadAllBytes(inFile);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"SafeReadAllBytes failed! path = {inFile} with err = {error.Message}");
            return null;
        }
    }
}
