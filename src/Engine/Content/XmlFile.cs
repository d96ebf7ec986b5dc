using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Reads XML files from any folder. The library itself would mistake a path for a web address, and decode a "%20" in it.
/// </summary>
public static class XmlFile
{
    public static XElement Load(string path)
    {
        using var file = File.OpenRead(path);
        return XElement.Load(file);
    }

    internal static XmlReader Open(string path) =>
        XmlReader.Create(
            File.OpenRead(path),
            new()
            {
                IgnoreComments = true,
                IgnoreWhitespace = true,
                CloseInput = true,
            }
        );
}
