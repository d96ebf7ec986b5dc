using Engine;
using Microsoft.CodeAnalysis;

namespace NameCheck.Code;

/// <summary>Reads the attributes that mark a text in the code as a name.</summary>
internal static class Marks
{
    /// <summary>Returns the class name of the symbol's <see cref="NameAttribute"/>; null when it has none.</summary>
    public static string? Of(ISymbol? symbol) =>
        symbol
            ?.OriginalDefinition.GetAttributes()
            .Select(attribute => attribute.AttributeClass)
            .FirstOrDefault(type => type?.BaseType?.Name == nameof(NameAttribute))
            ?.Name;

    /// <summary>Whether a symbol is a function that puts a name together from its arguments, and whose arguments the check can list.</summary>
    public static bool MakesNames(ISymbol symbol) =>
        symbol
            is IMethodSymbol { IsStatic: true, Parameters.Length: > 0, MethodKind: MethodKind.Ordinary } method
        && Of(method) != null
        && method.Parameters.All(CanBeTried);

    private static bool CanBeTried(IParameterSymbol parameter) =>
        parameter.Type is { TypeKind: TypeKind.Enum } or { SpecialType: SpecialType.System_Boolean }
        || parameter
            .GetAttributes()
            .Any(attribute => attribute.AttributeClass?.Name == nameof(CheckedWithAttribute));
}
