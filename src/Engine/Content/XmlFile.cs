using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Reads XML files from any folder. The library takes a path for a web address and decodes it: instead of the folder
/// "下载/EmberWilds%20linux", as a browser may name it, it would open "EmberWilds linux".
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
