namespace EmberWilds;

/// <summary>A row in the window of an event that the server sets up.</summary>
public interface IEventRow
{
    void SetCallBack(Action action);
}

public abstract class EventRow : Component, IEventRow
{
    protected static readonly Colour Plain = Colour.Parse("B9ADD0");

    protected Action? callBack;

    public void SetCallBack(Action action) => callBack = action;
}
