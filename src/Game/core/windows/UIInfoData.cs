namespace EmberWilds;

public enum UIAddControlType
{
    Ignore,

    Add,
}

/// <param name="IsClearNavStack">Only scripts read this and <paramref name="IsCloseOnSceneChange"/>; the game ignores
/// both.</param>
public readonly record struct UICoreData(
    UIAddControlType ControlType,
    bool IsClearNavStack,
    bool IsCloseOnSceneChange,
    bool IsDestoryOnClosed
);

/// <summary>Says which template a window is made of, and how it behaves.</summary>
public class UIInfoData
{
    public const int INVAILD_UIID = -1;
    private const string WindowFolder = "UI_Prefabs";

    private static int _idNum = INVAILD_UIID;
    public static Dictionary<int, UIInfoData> UIInfoDic = [];

    public static readonly UICoreData UI_Base = new(
        UIAddControlType.Add,
        IsClearNavStack: false,
        IsCloseOnSceneChange: false,
        IsDestoryOnClosed: false
    );

    public static readonly UIInfoData DefaultUI = new(UI_Base, resPathStr: "", resNameStr: "");

    public static readonly UIInfoData MessageBoxUI = new(UI_Base, WindowFolder, nameof(PopUp_MessageBox_UI));

    /// <summary>A second message box, to stand in front of the first.</summary>
    public static readonly UIInfoData MessageBoxNOC = new(UI_Base, WindowFolder, nameof(PopUp_MessageBox_UI));

    /// <inheritdoc cref="MessageBoxNOC"/>
    public static UIInfoData SecondMessageBox => MessageBoxNOC;

    /// <summary>The window's number, from 0, in the order of the windows' first use.</summary>
    public int UIID { get; }
    public UICoreData CoreData { get; }

    public string ResPathStr { get; }

    public string ResNameStr { get; }

    public UIInfoData(UICoreData coreData, string resPathStr, [LayoutName] string resNameStr)
    {
        (UIID, CoreData, ResPathStr, ResNameStr) = (++_idNum, coreData, resPathStr, resNameStr);
        UIInfoDic[UIID] = this;
    }

    public static UIInfoData For<T>()
        where T : UIBase => new(UI_Base, WindowFolder, typeof(T).Name);
}

public class NavigationData
{
    public UIBase? HideTargetUI;
    public List<int> BackShowTargetsList = [];
}
