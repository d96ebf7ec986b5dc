namespace EmberWilds;

/// <summary>A question about the save, and what each answer does.</summary>
public sealed record SaveChoice(string Text, SaveAnswer Yes, SaveAnswer? No = null)
{
    /// <summary>
    /// The answer whose button is orange, and which Enter gives; null when the game recommends neither.
    /// </summary>
    public SaveAnswer? Recommended { get; init; } = Yes;

    /// <param name="rest">What is left of the save on this machine; null when nothing is.</param>
    /// <param name="copy">The newest copy on the server; null when there is none.</param>
    /// <param name="isCopyBehind">Whether the player has come further in what is left than in the copy.</param>
    public static SaveChoice AfterDamage(
        IReadOnlyList<string> losses,
        PlayedSave? rest,
        SavedGame? copy,
        bool isCopyBehind,
        Action restore,
        Action goOn
    )
    {
        string text =
            rest != null
                ? $"存档文件损坏，已保留能读取的部分。\n受损内容：{string.Join("、", losses)}"
                : "存档文件损坏，本机的进度已无法读取。";
        var here = rest == null ? null : OnThisMachine(rest, "部分内容受损");
        if (copy == null)
            return new($"{text}\n没有备份。", new("进入游戏", goOn, here ?? SavedGame.New));
        var yes = new SaveAnswer("恢复备份", restore, copy);
        // A player who has nothing left would begin anew, and his next upload would replace the copy. So he isn't asked
        if (here == null)
            return new(text, yes);
        return new(text, yes, new("继续本机进度", goOn, here)) { Recommended = isCopyBehind ? null : yes };
    }

    public static SaveChoice AfterRepair(PlayedSave save, Action goOn) =>
        new(
            "存档文件曾经损坏，现已修复，\n没有丢失任何内容。",
            new("进入游戏", goOn, OnThisMachine(save, "内容完整"))
        );

    private static SavedGame OnThisMachine(PlayedSave save, string note) =>
        new("本机进度", $"{save.Level}", $"{save.Road}\n{note}", Hero: SavedGame.HeroOf(save));

    /// <param name="isRoleKnown">Whether the server knew a role of the player in this zone before he came.</param>
    public static string Reason(SaveSource usual, SaveSource other, bool isRoleKnown) =>
        (usual, other) switch
        {
            (SaveSource.NewRole, SaveSource.Former) when isRoleKnown =>
                "本机还保存着您在这里的进度。\n要继续，还是从头开始？",
            (SaveSource.NewRole, SaveSource.Former) => "这里没有您原来的角色，\n但本机还保存着他的进度。",
            (SaveSource.NewRole, SaveSource.Elsewhere) =>
                "您在这里还没有进度，但本机保存着一个角色。\n要带他来，还是从头开始？",
            (_, SaveSource.Elsewhere) =>
                "您在这里有一份备份，本机还保存着一个角色。\n如果带他来，备份会保留在[存档管理]中。",
            (SaveSource.NewRole, _) => "没有找到您的进度，但有一份备份。",
            _ => "您有两份不同的进度，请选择从哪里继续。\n另一份会保留在[存档管理]中。",
        };
}

public sealed record SaveAnswer(string Text, Action Act, SavedGame Game);
