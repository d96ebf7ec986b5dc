/*
 * Runs the dialog that shows a Choice. openChoose has the Choice built, fills the window and
 * applies its flags; the button handlers pass the matching Answer to Give, and closeChooseUI
 * resets the state. _choice is the question on show and null when there is none. Give doesn't
 * close the dialog, so an answer's action must do that. WireChoose connects the buttons to their
 * handlers.
 */
namespace EmberWilds;

// The question with up to three answers
public partial class V_Gameing_UI_Root
{
    private const int ChooseDepth = 2500;

    private const float SecondsToFall = 1;

    /// <summary>
    /// For how many seconds after a death the question ignores keys and taps, which were meant for the fight.
    /// </summary>
    private const float DeafSecondsAfterDeath = 0.4f;

    public SceneObject chooseBg,
        chooseBgHeal,
        chooseDeadTxt;

    public ref SceneObject ChoiceWindow => ref chooseBg;

    public Panel chooseBgPanel;
    public QuestionSubject chooseSubject;
    public Button choose_close_btn,
        chooseBtn1,
        chooseBtn2,
        chooseBtn3;

    public ref Button FirstChoiceKey => ref chooseBtn1;

    public ref Button SecondChoiceKey => ref chooseBtn2;

    public ref Button ThirdChoiceKey => ref chooseBtn3;

    public Button chooseBtn4;

    public Label chooseTxt,
        chooseBgHealTxt,
        chooseBtnTxt1,
        chooseBtnTxt2,
        chooseBtnTxt3,
        chooseBtnTxt4,
        chooseBtn1TipTxt,
        chooseBtn4TipTxt;

    /// <summary>
    /// Each use of a chapter's exit has a number. This is the last one that was counted, so that no use counts twice.
    /// </summary>
    public int pass_quest_chapter_rnd;

    private Choice? _choice;
    private float _hearsFrom;

    /// <param name="chooseKind">The <see cref="ChooseKind"/>, which says what the values mean.</param>
    public void openChoose(int chooseKind, int value = 0, int value2 = 0, string value3 = "")
    {
        var choice = Choices.Of(chooseKind, value, value2, value3);
        MoveHudAside(showsFoodAndWater: false);
        Audio_Util.Play("ui_alert");
        Registry.Hero?.Movement.stopMove();
        if (choice == null) // a script may ask a question that doesn't exist
            choice = new(chooseTxt.Text);
        else
            Registry.OpenChoice = chooseKind;
        _choice = choice;
        chooseBgPanel.AppearsAfterSeconds =
            choice.IsAfterDeath && Registry.Hero is { isDead: true } ? SecondsToFall : 0;
        // Measured in real time, since a question may set Clock.Scale to 0. If a dead hero's
        // question opens at 100, the buttons work from 100 + 1 + 0.4 = 101.4; if the hero isn't
        // dead, from 100.4.
        _hearsFrom = choice.IsAfterDeath
            ? Clock.RealNow + chooseBgPanel.AppearsAfterSeconds + DeafSecondsAfterDeath
            : 0;
        ChoiceWindow.Active = true;
        ShowChoice(choice);
        // closeChoose is registered only for a question that may be left unanswered; for the
        // others ShowChoice hides the close button as well.
        if (choice.WantsAnswer)
            OpenWindows.ForgetAll();
        else
            OpenWindows.Add(closeChoose);
        if (choice.StopsTime)
            Clock.Scale = 0;
        // Comes last, when the window is filled and its state is set, so the action may change the
        // game without affecting how the question was built.
        choice.Shown?.Invoke();
    }

    public void chooseBtn1Click(SceneObject? btn) => Give(_choice?.First);

    public void chooseBtn2Click(SceneObject? btn) => Give(_choice?.Second);

    public void chooseBtn3Click(SceneObject? btn) => Give(_choice?.Only);

    public void chooseBtn4Click(SceneObject? btn) => Give(_choice?.Advert);

