using System.Runtime.InteropServices;
using Engine;

namespace ContentBuild.Sound;

/// <summary>Writes the first take of each effect as plain samples into a folder beside the content.</summary>
public static class FirstTakes
{
    public static void Write(Build build)
    {
        string folder = Path.Combine(build.Output, "..", "takes");
        Directory.CreateDirectory(folder);
        using var pack = new SoundPack(build.BuiltPath(SoundStep.Pack));
        foreach (var item in pack.Items.Where(item => item.Channels == 1))
            File.WriteAllBytes(
                Path.Combine(folder, item.Name + ".raw"),
                MemoryMarshal.AsBytes(item.Takes[0].All)
            );
    }
}
