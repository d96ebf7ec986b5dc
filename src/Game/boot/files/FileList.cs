using System.Text;

namespace EmberWilds;

/// <summary>Files and their hashes: "path@hash" lines, in order.</summary>
public static class FileList
{
    /// <summary>Reads a list of files. Where two lines name the same file, the last one holds.</summary>
    public static OrderedDictionary<string, string> Read(string? text)
    {
        var files = new OrderedDictionary<string, string>();
        foreach (string line in (text ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries))
            if (line.Split('@') is [var path, var hash, ..] && path.Trim().Length > 0)
                files[path.Trim()] = hash.Trim();
        return files;
    }

    public static string Write(OrderedDictionary<string, string> files)
    {
        var text = new StringBuilder();
        foreach (var (path, hash) in files)
            text.Append(path).Append('@').Append(hash).Append('\n');
        return text.ToString();
    }

    /// <summary>The patch's files, then those files of earlier patches that it hasn't replaced.</summary>
    public static OrderedDictionary<string, string> Merge(
        OrderedDictionary<string, string> patch,
        OrderedDictionary<string, string> earlier
    )
    {
        var all = new OrderedDictionary<string, string>(patch);
        foreach (var (path, hash) in earlier)
            all.TryAdd(path, hash);
        return all;
    }
}
