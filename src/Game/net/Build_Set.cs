using System.Globalization;

namespace EmberWilds;

public static class Build_Set
{
    /// <summary>The name of the store or channel.</summary>
    public static string channel = "brenmar";

    /// <summary>The address of the game's server, with "/" at its end. Empty: the game plays without a server.</summary>
    public static string http_server = "";

    public static ref string ServerInPlay => ref http_server;

    public static string sdk_about_server = "";

    /// <summary>The address of the game's page in a store; empty while no store sells it.</summary>
    public static string store_page = "";
    public static float client_version_float = 2.1f;

    public static bool is_open_charge = true;

    /// <summary>True in builds for testers.</summary>
    public static bool is_qa_test_version;

    /// <summary>Whether the log also tells of requests, their answers, adverts and the strength of monsters.</summary>
    public static bool is_open_log;

    public static bool is_early_test_version;

    public static bool is_open_high_btn;

    public static readonly Dictionary<string, string> keyValues = [];

    private static readonly string[] Keys =
    [
        "APP_CHANNEL",
        "PLAY_SERVER_ADDRESS",
        "CHANGE_BACK_ADDRESS",
        "CLIENT_VERSION",
        "IS_OPEN_CHARGE",
        "IS_QATEST_VERSION",
        "IS_OPEN_LOG",
        "IS_EARLY_TEST_VERSION",
        "IS_OPEN_HIGHBTN",
    ];

    /// <summary>
    /// Reads the settings from a text with a line "KEY=value" for each. Lines with "/**" are comments. If any setting
    /// is missing, nothing changes.
    /// </summary>
    public static void Init(string fileContent)
    {
        keyValues.Clear();
        foreach (string line in fileContent.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Contains("/**", StringComparison.Ordinal))
                continue;
            if (line.Trim().Split('=', StringSplitOptions.RemoveEmptyEntries) is [var key, var value])
                keyValues.TryAdd(key, value);
        }
        if (keyValues.Count == Keys.Length && Keys.All(keyValues.ContainsKey))
            Apply();
    }

    private static void Apply()
    {
        channel = keyValues["APP_CHANNEL"];
        ServerInPlay = keyValues["PLAY_SERVER_ADDRESS"];
        sdk_about_server = keyValues["CHANGE_BACK_ADDRESS"];
        SetLatestVersion(keyValues["CLIENT_VERSION"]);
        Switch("IS_OPEN_CHARGE", ref is_open_charge);
        Switch("IS_QATEST_VERSION", ref is_qa_test_version);
        Switch("IS_OPEN_LOG", ref is_open_log);
        Switch("IS_EARLY_TEST_VERSION", ref is_early_test_version);
        Switch("IS_OPEN_HIGHBTN", ref is_open_high_btn);
    }

    private static void Switch(string key, ref bool setting)
    {
        if (bool.TryParse(keyValues[key], out bool isOn))
            setting = isOn;
        else
            Log.Warn($"{key}={keyValues[key]} is neither true nor false");
    }

    public static void SetLatestVersion(string version)
    {
        if (float.TryParse(version, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
            client_version_float = number;
    }
}
