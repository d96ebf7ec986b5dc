namespace EmberWilds.Wire;

/// <summary>Files that only their user may read.</summary>
public static class PrivateFile
{
    /// <summary>Leaves a file that exists as it is. A new one appears whole, so that two programs that start together agree on the first one.</summary>
    public static void MakeOnce(string path, Func<IEnumerable<string>> lines)
    {
        if (File.Exists(path)) return;
        string folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        string draft = Path.Combine(folder, Path.GetRandomFileName());
        var mine = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) mine.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var file = new StreamWriter(draft, mine))
            foreach (string line in lines()) file.WriteLine(line);
        try { File.Move(draft, path, overwrite: false); }
        catch (IOException) when (File.Exists(path)) { File.Delete(draft); }
    }
}
