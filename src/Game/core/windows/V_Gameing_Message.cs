/*
 * Asks one question at a time in a shared window. Show finds the window, sets its subject and
 * passes texts and actions to showWindows, which overwrites those of any question still open. A
 * click on either button goes through Answer, which closes the window and then runs the chosen
 * action. Close and the back key only close it, so neither action runs.
 */
namespace EmberWilds;

/// <summary>The question window that all screens share: a text and two buttons, each with its own action.</summary>
public class V_Gameing_Message : Component
{
    private static V_Gameing_Message? instance;

    public SceneObject mainPanel,
        btn_ok,
        btn_cancel;
    public Label lbl_btn_ok,
        lbl_btn_cancel,
        lbl_show_info;
    public QuestionSubject subject;

    private Action? okAction,
        cancelAction;

    public static bool IsShown => instance is { mainPanel.Active: true };

    /// <summary>Asks the player a question. Empty captions become "确定" and "取消".</summary>
    public static void Show(
        string showInfo,
        Action? onOk,
        Action? onCancel = null,
        string okCaption = "",
        string cancelCaption = "",
        string topic = QuestionSubject.Account,
        CollectObj? thing = null
    )
    {
        // The instance is known only after Awake; until then the layouts supply the window.
        var window = instance ?? World.Current.Interface.Layouts.Owner<V_Gameing_Message>();
        window.subject.Show(topic, thing);
        window.showWindows(showInfo, onOk, onCancel, okCaption, cancelCaption);
    }

    public static void Close() => instance?.closeWindows();

    protected override void Awake()
    {
        instance = this;
        btn_ok.OnClick(twiceOkBtnClick);
        btn_cancel.OnClick(twiceCancelBtnClick);
    }

    protected override void OnDestroy()
    {
        // Leaves the field alone if another window has taken over since.
        if (instance == this)
            instance = null;
    }

    public void showWindows(
        string showInfo,
        Action? okAct,
        Action? cancelAct,
        string okText,
        string cancelText
    )
    {
        // A question that replaces an open one keeps the existing entry in OpenWindows and only
        // changes the contents.
        if (!mainPanel.Active)
        {
            mainPanel.Active = true;
            // Kept under a name made of class and method, which closeWindows uses again to remove
            // the entry.
            OpenWindows.Add(closeWindows);
        }
        lbl_show_info.Text = showInfo;
        (okAction, cancelAction) = (okAct, cancelAct);
        lbl_btn_ok.Text = okText.Length > 0 ? okText : "确定";
        lbl_btn_cancel.Text = cancelText.Length > 0 ? cancelText : "取消";
        btn_cancel.Get<Button>().Usable = true;
        GoldKeys.KeepFromEnter(btn_ok.Get<Button>(), showInfo);
    }

    public void closeWindows(SceneObject? button = null)
    {
        Audio_Util.Play("ui_click");
        mainPanel.Active = false;
        OpenWindows.Remove(closeWindows);
    }

    /// <summary>
    /// The action is read from its field before Answer closes the window, so a new question asked
    /// by that action can overwrite both fields without changing what runs now.
    /// </summary>
    public void twiceOkBtnClick(SceneObject? button = null) => Answer(okAction, button);

    public void twiceCancelBtnClick(SceneObject? button) => Answer(cancelAction, button);

    private void Answer(Action? action, SceneObject? button)
    {
        closeWindows(button); // the window closes before the answer is carried out, since the answer may ask the next question
        // A null action means that the button only closes the window.
        action?.Invoke();
    }
}
