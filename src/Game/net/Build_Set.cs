namespace EmberWilds;

/// <summary>The settings that differ between builds of the game.</summary>
public static class Build_Set
{
    public static string channel = "brenmar";
    public static string http_server = "http://127.0.0.1:8080/";
    public static string sdk_about_server = "http://127.0.0.1:8080/";
    public static float client_version_float = 2.1f;
    public static bool is_open_charge = true;
    public static bool is_qa_test_version;
    public static bool is_open_log;
    public static bool is_early_test_version;
    public static bool is_open_high_btn;

    public static void Init(string fileContent) => NotBuilt.Yet();
    public static void SetLatestVersion(string version) => NotBuilt.Yet();
}
