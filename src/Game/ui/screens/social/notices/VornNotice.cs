namespace EmberWilds;

/// <summary>A notice in the ticker's queue.</summary>
public sealed class VornNotice
{
    public const int Shown = 1,
        Over = 2;

    public VornNoticeData data = new();

    public int showTime;

    /// <summary>0 until the notice is first shown, then <see cref="Shown"/>, then <see cref="Over"/>.</summary>
    public int status;

    /// <summary>Whether the notice is about this player, who doesn't need to be told.</summary>
    public bool isSelf() => data.message.Split('|').ElementAtOrDefault(1)?.Split('&')[0] == Registry.UserId;
}

/// <summary>A notice as the server sends it.</summary>
public sealed class VornNoticeData
{
    /// <summary>A <see cref="NoticeKind"/>.</summary>
    public int type { get; set; }

    /// <summary>The fields of the notice, with "|" between them. The type decides what they mean.</summary>
    public string message { get; set; } = "";
}
