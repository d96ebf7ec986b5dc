using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>On which machine a save was last played, and when. Saves of older versions don't tell.</summary>
/// <param name="Machine">Distinguishes the player's machines without telling their names.</param>
/// <param name="At">In seconds, by the server's clock; 0 when it isn't known.</param>
public readonly record struct LastPlay(string Machine, long At)
{
    public static string ThisMachine { get; } =
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Environment.MachineName)))[..8];

    /// <summary>Reads it from the record that <see cref="SaveUtil"/> keeps about the latest session.</summary>
    public static LastPlay Read(Func<string, string> read) =>
        read(Sittings.LatestKey).Split('*') is [var mark, _, var machine, var at]
        && read(Sittings.MarksKey).EndsWith(mark, StringComparison.Ordinal)
        && long.TryParse(at, CultureInfo.InvariantCulture, out long time)
            ? new(machine, time)
            : new("", 0);
}
