/*
 * Shows one page at a time and turns pages on request. DialogueManager calls Show with the pages
 * and CheckInput for each press; DisplayPage then starts the Type routine, which opens the way for
 * the next press by setting isCloseEnabled. After the last page OnTextComplete tells the manager,
 * which gives the player's controls back, while the box hides itself.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Types the pages of a talk letter by letter, with a portrait beside them if there is one.</summary>
public sealed class TextBox : Component
{
    private const float BeforeTurning = 0.5f,
        FadeSeconds = 0.1f;

    public SceneObject holder;
    public SceneObject advanceIcon,
        portraitFrame;
    public Label text;
    public Image portrait;

    public string showSound = "",
        hideSound = "";
    public float delayBetweenLetters = 0.025f;

    /// <summary>True when the next press turns the page, or closes the box.</summary>
    public bool isCloseEnabled;
    public List<DialogueManager.Page> pages = [];
    public List<string> dialoguePortraits = [];

    public int currentPage;
    public bool willSkipToEnd;

    public event Action? OnTextComplete;

    /// <summary>
    /// Holds either the typing or the wiping routine. Stopping it before a new page keeps a late
    /// wipe from clearing the new text.
    /// </summary>
    private StepRoutine? _typing;

    protected override void Awake()
    {
        var manager = DialogueManager.Instance;
        manager.textBox = this;
        OnTextComplete += manager.OnTextComplete;
        holder.Active = false;
    }

    public void Show(List<DialogueManager.Page> pages, List<string> dialoguePortraits)
    {
        // DisplayPage reads the first page at once, so an empty list must stop here.
        if (pages.Count == 0)
            return;
        (this.pages, this.dialoguePortraits, currentPage) = (pages, dialoguePortraits, 0);
        DisplayPage();
    }

    private void DisplayPage()
    {
        Play(showSound);
        var page = pages[currentPage];
        willSkipToEnd = isCloseEnabled = advanceIcon.Active = false;
        portraitFrame.Active = dialoguePortraits.Count > 0;
        // A number past the end falls back to the first portrait: with two portraits, 2 gives 0.
        if (dialoguePortraits.Count > 0)
            portrait.Art = dialoguePortraits[
                page.portraitNumber < dialoguePortraits.Count ? page.portraitNumber : 0
            ];
        holder.Active = true;
        GameManager.Instance.player?.RemoveControl(KorruActor.DisableControlsType.Dialogue);
        _typing?.Stop();
        _typing = PhysicsManager.Instance.Routines.Run(this, Type(Markup.Plain(page.text)));
    }

    private IEnumerator<float> Type(string page)
    {
        // The loop stops one letter short, since the whole page is set below. Forty letters take
        // 39 waits of 0.025 seconds, nearly one second, and the page can be turned half a second
        // later.
        for (int letters = 1; letters < page.Length && !willSkipToEnd; letters++)
        {
            text.Text = page[..letters];
            yield return delayBetweenLetters;
        }
        text.Text = page;
        yield return BeforeTurning;
        SkipTextAhead();
    }

    public void SkipTextAhead() => advanceIcon.Active = isCloseEnabled = true;

    public void AdvancePage()
    {
        currentPage++;
        DisplayPage();
    }

    public void CheckInput()
    {
        // While the page is still being typed, a press only makes Type finish it at its next turn.
        if (!isCloseEnabled)
            willSkipToEnd = true;
        else if (currentPage < pages.Count - 1)
            AdvancePage();
        else
        {
            OnTextComplete?.Invoke();
            Hide();
        }
    }

    public void Hide()
    {
        _typing?.Stop();
        // Hiding a box that is already hidden plays no sound and starts no wipe.
        if (!holder.Active)
            return;
        Play(hideSound);
        holder.Active = false;
        _typing = PhysicsManager.Instance.Routines.Run(this, WipeOnceFaded());
    }

    private IEnumerator<float> WipeOnceFaded()
    {
        yield return FadeSeconds;
        text.Text = "";
    }

    private void Play(string sound)
    {
        if (sound.Length > 0)
            Audio_Util.Play(sound);
    }
}
