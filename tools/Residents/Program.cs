/*
 * Writes a JSON file with a profile for each resident at each of his levels, made by Portrait.Of.
 * The seed is the resident's place in the roster, so reordering the roster changes the profiles,
 * while one resident keeps his seed at all levels.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using EmberWilds.Server.Residents;
using Residents;

// dotnet run --project tools/Residents -- src/Server/Residents/profiles.json
if (args is not [var path])
{
    Console.Error.WriteLine("which file? The server's is src/Server/Residents/profiles.json");
    return 2;
}
var profiles = new Dictionary<string, Dictionary<string, string>>();
foreach (var (number, resident) in Roster.All.Index())
foreach (int level in resident.Levels)
    profiles[resident.ProfileAt(level)] = Portrait.Of(resident with { Level = level }, number);
var form = new JsonSerializerOptions
{
    WriteIndented = true,
    Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
};
File.WriteAllText(path, JsonSerializer.Serialize(profiles, form) + "\n");
return 0;
