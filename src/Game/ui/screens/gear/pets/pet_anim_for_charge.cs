/*
 * Animates a small pet that runs, idles, roars and begs by turns, and answers a click with a line
 * and a sound. Begin starts each deed and sets the figure and the text together; Update counts
 * frames in curIdx and picks what follows when the count in Deed is reached.
 */
namespace EmberWilds;

/// <summary>The little dinosaur beside an offer.</summary>
public sealed class pet_anim_for_charge : Component, ITouched
{
    public const int Runs = 1,
        Roars = 2,
        Begs = 3,
        Idles = 4;

    private const int FirstLevelWithoutHint = 14,
        IdlePercent = 51,
        BegPercent = 51,
        SilentPercent = 51;
    private const float FrameSeconds = 0.08f;
    private const string Hint = "宠物会帮助拾取物品！",
        RoarSound = "pet_kong_long",
        BegSound = "pet_kong_long_2";
    private static readonly Colour HintColour = Colour.Parse("38FF52"),
        VoiceColour = Colour.Parse("33E6FF");

    public Puppet mySprite;
    public SceneObject? new_icon;
    public Label? say_txt;

    /// <summary>For how many frames the pet has been doing what it does now.</summary>
    public int curIdx;

    public int curPlayAnim = Runs;

    private Beat _frameBeat = new(FrameSeconds, firstAfter: 0);

    /// <summary>
    /// A missing player compares as false, so no hint is shown then. Level 13 still gets the hint,
    /// level 14 does not.
    /// </summary>
    private static bool IsNewPlayer => Registry.Player?.curLevel < FirstLevelWithoutHint;
    private bool IsSpeaking => curPlayAnim is Roars or Begs;

    /// <summary>The state of the figure, and after how many frames the pet may do something else.</summary>
    private (string State, int Frames) Deed =>
        curPlayAnim switch
        {
            Roars => ("roar", 20),
            Begs => ("beg", 25),
            Idles => ("idle", 50),
            _ => ("move", 42),
        };

    protected override void Start()
    {
        new_icon?.Active = IsNewPlayer;
        Begin(Runs);
    }

    protected override void Update()
    {
        // The frame is counted only when the beat ticks, since the second test is skipped
        // otherwise.
        if (!_frameBeat.Tick(Clock) || ++curIdx < Deed.Frames)
            return;
        curIdx = 0;
        if (IsSpeaking)
            Begin(World.Chance.Percent(IdlePercent) ? Idles : Runs);
        else if (!World.Chance.Percent(SilentPercent))
            Speak();
    }

    public void OnClick()
    {
        new_icon?.Active = false;
        // A click during speech does not restart the line.
        if (!IsSpeaking)
            Speak();
    }

    public void say()
    {
        // Without a label the pet makes no sound either.
        if (say_txt == null)
            return;
        Audio_Util.Stop(RoarSound);
        Audio_Util.Stop(BegSound);
        Audio_Util.Play(curPlayAnim == Begs ? BegSound : RoarSound);
        Write(curPlayAnim == Begs ? "我想吃肉~~~" : "嗷~~~", VoiceColour);
    }

    private void Speak() => Begin(World.Chance.Percent(BegPercent) ? Begs : Roars);

    private void Begin(int deed)
    {
        (curPlayAnim, curIdx) = (deed, 0);
        // Deed reads curPlayAnim, so the new deed must be stored first.
        mySprite.RestState = Deed.State;
        if (IsSpeaking)
            say();
        else
            Write(IsNewPlayer ? Hint : "", HintColour);
    }

    private void Write(string line, Colour colour)
    {
        say_txt?.Text = line;
        say_txt?.Tint = colour;
        say_txt?.Object.Parent!.Active = line != "";
    }
}
