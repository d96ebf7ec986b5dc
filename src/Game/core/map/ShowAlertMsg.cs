namespace EmberWilds;

/// <summary>A place on the map that speaks to the player who walks in: up to ten texts, one after the other.</summary>
public partial class ShowAlertMsg : Component
{
    private const string NoText = "input txt";
    private const string OtherVoice = "[87C3FF]",
        MemoryVoice = "[E8B06A]",
        Memories = "exp_say_",
        Thoughts = "player_say_",
        FirstMemory = "first_memory",
        FirstMutter = "first_mutter",
        Hero = "围巾";

    private const float SecondsOfSilence = 20;

    public string showMsg = NoText,
        showMsg_2 = NoText,
        showMsg_3 = NoText,
        showMsg_4 = NoText,
        showMsg_5 = NoText,
        showMsg_6 = NoText,
        showMsg_7 = NoText,
        showMsg_8 = NoText,
        showMsg_9 = NoText,
        showMsg_10 = NoText;

    public float showSeconds = 3,
        showSeconds_2 = 3,
        showSeconds_3 = 3,
        showSeconds_4 = 3,
        showSeconds_5 = 3,
        showSeconds_6 = 3,
        showSeconds_7 = 3,
        showSeconds_8 = 3,
        showSeconds_9 = 3,
        showSeconds_10 = 3;

    /// <summary>True when the hero says the text.</summary>
    public bool isStory,
        isStory_2,
        isStory_3,
        isStory_4,
        isStory_5,
        isStory_6,
        isStory_7,
        isStory_8,
        isStory_9,
        isStory_10;

    public bool isOther,
        isOther_2,
        isOther_3,
        isOther_4,
        isOther_5,
        isOther_6,
        isOther_7,
        isOther_8,
        isOther_9,
        isOther_10;

    /// <summary>Whether the place speaks only once.</summary>
    public bool isOnce = true;

    public bool isSayEnd;

    /// <summary>Whether the place waits with its texts until no fight is on.</summary>
    public bool isChat;

    /// <summary>How near the player must be for the text to be spoken; 0 = at any distance.</summary>
    public float sight;

    public bool isPlot;

    /// <summary>A key of map_events.csv, whose lines replace the texts above.</summary>
    public string eventKey = "";

    /// <summary>A key of barks.csv, whose lines replace the texts above.</summary>
    public string barkKey = "";

    /// <summary>
    /// The name of a person in the camp or the shelter who mutters another line each day. The keys of his rows in
    /// barks.csv begin with this name.
    /// </summary>
    public string chatter = "";

    /// <summary>The records of bosses who have their last words here, in place of the texts above.</summary>
    public string[] lastWordsOf = [];

    public SceneObject? shows;

    private bool _isHeard;

    protected override void Start() => World.Routines.Run(this, SpeakAgainAfterDeath(Util.rndFloat(2, 4)));

    private IEnumerator<float> SpeakAgainAfterDeath(float waitSeconds)
    {
        while (true)
        {
            yield return waitSeconds;
            if (Registry.IsPlayerDead && !_isHeard)
                isSayEnd = false;
        }
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        bool isDone = (isOnce && isSayEnd) || (chatter.Length > 0 && Words is { IsIdle: false });
        bool isDisturbing = IsMemory && Words is { SecondsSinceScene: < SecondsOfSilence };
        if (other.Object.Tag != "player_tag" || isDone || isDisturbing)
            return;
        Speak();
    }

    /// <summary>Speaks the texts.</summary>
    public void Speak()
    {
        if (NextLines() is not [{ Text: not NoText }, ..] lines)
            return;
        isSayEnd |= isOnce;
        if (!IsTalk)
        {
            Notify(lines);
            return;
        }
        PassingWords.Line[] talk =
        [
            .. lines.Select(
                (line, i) => new PassingWords.Line(TextOf(line), SecondsOf(line, i == lines.Length - 1))
            ),
        ];
        if (talk.Length == 1 && (IsMemory || barkKey.StartsWith(Thoughts)))
            Words?.AddThought(talk[0]);
        else if (chatter.Length > 0)
            Words?.AddMutter(talk[0]);
        else
            Words?.AddChat(
                talk,
                sight > 0 ? IsOutOfSight : null,
                isPlot,
                needsQuiet: isChat || IsMemory,
                whenHeard: NoteAsHeard,
                whenBegun: () => shows?.Active = true
            );
        if (IsMutterOfInfected)
            WonderAtMutter();
    }

    private void NoteAsHeard()
    {
        _isHeard = true;
        if (IsMemory)
            Util.MarkAsHappened(FirstMemory);
    }

    private bool IsOutOfSight() => Vector2.Distance(Position, Registry.Hero.Position) > sight;

    /// <summary>
    /// How long a line is shown: the last one for its own time, the others until the player can have read them.
    /// </summary>
    private static float SecondsOf(Line line, bool isLast) =>
        isLast ? line.Seconds : ReadingTime.Of(line.Text);

    private static PassingWords? Words => Registry.CurrentMap?.PassingWords;

    /// <summary>Shows notices one after the other, even while somebody speaks.</summary>
    private void Notify(Line[] lines)
    {
        float after = Registry.Hero.SecondsLeftInDark;
        foreach (var line in lines)
        {
            if (line.Text != NoText)
                SayAfter(after, line);
            after += line.Seconds;
        }
    }

    private void SayAfter(float seconds, Line line)
    {
        if (seconds == 0)
            Say(line);
        else
            Timeline.Plan(
                seconds,
                () =>
                {
                    if (Exists)
                        Say(line);
                }
            );
    }

    /// <summary>Says the first words of a boss who has no scene of his own.</summary>
    public static void OpenFightOf(string boss)
    {
        const float Seconds = 4;
        if (TextTable.Of("boss_lines")[boss] is [var row, ..])
            Say(Spoken(row["opening"], Seconds, isHero: false));
    }

    private static string TextOf(Line line) =>
        line.IsOther ? $"{OtherVoice}{LangUtil.getStr(line.Text)}[-]" : line.Text;

    private static void Say(Line line)
    {
        if (Registry.Hud is not { } hud)
            return;
        if (line.IsStory || line.IsOther)
            hud.ShowSpeech(TextOf(line), line.Seconds);
        else
            hud.showAlertTxt(line.Text, line.Seconds);
    }
}
