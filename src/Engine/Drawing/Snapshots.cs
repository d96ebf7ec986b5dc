namespace Engine;

/// <summary>Saves parts of the screen as pictures, for players who want to show them.</summary>
public sealed class Snapshots(Delays delays)
{
    private readonly List<(Box Pixels, string Path, Action<bool> Done)> _wanted = [];

    /// <summary>Saves what the next frame shows in a box of pixels (y down, as <see cref="Interface.PixelsOf"/> gives it) as a PNG file.</summary>
    /// <param name="done">Called one frame later, with true if the file was saved.</param>
    public void Take(Box pixels, string path, Action<bool> done) => _wanted.Add((pixels, path, done));

    /// <summary>Without a screen no pictures are saved.</summary>
    internal void Frame(bool hasScreen)
    {
        if (!hasScreen)
            SaveTaken(static (_, path) => throw new IOException($"there is no screen to save as {path}"));
    }

    internal void SaveTaken(Action<Box, string> save)
    {
        foreach (var (pixels, path, done) in _wanted)
        {
            bool saved = false;
            try
            {
                save(pixels, path);
                saved = true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Warn($"no snapshot: {error.Message}");
            }
            delays.Plan(seconds: 0, () => done(saved), realTime: true);
        }
        _wanted.Clear();
    }
}
