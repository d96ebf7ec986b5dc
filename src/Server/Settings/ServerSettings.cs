using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using EmberWilds.Server.Events;
using EmberWilds.Wire;

namespace EmberWilds.Server;

/// <summary>The usual settings of a server. A settings file names only those that differ.</summary>
public sealed record ServerSettings
{
    private const string FileName = "server.json";

    public Zone[] Zones { get; init; } = [new(Id: "1", "废土1区")];

    /// <summary>A new zone begins with this day of its calendar.</summary>
    public int FirstDay { get; init; } = 1;

    /// <summary>
    /// Saves are found by players' numbers. So two servers on which the same people play must begin with different
    /// numbers.
    /// </summary>
    public long FirstPlayer { get; init; } = 1_000_001;

    [JsonObjectCreationHandling(JsonObjectCreationHandling.Populate)]
    public Dictionary<string, string> Switches { get; init; } =
        new()
        {
            ["dlc_05"] = "True", // kits and the rescue
            ["dlc_1"] = "True", // cores and 2048
            ["dlc_2"] = "True", // the mech, its battle and the jewels
            ["dlc_3"] = "True", // wings and the space shooter
            ["dlc_4"] = "True", // only scripts ask for this
            ["dlc_5"] = "True", // only scripts ask for this
            ["open_code"] = "open", // gift codes
            ["open_diary"] = "open",
            ["open_charge"] = "open",
            ["open_id_center"] = "open", // the button of the account centre
            ["twice_buy"] = "open", // only scripts ask for this
            ["open_exit"] = "open", // only scripts ask for this
            ["open_hunting"] = "open",
            ["open_share"] = "false",
            ["close_share_channel"] = "",
            // The provider of adverts
            ["open_ad"] = "",
            ["open_ios_rate"] = "", // asks for a review in the store
            ["advert"] = "1", // the code with which adverts are loaded
        };

    /// <summary>Null = residents (survivors whom the server plays) live only in games that are played alone.</summary>
    public bool? Residents { get; init; }

    /// <summary>Shown to players who want to log in; empty while the server is open.</summary>
    public string Maintenance { get; init; } = "";

    public Patch? Patch { get; init; }

    /// <summary>Null when every version of the game is let in.</summary>
    public OldestProgram? Program { get; init; }

    /// <summary>Accounts by their login names, and players by their numbers.</summary>
    public string[] Barred { get; init; } = [];

    public string Region { get; init; } = "本地";

    /// <summary>Shown on the title screen; empty keeps the game's own text about the players' age.</summary>
    public string Tip { get; init; } = "";

    public News[] News
    {
        get => field ?? SettingsFile.Usual.News;
        init;
    }

    public Mail[] Mails
    {
        get => field ?? SettingsFile.Usual.Mails;
        init;
    }

    public GiftCode[] Codes
    {
        get => field ?? SettingsFile.Usual.Codes;
        init;
    }
    public EventCalendar Events
    {
        get => field ?? SettingsFile.Usual.Events;
        init;
    }

    public Tester[] Testers { get; init; } = [];

    /// <summary>A game that is played alone has residents, unless the settings file says otherwise.</summary>
    /// <remarks>His game checks a patch itself. This server ends with the game, and couldn't check it in time.</remarks>
    public ServerSettings ForOnePlayer() =>
        this with
        {
            Residents = Residents ?? true,
            Patch = Patch == null ? null : new(Patch.Version, Patch.Url),
        };

    /// <summary>Settings that perhaps don't do what the operator meant.</summary>
    [JsonIgnore]
    public IReadOnlyList<string> Doubts { get; internal init; } = [];

    internal IEnumerable<string> Faults()
    {
        if (Zones.Length == 0)
            yield return "zones: there is none";
        if (FirstPlayer < 1)
            yield return "firstPlayer: players count from 1";
        foreach (string fault in Events.Faults())
            yield return fault;
    }

