namespace EmberWilds;

// The toast, the red line of errors and what somebody says
public partial class V_Gameing_UI_Root
{
    private const float ToastPadding = 25,
        ToastArrows = 44,
        UntilHidden = -1;

    /// <summary>
    /// The room that the buttons at the upper right take from a toast in the camp, the shelter and other safe places.
    /// </summary>
    private const float BesideKeys = 58;

    private const float RankWidth = 214;

    private const float ServerPatienceSeconds = 12;

    private static readonly Colour ToastYellow = Colour.Parse("FFE231");

    public Label alertTxt,
        errTxt,
        storyTxt;

    public ref Label ToastText => ref alertTxt;

    public ref Label ErrorText => ref errTxt;

    public ref Label SpeechText => ref storyTxt;

    public Image alertTxtBg1,
        alertTxtBg2,
        errTxtBg,
        storyTxtBg1;
    public SceneObject uiLoadingAnim;

    /// <summary>The sign that turns while the server is asked, and blocks taps on everything behind it.</summary>
    public ref SceneObject Spinner => ref uiLoadingAnim;

    private bool _isWarning;

    public RealTimer showAlertTxtTimeOc,
        showErrTxtTimeOc,
        showStoryTxtTimeOc,
        showLoadingAnimTimeOc;

    public void showAlertTxt(string text, float seconds = 2, bool isWhite = false)
    {
        bool isNew = IsNews(ToastText, text);
        ToastText.Tint = isWhite ? Colour.White : ToastYellow;
        alertTxtBg2.Width = ShowLine(ToastText, alertTxtBg1, text, ToastPadding + ToastArrows);
        PlaceToast(isNew);
        showAlertTxtTimeOc.Set(Clock, seconds);
    }

    public void showErrTxt(string text, float seconds = 2) => ShowError(text, seconds, isWarning: false);

    private void ShowError(string text, float seconds, bool isWarning)
    {
        _isWarning = isWarning;
        bool isNew = IsNews(ErrorText, text);
        ShowLine(ErrorText, errTxtBg, text, ToastPadding + ToastArrows);
        PlaceError(isNew);
        showErrTxtTimeOc.Set(Clock, seconds);
    }

    public void ShowWarning(string text, float seconds)
    {
        if (!ErrorText.Object.Parent!.Active || ErrorText.Text == text)
            ShowError(text, seconds, isWarning: true);
    }

    public void HideToast() => ToastText.Object.Parent!.Active = false;

    public void HideErrTxt() => ErrorText.Object.Parent!.Active = false;

    /// <summary>
    /// Shows the turning sign. It is hidden after this time at the latest; with -1 it stays until <see
    /// cref="hideUiLoadingAnim"/> is called.
    /// </summary>
    public void showUiLoadingAnim(float delayTime = ServerPatienceSeconds)
    {
        Spinner.Active = true;
        showLoadingAnimTimeOc.Set(Clock, delayTime == UntilHidden ? float.PositiveInfinity : delayTime);
    }

    public void hideUiLoadingAnim() => Spinner.Active = false;

    private static void Put(SceneObject toast, Vector2 place)
    {
        if (toast.LocalPosition == place)
            return;
        toast.Find<Fades>()?.FadeToNewPlace();
        toast.LocalPosition = place;
        toast.Get<Widget>().SetRestingPlace(place);
    }

    /// <summary>Whether a text at this height would hide the hero.</summary>
    private bool HidesHero(float place, float halfWidth = 130, float halfHeight = 16, float middle = 0)
    {
        const float HeroHeight = 92;
        if (Registry.Hero is not { } hero)
            return false;
        var feet = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos()));
        bool isBeside = Math.Abs(feet.X - middle) > halfWidth;
        return !isBeside && feet.Y < place + halfHeight && feet.Y + HeroHeight > place - halfHeight;
    }

    /// <summary>
    /// Films hide every toast. Other scenes hide only hints that name a button, since the buttons are hidden then.
    /// </summary>
    private bool IsToastInPlace =>
        !IsInFilm && !(IsSceneOn && ToastText.Text.Contains("[key=", StringComparison.Ordinal));

    private void TickToasts()
    {
        if (showAlertTxtTimeOc.RunsOut(Clock))
            HideToast();
        if (ToastText.Object.Parent!.Active)
        {
            PlaceToast();
            var toast = ToastText.Object.Parent!.Get<Widget>();
            if (IsToastInPlace != toast.Alpha > 0)
                toast.Alpha = IsToastInPlace ? 1 : 0;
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

    private static bool IsNews(Label line, string text) => !line.Object.Parent!.Active || line.Text != text;

    private static float ShowLine(Label line, Image band, string text, float padding)
    {
        line.Text = text;
        band.Object.Active = text.Length > 0;
        band.Width = text.Length == 0 ? 0 : line.TextSize.X + padding;
        line.Object.Parent!.Active = true;
        return band.Width;
    }
}
