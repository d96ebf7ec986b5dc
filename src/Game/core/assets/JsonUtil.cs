using System.Text.Json;

namespace EmberWilds;

public static class JsonUtil
{
    private const string Folder = "Game/Scripts/RootData/Json";
    private static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    /// <summary>Reads a list of records from a file; null when there is no such file.</summary>
    public static List<T>? getJsonListFromFile<T>(string file)
    {
        string path = World.Current.Content.PathOf(Folder, file);
        return File.Exists(path)
            ? JsonSerializer.Deserialize<List<T>>(File.ReadAllText(path), Fields) ?? []
            : null;
    }
}
