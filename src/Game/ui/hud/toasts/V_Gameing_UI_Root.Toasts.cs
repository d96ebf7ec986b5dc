namespace EmberWilds;

// Three lines of text and the spinner, above all windows. Nothing queues: the newest call wins, and all go by real time
public partial class V_Gameing_UI_Root
{
    private const float ToastPadding = 25,
        ToastArrows = 44,
        UntilHidden = -1;

    /// <summary>Where a toast ends in a hub, whose keys take the upper right.</summary>
    private const float BesideKeys = 58;

    private const float HintRestSeconds = 10;

    /// <summary>The rank stands in the upper left corner.</summary>
    private const float RankWidth = 214;

    /// <summary>The player waits no longer than this for an answer of the server.</summary>
    private const float ServerPatienceSeconds = 12;

    /// <summary>Height on the screen, between the hero's head and the banners.</summary>
    private const float ToastInWorld = 118;

    /// <summary>Height above one who runs up.</summary>
    private const float ToastOverRunner = 178;

    /// <summary>Of a toast that is so long that it would cover the rank: where people speak, as long as nobody does, between stick and skills.</summary>
    private static readonly Vector2 LongToast = new(-40, -168);

    /// <summary>Height of a red line, below the hero's feet.</summary>
    private const float ErrorInWorld = -56;

    /// <summary>Height of a red line for one who runs down there: over what somebody says, also in two rows.</summary>
    private const float ErrorUnderRunner = -112;

    /// <summary>The red line while enemies are near: above the keys on the lower edge, where neither he nor a mark on the ground is hidden.</summary>
    private static readonly Vector2 ErrorInFight = new(0, -212);

    /// <summary>A toast while enemies are near: over the red line.</summary>
    private static readonly Vector2 ToastInFight = new(0, -180);

    /// <summary>There, while somebody speaks: below the hero's feet rather than over his head.</summary>
    private static readonly Vector2 ToastOverSpeech = new(0, -112);

    /// <summary>Under all that is written over and under a fallen hero.</summary>
    private static readonly Vector2 ToastUnderFallen = new(0, -100);

    /// <summary>While a window or a question is open, on the lower edge of the screen, where it hides nothing.</summary>
    private static readonly Vector2 ToastUnderWindow = new(0, -279);

    /// <summary>What is said again and again would hide a note or the bag for as long: it stands over the toasts there.</summary>
    private static readonly Vector2 WarningUnderWindow = new(0, -254);

    /// <summary>There, while what was picked up takes the whole edge.</summary>
    private static readonly Vector2 ToastOverPickUps = new(0, -254);

    /// <summary>While a boss makes his entrance, a film plays or somebody speaks in the panel: on the frame's upper edge.</summary>
    private static readonly Vector2 ToastOverFilm = new(0, 274);

    /// <summary>Height of what somebody says, over the keys.</summary>
    private const float Speech = -168;

    /// <summary>While a boss makes his entrance: on the frame's lower edge, since the hero may stand right above it.</summary>
    private static readonly Vector2 SpeechUnderFilm = new(0, -261);

    /// <summary>What somebody says has this much room between the things that were picked up and the keys.</summary>
    private const float WidestSpeech = 350;
    private const float SpeechPadding = 16;
    private static readonly Colour ToastYellow = Colour.Parse("FFE231");

    public Label alertTxt,
        errTxt,
        storyTxt;

    /// <summary>The bands behind the lines, as wide as their texts.</summary>
    public Image alertTxtBg1,
        alertTxtBg2,
        errTxtBg,
        storyTxtBg1;
    public SceneObject uiLoadingAnim;

    /// <summary>The red line is one that comes again and again.</summary>
    private bool _isWarning;

    /// <summary>By their texts, of which there are few.</summary>
    private readonly Dictionary<string, float> _hintsRestUntil = [];

    /// <summary>Tell when each of them goes.</summary>
    public RealTimer showAlertTxtTimeOc,
        showErrTxtTimeOc,
        showStoryTxtTimeOc,
        showLoadingAnimTimeOc;

