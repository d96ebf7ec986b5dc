namespace EmberWilds;

// The question that takes yes or no
public partial class V_Gameing_UI_Root
{
    private const int ConfirmDepth = 2200;

    private const int BlockingDepth = 3600;

    public Panel twiceOkBgPanel;
    public SceneObject twiceOkBg;

    public ref SceneObject ConfirmWindow => ref twiceOkBg;

    public Label twiceOkTxt;

    public QuestionSubject twiceOkSubject;
    public Button twiceOkBtn;

    public ref Button ConfirmKey => ref twiceOkBtn;

    public Button twiceCancelBtn;

    public Button twiceOkVeil;

    /// <summary>The values of the last question, for scripts.</summary>
    public int twiceOk_tmp_value,
        twiceOk_tmp_value_2;

    public Player_in_area_id testRestartAreaId = Player_in_area_id.area0;

    private Confirmation? _confirmation;

    private bool IsStoppedForGood => _confirmation is { IsFinal: true };

    /// <summary>Asks whether the player wants to buy gold.</summary>
    public void OfferCharge(int price) =>
        Confirm(ConfirmKind.GoldShort, Confirmations.ChargeWindowOnTop, price);

    /// <param name="confirmKind">The <see cref="ConfirmKind"/>, which says what the values mean.</param>
    /// <param name="about">The row, cell or badge with which a yes does something. Scripts leave it out, and ask about the
    /// chosen one.</param>
    public void Confirm(
        int confirmKind,
        int value = 0,
        int value2 = 0,
        string text = "",
        Component? about = null
    ) => openTwiceOk(confirmKind, value, value2, text, about);

    /// <inheritdoc cref="Confirm"/>
    public void openTwiceOk(
        int confirmKind,
        int value = 0,
        int value2 = 0,
        string text = "",
        Component? about = null
    )
    {
        if (IsStoppedForGood)
            return;
        HideSkinKeys();
        Audio_Util.Play("ui_alert");
        twiceOk_tmp_value = value;
        twiceOk_tmp_value_2 = value2;
        twiceOkBgPanel.Depth = ConfirmDepth;
        OpenWindows.Add(closeTwiceOk);
        if (Confirmations.Of(confirmKind, value, value2, text, about) is { } question)
            Ask(confirmKind, question);
        ConfirmWindow.Active = true;
        Util.PopUp(ConfirmWindow);
        Registry.Hero?.Movement.stopMove();
    }

    public void twiceOkBtnClick(SceneObject? btn)
    {
        var question = _confirmation;
        if (question?.StillHolds() == false)
            Announce.Toast("情况有变，请重新选择");
        else if (question?.Pay?.Invoke() == false)
            return;
        else
            question?.Yes?.Invoke();
        closeTwiceOk(btn);
    }

    public void twiceCancelBtnClick(SceneObject? btn = null)
    {
        _confirmation?.No?.Invoke();
        closeTwiceOk(btn);
    }

    public void twiceCancelBtnClickForBg(SceneObject? btn)
    {
        if (twiceCancelBtn.Object.Active)
            twiceCancelBtnClick();
    }

    public void closeTwiceOk(SceneObject? btn = null)
    {
        OpenWindows.Remove(closeTwiceOk);
        HideSkinKeys();
        Registry.OpenConfirmation = ConfirmKind.None;
        _confirmation = null;
        ConfirmWindow.Active = false;
        Audio_Util.Play("ui_click");
        // This flag is cleared even if the answer has just begun a journey
        Registry.IsTravelling = false;
    }

    private static void HideSkinKeys()
    {
        Announce.To(() => Registry.ShelterWindows?.ShowBedSkinKey(isShown: false));
        Announce.To(() => Registry.ShelterWindows?.ShowPiggyBankSkinKey(isShown: false));
    }

    private void WireQuestions()
    {
        WireChoose();
        ConfirmKey.OnClick(twiceOkBtnClick);
        twiceCancelBtn.OnClick(twiceCancelBtnClick);
        twiceOkVeil.OnClick(twiceCancelBtnClickForBg);
    }

    private void Ask(int kind, Confirmation question)
    {
        Registry.OpenConfirmation = kind;
        _confirmation = question;
        twiceOkTxt.Text = question.Text;
        ConfirmKey.Refuses = question.IsInVain;
        GoldKeys.KeepFromEnter(ConfirmKey, question.Text);
        twiceOkSubject.Show(question.Badge, question.Thing);
        question.Shown?.Invoke();
        if (question.IsFinal)
            StopGame(kind);
    }

    private void StopGame(int kind)
    {
        hideUiLoadingAnim();
        Clock.Scale = 0;
        ConfirmKey.Object.Active = twiceCancelBtn.Object.Active = false;
        OpenWindows.ForgetAll();
        // Messages that stop the game may come at any moment, and must lie over every window. Only SaveDownloaded keeps
        // the depth of the question before it
        if (kind != ConfirmKind.SaveDownloaded)
            twiceOkBgPanel.Depth = BlockingDepth;
    }
}
