namespace EmberWilds;

/// <summary>A row in the window of a server's event. Its window hears of every claim and purchase.</summary>
public abstract class EventRow : Component
{
    protected const float ToastSeconds = 2;

    protected Action? callBack;

    public void SetCallBack(Action action) => callBack = action;
}
