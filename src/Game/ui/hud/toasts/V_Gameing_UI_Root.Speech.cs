namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The lower edge of a spoken line.</summary>
    private const float SpeechFoot = -188;

    /// <summary>The place of spoken lines during a film: on the dark bar at the lower edge.</summary>
    private static readonly Vector2 SpeechUnderFilm = new(0, -261);

    /// <summary>The greatest width of a spoken line, which stands between the list of picked-up items and the buttons.</summary>
    private const float WidestSpeech = 350;
    private const float SpeechPadding = 16;

    public void HideSpeech() => SpeechText.Object.Parent!.Active = false;

    public void ShowSpeech(string text, float seconds) => showStroyTxt(text, seconds);

    public void showStroyTxt(string text, float seconds)
    {
        EventSounds.playStoryAudio(Markup.Plain(text));
        bool isLong = ShowLine(this.SpeechText, storyTxtBg1, text, ToastPadding) > WidestSpeech;
        if (isLong)
            ShowLine(this.SpeechText, storyTxtBg1, InTwoRows(text), ToastPadding);
        storyTxtBg1.Height = SpeechPadding + this.SpeechText.TextSize.Y;
        PlaceStory(isNew: true);
        showStoryTxtTimeOc.Set(Clock, seconds);
    }

    private static string InTwoRows(string text)
    {
        const string Pauses = "，。！？；：",
            NeverFirst = Pauses + "”’）》…[";
        var breaks = Enumerable
            .Range(1, text.Length - 1)
            .Where(i => Pauses.Contains(text[i - 1]) && !NeverFirst.Contains(text[i]));
        int middle = breaks.DefaultIfEmpty(0).MinBy(i => Math.Abs(2 * i - text.Length));
        return middle == 0 ? text : text.Insert(middle, "\n");
    }

    private void PlaceStory(bool isNew = false)
    {
        var line = SpeechText.Object.Parent!;
        Put(
            line,
            filmBars.Active
                ? SpeechUnderFilm
                : new(Aside(line, storyTxtBg1, isNew), SpeechFoot + storyTxtBg1.Height / 2)
        );
    }

    private float Aside(SceneObject line, Image band, bool isNew) =>
        Math.Max(isNew ? 0 : line.LocalPosition.X, BesidePickUps(band.Width));

    /// <summary>
    /// How far to the right a band of this width must stand so that it doesn't cover the lines of picked-up items.
    /// Below 0 = the band isn't in the way.
    /// </summary>
    public float BesidePickUps(float width)
    {
        const float Gap = 6,
            KeysOnTheRight = 218;
        float edge = World.Camera.Screen.X / 2 / World.Interface.Scale,
            half = width / 2;
        return Math.Min(PickUpsWidth + Gap - edge + half, edge - KeysOnTheRight - half);
    }
}
