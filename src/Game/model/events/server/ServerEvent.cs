using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>An event that the server sets up, with a ranking.</summary>
public abstract partial class ServerEvent
{
    /// <summary>Whether the player can take part. It stays true after the event's end: <see cref="IsRunning"/> looks at the clock, too.</summary>
    public bool IsOpen { get; set; }

    public string Title { get; private set; } = "";
    protected string Id { get; private set; } = "";
    protected DateTime StartTime { get; private set; }
    public DateTime EndTime { get; private set; }

    public bool IsRunning => IsOpen && (EndTime == DateTime.MinValue || Registry.ServerNow < EndTime);

    public string Board => Names.Ranking + SavedId;

    /// <summary>The server's time when it told of the event. It stands still; <see cref="Registry.ServerNow"/> runs on.</summary>
    public DateTime curServerTime;

    protected abstract ServerEventNames Names { get; }

    /// <summary>The id of the event to which the save belongs; "" for none.</summary>
    protected abstract string SavedId { get; set; }

    protected abstract string SavedScore { get; }
    protected abstract void ForgetSave();
    protected abstract void UploadScore(int score);

    protected abstract bool CanOpen(JsonElement config);
    protected abstract void Build(JsonElement config);
    protected abstract void ShowButton();

    /// <summary>Opens the event that the server has sent, once the event of the save is settled.</summary>
    public void Init(string json)
    {
        IsOpen = false;
        NoteRestoredSave();
        if (json.Length == 0)
            return;
        var config = Parse(json);
        if (!config.Has("title"))
        {
            EndWithoutNext(json);
            return;
        }
        (Title, Id) = (config.Text("title"), config.Text("id", Names.IdWhenMissing));
        if (Id.Length == 0)
            throw new FormatException($"{Names.Name}: the server's event has no id");
        (StartTime, EndTime, curServerTime) = (
            Time(config, "startat"),
            Time(config, "endat"),
            Time(config, "time")
        );
        UploadRestoredScore();

        if (SavedId.Length > 0 && SavedId != Id)
        {
            handleSendReward(nextEventJson: json);
            return;
        }
        if (SavedId.Length == 0)
        {
            ForgetSave();
            SavedId = Id;
        }
        if (!CanOpen(config))
            return;
        Build(config);
        IsOpen = true;
        Announce.To(ShowButton);
    }

    protected static JsonElement Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        return document.RootElement.Clone();
    }

    private static DateTime Time(JsonElement config, string name) => ClacUtil.intToTime(config.Number(name));

    /// <summary>Closes the event, since the server has none.</summary>
    private void EndWithoutNext(string json)
    {
        if (Registry.RestoredEvents?.ContainsKey(Names.EntryOfRestoredId) != true)
        {
            handleSendReward(nextEventJson: json);
            return;
        }
        if (SavedScore.Length == 0)
            return;
        string text = $"{Names.Name}回档:当前存档活动Id:{SavedId} 积分:{Score(SavedScore) ?? 0}";
        ForgetSave();
        MyHttpUtil.updateLog(LogKind.Notable, text);
    }

    /// <summary>Notes the event of a save that was restored from the cloud.</summary>
    private void NoteRestoredSave()
    {
        if (SaveUtil.ReadRecord(Names.KeyOfRestoredId) is not { Length: > 0 } restored)
            return;
        (Registry.RestoredEvents ??= [])[Names.EntryOfRestoredId] = restored;
        SaveUtil.WriteRecord(Names.KeyOfRestoredId, "");
    }

    /// <summary>Uploads the score of a restored save, so that the ranking shows that older score.</summary>
    private void UploadRestoredScore()
    {
        if (Registry.RestoredEvents?.Remove(Names.EntryOfRestoredId, out string? restored) != true)
            return;
        int? score = restored == Id ? Score(SavedScore) : 0;
        if (score >= (restored == Id ? Names.LeastRestoredScore : 0))
            UploadScore(score.Value);
    }

    private static int? Score(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int score) ? score : null;

    /// <summary>Reads what was saved of a list's entries, or saves the list for the first time.</summary>
    /// <remarks>Entries that the server doesn't name any more are left out.</remarks>
    protected static void Restore<T>(
        IEnumerable<T> entries,
        Func<T, string> keyOf,
        string saved,
        char separator,
        Action<T, SavedRecord> read,
        Action saveIfNew
    )
    {
        var byKey = entries.ToDictionary(keyOf);
        foreach (string text in saved.Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            var record = new SavedRecord("event of the server", text, separator);
            if (byKey.TryGetValue(record.Text(0), out var entry))
                read(entry, record);
        }
        if (saved.Length == 0)
            saveIfNew();
    }
}