    /// <summary>The usual answer to whatever the player does; white or yellow.</summary>
    public void showAlertTxt(string text, float seconds = 2, bool isWhite = false)
    {
        bool isNew = IsNews(ToastText, text);
        ToastText.Tint = isWhite ? Colour.White : ToastYellow;
        alertTxtBg2.Width = ShowLine(ToastText, alertTxtBg1, text, ToastPadding + ToastArrows);
        PlaceToast(isNew);
        showAlertTxtTimeOc.Set(Clock, seconds);
    }

    /// <summary>For what a fight brings again and again: it takes no other toast's place, and each text rests before it comes anew.</summary>
    public void ShowHint(string text, float seconds)
    {
        if (!ToastText.Object.Parent!.Active && TakeTurn(text))
            showAlertTxt(text, seconds);
    }

    /// <summary>The red line for what he meets at every step, such as loot for which he has no room: it rests like a hint.</summary>
    public void ShowObstacle(string text, float seconds)
    {
        if (TakeTurn(text))
            showErrTxt(text, seconds);
    }

    /// <summary>False while the text rests; from now on it does.</summary>
    private bool TakeTurn(string text)
    {
        if (Clock.RealNow < _hintsRestUntil.GetValueOrDefault(text))
            return false;
        _hintsRestUntil[text] = Clock.RealNow + HintRestSeconds;
        return true;
    }

    /// <summary>Tells why something doesn't go.</summary>
    public void showErrTxt(string text, float seconds = 2) => ShowError(text, seconds, isWarning: false);

    private void ShowError(string text, float seconds, bool isWarning)
    {
        _isWarning = isWarning;
        bool isNew = IsNews(ErrorText, text);
        ShowLine(ErrorText, errTxtBg, text, ToastPadding + ToastArrows);
        PlaceError(isNew);
        showErrTxtTimeOc.Set(Clock, seconds);
    }

    /// <summary>For what lasts and is said again and again: it waits until any other line has been read, such as why a key did nothing.</summary>
    public void ShowWarning(string text, float seconds)
    {
        if (!ErrorText.Object.Parent!.Active || ErrorText.Text == text)
            ShowError(text, seconds, isWarning: true);
    }

    public void HideToast() => ToastText.Object.Parent!.Active = false;

    public void HideErrTxt() => ErrorText.Object.Parent!.Active = false;

    public void HideSpeech() => SpeechText.Object.Parent!.Active = false;

    public bool IsSpeechInTwoRows => SpeechText.Object.Parent!.Active && SpeechText.Text.Contains('\n');

    /// <summary>What somebody says, with his voice.</summary>
    public void ShowSpeech(string text, float seconds) => showStroyTxt(text, seconds);

    public void showStroyTxt(string text, float seconds)
    {
        EventSounds.playStoryAudio(text);
        bool isLong = ShowLine(this.SpeechText, storyTxtBg1, text, ToastPadding) > WidestSpeech;
        if (isLong)
            ShowLine(this.SpeechText, storyTxtBg1, InTwoRows(text), ToastPadding);
        storyTxtBg1.Height = SpeechPadding + this.SpeechText.TextSize.Y;
        PlaceStory(isNew: true);
        showStoryTxtTimeOc.Set(Clock, seconds);
    }

    /// <summary>Turns, and keeps taps from all behind it, until it is hidden or its time is over; -1 = until it is hidden.</summary>
    public void showUiLoadingAnim(float delayTime = ServerPatienceSeconds)
    {
        Spinner.Active = true;
        showLoadingAnimTimeOc.Set(Clock, delayTime == UntilHidden ? float.PositiveInfinity : delayTime);
    }

    /// <summary>Takes away the turning sign, and lets taps through again.</summary>
    public void hideUiLoadingAnim() => Spinner.Active = false;

