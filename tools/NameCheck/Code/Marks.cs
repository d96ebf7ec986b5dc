/*
 * Reads name marks from compiler symbols, and decides with their help which methods can be called
 * with sample arguments.
 */
using Engine;
using Microsoft.CodeAnalysis;

namespace NameCheck.Code;

internal static class Marks
{
    /// <summary>
    /// Looks one level up: the attribute's direct base class must be NameAttribute. The original
    /// definition makes a constructed generic member answer like its declaration.
    /// </summary>
    public static string? Of(ISymbol? symbol) =>
        symbol
            ?.OriginalDefinition.GetAttributes()
            .Select(attribute => attribute.AttributeClass)
            .FirstOrDefault(type => type?.BaseType?.Name == nameof(NameAttribute))
            ?.Name;

    public static bool MakesNames(ISymbol symbol) =>
        symbol
            is IMethodSymbol { IsStatic: true, Parameters.Length: > 0, MethodKind: MethodKind.Ordinary } method
        && Of(method) != null
        && method.Parameters.All(CanBeTried);

    /// <summary>
    /// Enums and bools can be listed without help; another type needs the attribute that supplies
    /// its values.
    /// </summary>
    private static bool CanBeTried(IParameterSymbol parameter) =>
        parameter.Type is { TypeKind: TypeKind.Enum } or { SpecialType: SpecialType.System_Boolean }
        || parameter
            .GetAttributes()
            .Any(attribute => attribute.AttributeClass?.Name == nameof(CheckedWithAttribute));
}
