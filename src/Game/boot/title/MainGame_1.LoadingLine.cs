namespace EmberWilds;

public partial class MainGame_1
{
    private const string Connecting = "正在连接…",
        Entering = "活下去，是唯一的选择！";

    /// <summary>Holds the loading line and its dark background, <see cref="loadingTxtBg"/>.</summary>
    public SceneObject loading_txt_bg;

    public SceneObject uiLoadingAnim,
        uiLoadingFlower;
    public Image loadingTxtBg;
    public Label loadingTxt;

    /// <summary>
    /// Fits the background to the line of text. Called in every frame, because other classes write to the line, too.
    /// </summary>
    private void FitLoadingLine()
    {
        const float Margins = 100;
        Show(loadingTxtBg, loadingTxt.Text.Length > 0);
        if (loadingTxt.Text.Length > 0)
            loadingTxtBg.Width = loadingTxt.TextSize.X + Margins;
    }

    public void showUiLoadingAnim(bool showsSpinner = true)
    {
        uiLoadingAnim.Active = true;
        uiLoadingFlower.Active = showsSpinner;
    }

    public void hideUiLoadingAnim() => uiLoadingAnim.Active = false;
}
