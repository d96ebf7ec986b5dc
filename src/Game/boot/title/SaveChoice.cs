namespace EmberWilds;

/// <summary>A question about the save, and what each answer does. Without a second one there is nothing to choose.</summary>
public sealed record SaveChoice(string Text, SaveAnswer Yes, SaveAnswer? No = null)
{
    private static SavedGame NewGame => new("新的角色", "1", "从头开始");

    /// <param name="level">What the player has left of his level.</param>
    /// <param name="copy">The newest one on the server.</param>
    /// <param name="restore">Puts it in the place of the save.</param>
    public static SaveChoice AfterDamage(
        IReadOnlyList<string> losses,
        int? level,
        BigDataObj? copy,
        Action restore,
        Action goOn
    )
    {
        string text =
            level != null
                ? $"存档文件损坏，已保留能读取的部分。\n受损内容：{string.Join("、", losses)}"
                : "存档文件损坏，本机的进度已无法读取。";
        var rest = level == null ? null : OnThisMachine(level.Value, "部分内容受损");
        if (copy == null)
            return new($"{text}\n服务器上没有备份。", new("进入游戏", goOn, rest ?? NewGame));
        // Who has nothing left would begin anew, and his next upload would take the copy's place
        return new(
            text,
            new("恢复备份", restore, OnServer(copy)),
            rest == null ? null : new("继续本机进度", goOn, rest)
        );
    }

    /// <summary>The save was damaged, but nothing is lost.</summary>
    public static SaveChoice AfterRepair(int level, Action goOn) =>
        new(
            "存档文件曾经损坏，现已修复，\n没有丢失任何内容。",
            new("进入游戏", goOn, OnThisMachine(level, "内容完整"))
        );

    /// <summary>The player has gone on elsewhere since he last played on this machine.</summary>
    public static SaveChoice ForNewerCopy(int level, BigDataObj copy, Action restore, Action goOn) =>
        new(
            "您在其它设备上有更新的进度。",
            new("使用该进度", restore, OnServer(copy)),
            new("继续本机进度", goOn, OnThisMachine(level, "较早的进度"))
        );

    /// <summary>The server has forgotten the player's role, but this machine has its save.</summary>
    public static SaveChoice ForFormerRole(string name, int level, Action moveIn, Action beginAnew) =>
        new(
            "服务器上没有您原来的角色，但本机还保存着他的进度。",
            new("继续该进度", moveIn, new(name, $"{level}", "本机进度")),
            new("从头开始", beginAnew, NewGame)
        );

    private static SavedGame OnThisMachine(int level, string note) => new("本机进度", $"{level}", note);

    private static SavedGame OnServer(BigDataObj copy) =>
        new("服务器备份", copy.level, ClacUtil.intToTimeStr(copy.updatedat), copy);
}

/// <param name="Game">What the player goes on with then.</param>
public sealed record SaveAnswer(string Text, Action Act, SavedGame Game);
