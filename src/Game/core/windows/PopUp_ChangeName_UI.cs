namespace EmberWilds;

/// <summary>Asks for a new name on behalf of a script, which binds the confirm button itself.</summary>
public class PopUp_ChangeName_UI : UIBase
{
    private static UIInfoData? uiInfo;

    public SceneObject renameOkBtn,
        renameCloseBtn,
        renameGoldIcon;
    public InputField renameInput;
    public Label renameFault;

    public static UIInfoData UIInfo() => uiInfo ??= UIInfoData.For<PopUp_ChangeName_UI>();

    protected override void Start()
    {
        renameCloseBtn.OnClick(closeRename);
        renameOkBtn.RefusesFor(() => PlayerName.Fault(renameInput.Value), renameFault);
    }

    public void closeRename(SceneObject? button)
    {
        Audio_Util.Play("ui_click");
        UIManager.CloseUI(infoData);
    }

    public string renameBtnClick(SceneObject? button) => renameInput.Value;
}