    internal IEnumerable<string> FindDoubts()
    {
        foreach (var zone in Zones)
            if (zone.Doubt is { } doubt)
                yield return $"zones: \"{zone.Id}\" {doubt}";
        foreach (string id in Repeated(Zones.Select(zone => zone.Id)))
            yield return $"zones: \"{id}\" comes twice, and the first counts";
        foreach (string doubt in Events.Doubts())
            yield return doubt;
        if (FirstDay < 1)
            yield return "firstDay: days count from 1, so it is taken for 1";
        foreach (string name in Switches.Keys.Except(new ServerSettings().Switches.Keys))
            yield return $"switches: there is no \"{name}\", only {string.Join(", ", new ServerSettings().Switches.Keys)}";
        if (Patch != null && !Uri.TryCreate(Patch.Url, UriKind.Absolute, out _))
            yield return $"patch: \"{Patch.Url}\" is no address such as https://example.org/patch.zip";
        if (Patch is { Key: null })
            yield return "patch: it has no \"key\" (the file with the publisher's public key), so nobody checks whether games can use it";
        if (Patch is { Key: { } key } && !File.Exists(key))
            yield return $"patch: there is no file {key}, so it isn't offered";
        if (Program != null && !IsPage(Program.Url))
            yield return $"program: \"{Program.Url}\" is no page such as https://example.org";
        foreach (string id in Repeated(Mails.Select(mail => $"{mail.Id}")))
            yield return $"mails: id {id} comes twice, and players get one of them";
        foreach (var mail in Mails)
            if (mail.Doubt is { } doubt)
                yield return $"mails: {mail.Id} {doubt}, so players don't get it";
        foreach (string code in Repeated(Codes.Select(code => code.Code.ToUpperInvariant())))
            yield return $"codes: {code} comes twice, and the first counts";
        foreach (var code in Codes.Where(code => code.Code.Trim() != code.Code || code.Code.Length == 0))
            yield return $"codes: nobody can type \"{code.Code}\"";
        foreach (string url in News.Select(news => news.Url).Concat(Mails.Select(mail => mail.Url)))
            if (url.Length > 0 && !IsPage(url))
                yield return $"\"{url}\" is no page such as https://example.org";
    }

    private static bool IsPage(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var place)
        && (place.Scheme == Uri.UriSchemeHttps || place.Scheme == Uri.UriSchemeHttp);

    private static IEnumerable<string> Repeated(IEnumerable<string> all) =>
        all.GroupBy(one => one).Where(same => same.Count() > 1).Select(same => same.Key);

    /// <exception cref="JsonException">Names the file and what is wrong in it.</exception>
    public static ServerSettings Load(string path) => SettingsFile.Read(path);

    public static ServerSettings Find(string saveFolder, string? namedFile)
    {
        string usual = Path.Combine(saveFolder, FileName);
        return namedFile != null || File.Exists(usual) ? Load(namedFile ?? usual) : new();
    }
}

/// <summary>A zone that players can choose on the title screen.</summary>
/// <param name="Status">A <see cref="ZoneStatus"/>.</param>
public sealed record Zone(string Id, string Name, string Status = ZoneStatus.Free)
{
    private const int LongestName = 8;

    internal bool IsOpen => ZoneStatus.IsOpen(Status);

    internal string? Doubt =>
        !int.TryParse(Id, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
        || $"{number}" != Id
        || number < 1
            ? "is no number from 1 up"
        : string.IsNullOrWhiteSpace(Name)
        || Name.Length > LongestName
        || Name.Any(c => c == '|' || char.IsControl(c))
            ? $"needs a name of 1 to {LongestName} signs, without |"
        : Status is not (ZoneStatus.Free or ZoneStatus.Busy or ZoneStatus.Full)
            ? "has a status that isn't 1, 2 or 3"
        : null;
}

/// <summary>
/// An archive of changed files, with a signature that the game checks. The archive has to contain its own version, or the
/// game fetches it again at every start.
/// </summary>
/// <param name="Key">The file with the publisher's public key; null = the server doesn't check the archive.</param>
public sealed record Patch(double Version, string Url, string? Key = null)
{
    [JsonIgnore]
    public bool IsOffered { get; internal set; } = Key == null;
}

/// <summary>The oldest version that may play, whatever patches it has, and the address of the page with a new one.</summary>
public sealed record OldestProgram(double Version, string Url);

/// <param name="Height">The least height of the row in the news window.</param>
public sealed record News(string Title, string Content, int Height = 0, string UrlTitle = "", string Url = "");

public sealed record Reward(string Name, int Count);

/// <summary>
/// A mail to everybody. Its id must never change, since the server notes by the id who has taken the rewards.
/// </summary>
public sealed record Mail(
    long Id,
    string Title,
    string Content,
    Reward[] Rewards,
    string UrlTitle = "",
    string Url = ""
)
{
    internal string? Doubt =>
        Id is < 0 or > int.MaxValue ? $"is no id from 0 to {int.MaxValue}"
        : Title.Length > MailBounds.LongestTitle ? $"has a title of more than {MailBounds.LongestTitle} signs"
        : Content.Length > MailBounds.LongestText ? $"has more than {MailBounds.LongestText} signs"
        : Rewards.Length > MailBounds.MostRewards ? $"has more than {MailBounds.MostRewards} rewards"
        : null;
}

/// <summary>A code that players type in to get a gift. Each player can use one code of each kind.</summary>
public sealed record GiftCode(string Code, string Kind, Reward[] Rewards);

/// <summary>An account that took part in a test, by its login name.</summary>
public sealed record Tester(string Account, int Refund = 0);
