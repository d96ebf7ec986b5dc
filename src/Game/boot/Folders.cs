namespace EmberWilds;

/// <summary>Where the game finds its content and keeps what belongs to the player.</summary>
public static class Folders
{
    /// <summary>Beside the program when it was published, else in the work tree that it was built in.</summary>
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
                Environment.SpecialFolderOption.DoNotVerify // whoever writes there makes it
            ),
            "EmberWilds"
        );
}
