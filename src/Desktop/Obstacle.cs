/*
 * Turns an error into a message that a player can act on and shows it in a window. TextOf picks
 * the words by the error's type and, for errors it doesn't know, first checks whether damaged
 * content could be the cause.
 */
using Engine;

namespace EmberWilds.Desktop;

/// <summary>Tells the player why the game can't start or go on, and what to do about it.</summary>
internal static class Obstacle
{
    private const int MostFilesNamed = 5;

    public static void Show(Exception error, string title, string? log)
    {
        string where = log == null ? "" : $"\n\n如果仍有问题，请把这个日志发给我们：\n{log}";
        Notice.Show(title, TextOf(error) + where, ReadFont);
    }

    /// <summary>
    /// The order of the cases matters. Comparing all files is slow, so it waits until the errors
    /// with a clear cause are ruled out. It precedes the file errors, because a damaged
    /// installation needs other advice than a full disk.
    /// </summary>
    private static string TextOf(Exception error) =>
        error switch
        {
            NoScreenException =>
                "无法使用显卡绘制画面。\n游戏需要支持 OpenGL 3 的显卡，请安装或更新显卡驱动后重新启动。",
            DamagedContentException damage => TextOf(damage),
            WrongServerException wrong =>
                $"服务器地址有误：\n{wrong.Address}\n\n地址应以 https:// 开头（http:// 只能连接本机）。\n请改正 --server 后面的地址，再重新启动。",
            _ when FindDamage() is { } damage => TextOf(damage),
            UnauthorizedAccessException or IOException =>
                $"有文件无法读取或写入：\n{error.Message}\n请检查磁盘空间和文件夹的权限后重新启动。",
            _ => $"游戏出错，只能退出：\n{FirstSentence(error)}\n进度已保存，请重新启动游戏。",
        };

    /// <summary>The rest of an error is advice for programmers and stands in the log.</summary>
    private static string FirstSentence(Exception error) => error.Message.Split('\n')[0].Split(". ")[0];

    private static string TextOf(DamagedContentException damage)
    {
        // With 7 damaged files, five are named and the last line gives the total of 7.
        string more = damage.Files.Count > MostFilesNamed ? $"\n……共{damage.Files.Count}个文件" : "";
        return $"游戏文件缺失或已损坏，位于\n{damage.Folder}\n\n{string.Join('\n', damage.Files.Take(MostFilesNamed))}{more}\n\n请重新解压或下载游戏。存档不受影响。";
    }

    /// <summary>Compares the contents of all files.</summary>
    private static DamagedContentException? FindDamage() =>
        ContentList.FindDamaged(Folders.Content, isRead: _ => true) is { Count: > 0 } files
            ? new(Folders.Content, files)
            : null;

    /// <summary>
    /// The font is embedded in the program, so the message can be drawn even if the content folder
    /// is damaged. The build must embed it under exactly this name.
    /// </summary>
    public static byte[] ReadFont()
    {
        using var file = typeof(Obstacle).Assembly.GetManifestResourceStream("Notice.otf")!;
        byte[] font = new byte[file.Length];
        file.ReadExactly(font);
        return font;
    }
}
