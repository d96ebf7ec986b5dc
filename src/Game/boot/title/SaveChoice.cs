namespace EmberWilds;

/// <summary>A question about the save, and what each answer does. Without a second one there is nothing to choose.</summary>
public sealed record SaveChoice(string Text, SaveAnswer Yes, SaveAnswer? No = null)
{
    private const string NoCopy = "服务器上没有备份。";

    /// <param name="copy">The newest one on the server.</param>
    /// <param name="restore">Puts it in the place of the save.</param>
    public static SaveChoice AfterDamage(
        IReadOnlyList<string> losses,
        bool hasPlayer,
        BigDataObj? copy,
        Action restore,
        Action goOn
    )
    {
        string text = hasPlayer
            ? $"存档文件损坏，已保留能读取的部分。\n受损内容：{string.Join("、", losses)}"
            : "存档文件损坏，本机的进度已无法读取。";
        if (copy == null)
            return new($"{text}\n{NoCopy}", new("进入游戏", goOn));
        // Who has nothing left would begin anew, and his next upload would take the copy's place
        return new($"{text}\n{Describe(copy)}", new("恢复备份", restore), hasPlayer ? new("继续本机进度", goOn) : null);
    }

    public static SaveChoice AfterRepair(Action goOn) =>
        new("存档文件曾经损坏，现已修复，\n没有丢失任何内容。", new("进入游戏", goOn));

    public static SaveChoice ForNewerCopy(BigDataObj copy, Action restore, Action goOn) =>
        new($"您在其它设备上有更新的进度。\n{Describe(copy)}", new("使用该进度", restore), new("继续本机进度", goOn));

    public static SaveChoice ForFormerRole(string name, int level, Action moveIn, Action beginAnew) =>
        new(
            $"服务器上没有您原来的角色，但本机还保存着他的进度：\n{name} {level}级",
            new("继续该进度", moveIn),
            new("从头开始", beginAnew)
        );

    private static string Describe(BigDataObj copy) =>
        $"服务器备份：{copy.level}级  {ClacUtil.intToTimeStr(copy.updatedat)}";
}

public sealed record SaveAnswer(string Text, Action Act);
