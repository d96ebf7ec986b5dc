using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Reads XML files wherever they lie. The library takes a path for a web address: in a folder that a browser has named
/// "下载/EmberWilds%20linux" it looks for "EmberWilds linux".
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