    /// <summary>Also a toast that is there already makes room for a window, and for the hero.</summary>
    private void PlaceToast(bool isNew = false)
    {
        var toast = ToastText.Object.Parent!;
        if (IsAsideForWindow || World.Interface.HasVeil)
        {
            Put(toast, UnderWindow(isNew ? ToastUnderWindow : toast.LocalPosition));
            return;
        }
        if (fallenBg.Object.Active)
        {
            Put(toast, ToastUnderFallen);
            return;
        }
        if (filmBars.Active || isPlayingStory)
        {
            Put(toast, ToastOverFilm);
            return;
        }
        var edge = SpeechText.Object.Parent!.Active ? ToastOverSpeech : ToastInFight;
        // Also when the last enemy has fallen meanwhile
        bool isAtEdge = toast.LocalPosition.Y == ToastInFight.Y || toast.LocalPosition.Y == ToastOverSpeech.Y;
        if ((IsFoeInReach || (isAtEdge && !isNew)) && !HidesHero(edge.Y))
        {
            Put(toast, edge with { X = Aside(toast, alertTxtBg2, isNew || !isAtEdge) });
            return;
        }
        float place = toast.LocalPosition.Y,
            half = alertTxtBg2.Width / 2;
        bool isAnew = isNew || place is not (ToastInWorld or ToastOverRunner);
        float x =
            MapId.IsHub(Registry.Player.getCurMapId()) ? Math.Min(0, BesideKeys - half)
            : isAnew ? OverHero(half)
            : toast.LocalPosition.X;
        if (isAnew || largeBanners.IsShowing)
            place = ToastInWorld;
        float other = place == ToastInWorld ? ToastOverRunner : ToastInWorld;
        if (!largeBanners.IsShowing && HidesHero(place, middle: x) && !HidesHero(other, middle: x))
            place = other;
        bool coversRank = x - half < RightEdgeOfRank;
        if (coversRank && !SpeechText.Object.Parent!.Active && !HidesHero(LongToast.Y))
            Put(toast, LongToast);
        else
            Put(toast, new(x, place));
    }

