/*
 * Gives Misses a way to ask whether a missing name is covered by the exception list found two
 * folders above the content.
 */
using System.Runtime.CompilerServices;
using Engine;
using NameCheck;

namespace EmberWilds.Tests;

internal static class ExcusedNames
{
    /// <summary>
    /// The runtime calls this before other code of the assembly runs, so no test has to set it up.
    /// </summary>
    [ModuleInitializer]
    internal static void Excuse()
    {
        // Lazy puts off reading the list until the first question.
        var list = new Lazy<ExceptionList>(() => ExceptionList.Of(Path.Combine(TestGame.Content, "..", "..")));
        Misses.IsExcused = (kind, name) => list.Value.Covers(kind, name);
    }
}
