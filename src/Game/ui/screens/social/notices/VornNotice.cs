namespace EmberWilds;

/// <summary>A notice that waits in the ticker.</summary>
public sealed class VornNotice
{
    /// <summary>The kinds of <see cref="status"/>; 0 waits.</summary>
    public const int Shown = 1,
        Over = 2;

    public VornNoticeData data = new();

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public int showTime;

    /// <summary>0 while it waits, then <see cref="Shown"/>, then <see cref="Over"/>.</summary>
    public int status;

    /// <summary>It tells of this player, who saw it when it happened. The number of whom it tells begins its second field.</summary>
    public bool isSelf() => data.message.Split('|').ElementAtOrDefault(1)?.Split('&')[0] == Registry.UserId;
}

/// <summary>A notice as the server keeps it.</summary>
public sealed class VornNoticeData
{
    /// <summary>A <see cref="NoticeKind"/>.</summary>
    public int type { get; set; }

    /// <summary>Fields with "|" between them; the type tells which.</summary>
    public string message { get; set; } = "";
}
