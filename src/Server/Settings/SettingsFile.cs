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

    private static readonly JsonSerializerOptions Form = With(new RewardForm()),
        FormWithAnyItem = With(new RewardForm { TakesAnyItem = true });

    private static JsonSerializerOptions With(RewardForm rewards) =>
        new()
        {
            PropertyNameCaseInsensitive = true,
            UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
            RespectNullableAnnotations = true,
            RespectRequiredConstructorParameters = true,
            Converters = { rewards },
        };

    /// <summary>What a server offers unless its file says otherwise.</summary>
    public sealed record Offerings(News[] News, Mail[] Mails, GiftCode[] Codes, EventCalendar Events);

    public static Offerings Usual => field ??= UsualText().Deserialize<Offerings>(FormWithAnyItem)!;

    public static ServerSettings Read(string path)
    {
        try
        {
            using var file = SmallFile.Read(path, Longest);
            var told = Parse(file);
            CheckSigns(told);
            if (told[EventsMember] is JsonObject events)
                FillIn(events, UsualText()[EventsMember]!.AsObject());
            var settings = told.Deserialize<ServerSettings>(told.ContainsKey("patch") ? FormWithAnyItem : Form)!;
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

    /// <summary>All texts, for players read nearly every one.</summary>
    private static void CheckSigns(JsonNode? told)
    {
        if (told is JsonObject members)
            foreach (var (_, member) in members)
                CheckSigns(member);
        else if (told is JsonArray entries)
            foreach (var entry in entries)
                CheckSigns(entry);
        else if (told is JsonValue value && value.TryGetValue(out string? text) && Signs.MissingFor(text) is { } sign)
            throw new JsonException($"{value.GetPath()[2..]}: the game can't draw {sign} (U+{sign.Value:X4})");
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
        /// <summary>A patch can bring new ones.</summary>
        public bool TakesAnyItem { get; init; }

        public override Reward Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var told = JsonNode.Parse(ref reader, new() { PropertyNameCaseInsensitive = true });
            string text = told is JsonObject whole ? $"{whole["name"]}*{whole["count"]}" : $"{told}";
            if (
                text.Split('*') is not [{ Length: > 0 } name, var number]
                || !int.TryParse(number, out int count)
                || count <= 0
            )
                throw new JsonException($"\"{text}\" is no reward; write an item and a count, such as \"other3*500\"");
            return TakesAnyItem || GameKeys.IsItem(name)
                ? new Reward(name, count)
                : throw new JsonException(
                    $"\"{text}\": there is no item {name}; content/data/tables/Item.csv has them"
                );
        }

        public override void Write(Utf8JsonWriter writer, Reward reward, JsonSerializerOptions options) =>
            writer.WriteStringValue($"{reward.Name}*{reward.Count}");
    }
}
