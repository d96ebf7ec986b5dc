namespace EmberWilds;

public static class Folders
{
    /// <summary>The folder of the game's content: beside the published program, otherwise in the work tree that the program was built in.</summary>
    public static string Content
    {
        get
        {
            string beside = Path.Combine(AppContext.BaseDirectory, "content");
            if (Directory.Exists(beside))
                return beside;
            for (string? dir = AppContext.BaseDirectory; dir != null; dir = Path.GetDirectoryName(dir))
                if (File.Exists(Path.Combine(dir, "EmberWilds.slnx")))
                    return Path.Combine(dir, "artifacts", "content");
            return beside;
        }
    }

    public static string Save =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            ),
            "EmberWilds"
        );
}
