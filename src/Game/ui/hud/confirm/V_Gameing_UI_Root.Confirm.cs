namespace EmberWilds;

// The one question that takes yes or no. Asking again while it shows replaces it
public partial class V_Gameing_UI_Root
{
    private const int ConfirmDepth = 2200;

    /// <summary>Of a question that lies over everything else.</summary>
    private const int BlockingDepth = 3600;

    public Panel twiceOkBgPanel;
    public SceneObject twiceOkBg;

    /// <summary>Asks "are you sure?" before something is spent or lost.</summary>
    public ref SceneObject ConfirmWindow => ref twiceOkBg;

    /// <summary>The question that takes yes or no.</summary>
    public Label twiceOkTxt;

    public QuestionSubject twiceOkSubject;
    public Button twiceOkBtn;

    /// <summary>Says yes when the player is asked "are you sure?"</summary>
    public ref Button ConfirmKey => ref twiceOkBtn;

    /// <summary>Says no.</summary>
    public Button twiceCancelBtn;

    public Button twiceOkVeil;

    /// <summary>What the question is about, as its <see cref="ConfirmKind"/> says.</summary>
    public int twiceOk_tmp_value;

    /// <summary>The second value of a question that has two.</summary>
    public int twiceOk_tmp_value_2;

    /// <summary>Where the test console lets a restarted chapter begin.</summary>
    public Player_in_area_id testRestartAreaId = Player_in_area_id.area0;

    private Confirmation? _confirmation;

    /// <summary>The question is a message without an answer: the game can't go on.</summary>
    private bool IsStoppedForGood => _confirmation is { IsFinal: true };

    /// <summary>He lacks the gold for that price: asks whether he wants to charge. The charge window will lie over the one that is open.</summary>
    public void OfferCharge(int price) =>
        Confirm(ConfirmKind.GoldShort, Confirmations.ChargeWindowOnTop, price);

    /// <param name="confirmKind">A <see cref="ConfirmKind"/>, which says what the values mean.</param>
    public void Confirm(int confirmKind, int value = 0, int value2 = 0, string text = "") =>
        openTwiceOk(confirmKind, value, value2, text);

    public void openTwiceOk(int confirmKind, int value = 0, int value2 = 0, string text = "")
    {
        if (IsStoppedForGood)
            return;
        HideSkinKeys();
        Audio_Util.Play("ui_alert");
        twiceOk_tmp_value = value;
        twiceOk_tmp_value_2 = value2;
        twiceOkBgPanel.Depth = ConfirmDepth;
        OpenWindows.Add(closeTwiceOk);
        if (Confirmations.Of(confirmKind, text) is { } question)
            Ask(confirmKind, question);
        ConfirmWindow.Active = true;
        Util.PopUp(ConfirmWindow);
        Registry.Hero?.Movement.stopMove();
    }

    public void twiceOkBtnClick(SceneObject? btn)
    {
        var question = _confirmation;
        if (question?.Pay?.Invoke() == false)
            return;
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

    /// <summary>Closes the question that takes yes or no.</summary>
    public void closeTwiceOk(SceneObject? btn = null)
    {
        OpenWindows.Remove(closeTwiceOk);
        HideSkinKeys();
        Registry.OpenConfirmation = ConfirmKind.None;
        _confirmation = null;
        ConfirmWindow.Active = false;
        Audio_Util.Play("ui_click");
        // A yes may just have begun a journey: until the map is loaded, only IsMapChanging tells of that
        Registry.IsTravelling = false;
    }

    /// <summary>The offer that it asks about is gone: a yes would buy whichever is chosen now.</summary>
    public void WithdrawQuestion(int kind)
    {
        if (Registry.OpenConfirmation == kind)
            closeTwiceOk();
    }

    /// <summary>The keys to the looks of bed and piggy bank: only their own questions show them.</summary>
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
        // The others may come at any moment, over any window; this one answers a tap in the low windows of the cloud saves
        if (kind != ConfirmKind.SaveDownloaded)
            twiceOkBgPanel.Depth = BlockingDepth;
    }
}
