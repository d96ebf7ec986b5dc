namespace EmberWilds;

/// <summary>The platform and the versions, for scripts and for the update.</summary>
[NoScripts]
public static class Constant
{
    public static string _resPath = "",
        _luaPath = "",
        _abPath = "";

    /// <summary>The platform for which the game asks for patches. <see cref="Init"/> sets "Android", on a desktop too.</summary>
    public static string _platform = "";

    /// <summary>The version of the files that the game runs with.</summary>
    public static string _version = "1.001";

    /// <summary>The version of the installed game, without patches.</summary>
    public static string _packageVersion = "1.001";

    public static void Init()
    {
        _platform = "Android";
        AssetManager.luaFormBundle = true;
        AssetManager.luaUpdateModel = true;
    }
}
