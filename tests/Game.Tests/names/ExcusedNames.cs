using System.Runtime.CompilerServices;
using Engine;
using NameCheck;

namespace EmberWilds.Tests;

/// <summary>Lets no test fail for a name that the list of exceptions excuses.</summary>
internal static class ExcusedNames
{
    [ModuleInitializer]
    internal static void Excuse()
    {
        var list = new Lazy<ExceptionList>(() => ExceptionList.Of(Path.Combine(TestGame.Content, "..", "..")));
        Misses.IsExcused = (kind, name) => list.Value.Covers(kind, name);
    }
}
