namespace EmberWilds.KorruEngine;

/// <summary>Shows the pages of a talk, and locks the player's controls meanwhile.</summary>
public sealed class DialogueManager : Stepped
{
    public sealed class Page
    {
        public string text = "";

        public int portraitNumber;
    }

    private const float SecondsToClose = 0.1f;

    private static DialogueManager? instance;

    public TextBox? textBox;
    public bool willStopTimeOnShow,
        isDialogueActive;

    public Action? onDialogueComplete;

    private StepRoutine? _closing;

    public static DialogueManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    protected override void Start() =>
        willStopTimeOnShow = GameManager.Instance.settings.willStopTimeOnDialogueShow;

    public bool IsDialogueActive() => isDialogueActive;

    public static List<Page> Pages(string key) =>
        [.. TextTable.Of("adventure_signs")[key].Select(static row => new Page { text = row["text"] })];

    public void ShowRawText(string text) => Show([new() { text = text }]);

    /// <param name="dialoguePortraits">Names of pictures; null = nobody is shown.</param>
    public void Show(List<Page> pages, List<string>? dialoguePortraits = null)
    {
        if (pages.Count == 0 || textBox is not { Exists: true } box)
            return;
        _closing?.Stop();
        UIManager.SwitchTouchKeys(on: false);
        isDialogueActive = true;
        if (willStopTimeOnShow)
            foreach (var actor in Actors())
                actor.StopTime();
        box.Show(pages, dialoguePortraits ?? []);
    }

    private static KorruActor[] Actors() =>
        [.. KorruSceneManager.Instance.InLevel<KorruActor>(), .. GameManager.Instance.players];

    // ---- turning pages

    private bool _isTapped,
        _rested;

    private static bool IsAsked =>
        GameManager.Instance.input
            is { isJumpButtonDownThisFrame: true }
                or { verticalAxis: > 0, previousVerticalAxis: <= 0 };

    /// <summary>
    /// Notes a tap, which may fall between two time steps. While the game rests, a tap is meant for the window in
    /// front.
    /// </summary>
    protected override void Update()
    {
        if (!_rested)
        {
            _isTapped |= World.Input.Pressed(Key.Enter);
            if (World.Input.Fingers.Count > 0)
                _isTapped |= World.Input.Fingers.Any(static finger => finger.Began);
        }
        _rested = Clock.Scale == 0;
    }

    protected internal override void Decide()
    {
        bool isWanted = _isTapped || IsAsked;
        _isTapped = false;
        if (isWanted && textBox is { Exists: true, holder.Active: true } box)
            box.CheckInput();
    }

    public void OnTextComplete() => Hide();

    public void Hide()
    {
        UIManager.SwitchTouchKeys(on: true);
        if (willStopTimeOnShow)
            foreach (var actor in Actors().Where(static actor => actor.timeStop.isTimeStopped))
                actor.StartTime();
        _closing?.Stop();
        _closing = PhysicsManager.Instance.Routines.Run(this, Close());
    }

    /// <summary>Gives the controls back a moment later: the button that closed the talk must not make the hero jump.</summary>
    private IEnumerator<float> Close()
    {
        yield return SecondsToClose;
        isDialogueActive = false;
        GameManager.Instance.player?.RegainControl(KorruActor.DisableControlsType.Dialogue);
        onDialogueComplete?.Invoke();
    }

    public void Forget()
    {
        _closing?.Stop();
        UIManager.SwitchTouchKeys(on: true); // the player may have begun anew in the middle of a talk
        textBox?.Hide();
        isDialogueActive = false;
        onDialogueComplete = null;
    }
}
