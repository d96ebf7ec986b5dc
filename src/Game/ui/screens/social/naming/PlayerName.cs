using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace EmberWilds;

/// <summary>The rules for a player's name.</summary>
public static class PlayerName
{
    /// <summary>The word that the save holds while the player has no name.</summary>
    public const string None = "NULL";
    private const int LeastBytes = 4,
        MostBytes = 16;

    public static bool IsMissing([NotNullWhen(false)] string? name) => name is null or "" or None;

    public static string? Fault(string name) =>
        Encoding.UTF8.GetByteCount(name) switch
        {
            < LeastBytes => "最少2个中文或4个英文字符",
            > MostBytes => "最长5个中文或16个英文字符",
            _ => name == None ? "无效名称" : null,
        };
}
