namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int UsualRateNumber = 2;

    private const float FrameKeyDownSeconds = 0.12f;

    /// <summary>
    /// The window rounds a cap up to a rate that suits the display, so each cap lies below the rate in its toast.
    /// </summary>
    private static readonly (int Cap, string Toast)[] FrameRates =
    [
        (29, "已切换为35帧"), // this gives 30 on a display of 60 Hz, and 36 on one of 144 Hz
        (43, "已切换为45帧"),
        (55, "已切换为60帧"),
    ];

    public int curFpsSet;
    public Button uiPauseFpsBtn;
    public SceneObject uiPauseFpsBtnTitleIcon1,
        uiPauseFpsBtnTitleIcon2,
        uiPauseFpsVal1,
        uiPauseFpsVal2,
        uiPauseFpsVal3;

    private bool IsRateKnown => curFpsSet >= 1 && curFpsSet <= FrameRates.Length;

    public void changeFpsVal(SceneObject? btn)
    {
        if (uiPauseFpsBtnTitleIcon1.Active)
        {
            ShowFrameKey(isDown: true);
            Timeline.Plan(FrameKeyDownSeconds, () => ShowFrameKey(isDown: false), ignoreTimeScale: true);
        }
        if (IsRateKnown)
        {
            curFpsSet = curFpsSet % FrameRates.Length + 1;
            showAlertTxt(LangUtil.getStr(FrameRates[curFpsSet - 1].Toast), seconds: 3);
            ApplyFrameRate();
        }
        Audio_Util.Play("ui_click");
        saveCurPauseSet();
    }

    public void resetFps()
    {
        if (!IsRateKnown)
            return;
        World.FrameCap = FrameRates[curFpsSet - 1].Cap;
        uiPauseFpsVal1.Active = curFpsSet == 1;
        uiPauseFpsVal2.Active = curFpsSet == 2;
        uiPauseFpsVal3.Active = curFpsSet == 3;
    }

    public void ApplyFrameRate() => resetFps();

    private void ShowFrameKey(bool isDown)
    {
        uiPauseFpsBtnTitleIcon1.Active = !isDown;
        uiPauseFpsBtnTitleIcon2.Active = isDown;
    }
}
