/*
 * Hides several windows at once and shows a list of them again, using the same stack and
 * dictionaries as the rest of the manager.
 */
namespace EmberWilds;

public partial class UIManager
{
    public static void HideAllShowUI() => Manager.onHideAllUI();

    public static void HideAllShowUI(List<UIBase> windows) => Manager.onHideListUI(windows);

    public void onHideAllUI() => onHideListUI(_showListUI);

    public void onHideListUI(List<UIBase> windows)
    {
        // The infos are copied first because hideSelfUI removes windows from _showListUI, which
        // may be the very list passed in.
        closeUIInfo.Clear();
        closeUIInfo.AddRange(windows.Where(w => w.Object.Name != MainWindow).Select(w => w.infoData));
        foreach (var info in closeUIInfo)
            hideSelfUI(info, []);
    }

    public static void ReShowUI(List<UIInfoData> windows) => Manager.onReShowUI(windows);

    public void onReShowUI(List<UIInfoData> windows)
    {
        foreach (var info in windows)
        {
            // Windows that are no longer loaded are skipped.
            if (GetUIBase(info.UIID) is not { } window)
                continue;
            // Each missing window goes to the front, so showing A, then B leaves B before A.
            if (!_showListUI.Contains(window))
                _showListUI.Insert(0, window);
            _showUIDic.TryAdd(info.UIID, window);
            window.ReShowUI(isUncovered: false);
            // Only the last window also gets the uncovered call, which leads to the WindowActive
            // event.
            if (info == windows[^1])
                window.ReShowUI(isUncovered: true);
        }
    }
}