    public void chooseCloseBtnClick(SceneObject? btn)
    {
        // closeChoose would reset the clock and the open question even with no dialog on show, so
        // a click on a hidden one stops here.
        if (ChoiceWindow.Active)
            closeChoose(btn);
    }

    public void closeChoose(SceneObject? btn = null) => closeChooseUI(bringsBackHud: true);

    public void closeChooseUI(bool bringsBackHud)
    {
        // Must come before the count below, which would otherwise include this question and take
        // it for the window underneath.
        OpenWindows.Remove(closeChoose);
        // The window in which the question was asked may have closed meanwhile
        bool isOverWindow = _choice is { IsAskedInWindow: true } && OpenWindows.curOpenWinList.Count > 0;
        ChoiceWindow.Active = false;
        // Over a window that is still open, the clock and the HUD are left as they are. Otherwise
        // time runs again, unless the pause window is open.
        if (!isOverWindow)
            Clock.Scale = PauseWindow.Active ? 0 : 1;
        Registry.IsTravelling = false;
        Registry.OpenChoice = ChooseKind.None;
        _choice = null;
        if (bringsBackHud && !isOverWindow)
            MoveHudBack(lowersFoodAndWaterBars: false, playsClick: false);
    }

    private void WireChoose()
    {
        choose_close_btn.OnClick(chooseCloseBtnClick);
        FirstChoiceKey.OnClick(chooseBtn1Click);
        SecondChoiceKey.OnClick(chooseBtn2Click);
        ThirdChoiceKey.OnClick(chooseBtn3Click);
        chooseBtn4.OnClick(chooseBtn4Click);
    }

    private void ShowChoice(Choice choice)
    {
        chooseBgPanel.Depth = choice.IsAboveEverything ? BlockingDepth : ChooseDepth;
        choose_close_btn.Object.Active = !choice.WantsAnswer;
        chooseTxt.Text = choice.Text;
        chooseSubject.Show(choice.Badge);
        chooseDeadTxt.Active = choice.IsAfterDeath;
        chooseBgHeal.Active = choice.ShowsStamina;
        ShowAnswer(FirstChoiceKey, chooseBtnTxt1, choice.First);
        ShowAnswer(SecondChoiceKey, chooseBtnTxt2, choice.Second);
        ShowAnswer(ThirdChoiceKey, chooseBtnTxt3, choice.Only);
        ShowAnswer(chooseBtn4, chooseBtnTxt4, choice.Advert);
        chooseBtn1TipTxt.Text = choice.First?.Tip ?? "";
        chooseBtn4TipTxt.Text = choice.Advert?.Tip ?? "";
        // Comes after the answers, because the colour depends on whether the second button
        // refuses.
        ShowStamina();
    }

    private void ShowStamina()
    {
        // Only the second button matters here, since the answers made by ForStamina are placed
        // second.
        string colour = SecondChoiceKey.Refuses ? Purse.NotEnoughColour : "";
        chooseBgHealTxt.Text = $"{colour}{Registry.Stamina}/{Consts.MostStamina}";
    }

    private void ShowAnswer(Button key, Label caption, Answer? answer)
    {
        // Runs for a null answer too: it hides the button and replaces the refusal rule and
        // caption left by the previous question.
        key.Object.Active = answer != null;
        key.Usable = answer is { IsUsable: true };
        // The rule is passed as a function because Refuses compares the cost with the current
        // stamina, which can change while the question is open.
        key.RefusesWhile(() => answer is { Refuses: true }, redraw: ShowStamina);
        caption.Text = LangUtil.getStr(answer?.Caption ?? "");
    }

    private void Give(Answer? answer)
    {
        if (Clock.RealNow < _hearsFrom)
            return;
        Audio_Util.Play("ui_click");
        // The answer is null when no question is open or it has none for this button; then only
        // the click is heard.
        answer?.Given();
    }
}