    /// <summary>In the middle, and at the edge of a map above the hero, as far as the keys allow: a hint often names what he stands at.</summary>
    private float OverHero(float halfWidth)
    {
        const float Middle = 130,
            KeysAtTheSides = 218;
        if (Registry.Hero is not { } hero)
            return 0;
        float x = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos())).X,
            most = Math.Max(0, World.Camera.Screen.X / 2 / World.Interface.Scale - KeysAtTheSides - halfWidth);
        return Math.Abs(x) < Middle ? 0 : Math.Clamp(x, -most, most);
    }

    /// <summary>Beside the things that were picked up, or above them for as long as they are there.</summary>
    private Vector2 UnderWindow(Vector2 place)
    {
        const float Gap = 6;
        float row = PickUpsRowWidth;
        if (place == ToastOverPickUps && row > 0)
            return place;
        float edge = World.Camera.Screen.X / 2 / World.Interface.Scale,
            half = alertTxtBg2.Width / 2,
            aside = row + Gap - edge + half;
        if (aside + half > edge)
            return ToastOverPickUps;
        return ToastUnderWindow with { X = Math.Max(aside, place.Y == ToastUnderWindow.Y ? place.X : 0) };
    }

    private float RightEdgeOfRank => RankWidth - World.Camera.Screen.X / 2 / World.Interface.Scale;

    private void PlaceError(bool isNew = false)
    {
        var line = ErrorText.Object.Parent!;
        if (_isWarning && IsAsideForWindow)
        {
            Put(line, WarningUnderWindow);
            return;
        }
        bool staysAtEdge = !isNew && line.LocalPosition.Y == ErrorInFight.Y;
        bool isEdgeFree =
            !IsAsideForWindow && !isPlayingStory && !fallenBg.Object.Active && !HidesHero(ErrorInFight.Y);
        if ((IsFoeInReach || staysAtEdge) && isEdgeFree)
        {
            Put(line, ErrorInFight with { X = Aside(line, errTxtBg, isNew: !staysAtEdge) });
            return;
        }
        bool isInWorld = line.LocalPosition.Y is ErrorInWorld or ErrorUnderRunner,
            isAnew = isNew || IsAsideForWindow || isPlayingStory || !isInWorld;
        float place = isAnew ? ErrorInWorld : line.LocalPosition.Y;
        float other = place == ErrorInWorld ? ErrorUnderRunner : ErrorInWorld;
        bool moves = !IsAsideForWindow && !isPlayingStory && HidesHero(place) && !HidesHero(other);
        Put(line, new(Aside(line, errTxtBg, isAnew), moves ? other : place));
    }

    /// <summary>Parted behind the comma or full stop that is nearest to the middle.</summary>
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
        Put(line, filmBars.Active ? SpeechUnderFilm : new(Aside(line, storyTxtBg1, isNew), Speech));
    }

    /// <summary>A line that has made room stays there.</summary>
    private float Aside(SceneObject line, Image band, bool isNew) =>
        Math.Max(isNew ? 0 : line.LocalPosition.X, BesidePickUps(band.Width));

    /// <summary>How far to the right a band makes room for what is picked up, as far as the keys there allow; below 0 = it is in nobody's way.</summary>
    public float BesidePickUps(float width)
    {
        const float Gap = 6,
            KeysOnTheRight = 218;
        float edge = World.Camera.Screen.X / 2 / World.Interface.Scale,
            half = width / 2;
        return Math.Min(PickUpsWidth + Gap - edge + half, edge - KeysOnTheRight - half);
    }

    private static void Put(SceneObject toast, Vector2 place)
    {
        if (toast.LocalPosition == place)
            return;
        toast.Find<Fades>()?.FadeToNewPlace();
        toast.LocalPosition = place;
        toast.Get<Widget>().SetRestingPlace(place);
    }

    /// <summary>Who runs is ahead of the camera, and at the edge of a map it doesn't follow him.</summary>
    private bool HidesHero(float place, float halfWidth = 130, float halfHeight = 16, float middle = 0)
    {
        const float HeroHeight = 92;
        if (Registry.Hero is not { } hero)
            return false;
        var feet = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos()));
        bool isBeside = Math.Abs(feet.X - middle) > halfWidth;
        return !isBeside && feet.Y < place + halfHeight && feet.Y + HeroHeight > place - halfHeight;
    }

    /// <summary>What was paid at the exit is told again on arrival, after the film; and a scene takes away the keys that a hint names.</summary>
    private bool IsToastInPlace =>
        !IsInFilm && !(IsSceneOn && ToastText.Text.Contains("[key=", StringComparison.Ordinal));

    private void TickToasts()
    {
        if (showAlertTxtTimeOc.RunsOut(Clock))
            HideToast();
        if (ToastText.Object.Parent!.Active)
        {
            PlaceToast();
            ToastText.Object.Parent!.Get<Widget>().Alpha = IsToastInPlace ? 1 : 0;
        }
        PlacePickUps();
        if (showErrTxtTimeOc.RunsOut(Clock))
            HideErrTxt();
        if (ErrorText.Object.Parent!.Active)
            PlaceError();
        if (showStoryTxtTimeOc.RunsOut(Clock))
            HideSpeech();
        if (SpeechText.Object.Parent!.Active)
            PlaceStory();
        if (showLoadingAnimTimeOc.RunsOut(Clock))
            hideUiLoadingAnim();
    }

    /// <summary>What is only said again stays where it is.</summary>
    private static bool IsNews(Label line, string text) => !line.Object.Parent!.Active || line.Text != text;

    /// <summary>Returns the width that the band got.</summary>
    private static float ShowLine(Label line, Image band, string text, float padding)
    {
        line.Text = text;
        band.Object.Active = text.Length > 0;
        band.Width = text.Length == 0 ? 0 : line.TextSize.X + padding;
        line.Object.Parent!.Active = true;
        return band.Width;
    }
}
