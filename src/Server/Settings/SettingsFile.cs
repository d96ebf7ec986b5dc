using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using EmberWilds.Server.Events;
using EmberWilds.Wire;

namespace EmberWilds.Server;

/// <summary>Reads settings: an operator's file, and "usual.json", which comes with the server.</summary>
internal static class SettingsFile
{
    private const string EventsMember = "events";
    private const int Longest = 1 << 22;

    private static readonly JsonSerializerOptions Form = new()
    {
        PropertyNameCaseInsensitive = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        Converters = { new RewardForm() },
    };

    /// <summary>What a server offers unless its file says otherwise.</summary>
    public sealed record Offerings(News[] News, Mail[] Mails, GiftCode[] Codes, EventCalendar Events);

    public static Offerings Usual => field ??= UsualText().Deserialize<Offerings>(Form)!;

    public static ServerSettings Read(string path)
    {
        try
        {
            using var file = SmallFile.Read(path, Longest);
            var told = Parse(file);
            if (told[EventsMember] is JsonObject events)
                FillIn(events, UsualText()[EventsMember]!.AsObject());
            var settings = told.Deserialize<ServerSettings>(Form)!;
            string[] faults = [.. settings.Faults()];
            return faults.Length == 0 ? settings : throw new JsonException(string.Join("; ", faults));
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            throw new JsonException($"{path}: {error.Message}", error);
        }
    }

    /// <summary>Adds what the file leaves out, so that it can move an event without repeating all that it offers. Lists are taken whole.</summary>
    private static void FillIn(JsonObject told, JsonObject usual)
    {
        foreach (var (name, value) in usual)
        {
            if (!told.ContainsKey(name))
                told[name] = value?.DeepClone();
            else if (told[name] is JsonObject inner && value is JsonObject usualInner)
                FillIn(inner, usualInner);
        }
    }

    private static JsonObject UsualText()
    {
        using var text = typeof(SettingsFile).Assembly.GetManifestResourceStream("usual.json")!;
        return Parse(text);
    }

    private static JsonObject Parse(Stream text) =>
        JsonNode.Parse(
            text,
            new() { PropertyNameCaseInsensitive = true },
            new()
            {
                CommentHandling = JsonCommentHandling.Skip,
                AllowTrailingCommas = true,
                AllowDuplicateProperties = false,
            }
        ) as JsonObject
        ?? throw new JsonException("expected settings between { and }");

    /// <summary>"other3*500" as in the game's tables, or an object with a name and a count.</summary>
    private sealed class RewardForm : JsonConverter<Reward>
    {
        public override Reward Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var told = JsonNode.Parse(ref reader, new() { PropertyNameCaseInsensitive = true });
            string text = told is JsonObject whole ? $"{whole["name"]}*{whole["count"]}" : $"{told}";
            return
                text.Split('*') is [{ Length: > 0 } name, var number]
                && int.TryParse(number, out int count)
                && count > 0
                ? new Reward(name, count)
                : throw new JsonException(
                    $"\"{text}\" is no reward; write an item and a count, such as \"other3*500\""
                );
        }

        public override void Write(Utf8JsonWriter writer, Reward reward, JsonSerializerOptions options) =>
            writer.WriteStringValue($"{reward.Name}*{reward.Count}");
    }
}
