using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;

namespace EmberWilds.Desktop;

/// <summary>A file beside the saves with what has gone wrong since the program started.</summary>
/// <remarks>Requests to servers and their answers aren't logged, because they hold data of other players.</remarks>
internal sealed class LogFile
{
    private const string Name = "log.txt",
        LastName = "log-last.txt";

    /// <summary>The log's greatest size in bytes.</summary>
    private const int MostBytes = 1 << 20;

    private readonly Lock _lock = new();
    private FileStream? _file;

    public string? Place => _file?.Name;

    public void Open(string folder)
    {
        string path = Path.Combine(folder, Name);
        try
        {
            Directory.CreateDirectory(folder);
            if (File.Exists(path))
            {
                File.Open(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None).Dispose(); // fails while another running copy of the game writes the log
                File.Move(path, Path.Combine(folder, LastName), overwrite: true);
            }
            _file = new(path, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return;
        }
        string? version = typeof(LogFile)
            .Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()
            ?.InformationalVersion;
        Add(
            $"EmberWilds {version}, {RuntimeInformation.OSDescription}, {RuntimeInformation.RuntimeIdentifier}"
        );
    }

    public void Add(string line)
    {
        string time = DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
        lock (_lock)
        {
            try
            {
                if (_file is { Length: > MostBytes })
                    ForgetOlderHalf(_file);
                _file?.Write(Encoding.UTF8.GetBytes($"{time} {Secrets.Hide(line)}\n"));
            }
            catch (IOException) { } // the disk is full
        }
    }

    private static void ForgetOlderHalf(FileStream file)
    {
        byte[] newer = new byte[MostBytes / 2];
        file.Seek(-newer.Length, SeekOrigin.End);
        file.ReadExactly(newer);
        file.SetLength(0);
        file.Write(newer);
    }
}
