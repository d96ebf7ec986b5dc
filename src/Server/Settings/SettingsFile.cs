/*
 * Reads a server's settings from a JSON file and sorts problems into two grades: errors stop the
 * reading with a JsonException that names the path, while doubts come back inside the settings.
 * Read first parses the text to a tree of nodes, since two steps need the tree: MissingIn looks
 * for signs and prices that the game can't handle, and FillIn adds the usual events. Only then
 * does the tree become objects, with a new RewardForm that also remembers the rewards it has read.
 * The usual values come from an embedded JSON text that goes through the same parser and the same
 * strict options.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using EmberWilds.Server.Events;
using EmberWilds.Wire;

namespace EmberWilds.Server;

internal static class SettingsFile
{
    private const string EventsMember = "events";
    private const int Longest = 1 << 22;

    /// <summary>
    /// A misspelled member, a null where the type allows none, and an absent constructor parameter
    /// without a default all raise a JsonException. The caller passes the converter in, so that it
    /// can ask for the converter's findings afterwards.
    /// </summary>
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

    /// <summary>
    /// Parsed at first use and then kept, so later callers get the same object and its arrays.
    /// </summary>
    public static Offerings Usual => field ??= UsualText().Deserialize<Offerings>(With(new RewardForm()))!;

    public static ServerSettings Read(string path)
    {
        try
        {
            using var file = SmallFile.Read(path, Longest);
            var told = Parse(file);
            // The spread runs the lazy search now. Were it run after FillIn, it would also report
            // texts and prices that the file doesn't contain.
            string[] missing = [.. MissingIn(told)];
            var rewards = new RewardForm();
            // A file without "events" gets nothing filled in here.
            if (told[EventsMember] is JsonObject events)
                FillIn(events, UsualText()[EventsMember]!.AsObject());
            var settings = told.Deserialize<ServerSettings>(With(rewards))!;
            string[] faults = [.. settings.Faults()];
            if (faults.Length > 0)
                throw new JsonException(string.Join("; ", faults));
            // with a patch, unknown items are no fault, since the patch can bring new ones
            return settings with
            {
                Doubts =
                [
                    .. missing,
                    .. settings.Patch == null ? rewards.Unknown : [],
                    .. settings.FindDoubts(),
                ],
            };
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            // Other exceptions leave this method unchanged, without the path in front.
            throw new JsonException($"{path}: {error.Message}", error);
        }
    }

    /// <summary>A list in the file replaces the usual list.</summary>
    private static void FillIn(JsonObject told, JsonObject usual)
    {
        foreach (var (name, value) in usual)
        {
            // A member that the file sets to null counts as told and stays null. With
            // {"a":{"x":1}} told and {"a":{"x":5,"y":2},"b":3} usual, the result is
            // {"a":{"x":1,"y":2},"b":3}. The clone is needed because a node can have only one
            // parent.
            if (!told.ContainsKey(name))
                told[name] = value?.DeepClone();
            else if (told[name] is JsonObject inner && value is JsonObject usualInner)
                FillIn(inner, usualInner);
        }
    }

    /// <summary>
    /// Walks the values, not the member names. A text yields one doubt at most, for its first
    /// missing sign, and a price with a fraction is passed over because it doesn't convert to int.
    /// </summary>
    private static IEnumerable<string> MissingIn(JsonNode? told) =>
        told switch
        {
            JsonObject members => members.SelectMany(member => MissingIn(member.Value)),
            JsonArray entries => entries.SelectMany(MissingIn),
            JsonValue value when value.TryGetValue(out string? text) && Signs.MissingFor(text) is { } sign =>
            [
                $"{Place(value)}: the game can't draw {sign} (U+{sign.Value:X4})",
            ],
            JsonValue value
                when value.TryGetValue(out int yuan) && IsPrice(value) && !GameKeys.IsPrice(yuan) =>
            [
                $"{Place(value)}: players can't pay {yuan} yuan",
            ],
            _ => [],
        };

    /// <summary>
    /// Cuts the "$." of the root, so "$.a.b[0]" becomes "a.b[0]".
    /// </summary>
    private static string Place(JsonValue value) => value.GetPath()[2..];

    /// <summary>
    /// The parent is checked first because GetPropertyName throws for an entry of a list.
    /// </summary>
    private static bool IsPrice(JsonValue value) =>
        value.Parent is JsonObject
        && value.GetPropertyName().Equals(nameof(Pack.Yuan), StringComparison.OrdinalIgnoreCase);

    private static JsonObject UsualText()
    {
        // The build has to embed the resource under exactly this name.
        using var text = typeof(SettingsFile).Assembly.GetManifestResourceStream("usual.json")!;
        return Parse(text);
    }

    /// <summary>
    /// A member given twice is an error, not a silent win for the last one. A list, a lone value or
    /// null at the top ends in the exception below.
    /// </summary>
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

    /// <summary>
    /// A reward is either a text such as "other3*500", as in the game's tables, or an object with a name and a count.
    /// </summary>
    private sealed class RewardForm : JsonConverter<Reward>
    {
        private readonly List<Reward> _read = [];

        /// <summary>
        /// The query runs when it is enumerated, so it has to be read after the deserialization has
        /// filled the list.
        /// </summary>
        public IEnumerable<string> Unknown =>
            from reward in _read
            where !GameKeys.IsItem(reward.Name)
            select $"\"{reward.Name}*{reward.Count}\": there is no item {reward.Name}; content/data/tables/Item.csv has them";

        public override Reward Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var told = JsonNode.Parse(ref reader, new() { PropertyNameCaseInsensitive = true });
            // Both forms become one text, so one check serves them: {"name":"other3","count":500}
            // turns into "other3*500". An object without a name gives "*500", which the check
            // refuses. Further members of the object are ignored, as the strict options don't
            // reach in here.
            string text = told is JsonObject whole ? $"{whole["name"]}*{whole["count"]}" : $"{told}";
            if (
                text.Split('*') is not [{ Length: > 0 } name, var number]
                || !int.TryParse(number, out int count)
                || count <= 0
            )
                throw new JsonException(
                    $"\"{text}\" is no reward; write an item and a count, such as \"other3*500\""
                );
            _read.Add(new Reward(name, count));
            return _read[^1];
        }

        /// <summary>
        /// A reward that was read as an object is written as the short text, which Read accepts
        /// too.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, Reward reward, JsonSerializerOptions options) =>
            writer.WriteStringValue($"{reward.Name}*{reward.Count}");
    }
}
