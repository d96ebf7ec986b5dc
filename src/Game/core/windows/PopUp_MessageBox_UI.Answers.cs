/*
 * Handles the clicks: a button's callback is called and the box closed, while a click beside the
 * box just closes it, if the info allows that.
 */
namespace EmberWilds;

public partial class PopUp_MessageBox_UI
{
    public void OnOKBtnClick(SceneObject? button = null)
    {
        if (!_isEnable)
            return;
        // Read before closing and called after it, so a box that the answer opens isn't closed by
        // this click.
        var answer = _delOK;
        OnMessageBoxCloaseClick(button);
        answer?.Invoke();
    }

    public void OnCancelBtnClick(SceneObject? button)
    {
        var answer = _delCancel;
        OnMessageBoxCloaseClick(button);
        answer?.Invoke();
    }

    public void OnDynamicBtnClick(SceneObject? button)
    {
        // Here the callback comes first, while the box is still open.
        _delDynamic?.Invoke();
        OnMessageBoxCloaseClick(button);
    }

    public void OnCloseBtnClick(SceneObject? button)
    {
        if (_messageBoxInfo is { isCanClickBgClose: true })
            OnMessageBoxCloaseClick(button);
    }

    public void OnMessageBoxCloaseClick(SceneObject? button) => UIManager.CloseUI(infoData);
}
